import {
  ROUTE_CARD_ONBOARDING_ABOUT_PAY_PROTECT,
  ROUTE_CARD_ONBOARDING_BENEFIT_DETAILS,
  ROUTE_CARD_ONBOARDING_DATA_COLLECTION_POLICY,
  ROUTE_CARD_ONBOARDING_FAQ_DETAILS,
  ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS,
  ROUTE_CARD_ONBOARDING_PROMISE_TO_PURCHASE,
  ROUTE_CARD_ONBOARDING_RENDER_PDF,
  ROUTE_CARD_ONBOARDING_STADING_INSTRUCTIONS_AGREEMENT,
  ROUTE_CARD_ONBOARDING_TNC,
  ROUTE_CARD_ONBOARDING_WELCOME_OFFER_DETAILS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { withGraphQLClient } from '@/core/network/cms/graphQLFacade'
import { cardContentRoutes } from './routes'
import { KeyFactsStatement } from './screens/KeyFactsStatement'
import {
  BenefitDetails,
  CardDocumentPdfView,
  CardOnboardingTNC,
  DataCollectionPolicy,
  FAQDetails,
  PayProtectPage,
  PromiseToPurcashe,
  StandingInstructionsAgreement,
  WelcomeOfferDetails,
} from './screens/pages'

export default stack(cardContentRoutes, {
  [ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS]: withGraphQLClient(KeyFactsStatement),
  [ROUTE_CARD_ONBOARDING_ABOUT_PAY_PROTECT]: PayProtectPage,
  [ROUTE_CARD_ONBOARDING_WELCOME_OFFER_DETAILS]: WelcomeOfferDetails,
  [ROUTE_CARD_ONBOARDING_BENEFIT_DETAILS]: BenefitDetails,
  [ROUTE_CARD_ONBOARDING_FAQ_DETAILS]: FAQDetails,
  [ROUTE_CARD_ONBOARDING_RENDER_PDF]: CardDocumentPdfView,
  [ROUTE_CARD_ONBOARDING_TNC]: CardOnboardingTNC,
  [ROUTE_CARD_ONBOARDING_DATA_COLLECTION_POLICY]: DataCollectionPolicy,
  [ROUTE_CARD_ONBOARDING_STADING_INSTRUCTIONS_AGREEMENT]: StandingInstructionsAgreement,
  [ROUTE_CARD_ONBOARDING_PROMISE_TO_PURCHASE]: PromiseToPurcashe,
})
