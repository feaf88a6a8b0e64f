import { canGoBack, goBackToPreviousRoute } from './navigationService'
import { mustStay } from './staying'

/** A second press within this time belongs to the first, in milliseconds. */
const DOUBLE_PRESS = 350

let lastPress = -Infinity

/** Makes a double press on a back arrow or the back key go back once: its second half would hit the screen beneath. */
export function backOnce(goBack: () => void) {
  const now = Date.now()
  if (mustStay() || Math.abs(now - lastPress) < DOUBLE_PRESS) return
  lastPress = now
  goBack()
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
