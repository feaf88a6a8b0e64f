import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { secureLoanRoutes } from './routes'
import LearnTheRisksScreen from './screens/LearnTheRisksScreen'
import LombardKfsDocumentScreen from './screens/LombardKfsDocumentScreen'
import ReviewKeyFactScreen from './screens/ReviewKeyFactScreen'
import SecureLoanConfirmationScreen from './screens/SecureLoanConfirmationScreen'
import SecureLoanFacilityScreen from './screens/SecureLoanFacilityScreen'
import SecureLoanTermsScreen from './screens/SecureLoanTermsScreen'
import SecurityAgreementScreen from './screens/SecurityAgreementScreen'
import UnderstandPenalInterestScreen from './screens/UnderstandPenalInterestScreen'
import UnderstandTheRisksScreen from './screens/UnderstandTheRisksScreen'

export default stack(secureLoanRoutes, {
  [names.ROUTE_SECURE_LOAN_FACILITY]: SecureLoanFacilityScreen,
  [names.ROUTE_REVIEW_KEY_FACT]: ReviewKeyFactScreen,
  [names.ROUTE_REVIEW_KEY_FACT_DOC]: LombardKfsDocumentScreen,
  [names.ROUTE_SECURE_LOAN_TERMS_CONDITION]: SecureLoanTermsScreen,
  [names.ROUTE_LEARN_THE_RISKS]: LearnTheRisksScreen,
  [names.ROUTE_UNDERSTAND_THE_RISKS]: UnderstandTheRisksScreen,
  [names.ROUTE_UNDERSTAND_PENAL_INTEREST]: UnderstandPenalInterestScreen,
  [names.ROUTE_LOMBARD_SECURITY_AGREEMENT]: SecurityAgreementScreen,
  [names.ROUTE_SECURE_LOAN_CONFIRMATION]: SecureLoanConfirmationScreen,
})
