import { at, clip, held, key, part, type Sheet, still } from '../../library/sheet'

/** Drifts a little and is gone by frame 14. Who holds it says how fast it gets there. */
const fading = (name: string, drop: string, x: number, y: number, ease = 0): Sheet =>
  clip(name, 15, { layers: [part(drop, {}, { keys: [key(14, { x, y, alpha: 0 }, ease)] })] })

/** Fades to its faintest and back, over and over. */
export const pulse = (name: string, what: string, faintest: number, at: number, back: number): Sheet =>
  clip(name, back + 1, { layers: [part(what, {}, { keys: [key(at, { alpha: faintest }), key(back, { alpha: 1 })] })] })

/** Water drops on the puppy's fur, which dry, and what glows to be pressed. */
export const drops: Sheet[] = [
  fading('W_02', 'w002', -0.5, 2.3),
  fading('MC_Water_Bund', 'hfghfgh', -1.4, 0.8),
  fading('W003', 'fdg', 0, 0.4),
  fading('MC_Water00', 'W_01', 0.7, 2.1, 0.89),

  pulse('Symbol31', 'Symbol32', 0.078, 8, 17),
  pulse('Symbol21', 'Symbol23', 0.191, 13, 27),
  pulse('Symbol19', 'Symbol20', 0.289, 4, 8),

  // A spot on which lotion is still to go, and the plates of the house-part icons.
  still('r1mkj', [part('_143', at(-23.2, -11.5, 0.508, 0.237))]),
  ...held('ring01copy', 20, 'r1mkj'),
  ...held(
    'Symbol33copy2 Symbol33copy3 Symbol33copy4 Symbol33copy5 Symbol33copy6 Symbol33copy7',
    15,
    '_304',
    at(-43.7, -44, 0.5),
  ),
]
