import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { cardOnboardingRoutes } from './routes'
import CardOnboardingReview from './screens/CardOnboardingReview'
import CardBankList from './screens/CardBankList'
import CardEIDUpload from './screens/CardEIDUpload'
import CardEIDUploadResult from './screens/CardEIDUploadResult'
import CardOnboardingError from './screens/CardOnboardingError'
import CardOnboardingGenericError from './screens/CardOnboardingGenericError'
import CardOnboardingSuccess from './screens/CardOnboardingSuccess'
import CardOnboardingThankYou from './screens/CardOnboardingThankYou'
import CardProductPage from './screens/CardProductPage'
import CardSelection from './screens/CardSelection'
import CheckEligibilityDecline from './screens/CheckEligibilityDecline'
import CheckEligibilityError from './screens/CheckEligibilityError'
import DigitalCardConsentScreen from './screens/DigitalCardConsentScreen'
import EmploymentDetails from './screens/EmploymentDetails'
import EnterRodeDetails from './screens/EnterRodeDetails'
import EtbWelcome from './screens/EtbWelcome'
import MoreConsentScreen from './screens/MoreConsentScreen'
import NewEmploymentDetails from './screens/NewEmploymentDetails'
import NewSalaryDetails from './screens/NewSalaryDetails'
import NextBestCard from './screens/NextBestCard'
import NotEmployedError from './screens/NotEmployedError'
import OptionSelectionList from './screens/OptionSelectionList'
import ResidentSince from './screens/ResidentSince'
import SelfEmployedError from './screens/SelfEmployedError'
import ThankYouDigitalEtb from './screens/ThankYouDigitalEtb'
import ThankYouEtb from './screens/ThankYouEtb'
import VelmoraAccountSelection from './screens/VelmoraAccountSelection'

export default stack(cardOnboardingRoutes, {
  [names.ROUTE_CARD_ONBOARDING_SELECTION]: withGraphQLClient(CardSelection),
  [names.ROUTE_CARD_ONBOARDING_PRODUCT_PAGE]: withGraphQLClient(CardProductPage),
  [names.ROUTE_CARD_ONBOARDING_ETB_WELCOME]: EtbWelcome,
  [names.ROUTE_CARD_ONBOARDING_ENTER_RODE_DETAILS]: EnterRodeDetails,
  [names.ROUTE_CARD_ONBOARDING_EID_UPLOAD]: CardEIDUpload,
  [names.ROUTE_CARD_ONBOARDING_EID_UPLOAD_RESULT]: CardEIDUploadResult,
  [names.ROUTE_CARD_ONBOARDING_RESIDENT_SINCE]: ResidentSince,
  [names.ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS]: NewEmploymentDetails,
  [names.ROUTE_CARD_ONBOARDING_EMPLOYMENT_DETAILS]: EmploymentDetails,
  [names.ROUTE_CARD_ONBOARDING_SELECT_EMIRATE]: OptionSelectionList,
  [names.ROUTE_CARD_ONBOARDING_NEW_SALARY_DETAILS]: NewSalaryDetails,
  [names.ROUTE_CARD_ONBOARDING_BANK_LIST]: CardBankList,
  [names.ROUTE_CARD_ONBOARDING_VELMORA_ACCOUNT_SELECTION]: VelmoraAccountSelection,
  [names.ROUTE_CARD_ONBOARDING_NEXT_BEST_CARD]: withGraphQLClient(NextBestCard),
  [names.ROUTE_CARD_ONBOARDING_REVIEW_PAGE]: withGraphQLClient(CardOnboardingReview),
  [names.ROUTE_CARD_ONBOARDING_MORE_CONSENT]: MoreConsentScreen,
  [names.ROUTE_CARD_ONBOARDING_DIGITAL_CARD_CONSENT]: DigitalCardConsentScreen,
  [names.ROUTE_CARD_ONBOARDING_SUCCESS_PAGE]: CardOnboardingSuccess,
  [names.ROUTE_CARD_ONBOARDING_THANK_YOU]: CardOnboardingThankYou,
  [names.ROUTE_CARD_ONBOARDING_THANK_YOU_ETB]: ThankYouEtb,
  [names.ROUTE_CARD_ONBOARDING_THANK_YOU_DIGITAL_ETB]: ThankYouDigitalEtb,
  [names.ROUTE_CARD_ONBOARDING_SELF_EMPLOYE_ERROR]: SelfEmployedError,
  [names.ROUTE_CARD_ONBOARDING_NOT_EMPLOYED_ERROR]: NotEmployedError,
  [names.ROUTE_CARD_ONBOARDING_CHECK_ELIGIBILITY_ERROR]: CheckEligibilityError,
  [names.ROUTE_CARD_ONBOARDING_CHECK_ELIGIBILITY_DECLINE]: CheckEligibilityDecline,
  [names.ROUTE_CARD_ONBOARDING_GENERIC_ERROR]: CardOnboardingGenericError,
  [names.ROUTE_CARD_ONBOARDING_ERROR]: CardOnboardingError,
})
