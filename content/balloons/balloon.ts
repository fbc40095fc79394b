import { cues } from '../../controller/cues'
import { actHintF, actHintH } from '../../controller/wishes'
import { at, clip, key, type Place, part, type Sheet, stop } from '../../library/sheet'

/** Where a balloon begins to grow and where it stands grown. */
interface Growth {
  from: Place
  to: Place
  ease: number
}

/** Grows out of its lower corner, which stays. */
const outOfCorner = (x: number, y: number, small: number, large: number, regX: number, regY: number): Growth => ({
  from: at(x, y, small, small, 0, 0, 180, regX, regY),
  to: { scaleX: large, scaleY: large },
  ease: 1,
})

const upwards: Growth = {
  from: at(-71.6, 61.2, 0.363, 0.363, 0, 0, 180),
  to: { x: 0.5, y: -0.5, scaleX: 0.8, scaleY: 0.8, regX: -0.5, regY: -0.5 },
  ease: 0.93,
}

/** Pops up beside whoever wishes for something; as soon as it is grown the wish can be granted. */
const balloon = (name: string, content: string, { from, to, ease }: Growth, grown: () => void = actHintH): Sheet =>
  clip(name, 10, {
    labels: { canAct: 9 },
    actions: { 0: stop, 9: cues(stop, grown) },
    layers: [part(content, from, { name: 'hint', alpha: 0, keys: [key(9, { ...to, alpha: 1 }, ease)] })],
  })

export const wishBalloons: Sheet[] = [
  balloon('MC_Step1_Hint', 'Hint_Step_01', outOfCorner(-73.2, 67, 0.203, 0.8, 91.6, 83.9)),
  balloon('MC_Step2_Hint', 'Hint_Step_02', upwards),
  balloon('MC_Step3_Hint', 'Hint_Step_03', upwards),
  balloon('MC_Step3_Hintforfrnd', 'Hint_Step_03frfrnd', upwards, actHintF),
  balloon('MC_Step4_Hint', 'Hint_Step_04', upwards),
  balloon('MC_Step05_Hint', 'Hint_Step_05', outOfCorner(-72, 63, 0.393, 0.84, 90.2, 79)),
]
