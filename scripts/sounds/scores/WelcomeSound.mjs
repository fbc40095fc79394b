/** Welcome screen: a whistled tune on a sunny morning. The win parade plays its beginning again. */
export const score = {
  tempo: 100,
  beats: 4,
  bars: 16,
  lufs: -18,
  chords: `
    | C  | Em | F      | G7   | C | Am | Dm G7 | C     |
    | F  | C  | Dm G7  | C C7 | F | Fm | C A7  | Dm G7 |`,
  parts: {
    tune: {
      on: 'whistle',
      mix: 0,
      play: `
        | g5 - e5 g5 c6 - - - | b5 - b5 a5 g5 - e5 - | a5 - f5 a5 c6 - a5 - | g5 - - - d5 - - . |
        | g5 - e5 g5 c6 - - - | e6 - d6 c6 a5 - - -  | d6 - c6 a5 g5 - b5 - | c6 - - - - - . .  |
        | a5 - - c6 a5 - f5 - | g5 - - - - . . .     | f5 - - a5 g5 - f5 -  | e5 - - - - . . .  |
        | a5 - c6 - f6 - e6 - | d6 - - c6 g#5 - - -  | c6 - g5 - a5 - c#6 - | d6 - c6 a5 g5 - - . |`,
    },
    bells: {
      on: 'glockenspiel',
      mix: -6,
      pan: 0.35,
      play: `
        | .                   | .                    | .                    | . . . . . b5 d6 g6 |
        | e6 - - - g6 - - -   | c7 - - - e6 - - -    | f6 - - - d6 - - -    | . . e6 g6 c7 - - -  |
        | .                   | . . . . g6 - e6 c6   | .                    | . . . . e6 - g6 bb6 |
        | a6 - - - c7 - - -   | g#6 - - - f6 - - -   | e6 - - - g6 - e6 -   | f6 - a6 - b6 - g6 - |`,
    },
    ukulele: {
      on: 'ukulele',
      mix: -4.5,
      pan: -0.3,
      grips: {
        C: 'g4 c4 e4 c5',
        C7: 'g4 c4 e4 bb4',
        Dm: 'a4 d4 f4 a4',
        Em: 'g4 e4 g4 b4',
        F: 'a4 c4 f4 a4',
        Fm: 'g#4 c4 f4 c5',
        G7: 'g4 d4 f4 b4',
        Am: 'a4 c4 e4 a4',
        A7: 'g4 c#4 e4 a4',
      },
      play: `
        | 2 - 3 1 4 - 3 1 | 2 - 3 1 4 - 3 1 | 2 - 3 1 4 - 3 1 | 2 - 3 1 D - U -  |
        | D - D U . U D U | D - D U . U D U | D - D U D - D U | D - D U . U D U  |
        | 2 - 3 1 4 - 3 1 | D - D U . U D U | 2 - 3 1 2 - 3 1 | D - D U D - D U  |
        | D - D U . U D U | D - D U . U D U | D - D U D - D U | D - - U D - D U |`,
    },
    bass: {
      on: 'bass',
      mix: -7,
      from: 'e3',
      play: `
        | r - - f | r - - f | r - - f | r - f -  | r - - f | r - - f | r - r -   | r - f -             |
        | r - - f | r - - f | r - r - | r - r -  | r - - f | r - - f | r - r -   | d3 - - a2 g2 - a2 b2 |`,
    },
  },
}
