/** Win screen: the welcome tune comes back as a parade of toy trumpets. */
const march = '| g4 - e4 g4 c5 - e5 - | g5 - - e5 g5 - - . |'
/**
 * Goes step for step with the march, on lower notes of the C chord: e4 under g4, c4 under e4, e4
 * under c5. Bar 5 writes the first bar of both lines out again, because bar 6 then turns to Am; a
 * change here or in the march has to be repeated there by hand.
 */
const below = '| e4 - c4 e4 e4 - c5 - | e5 - - c5 e5 - - . |'

/**
 * The two trumpets share one rhythm through all 16 bars, rests included, so they have to be edited
 * in pairs. They are silent in bars 9 and 11, where the bells lead. In bar 14 the second trumpet
 * moves to c#5 halfway, the third of A7, just as that chord takes over from C. The shorter
 * patterns are 1, 2, 4 or 8 bars long, which all divide 16 evenly.
 */
export const score = {
  tempo: 128,
  beats: 4,
  bars: 16,
  lufs: -22,
  chords: `
    | C | C | F     | G    | C | Am   | Dm G7 | C  |
    | F | C | G7    | C C7 | F | C A7 | D7    | G7 |`,
  parts: {
    trumpet: {
      on: 'toyTrumpet',
      mix: 0,
      pan: -0.15,
      play: `
        ${march}
        | a5 - - g5 f5 - a5 -  | g5 - - - d5 - . .    |
        | g4 - e4 g4 c5 - e5 - | a5 - - g5 e5 - c5 -  | f5 - e5 d5 b4 - d5 -  | c5 - c5' c5' c5 - . . |
        | .                    | . . . . c5' c5' g5 - | .                     | . . . . c5' c5' e5 g5 |
        | a5 - f5 a5 c6 - a5 - | g5 - e5 - e5 - g5 -  | f#5 - a5 - f#5 - d5 - | g5 - g5' f5' d5 - b4 a4 |`,
    },
    second: {
      on: 'toyTrumpet',
      mix: -5,
      pan: 0.2,
      play: `
        ${below}
        | f5 - - e5 c5 - f5 -  | d5 - - - b4 - . .    |
        | e4 - c4 e4 e4 - c5 - | e5 - - e5 c5 - a4 -  | d5 - c5 a4 g4 - b4 -  | e4 - e4' e4' e4 - . . |
        | .                    | . . . . e4' e4' e5 - | .                     | . . . . e4' e4' c5 e5 |
        | f5 - c5 f5 a5 - f5 - | e5 - c5 - c#5 - e5 - | d5 - f#5 - d5 - a4 -  | d5 - d5' d5' b4 - g4 f4 |`,
    },
    bells: {
      on: 'glockenspiel',
      mix: -5,
      pan: 0.3,
      play: `
        | .                    | . . . . . c6 e6 g6   | .                     | . . . . . b5 d6 g6    |
        | e6 - - - g6 - - -    | e6 - - - c6 - - -    | f6 - - - d6 - - -     | . . e6 g6 c7 - - -    |
        | a5 - c6 - f6 - - -   | e6 - c6 - g5 - - -   | d6 - b5 - g5 - b5 -   | c6 - - - - - - -      |
        | a6 - - - c7 - - -    | g6 - - - e6 - - -    | f#6 - - - a6 - - -    | g6 - - - b5 - d6 -    |`,
    },
    tuba: {
      on: 'tuba',
      mix: -6,
      from: 'e3',
      play: `| r' . f' . | r' . f' . | r' . f' . | r' . f' . | r' . f' . | r' . f' . | r' . r' . | r' . r' . |`,
    },
    strings: { on: 'pizzicato', mix: -8, pan: -0.3, from: 'g3', play: '| . 1+2+3 . 1+2+3 |' },
    tambourine: { on: 'tambourine', mix: -15, pan: 0.25, play: '| x . X x x . X x |' },
    claps: { on: 'claps', mix: -14, pan: -0.25, play: '| . X . X | . X . X | . X . X | . X . [X X] |' },
    snare: { on: 'snare', mix: -18, play: '| x . x x x . x . | x . x x x x x x |' },
    drum: { on: 'bigDrum', mix: -10, play: '| x . x . |' },
  },
}
