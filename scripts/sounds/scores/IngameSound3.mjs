/** Level 3, at home: a clarinet by the window, a music box that answers. */
export const score = {
  tempo: 90,
  beats: 4,
  bars: 12,
  lufs: -26,
  chords: `
    | C   | Em | F | C/E | Dm7 | G7    | C      | C7   |
    | F G | Em Am | Dm7 G7 | C G7 |`,
  parts: {
    tune: {
      on: 'clarinet',
      mix: 0,
      play: `
        | e5 - - f5 e5 - c5 - | g4 - - - b4 - - -    | a4 - - b4 c5 - f5 -  | e5 - - - - - . .    |
        | d5 - - e5 f5 - a5 - | g5 - - f5 d5 - b4 -  | c5 - - - - - . .     | . . g4 - c5 - e5 -  |
        | a5 - - g5 g5 - d5 - | g5 - - e5 e5 - c5 -  | f5 - - e5 d5 - b4 -  | c5 - - - - . . .    |`,
    },
    musicBox: {
      on: 'musicBox',
      mix: -6,
      pan: 0.3,
      play: `
        | . . g6 - . . e6 -   | . . g6 - . . b5 -    | . . c6 - . . a5 -    | . . g6 - c7 - g6 e6 |
        | . . f6 - . . a6 -   | . . b6 - . . g6 -    | . . e6 - g6 - c7 -   | bb6 - - g6 e6 - - - |
        | f6 - c6 - d6 - b5 - | . . b5 - . . e6 -    | . . a6 - . . g6 -    | e6 - c6 - b5 - d6 - |`,
    },
    piano: {
      on: 'piano',
      mix: -6,
      pan: -0.2,
      from: 'g3',
      play: `
        | r - 1 2 3 - 2 1 | r - 1 2 3 - 2 1 | r - 1 2 3 - 2 1 | r - 1 2 3 - 2 1 |
        | r - 1 2 3 - 2 1 | r - 1 2 3 - 2 1 | r - 1 2 3 - 2 1 | r - 1 2 3 - 2 1 |
        | r - 2 3 r - 2 3 | r - 2 3 r - 2 3 | r - 2 3 r - 2 3 | r - 2 3 r - 2 3 |`,
    },
  },
}
