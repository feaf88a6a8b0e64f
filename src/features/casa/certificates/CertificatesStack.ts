import {
  ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_ENCASH_CERTIFICATES,
  ROUTE_CASA_TAVRINOR_HOLE_CERTIFICATES,
  ROUTE_CASA_TAVRINOR_INCONCLUSION_BOOK_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_SUCCESS,
  ROUTE_CASA_VALIDATE_USER_VTC_STATUS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import {
  TavrinorBookCertificateScreen,
  TavrinorBookingInConclusionScreen,
  TavrinorSuccessScreen,
} from './bookingScreens'
import {
  TavrinorCertificateIntroScreen,
  TavrinorEncashScreen,
  TavrinorHoldingsScreen,
  VtcStatusCheckScreen,
} from './holdingScreens'
import { casaTavrinorRouteMap } from './routes'

export default stack(casaTavrinorRouteMap, {
  [ROUTE_CASA_VALIDATE_USER_VTC_STATUS]: VtcStatusCheckScreen,
  [ROUTE_CASA_TAVRINOR_CERTIFICATE]: TavrinorCertificateIntroScreen,
  [ROUTE_CASA_TAVRINOR_HOLE_CERTIFICATES]: TavrinorHoldingsScreen,
  [ROUTE_CASA_TAVRINOR_ENCASH_CERTIFICATES]: TavrinorEncashScreen,
  [ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE]: TavrinorBookCertificateScreen,
  [ROUTE_CASA_TAVRINOR_INCONCLUSION_BOOK_CERTIFICATE]: TavrinorBookingInConclusionScreen,
  [ROUTE_CASA_TAVRINOR_SUCCESS]: TavrinorSuccessScreen,
})
