/** Level 5, the yard: builders sing at their work, and the wood blocks hammer the answer. */
const verse = '| d5 - g5 - g5 a5 b5 - | c6 - b5 a5 g5 - e5 - |'

/**
 * The second recorder rests while the verse is first played and joins when it returns in bars 5
 * and 6, with the same rhythm on lower notes: b4 under d5, then d5 under g5. A new rhythm in the
 * verse therefore needs the same change there. In bars 9 to 12 the bassoon has the tune and the
 * first recorder just fills the ends of bars 10 and 12. The two wood blocks never strike together:
 * one takes beats 2 and 4, the other 1 and 3, and in their fourth bar the echo waits for the last
 * of eight steps, after the hammer's run.
 */
export const score = {
  tempo: 96,
  beats: 4,
  bars: 16,
  swing: 0.64,
  lufs: -18,
  chords: `
    | G  | C | G | D | G | C | G D7 | G  |
    | Em | C | G | D | C | G | A7   | D7 |`,
  parts: {
    recorder: {
      on: 'recorder',
      mix: 0,
      pan: 0.1,
      play: `
        ${verse}
        | d5 - g5 - b5 - a5 g5  | a5 - - . . . . .     |
        ${verse}
        | b5 - g5 - a5 - f#5 -  | g5 - - . . . . .     |
        | .                     | . . . . . g5 e5 g5   | .                     | . . . . . d5 f#5 a5   |
        | e5 - g5 - c6 - - b5   | d6 - b5 - g5 - - .   | a5 - c#6 - e6 - c#6 - | d6 - c6 - a5 - f#5 e5 |`,
    },
    second: {
      on: 'recorder',
      mix: -7,
      pan: -0.3,
      play: `
        | . | . | . | . |
        | b4 - d5 - d5 f#5 g5 - | e5 - d5 c5 e5 - c5 -  | g5 - d5 - f#5 - d5 -  | d5 - - . . . . .      |
        | . | . | . | . |
        | c5 - e5 - g5 - - g5   | g5 - d5 - d5 - - .    | e5 - a5 - c#6 - a5 -  | f#5 - a5 - f#5 - d5 c5 |`,
    },
    bassoon: {
      on: 'bassoon',
      mix: -2,
      pan: -0.15,
      play: `
        | g2' . d3' . | c3' . g2' . | g2' . d3' . | d3' . a2' [b2 f#2] |
        | g2' . d3' . | c3' . g2' . | g2' . d3' . | g2' . d3' .        |
        | e3 - g3 - b3 - - a3   | g3 - e3 - c3 - - .   | b2 - d3 - g3 - - a3   | a3 - f#3 - d3 - - .   |
        | c3' . g2' . | b2' . d3' . | a2' . e3' . | d3' . d3' [e3 f#3] |`,
    },
    banjo: {
      on: 'banjo',
      mix: -7,
      pan: 0.35,
      from: 'b3',
      play: `
        | 1 2 3 1 2 3 1 3 | 1 2 3 1 2 3 1 3 | 1 2 3 1 2 3 1 3 | 1 2 3 1 D . D . |`,
    },
    bass: { on: 'bass', mix: -9, from: 'e3', play: '| r - f - |' },
    hammer: {
      on: 'highBlock',
      mix: -9,
      pan: -0.35,
      play: '| . x . x | . x . x | . x . x | . . X . X X X . |',
    },
    echo: {
      on: 'lowBlock',
      mix: -11,
      pan: 0.4,
      play: '| x . x . | x . x . | x . x . | x . . . . . . X |',
    },
  },
}
