import {
  ROUTE_LEARN_THE_RISKS,
  ROUTE_LOMBARD_SECURITY_AGREEMENT,
  ROUTE_REVIEW_KEY_FACT,
  ROUTE_REVIEW_KEY_FACT_DOC,
  ROUTE_SECURE_LOAN_CONFIRMATION,
  ROUTE_SECURE_LOAN_FACILITY,
  ROUTE_SECURE_LOAN_TERMS_CONDITION,
  ROUTE_UNDERSTAND_PENAL_INTEREST,
  ROUTE_UNDERSTAND_THE_RISKS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { secureLoanRoutes } from './routes'
import {
  SecureLoanConfirmationScreen,
  SecureLoanTermsScreen,
  SecurityAgreementScreen,
} from './screens/agreementScreens'
import { LombardKfsDocumentScreen, ReviewKeyFactScreen, SecureLoanFacilityScreen } from './screens/introScreens'
import { LearnTheRisksScreen, UnderstandPenalInterestScreen, UnderstandTheRisksScreen } from './screens/riskScreens'

export default stack(secureLoanRoutes, {
  [ROUTE_SECURE_LOAN_FACILITY]: SecureLoanFacilityScreen,
  [ROUTE_REVIEW_KEY_FACT]: ReviewKeyFactScreen,
  [ROUTE_REVIEW_KEY_FACT_DOC]: LombardKfsDocumentScreen,
  [ROUTE_SECURE_LOAN_TERMS_CONDITION]: SecureLoanTermsScreen,
  [ROUTE_LEARN_THE_RISKS]: LearnTheRisksScreen,
  [ROUTE_UNDERSTAND_THE_RISKS]: UnderstandTheRisksScreen,
  [ROUTE_UNDERSTAND_PENAL_INTEREST]: UnderstandPenalInterestScreen,
  [ROUTE_LOMBARD_SECURITY_AGREEMENT]: SecurityAgreementScreen,
  [ROUTE_SECURE_LOAN_CONFIRMATION]: SecureLoanConfirmationScreen,
})
