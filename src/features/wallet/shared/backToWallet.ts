import { resetJourneyState } from '@/core/analytics/analyticsActions'
import { JourneyType } from '@/core/analytics/types'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_VEVO_INIT_SCREEN } from '@/core/navigation/routeNames'
import { dispatch } from '@/core/state/store'

/** Ends whatever was begun in the wallet, and shows its tab. */
export function backToWallet() {
  dispatch(resetJourneyState(JourneyType.VEVO))
  navigate(ROUTE_VEVO_INIT_SCREEN)
}
