/** Level 1, the garden: a tune that skips like the rope, one step higher with every hop. */
export const score = {
  tempo: 120,
  beats: 4,
  bars: 16,
  swing: 0.62,
  lufs: -20,
  chords: `
    | G | D7/F# | Em  | C D  | G | D7/F# | Em C | D7 G |
    | C | G     | Am7 | D7   | C | G     | A7   | D7   |`,
  parts: {
    tune: {
      on: 'marimba',
      mix: 0,
      play: `
        | g5 - g5 d5 b4 - d5 - | a5 - a5 f#5 d5 - - .  | b5 - b5 g5 e5 - g5 -  | c6 - b5 - a5 - - .    |
        | g5 - g5 d5 b4 - d5 - | a5 - a5 f#5 d5 - - .  | b5 - g5 - e5 - c6 -   | a5 b5 a5 f#5 g5 - - . |
        | e5 - g5 - c6 - - b5  | b5 - g5 - d5 - - .    | . . e5' . . . c5' .   | . . f#5' . . . d5' .  |
        | e5 - g5 - c6 - - b5  | d6 - b5 - g5 - - .    | c#6 - c#6 a5 e5 - g5 - | f#5 - a5 - c6 a5 f#5 d5 |`,
    },
    answers: {
      on: 'pizzicato',
      mix: -4,
      pan: 0.35,
      play: `
        | .                    | . . . . . . a5 f#5    | .                     | . . . . . . d6 a5     |
        | b5 - - - g5 - - -    | f#5 - - - . . a5 f#5  | g5 - - - g5 - e5 -    | f#5 - - - b5 - d6 g6  |
        | .                    | . . . . . d5 g5 b5    | c6! - b5! - a5! - - g5 | f#5! - a5! - d6! - - . |
        | g5 - e5 - e5 - - -   | g5 - - - . d5 g5 b5   | a5 - - - c#6 - - -    | d6 - - - a5 - - -     |`,
    },
    chords: {
      on: 'pizzicato',
      mix: -8,
      pan: -0.35,
      from: 'b3',
      play: '| . 1+2+3 . 1+2+3 | . 1+2+3 . 1+2+3 | . 1+2+3 . 1+2+3 | . 1+2+3 . [1+2+3 1+2] |',
    },
    bass: {
      on: 'bass',
      mix: -6,
      from: 'e3',
      play: `
        | r . f . | r . f . | r . f . | r . r . | r . f . | r . f . | r . r .  | r . r [d3 f#3] |
        | r . f . | r . f . | r . f . | r . f . | r . f . | r . f . | r . f .  | r . f [e3 f#3] |`,
    },
    shaker: {
      on: 'shaker',
      mix: -14,
      pan: 0.15,
      play: '| x . X x x . X x | x . X x x . X . |',
    },
  },
}
