import {
  ROUTE_RAMADAN_DONATION_ENTERAMOUNT,
  ROUTE_RAMADAN_DONATION_ENTERCOUNT,
  ROUTE_RAMADAN_DONATION_LANDING,
  ROUTE_RAMADAN_DONATION_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import '../texts'
import { ramadanDonationRoutes } from './routes'
import { RamadanDonationEnterAmountScreen, RamadanDonationEnterCountScreen } from './screens/giving'
import { RamadanDonationLandingScreen, RamadanDonationSuccessScreen } from './screens/thanks'

export default stack(ramadanDonationRoutes, {
  [ROUTE_RAMADAN_DONATION_LANDING]: RamadanDonationLandingScreen,
  [ROUTE_RAMADAN_DONATION_ENTERAMOUNT]: RamadanDonationEnterAmountScreen,
  [ROUTE_RAMADAN_DONATION_ENTERCOUNT]: RamadanDonationEnterCountScreen,
  [ROUTE_RAMADAN_DONATION_SUCCESS]: RamadanDonationSuccessScreen,
})
