/*
 * Builds the clips in which Kebbo stays on one spot. Each entry hands puppy a clip name, a frame
 * count and only what differs from the rig at rest. The shared bundles are spread first, so keys
 * written after them win, as with the mouth in the bone clips. Extra layers such as the water ride
 * along through the before and with options.
 */
import { at, key, type LayerSheet, part, type Sheet } from '../../library/sheet'
import { breathing, puppy } from './standing'

/**
 * The second key brings x back to 20 and the skew to 0 on frame 22, the last of the 23 frames, so
 * the drops loop without a jerk and in time with breathing, which also turns at 11 and 22.
 */
const drops = part('hfghdd', at(20, -13.2), { keys: [key(11, { x: 23, skewX: 3.5 }), key(22, { x: 20, skewX: 0 })] })
const shower = part('showerani_a', at(9.9, -64.5, 1.115, 0.748, 0, 0, 0, -3, -73.3), {
  keys: [key(11, { scaleX: 1.12, skewY: 3.1 }), key(22, { skewY: 0 })],
})
const drying = part('ghghaplha', at(5.9, -8.9), { name: 'waterMc' })
const shadow = part('_28', at(-52.7, 36.6, 0.309, 0.424))

/**
 * The leash leads the order of a leashed puppy, so a layer put before it lies in front of the
 * whole dog.
 */
const over = (layer: LayerSheet) => ({ before: { leash: layer } })
/**
 * The flag leashed makes orderOf add the leash and the collar; without it neither would be drawn.
 */
const onLeash = { leashed: true, tailInFront: true, move: breathing } as const
const muddy = { coat: 'garden', tailInFront: true, move: breathing } as const

/** Kebbo stands and breathes, dirty, wet, sad or with something in his mouth. */
export const idling: Sheet[] = [
  puppy('dognormal_02_1', 1),
  puppy('dognormal_02copy', 1, { mouth: 0, tailInFront: true }),
  puppy('dognormal_02', 23, { housed: true, move: breathing }),
  puppy('dogsadmc', 23, { mouth: 2, move: breathing }),
  puppy('dog_ASad_Face_01_1', 23, { mouth: 2, tailInFront: true, move: breathing }),
  puppy('dog_Wid_Toy', 23, { toy: true, move: breathing }),

  // In the garden.
  puppy('dognormal1copy', 23, muddy),
  puppy('dog_Wid_Bonecopy', 23, { ...muddy, mouth: 0 }),
  puppy('dog_Wid_Bone', 23, { ...muddy, mouth: 8 }),

  // In the bath.
  puppy('dognormal_wid_Water', 23, { coat: 'bath', tailInFront: true, move: breathing }),
  puppy('dognormal_wid_Belt', 23, { ...onLeash, coat: 'bath' }),
  puppy('dognormal_Wid_throns', 23, {
    ...onLeash,
    coat: 'bath',
    change: { tail: { what: 'dogtail_One_by_one', name: 'tailMc' } },
    order: 'leash nearHindLeg nearForeleg ear mouth eyes head collar tail body farHindLeg farForeleg farEar shadow',
    with: { shadow },
  }),
  puppy('dognormal_Wid_Chikal', 23, { ...onLeash, coat: 'combed' }),
  puppy('dognormal_Wid_Shaower_Water', 23, {
    ...onLeash,
    ...over(shower),
    coat: 'combed',
    change: { head: { name: 'headMc' }, body: { name: 'bodyMc' } },
  }),
  puppy('dognormal_007', 23, onLeash),
  puppy('dognormal_wid_Water0', 23, { ...onLeash, ...over(drops) }),
  puppy('dognormal_wid_Water_007', 23, { ...onLeash, ...over(drying), move: () => [] }),
]
