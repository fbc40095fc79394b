import type { Sheet } from '../../library/sheet'
import { limbs } from './limbs'
import { mouths } from './mouths'
import { babyPieces } from './pieces'
import { ropePlay } from './rope'
import { seatedEyes } from './seated-eyes'
import { seatedMoods } from './seated-moods'

export const baby: Sheet[] = [...babyPieces, ...limbs, ...mouths, ...seatedEyes, ...seatedMoods, ...ropePlay]
