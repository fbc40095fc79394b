import { cut, key, type LayerSheet, part, type Span } from '../../library/sheet'

interface Bubble {
  /** Where it grows out of, and how small it is there. */
  from: [x: number, y: number, scale: number]
  /** How large it gets, and where it stands then if not in the same place. */
  to: [scale: number, x?: number, y?: number]
  mirrored?: true
  /** It is there from the first of these frames, full-grown at the second. */
  grow: Span
  ease?: number
  /** It begins to fade at the first, is gone at the second; without it, it stays. */
  fade?: Span
}

/** A sentence that pops up beside the speaker and goes again. */
export function bubble(
  sentences: string,
  sentence: number,
  { from, to, mirrored, grow, ease, fade }: Bubble,
): LayerSheet {
  const [x, y, small] = from
  const [large, toX = x, toY = y] = to
  const start = { x, y, scaleX: small, scaleY: small }
  return part(
    sentences,
    { ...start, skewY: mirrored ? 180 : 0 },
    {
      pose: sentence,
      alpha: 0,
      on: [grow[0], fade ? fade[1] : 999],
      keys: [
        cut(grow[0], { alpha: 0 }),
        key(grow[1], { x: toX, y: toY, scaleX: large, scaleY: large, alpha: 1 }, ease),
        ...(fade ? [key(fade[0]), key(fade[1], { ...start, alpha: 0 })] : []),
      ],
    },
  )
}
