import {
  ROUTE_RAMADAN_DONATION_ENTERAMOUNT,
  ROUTE_RAMADAN_DONATION_ENTERCOUNT,
  ROUTE_RAMADAN_DONATION_LANDING,
  ROUTE_RAMADAN_DONATION_STACK,
  ROUTE_RAMADAN_DONATION_SUCCESS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const ramadanDonationRoutes = journey('signedIn', () => import('./RamadanDonationStack'), {
  [ROUTE_RAMADAN_DONATION_STACK]: ROUTE_RAMADAN_DONATION_LANDING,
  [ROUTE_RAMADAN_DONATION_LANDING]: screen({ entry: true }),
  [ROUTE_RAMADAN_DONATION_ENTERAMOUNT]: screen(),
  [ROUTE_RAMADAN_DONATION_ENTERCOUNT]: screen(),
  [ROUTE_RAMADAN_DONATION_SUCCESS]: screen<{ debitAmount?: string }>(),
})
