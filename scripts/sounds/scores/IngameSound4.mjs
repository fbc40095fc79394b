/** Level 4, the pet shop: a bouncy stroll between the shelves. */
const verse = '| f5 - c5 f5 a5 - g5 f5 | f#5 - d5 f#5 c6 - - . |'

/**
 * The verse fills bars 1 and 2 and again bars 5 and 6, both times over F and D7, so a change to it
 * or to those chords has to suit both places; only the two bars after it differ. In bars 9 to 14
 * the accordion mostly holds long notes while the xylophone moves. Where two chords share a bar,
 * as in bars 7 and 14, the bass plays r twice instead of r and f, and in bar 14 the accordion goes
 * from f5 to f#5 halfway, the third of D7.
 */
export const score = {
  tempo: 125,
  beats: 4,
  bars: 16,
  swing: 0.56,
  lufs: -18,
  chords: `
    | F  | D7 | G7 | C7 | F  | D7   | Gm C7 | F  |
    | Bb | F  | G7 | C7 | Bb | F D7 | Gm7   | C7 |`,
  parts: {
    accordion: {
      on: 'accordion',
      mix: 0,
      pan: -0.1,
      play: `
        ${verse}
        | b5 - a5 g5 f5' . d5' .  | e5 - g5 - c5 - . .    |
        ${verse}
        | bb5 - a5 g5 e5' . g5' . | f5 - - - - . . .      |
        | f5+d5? - - - - - - -     | f5+c5? - - - - - - -   | f5+d5? - - - - - - -   | e5+bb4? - - - - - g5 - |
        | f5+d5? - - - - - - -     | f5+c5? - - - f#5+c5? - - - | g5 - bb5 - d6 - bb5 - | c6 - bb5 - g5 - e5 d5 |`,
    },
    xylophone: {
      on: 'xylophone',
      mix: -4,
      pan: 0.35,
      play: `
        | .                       | . . . . . . a5 c6      | .                     | . . . . . g5 bb5 c6   |
        | a5 . . . c6 . . .       | a5 . . . . . a5 c6     | d6 . . . bb5 . . .    | . . c6 a5 f5 . f6 .   |
        | d6 - - bb5 f5 - bb5 -   | c6 - - a5 f5 - a5 -    | b5 - - g5 d5 - g5 -   | bb5 - g5 - e5 - . .   |
        | d6 - - bb5 f5 - bb5 -   | c6 - a5 - f#5 - a5 -   | bb5 . . . g5 . . .    | e6 . . . . . . .      |`,
    },
    guitar: {
      on: 'guitar',
      mix: -9,
      pan: -0.35,
      from: 'a3',
      play: '| . D . D | . D . [D U] |',
    },
    bass: {
      on: 'bass',
      mix: -5,
      from: 'e3',
      play: `
        | r . f . | r . f . | r . f .  | r . f e3  | r . f . | r . f . | r . r .  | r . f [a2 c3] |
        | r . f . | r . f . | r . f .  | r . f e3  | r . f . | r . r . | r . f .  | r . g2 e2 |`,
    },
    brushes: { on: 'brushTap', mix: -14, pan: 0.1, play: '| . x . x | . x . [X x] |' },
    swirl: { on: 'brushSwirl', mix: -19, pan: 0.1, play: '| x - x - |' },
  },
}
