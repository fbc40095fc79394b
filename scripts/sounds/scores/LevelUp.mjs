/** The level-up panel drops in: up the steps, and there it hangs. */
export const score = {
  once: true,
  tempo: 120,
  beats: 5,
  bars: 1,
  lufs: -18,
  chords: '| C |',
  parts: {
    trumpet: { on: 'toyTrumpet', mix: 0, play: "| [c5' e5'] [g5' c6'] c5+e5+g5+c6! - . |" },
    bells: { on: 'glockenspiel', mix: -3, pan: 0.2, play: '| [c6 e6] [g6 c7] c6+e6+g6+c7! - - |' },
    sparkle: {
      on: 'celesta',
      mix: -9,
      pan: -0.3,
      play: '| . . [. g6 c7 e7] [g7 e7 g7 c8] - |',
    },
    low: { on: 'pizzicato', mix: -8, play: '| . . c3+g3+c4! - . |' },
  },
}
