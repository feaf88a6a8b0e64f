import { canGoBack, goBackToPreviousRoute } from './navigationService'
import { mustStay } from './staying'

/** A second press belongs to the first until this long after the screen beneath was drawn, in milliseconds. */
const DOUBLE_PRESS = 350

let lastPress = -Infinity

/** Makes a double press on a back arrow or the back key go back once: its second half would hit the screen beneath. */
export function backOnce(goBack: () => void) {
  const press = () => {
    lastPress = Date.now()
  }
  if (mustStay() || Math.abs(Date.now() - lastPress) < DOUBLE_PRESS) return
  press()
  goBack()
  // React draws in a microtask of its own, and a slow phone hears of the second half only after that.
  queueMicrotask(press)
}

export const forgetBackPresses = () => {
  lastPress = -Infinity
}

type Answer = { isInFront: () => boolean; onBack: () => void; holds?: boolean }

const answers: Answer[] = []

/** The latest answer of the screen in front counts; one that `holds` the key goes before all others. */
export function answerBackKey(answer: Answer) {
  answers.push(answer)
  return () => void answers.splice(answers.indexOf(answer), 1)
}

/** Does what the back key does now; false when that is to leave the app. */
export function pressBackKey() {
  let stays = true
  backOnce(() => {
    const inFront = answers.filter(({ isInFront }) => isInFront())
    const answer = inFront.find(({ holds }) => holds) ?? inFront.at(-1)
    if (answer) answer.onBack()
    else if (canGoBack()) goBackToPreviousRoute()
    else stays = false
  })
  return stays
}
