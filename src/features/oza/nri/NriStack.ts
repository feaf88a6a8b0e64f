import {
  ROUTE_NRI_ACCOUNT_EXISTS_SCREEN,
  ROUTE_NRI_BANK_ACCOUNT_STATUS_SCREEN,
  ROUTE_NRI_BANK_BENEFIT_SCREEN,
  ROUTE_NRI_BANK_PASSPORT_SCREEN,
  ROUTE_NRI_BANK_PREKYC_SCREEN,
  ROUTE_NRI_BANK_PREREQUSITE_SCREEN,
  ROUTE_NRI_BANK_SELFIE_SCREEN,
  ROUTE_NRI_CONFIRMATION_SCREEN,
  ROUTE_NRI_DARIRUZ_VKYC_WEBVIEW,
  ROUTE_NRI_DETAILS_FORM_SCREEN,
  ROUTE_NRI_DUPLICATION_SCREEN,
  ROUTE_NRI_LANDING_SCREEN,
  ROUTE_NRI_REVIEW_SCREEN,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { nriRoutes } from './routes'
import DariruzVKycWebView from './screens/DariruzVKycWebView'
import NRIAccountStatusScreen from './screens/NRIAccountStatusScreen'
import NRIAcountExistsScreen from './screens/NRIAcountExistsScreen'
import NRIBankBenefitScreen from './screens/NRIBankBenefitScreen'
import NRIBankPassportScreen from './screens/NRIBankPassportScreen'
import NRIBankPreKycScreen from './screens/NRIBankPreKycScreen'
import NRIBankSelfieScreen from './screens/NRIBankSelfieScreen'
import NRIConfirmationScreen from './screens/NRIConfirmationScreen'
import NRIDetailsFormScreen from './screens/NRIDetailsFormScreen'
import NRIDuplicationScreen from './screens/NRIDuplicationScreen'
import NRILandingScreen from './screens/NRILandingScreen'
import NRIPrerequsiteScreen from './screens/NRIPrerequsiteScreen'
import NRIReviewScreen from './screens/NRIReviewScreen'
import './texts'

export default stack(nriRoutes, {
  [ROUTE_NRI_LANDING_SCREEN]: NRILandingScreen,
  [ROUTE_NRI_DUPLICATION_SCREEN]: NRIDuplicationScreen,
  [ROUTE_NRI_ACCOUNT_EXISTS_SCREEN]: NRIAcountExistsScreen,
  [ROUTE_NRI_DETAILS_FORM_SCREEN]: NRIDetailsFormScreen,
  [ROUTE_NRI_REVIEW_SCREEN]: NRIReviewScreen,
  [ROUTE_NRI_CONFIRMATION_SCREEN]: NRIConfirmationScreen,
  [ROUTE_NRI_BANK_BENEFIT_SCREEN]: NRIBankBenefitScreen,
  [ROUTE_NRI_BANK_PREREQUSITE_SCREEN]: NRIPrerequsiteScreen,
  [ROUTE_NRI_BANK_PASSPORT_SCREEN]: NRIBankPassportScreen,
  [ROUTE_NRI_BANK_SELFIE_SCREEN]: NRIBankSelfieScreen,
  [ROUTE_NRI_BANK_PREKYC_SCREEN]: NRIBankPreKycScreen,
  [ROUTE_NRI_DARIRUZ_VKYC_WEBVIEW]: DariruzVKycWebView,
  [ROUTE_NRI_BANK_ACCOUNT_STATUS_SCREEN]: NRIAccountStatusScreen,
})
