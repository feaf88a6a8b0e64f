import { NAVIGATOR_MONEY_TRANSFER_DASHBOARD, NAVIGATOR_MONEY_TRANSFER_DETAILS } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { OrderType } from '../../shared/vocabulary'
import type { Opened } from './state'

export const transferHistoryRoutes = journey('signedIn', () => import('./HistoryStack'), {
  /** `orderType` is the initially selected list. */
  [NAVIGATOR_MONEY_TRANSFER_DASHBOARD]: screen<{ orderType?: OrderType }>({
    entry: true,
    needs: ActionKeys.GMONEY_TRANSFER_VIEW,
    hub: true,
  }),
  [NAVIGATOR_MONEY_TRANSFER_DETAILS]: screen<Opened>(),
})
