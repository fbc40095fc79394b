/*
 * Builds small looping shows of a hand or tool being moved, which the balloons place by name. A
 * stroke is given as a list of stops; stroking turns the first stop into the mover's starting
 * place and the later ones into keys, then lays the still pictures behind it. The hand cursor is
 * drawn here from paths, and MC_move_hand picks it up by its name.
 */
import { at, clip, fill, key, type LayerSheet, line, type Place, part, type Sheet } from '../../library/sheet'

type Stop = [frame: number, x: number, y: number]

/** One stroke over a still picture, over and over. */
const stroking = (name: string, frames: number, mover: LayerSheet, way: Stop[], ...under: LayerSheet[]): Sheet => {
  // The first stop gives the starting place and its frame number is dropped, so it must stand for
  // frame 0. In MC_move_hand the hand starts at 13.2, 7.3 and gets keys at 2, 4, 7, 9 and 14, the
  // last being the final frame of 15. An empty list would throw here.
  const [[, x, y], ...rest] = way
  return clip(name, frames, {
    layers: [
      {
        ...mover,
        place: { ...mover.place, x, y },
        keys: rest.map(([frame, toX, toY]) => key(frame, { x: toX, y: toY })),
      },
      ...under,
    ],
  })
}

const mirrored = (x: number, y: number, scale: number): Place => at(x, y, scale, scale, 0, 0, 180)
/**
 * Turned by -4.3 degrees as well as mirrored, since the two skews lie 180 apart. The zeros for x
 * and y are placeholders that stroking overwrites with the first stop.
 */
const held = (scale: number): Place => at(0, 0, scale, scale, 0, -4.3, 175.7)

/** An open hand, fingers up and to the left. */
const hand =
  'M-44 -20C-50 -28 -42 -36 -34 -29L-14 -9C-10 -6 -8 -9 -11 -13L-27 -36C-32 -45 -21 -51 -15 -43L3 -18C6 -15 9 -17 8 -21L2 -40C0 -49 12 -52 16 -43L25 -16C27 -12 30 -13 31 -17L33 -29C35 -37 46 -36 46 -27C47 -6 50 8 40 24C30 42 8 50 -10 41C-24 34 -33 20 -46 11C-54 4 -46 -5 -37 -1L-24 7C-20 9 -19 5 -22 2z'
const palm = 'M-8 14C4 2 24 0 36 8C36 22 26 36 10 38C-4 38 -14 26 -8 14z'

/** Short shows of what is to be done, for balloons. */
export const strokes: Sheet[] = [
  clip('handcursor', 4, {
    layers: [
      part({ ...line('#CC66CC', 1, hand), steady: true }, {}, { on: [0, 0] }),
      part(fill('#FFCCFF', palm), {}, { on: [0, 0] }),
      part(fill('#FFFFFF', hand), {}, { on: [0, 0] }),
    ],
  }),
  stroking(
    'MC_move_hand',
    15,
    part('handcursor', at(0, 0, 0.435, 0.435, 0, -25.7, 154.3), { pose: 0 }),
    [
      [0, 13.2, 7.3],
      [2, 14.5, -4.6],
      [4, 6.5, -13.7],
      [7, -10.8, -10],
      [9, -14.5, 2.1],
      [14, 10.9, 10.3],
    ],
    part('_21a', mirrored(53.5, -41.6, 0.397)),
  ),
  stroking(
    'mc_MOving',
    22,
    part('mc_brushGHJHGJ', at(0, 0, 0.512)),
    [
      [0, -61.5, -4.9],
      [2, -57.8, -0.8],
      [4, -53.2, 2.3],
      [6, -48, 4.3],
      [8, -42.4, 5],
      [10, -34.3, 3.9],
      [14, -21.5, -6.3],
      [17, -20.3, -9.1],
      [21, -40.8, -19.9],
    ],
    part('xczrg', at(-70.9, -47.9, 0.259)),
  ),
  stroking(
    'Mc_Rubcopy',
    21,
    part('Mc_towelholding_Pcopyjkl', held(0.406)),
    [
      [0, -12, 7.6],
      [2, -0.8, 7.5],
      [4, 9.1, 2.6],
      [6, 14.3, -7.1],
      [10, 0.2, -22.8],
      [13, -13.9, -22.6],
      [16, -25.3, -14.5],
      [20, -21.8, 2.5],
    ],
    part('ghghaplha', at(-11.3, 4.8, 0.5), { pose: 0 }),
    part('dcvsdfgt', at(-57.4, -40.7, 0.258)),
  ),
  stroking(
    'Mc_Rub_Loation',
    21,
    part('Mc_Palm', held(0.338)),
    [
      [0, -9.5, 26.6],
      [2, 3.5, 22.3],
      [4, 13.7, 13.2],
      [6, 17, 0],
      [8, 10.8, -12.3],
      [10, -0.9, -19.9],
      [13, -26.1, -21.1],
      [17, -47.6, 2],
      [20, -33.7, 21.8],
    ],
    part('sffgsr', at(-57, -40.5, 0.277)),
  ),
]
