/** Level 2, the bathroom: a waltz full of bubbles. */
export const score = {
  tempo: 120,
  beats: 3,
  bars: 24,
  lufs: -26,
  chords: `
    | F  | F  | Gm | C7 | Am  | Dm | C7 | F  |
    | F  | F7 | Bb | Bbm | F/C | D7 | C7 | F  |
    | Bb | C7 | Am | Dm | Gm  | Gm | C7 | C7 |`,
  parts: {
    tune: {
      on: 'vibraphone',
      mix: 0,
      play: `
        | a4 - - g4 a4 - | c5 - - - a4 -  | bb4 - - a4 bb4 - | g4 - - - - .     |
        | c5 - - bb4 c5 - | f5 - - - d5 - | bb4 - a4 - g4 -  | f4 - - - - .     |
        | a4 - - g4 a4 - | c5 - - - eb5 - | d5 - - c5 d5 -   | f5 - - - c#5 -   |
        | c5 - a4 - f4 - | f#4 - a4 - c5 - | bb4 - g4 - e4 - | f4 - - - - .     |
        | d4 f4 bb4 d5 - - | e4 g4 c5 e5 - - | c4 e4 a4 c5 - - | d4 f4 a4 d5 - - |
        | bb4 - - a4 g4 - | d4 - g4 - bb4 - | c5 - bb4 - g4 -  | e4 - g4 - bb4 - |`,
    },
    harp: {
      on: 'harp',
      mix: -7,
      pan: -0.3,
      from: 'e3',
      play: `
        | r 1+2+3 1+2+3 | r 1+2+3 1+2+3 | r 1+2+3 1+2+3 | r 1 2 3 2 1 |
        | r 1+2+3 1+2+3 | r 1+2+3 1+2+3 | r 1+2+3 1+2+3 | r 1 2 3 2 1 |
        | r 1 2 3 2 1 | r 1 2 3 2 1 | r 1 2 3 2 1 | r 1 2 3 2 1 |
        | r 1 2 3 2 1 | r 1 2 3 2 1 | r 1+2+3 1+2+3 | r 1 2 3 2 1 |
        | r 1+2+3 1+2+3 | r 1+2+3 1+2+3 | r 1+2+3 1+2+3 | r 1+2+3 1+2+3 |
        | r 1 2 3 2 1 | r 1 2 3 2 1 | r 1+2+3 1+2+3 | r 1+2+3 1+2+3 |`,
    },
    pizzicato: {
      on: 'pizzicato',
      mix: -9,
      pan: 0.3,
      from: 'e3',
      play: '| r . . | f . . | r . . | f . [f r] |',
    },
    drops: {
      on: 'drops',
      mix: -10,
      pan: 0.15,
      from: 'f5',
      play: `
        | . . 1 . 2 . | . . . . 3 1 | . . 2 . 3 . | . . 1 2 3 . |
        | . . 3 . 1 . | . . . 2 . . | . . 1 . 3 . | . 1 . 2 3 1 |`,
    },
  },
}
