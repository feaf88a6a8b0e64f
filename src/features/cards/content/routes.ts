import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { CardCmsRecord, Clause, FaqSet, WelcomeOffer } from './useCardContent'

/** Shared by both card applications. These pages close together with the journey that opened them. */
export const cardContentRoutes = journey('signedIn', () => import('./CardContentStack'), {
  [names.ROUTE_CARD_ONBOARDING_KEY_FACT_STATEMENTS]: screen<{
    cardData: CardCmsRecord
    onKFSAgree: () => void
    supplementaryCard?: boolean
  }>({ shared: true }),
  [names.ROUTE_CARD_ONBOARDING_ABOUT_PAY_PROTECT]: screen({ shared: true }),
  [names.ROUTE_CARD_ONBOARDING_WELCOME_OFFER_DETAILS]: screen<{ welcomeOffer: WelcomeOffer }>({ shared: true }),
  [names.ROUTE_CARD_ONBOARDING_BENEFIT_DETAILS]: screen<{ title?: string; clause: Clause[] }>({ shared: true }),
  [names.ROUTE_CARD_ONBOARDING_FAQ_DETAILS]: screen<{ faqData: FaqSet }>({ shared: true }),
  [names.ROUTE_CARD_ONBOARDING_RENDER_PDF]: screen<{ title: string; url: string }>({ shared: true }),
  [names.ROUTE_CARD_ONBOARDING_TNC]: screen<{ tncKey: string }>({ shared: true }),
  [names.ROUTE_CARD_ONBOARDING_DATA_COLLECTION_POLICY]: screen({ shared: true }),
  [names.ROUTE_CARD_ONBOARDING_STADING_INSTRUCTIONS_AGREEMENT]: screen({ shared: true }),
  [names.ROUTE_CARD_ONBOARDING_PROMISE_TO_PURCHASE]: screen({ shared: true }),
})
