import { at, fill, part, poses, type Sheet, still } from '../../library/sheet'

const calmSeated = part('_3', at(-29.6, -13, 0.379))

/** Mouths are strips of poses; whoever talks changes the pose, nothing plays by itself. */
export const mouths: Sheet[] = [
  poses('leaps34', 14, {
    0: part('_34', at(-12.9, -9.6, 0.2)),
    1: part('_43', at(-21.8, -12.3, 0.245)),
    2: [
      part(fill('#FFFFFF', 'M-10 -4.4q10 3 21 0l-1.6 3.6q-9 2.4-17.6 0z')),
      part(fill('#FE819A', 'M-5.4 7.4q5.8-5 12 0q-5.8 4.6-12 0z')),
      part(fill('#98014E', 'M-11.6 -5.2q12.4 3.2 24.4 0q-1.6 16.4-12 16.4q-10.6 0-12.4-16.4z')),
    ],
    3: part('_44', at(-10.6, -5.6, 0.171)),
    4: part('_183', at(-11, -6.5, 0.19)),
    5: part('_48', at(-24.2, -13.8, 0.335)),
    6: part('_224', at(-13.6, -10.9, 0.229)),
    8: part('_53', at(-12.2, -7.4, 0.232)),
    9: part('_186', at(-19.6, -11.5, 0.217)),
    12: part('_185', at(-14.8, -11.8, 0.195)),
    13: part('_59', at(-5.3, -4.4, 0.156)),
  }),
  poses('Babymouth01_1', 10, {
    0: part('_18', at(-21.8, -12.1, 0.297)),
    1: calmSeated,
    3: part('_31', at(-27.5, -12.4, 0.334)),
    7: part('_17', at(-42, -18.3, 0.483)),
    8: part('_29', at(-19.6, -12.3, 0.398)),
    9: part('_59', at(-15.3, -4.7, 0.263, 0.236, 0, -21.7, -18.7)),
  }),
  poses('Babymouth01', 10, { 1: calmSeated }),
  ...['', '_1'].map((copy) => face(copy)),
  still('nose01', [
    part(fill('#F18F85', 'M-6.2 0q6.2-6.6 12.4 0q-6.2 4.8-12.4 0z')),
    part(fill('#F5B2A9', 'M-7.8 0a7.8 4.5 0 1 0 15.6 0a7.8 4.5 0 1 0-15.6 0z')),
  ]),
]

/** The seated girl's head; the one whose parts end in `_1` is her everyday head. */
function face(copy: string): Sheet {
  const own = copy ? '' : '_1'
  const [ring, bow, bunch] = ['mc_earing', 'mc_hairbow', 'hairshape01'].map((piece) => piece + own)
  return poses(`Babyface1${copy}`, 8, {
    6: [
      part(ring, at(70.9, 79.4)),
      part(ring, at(-73.5, 79.4)),
      part(bow, at(81, -52, 1, 1, 0, 6, -174, -0.3, 0)),
      part(bunch, at(97.8, -61.4, 0.916, 0.982, 0, 68.2, 65.2, -0.1, -0.3)),
      part(bow, at(-84.2, -51.6, 1, 1, -3.7, 0, 0, -0.3, 0)),
      part(bunch, at(-99.5, -61.4, 0.916, 0.982, 0, -68.2, 114.8, -0.1, -0.3)),
      part('_6', at(-96.3, -91.8, 0.88)),
      part('_8', at(-94.9, -89.9, 0.939)),
    ],
  })
}
