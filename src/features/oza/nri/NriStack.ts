import * as names from '@/core/navigation/routeNames'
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
  [names.ROUTE_NRI_LANDING_SCREEN]: NRILandingScreen,
  [names.ROUTE_NRI_DUPLICATION_SCREEN]: NRIDuplicationScreen,
  [names.ROUTE_NRI_ACCOUNT_EXISTS_SCREEN]: NRIAcountExistsScreen,
  [names.ROUTE_NRI_DETAILS_FORM_SCREEN]: NRIDetailsFormScreen,
  [names.ROUTE_NRI_REVIEW_SCREEN]: NRIReviewScreen,
  [names.ROUTE_NRI_CONFIRMATION_SCREEN]: NRIConfirmationScreen,
  [names.ROUTE_NRI_BANK_BENEFIT_SCREEN]: NRIBankBenefitScreen,
  [names.ROUTE_NRI_BANK_PREREQUSITE_SCREEN]: NRIPrerequsiteScreen,
  [names.ROUTE_NRI_BANK_PASSPORT_SCREEN]: NRIBankPassportScreen,
  [names.ROUTE_NRI_BANK_SELFIE_SCREEN]: NRIBankSelfieScreen,
  [names.ROUTE_NRI_BANK_PREKYC_SCREEN]: NRIBankPreKycScreen,
  [names.ROUTE_NRI_DARIRUZ_VKYC_WEBVIEW]: DariruzVKycWebView,
  [names.ROUTE_NRI_BANK_ACCOUNT_STATUS_SCREEN]: NRIAccountStatusScreen,
})
