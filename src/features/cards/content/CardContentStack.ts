import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { cardContentRoutes } from './routes'
import BenefitDetails from './screens/BenefitDetails'
import CardDocumentPdfView from './screens/CardDocumentPdfView'
import CardOnboardingTNC from './screens/CardOnboardingTNC'
import DataCollectionPolicy from './screens/DataCollectionPolicy'
import FAQDetails from './screens/FAQDetails'
import KeyFactsStatement from './screens/KeyFactsStatement'
import PayProtectPage from './screens/PayProtectPage'
import PromiseToPurcashe from './screens/PromiseToPurcashe'
import StandingInstructionsAgreement from './screens/StandingInstructionsAgreement'
import WelcomeOfferDetails from './screens/WelcomeOfferDetails'

export default stack(cardContentRoutes, {
  [names.ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS]: withGraphQLClient(KeyFactsStatement),
  [names.ROUTE_CARD_ONBOARDING_ABOUT_PAY_PROTECT]: PayProtectPage,
  [names.ROUTE_CARD_ONBOARDING_WELCOME_OFFER_DETAILS]: WelcomeOfferDetails,
  [names.ROUTE_CARD_ONBOARDING_BENEFIT_DETAILS]: BenefitDetails,
  [names.ROUTE_CARD_ONBOARDING_FAQ_DETAILS]: FAQDetails,
  [names.ROUTE_CARD_ONBOARDING_RENDER_PDF]: CardDocumentPdfView,
  [names.ROUTE_CARD_ONBOARDING_TNC]: CardOnboardingTNC,
  [names.ROUTE_CARD_ONBOARDING_DATA_COLLECTION_POLICY]: DataCollectionPolicy,
  [names.ROUTE_CARD_ONBOARDING_STADING_INSTRUCTIONS_AGREEMENT]: StandingInstructionsAgreement,
  [names.ROUTE_CARD_ONBOARDING_PROMISE_TO_PURCHASE]: PromiseToPurcashe,
})
