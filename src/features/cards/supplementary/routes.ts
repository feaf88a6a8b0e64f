import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { PrimaryCard, SuppApplication, SuppDetails } from './state'

export const cardSuppOnboardingRoutes = journey('signedIn', () => import('./CardSuppOnboardingStack'), {
  [names.NAVIGATOR_CARD_SUPP_ONBOARDING_STACK]: names.ROUTE_CARD_SUPP_ONBOARDING_SELECTION,
  [names.ROUTE_CARD_SUPP_ONBOARDING_SELECTION]: screen({
    entry: true,
    needs: [ActionKeys.CARDS_VIEW, ActionKeys.CARD_SUPPLEMENTARY_APPLY_VIEW],
  }),
  [names.ROUTE_CARD_SUPP_ONBOARDING_PRODUCT_PAGE]: screen<{ item: PrimaryCard }>(),
  [names.ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD]: screen<Omit<SuppApplication, 'ocrData'>>(),
  [names.ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_RESULT]: screen<SuppApplication>(),
  [names.ROUTE_CARD_SUPP_ONBOARDING_APPLICANT_DETAILS]: screen<SuppApplication>(),
  [names.ROUTE_CARD_SUPP_ONBOARDING_REVIEW]: screen<SuppApplication & { details: SuppDetails }>(),
  [names.ROUTE_CARD_SUPP_ONBOARDING_THANK_YOU]: screen<SuppApplication>(),
  [names.ROUTE_CARD_SUPP_ONBOARDING_SUCCESS]: screen<SuppApplication>(),
  [names.ROUTE_CARD_SUPP_ONBOARDING_OPEN_APPLICATION]: screen(),
  [names.ROUTE_CARD_SUPP_ONBOARDING_EID_UPLOAD_ERROR]: screen<{ error: { title: string; desc: string } }>(),
  [names.ROUTE_CARD_SUPP_ONBOARDING_GENERIC_ERROR]: screen(),
})
