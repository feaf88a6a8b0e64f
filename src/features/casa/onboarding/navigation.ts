import { finishJourney, navigate } from '@/core/navigation/navigationService'
import { ROUTE_CARD_AUTH, ROUTE_NEW_OR_EXISTING_USER_SCREEN } from '@/core/navigation/routeNames'
import type { CheckedRoute, FreeRoute } from '@/core/navigation/screenProps'
import { CardAuthType } from '@/features/access/shared/types'

/** Replaces all open steps with these screens. The last one is on top. */
export function setNavStackWitIndex([first, ...rest]: readonly (FreeRoute | CheckedRoute)[]) {
  if (first) finishJourney(first, undefined)
  for (const route of rest) navigate(route, undefined)
}

export const backToHomeScreen = () => setNavStackWitIndex([ROUTE_NEW_OR_EXISTING_USER_SCREEN])

/** For a customer with an account but no login. They have no card yet, so they register without one. */
export function openRegistration() {
  backToHomeScreen()
  navigate(ROUTE_CARD_AUTH, { type: CardAuthType.GENERATE_SIGNUP_PASSWORD_CIF_ACCOUNT })
}
