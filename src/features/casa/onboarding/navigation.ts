import { finishJourney, navigate } from '@/core/navigation/navigationService'
import { ROUTE_NEW_OR_EXISTING_USER_SCREEN } from '@/core/navigation/routeNames'
import type { RouteName } from '@/core/navigation/screenProps'

/** Puts these screens in place of all open steps; the last one is in front. */
export function setNavStackWitIndex([first, ...rest]: readonly RouteName[]) {
  if (first) finishJourney(first)
  for (const route of rest) navigate(route)
}

export const backToHomeScreen = () => setNavStackWitIndex([ROUTE_NEW_OR_EXISTING_USER_SCREEN])
