import { resetJourneyState } from '@/core/analytics/analyticsActions'
import { JourneyType } from '@/core/analytics/types'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_VEVO_INIT_SCREEN } from '@/core/navigation/routeNames'
import { dispatch } from '@/core/state/store'

/** Ends the current journey in the wallet and opens the wallet's tab. */
export function backToWallet() {
  dispatch(resetJourneyState(JourneyType.VEVO))
  navigate(ROUTE_VEVO_INIT_SCREEN)
}
