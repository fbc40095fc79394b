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
        | a5 - - g5 a5 - | c6 - - - a5 -  | bb5 - - a5 bb5 - | g5 - - - - .     |
        | c6 - - bb5 c6 - | f6 - - - d6 - | bb5 - a5 - g5 -  | f5 - - - - .     |
        | a5 - - g5 a5 - | c6 - - - eb6 - | d6 - - c6 d6 -   | f6 - - - c#6 -   |
        | c6 - a5 - f5 - | f#5 - a5 - c6 - | bb5 - g5 - e5 - | f5 - - - - .     |
        | d5 f5 bb5 d6 - - | e5 g5 c6 e6 - - | c5 e5 a5 c6 - - | d5 f5 a5 d6 - - |
        | bb5 - - a5 g5 - | d5 - g5 - bb5 - | c6 - bb5 - g5 -  | e5 - g5 - bb5 - |`,
    },
    harp: {
      on: 'harp',
      mix: -7,
      pan: -0.3,
      from: 'a3',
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
