import { finishJourney, navigate } from '@/core/navigation/navigationService'
import { ROUTE_CARD_AUTH, ROUTE_NEW_OR_EXISTING_USER_SCREEN } from '@/core/navigation/routeNames'
import type { CheckedRoute, FreeRoute } from '@/core/navigation/screenProps'
import { CardAuthType } from '@/features/access/shared/types'

/** Puts these screens in place of all open steps; the last one is in front. */
export function setNavStackWitIndex([first, ...rest]: readonly (FreeRoute | CheckedRoute)[]) {
  if (first) finishJourney(first, undefined)
  for (const route of rest) navigate(route, undefined)
}

export const backToHomeScreen = () => setNavStackWitIndex([ROUTE_NEW_OR_EXISTING_USER_SCREEN])

/** For somebody whose account is open and has no login. There is no card yet to prove it by. */
export function openRegistration() {
  backToHomeScreen()
  navigate(ROUTE_CARD_AUTH, { type: CardAuthType.GENERATE_SIGNUP_PASSWORD_CIF_ACCOUNT })
}
