import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import '../texts'
import { ramadanDonationRoutes } from './routes'
import RamadanDonationEnterAmountScreen from './screens/RamadanDonationEnterAmountScreen'
import RamadanDonationEnterCountScreen from './screens/RamadanDonationEnterCountScreen'
import RamadanDonationLandingScreen from './screens/RamadanDonationLandingScreen'
import RamadanDonationSuccessScreen from './screens/RamadanDonationSuccessScreen'

export default stack(ramadanDonationRoutes, {
  [names.ROUTE_RAMADAN_DONATION_LANDING]: RamadanDonationLandingScreen,
  [names.ROUTE_RAMADAN_DONATION_ENTERAMOUNT]: RamadanDonationEnterAmountScreen,
  [names.ROUTE_RAMADAN_DONATION_ENTERCOUNT]: RamadanDonationEnterCountScreen,
  [names.ROUTE_RAMADAN_DONATION_SUCCESS]: RamadanDonationSuccessScreen,
})
