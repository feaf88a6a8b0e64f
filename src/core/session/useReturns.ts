import { useState } from 'react'
import { SessionValidationState } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'

/**
 * How often the customer has come back to the app since the screen opened, as far as the bank has let the session go on.
 * For a page that shows the customer's money: a card may have paid in a shop meanwhile.
 */
export function useReturns() {
  const isSure = useAppSelector(({ app }) => app.setup.sessionValid === SessionValidationState.SESSSION_VALID)
  const [{ wasSure, times }, setSeen] = useState({ wasSure: isSure, times: isSure ? 1 : 0 })
  if (isSure !== wasSure) setSeen({ wasSure: isSure, times: times + (isSure ? 1 : 0) })
  // The first time is the sign-in.
  return Math.max(0, times - 1)
}
