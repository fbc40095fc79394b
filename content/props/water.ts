/*
 * Draws a running jet of water as a 24-frame clip, built from a swaying edge, a body with a moving
 * gradient and six splashes behind them. Edge and body are redrawn for each frame as layers that
 * last one frame, so exactly one of each shows at a time. The splashes stay throughout and are
 * copies of water_side, which flips one picture between two placements.
 */
import { at, clip, cut, fill, type LayerSheet, part, type Sheet, type Span } from '../../library/sheet'
import type { Drawing } from '../../platform/drawing'

/** How strongly the sheen shows on its way down the jet. */
const sheen = [0.278, 0.239, 0.2, 0.161, 0.118, 0.078, 0.039, 0]
/** It leaves its spout at the top, spreads and ends in drops. */
const jet =
  'M8.5 -9.4Q10.5 -10.3 12.5 -9.2Q20 -1 26 6.5Q30 11 24 11Q24 15.5 18 13.5Q16 19 10 15.5Q6 21 0 17Q-5 21.5 -9 17Q-16 21 -15.5 14.5Q-23 15 -20 9.5Q-22.5 7 -17 6Q-4 0 8.5 -9.4z'

/**
 * The outline stays put and only the gradient moves: its start goes from (10, -9) at step 0 to
 * (13.99, -19.29) at step 7. The shine sets the opacity of the middle stop alone.
 */
const body = (shine: number, step: number): Drawing =>
  fill(
    {
      from: [10 + 0.57 * step, -9 - 1.47 * step],
      to: [1 + 0.57 * step, 14 - 1.47 * step],
      stops: [
        [0, 'rgba(156,205,250,0)'],
        [0.51, `rgba(126,200,244,${shine})`],
        [1, 'rgba(0,163,231,0.31)'],
      ],
    },
    jet,
  )

/** A glossy edge that sways to and fro with the water. */
const edge = (sway: number): Drawing => ({
  path: `M11.5 -9Q${9 + sway * 0.4} 4 ${-6 + sway} 18`,
  line: {
    from: [11, -9],
    to: [-4, 18],
    stops: [
      [0, 'rgba(255,255,255,0)'],
      [0.463, 'rgba(252,252,252,0.502)'],
    ],
  },
  width: 0.1,
})

/**
 * Rises from 0 to 14 at frame 15, then falls, reaching 6 at frame 23. Without the lower bound,
 * frame 0 would give -1.
 */
const swayAt = (frame: number): number => (frame <= 15 ? Math.max(0, frame - 1) : 29 - frame)
/**
 * This length must equal that of waterflow_side, and also the eight sheen steps times their three
 * rounds.
 */
const everyFrame = Array.from({ length: 24 }, (_, frame) => frame)

/**
 * The second skew is 0.6 of the first, so 10 gives 10 and 6. A splash that isn't bright gets no
 * filter property at all.
 */
const splash = (x: number, y: number, alpha: number, skew: number, bright?: true): LayerSheet =>
  part('water_side', at(x, y, 0.36, 0.24, 0, skew, skew * 0.6), {
    alpha,
    ...(bright && { filter: { adjust: [46, 30, 10, 0] as [number, number, number, number] } }),
  })

/** Water that runs. */
export const water: Sheet[] = [
  clip('water_side', 4, {
    layers: [
      part('_151', at(-15.7, -11.9, 0.109, 0.109, 0, 10, 5), {
        keys: [1, 2, 3].map((frame) =>
          cut(
            frame,
            frame % 2 ? { x: -3.9, y: 13, skewX: 118.5, skewY: -56.5 } : { x: -15.7, y: -11.9, skewX: 10, skewY: 5 },
          ),
        ),
      }),
    ],
  }),
  clip('waterflow_side', 24, {
    layers: [
      ...everyFrame.map((frame) => part(edge(swayAt(frame)), {}, { on: [frame, frame] as Span })),
      ...sheen.map((shine, step) =>
        part(body(shine, step), {}, { on: [step, step + 8, step + 16].map((frame): Span => [frame, frame]) }),
      ),
      splash(9, -3, 0.539, 8),
      splash(2, 4, 0.629, -6),
      splash(14, 4, 0.738, 10, true),
      splash(-8, 11, 0.738, -8),
      splash(4, 12, 0.531, 6, true),
      splash(17, 9, 0.629, -10, true),
    ],
  }),
]
