import { useIsFocused } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { CoveredContext } from '@/core/navigation/useIsInFront'
import { SessionValidationState } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'

/** Whether the app has been left, and the bank hasn't said yet that the session goes on. */
export const useIsAway = () =>
  useAppSelector(({ app }) => app.setup.sessionValid === SessionValidationState.SESSION_IN_BACKGROUND)

/**
 * How often the customer has come back to the app since the screen opened, or found the network again. An ended session
 * closes the screen before that counts. For a page that shows the customer's money: a card may have paid in a shop
 * meanwhile.
 */
export function useResumeCount() {
  const isAway = useIsAway()
  const isCovered = useContext(CoveredContext)
  const isHere = !isAway && !isCovered
  const [{ wasHere, times }, setSeen] = useState({ wasHere: isHere, times: isHere || isCovered ? 1 : 0 })
  if (isHere !== wasHere) setSeen({ wasHere: isHere, times: times + (isHere ? 1 : 0) })
  // The first time is the sign-in.
  return Math.max(0, times - 1)
}

/** Does something each time that the customer comes back to the app with this screen in front. */
export function useOnResume(action: () => void) {
  const returns = useResumeCount()
  const isFocused = useIsFocused()
  const run = useEffectEvent(() => {
    if (isFocused) action()
  })
  useEffect(() => {
    if (returns > 0) run()
  }, [returns])
}
