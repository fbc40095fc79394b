import { at, clip, cut, fill, type LayerSheet, part, type Sheet, type Span } from '../../library/sheet'
import type { Drawing } from '../../platform/drawing'

/** How strongly the sheen shows on its way down the jet. */
const sheen = [0.278, 0.239, 0.2, 0.161, 0.118, 0.078, 0.039, 0]
const jet = 'M-21 -8C-8 -9.6 8 -4 17 5.5Q24 12 28 19.5Q18 14 8 10.5C-4 6 -14 1 -22 -5.5z'

const body = (shine: number, step: number): Drawing =>
  fill(
    {
      from: [-20 + 2 * step, -8],
      to: [14 + 2 * step, 14],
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
  path: `M-21 -8C-8 ${-9.6 + sway * 0.12} 8 ${-4 + sway * 0.16} 17 ${5.5 + sway * 0.1}Q24 12 28 19.5`,
  line: {
    from: [-21, -8],
    to: [28, 19.5],
    stops: [
      [0, 'rgba(255,255,255,0)'],
      [0.463, 'rgba(252,252,252,0.502)'],
    ],
  },
  width: 0.1,
})

const swayAt = (frame: number): number => (frame <= 15 ? Math.max(0, frame - 1) : 29 - frame)
const everyFrame = Array.from({ length: 24 }, (_, frame) => frame)

const splash = (x: number, y: number, alpha: number, skew: number, bright?: true): LayerSheet =>
  part('water_side', at(x, y, 0.42, 0.42, 0, skew, skew * 0.6), {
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
      splash(-12, -5, 0.539, 8),
      splash(-4, -2, 0.629, -6),
      splash(4, 2, 0.738, 10, true),
      splash(10, 6, 0.738, -8),
      splash(16, 10, 0.531, 6, true),
      splash(20, 14, 0.629, -10, true),
    ],
  }),
]
