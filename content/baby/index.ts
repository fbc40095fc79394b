import type { Sheet } from '../../library/sheet'
import { feelings } from './feelings'
import { figures } from './figures'
import { hairAndDresses } from './hair'
import { hugs } from './hug'
import { limbs } from './limbs'
import { mouths } from './mouths'
import { babyPieces } from './pieces'
import { ropePlay } from './rope'
import { seatedEyes } from './seated-eyes'
import { seatedMoods } from './seated-moods'
import { seatedTalks } from './seated-talks'
import { standingActions } from './standing-actions'
import { standingEyes } from './standing-eyes'
import { standingLoops } from './standing-loops'
import { standingTalks } from './standing-talks'
import { wholeGirl } from './whole'

export const baby: Sheet[] = [
  ...babyPieces,
  ...limbs,
  ...mouths,
  ...hairAndDresses,
  ...feelings,
  ...seatedEyes,
  ...seatedMoods,
  ...ropePlay,
  ...seatedTalks,
  ...standingEyes,
  ...standingLoops,
  ...standingActions,
  ...standingTalks,
  ...figures,
  ...hugs,
  ...wholeGirl,
]
