import { useIsFocused } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { CoveredContext } from '@/core/navigation/useIsInFront'
import { SessionValidationState } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'

/** True after the app was in the background, until the bank has confirmed the session. */
export const useIsAway = () =>
  useAppSelector(({ app }) => app.setup.sessionValid === SessionValidationState.SESSION_IN_BACKGROUND)

/**
 * How often the app has been resumed or back online since the screen opened. A resume counts once the session is
 * confirmed. For pages that show the customer's money: a card may have been used in a shop meanwhile.
 */
export function useResumeCount() {
  const isAway = useIsAway()
  const isCovered = useContext(CoveredContext)
  const isActive = !isAway && !isCovered
  const [{ wasActive, count }, setSeen] = useState({ wasActive: isActive, count: isActive || isCovered ? 1 : 0 })
  if (isActive !== wasActive) setSeen({ wasActive: isActive, count: count + (isActive ? 1 : 0) })
  // The first time that the session is confirmed is the sign-in, not a resume.
  return Math.max(0, count - 1)
}

/** Runs the action whenever the app is resumed or back online while this screen is focused. */
export function useOnResume(action: () => void) {
  const resumeCount = useResumeCount()
  const isFocused = useIsFocused()
  const run = useEffectEvent(() => {
    if (isFocused) action()
  })
  useEffect(() => {
    if (resumeCount > 0) run()
  }, [resumeCount])
}
