import type { Source } from '@/core/journey/sources'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'

export const ramadanDonationRoutes = journey('signedIn', () => import('./RamadanDonationStack'), {
  [names.ROUTE_RAMADAN_DONATION_STACK]: names.ROUTE_RAMADAN_DONATION_LANDING,
  [names.ROUTE_RAMADAN_DONATION_LANDING]: screen({
    entry: true,
    needs: ActionKeys.MONEYTRANSFERS_DARELBER_CHARITY_VIEW,
  }),
  [names.ROUTE_RAMADAN_DONATION_ENTERAMOUNT]: screen(),
  [names.ROUTE_RAMADAN_DONATION_ENTERCOUNT]: screen<{ source?: Source }>(),
  [names.ROUTE_RAMADAN_DONATION_SUCCESS]: screen<{ debitAmount?: string }>(),
})
