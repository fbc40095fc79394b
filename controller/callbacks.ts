type Answers = Record<string, () => void>

/** What clips call by name when they have come to their end: the running level's answers, and those of every level. */
let ofLevel: Answers = {}
const always: Answers = {}

/** Tells the play that a clip is through. A level that has no answer to it goes on undisturbed. */
export function done(name: string): void {
  ;(ofLevel[name] ?? always[name])?.()
}

export function answer(answers: Answers): void {
  ofLevel = answers
}

export function answerAlways(answers: Answers): void {
  Object.assign(always, answers)
}
