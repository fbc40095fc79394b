import { box, fill, part, type Sheet, still, unseen } from '../../library/sheet'

/** Rectangles around their middle. */
const area = (name: string, width: number, height: number, colour = unseen): Sheet =>
  still(name, [part(fill(colour, box(-width / 2, -height / 2, width, height)))])

/** Unseen areas of the scenes on which things are put down, rubbed or pressed. Each scene stretches its own. */
export const hitAreas: Sheet[] = [
  area('hirtfrodrag', 162.2, 250.3),
  area('hitdrgahere', 220, 178),
  area('hitdraggObject', 47, 40),
  area('dfgfdgfHit', 82, 70),
  area('hitobjectsskxjfkf', 123, 110),
  area('hitDragObj', 168, 276),
  area('dsfdfHitDrag', 180.3, 108.1),
  area('dfgfdgfdgdshit', 116, 76),
  area('sdasdda', 268.3, 154.1),
  area('ddsfdfd', 268.3, 154.1),
  area('fsffsfsfs', 268.3, 154.1),

  // Plates that take no part in the play.
  area('fgjhfgjhgjghjhhhkjkjhk', 36, 104, 'rgba(0,0,0,0.004)'),
  area('fgfdgfdgfdhits', 168, 115, 'rgba(85,102,204,0)'),
  area('dfdsfdfswap', 113.3, 80, '#0066CC'),
  // Darkens the scene behind a close-up.
  still('Mc_Black_Pach', [part(fill('rgba(0,0,0,0.8)', box(-405.1, -319.8, 776.6, 566.7)))]),
]
