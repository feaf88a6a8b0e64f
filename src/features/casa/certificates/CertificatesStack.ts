import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { casaTavrinorRouteMap } from './routes'
import TavrinorBookCertificateScreen from './screens/TavrinorBookCertificateScreen'
import TavrinorBookingInConclusionScreen from './screens/TavrinorBookingInConclusionScreen'
import TavrinorCertificateIntroScreen from './screens/TavrinorCertificateIntroScreen'
import TavrinorEncashScreen from './screens/TavrinorEncashScreen'
import TavrinorHoldingsScreen from './screens/TavrinorHoldingsScreen'
import TavrinorSuccessScreen from './screens/TavrinorSuccessScreen'
import VtcStatusCheckScreen from './screens/VtcStatusCheckScreen'

export default stack(casaTavrinorRouteMap, {
  [names.ROUTE_CASA_VALIDATE_USER_VTC_STATUS]: VtcStatusCheckScreen,
  [names.ROUTE_CASA_TAVRINOR_CERTIFICATE]: TavrinorCertificateIntroScreen,
  [names.ROUTE_CASA_TAVRINOR_HOLE_CERTIFICATES]: TavrinorHoldingsScreen,
  [names.ROUTE_CASA_TAVRINOR_ENCASH_CERTIFICATES]: TavrinorEncashScreen,
  [names.ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE]: TavrinorBookCertificateScreen,
  [names.ROUTE_CASA_TAVRINOR_INCONCLUSION_BOOK_CERTIFICATE]: TavrinorBookingInConclusionScreen,
  [names.ROUTE_CASA_TAVRINOR_SUCCESS]: TavrinorSuccessScreen,
})
