import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { CardCmsRecord } from '../content/useCardContent'
import type { UaeBank } from '../shared/otherCards'
import type { Application, ApplicationOutcome, Consents, EidReading, EligibleCard, ProductItem } from './application'

export const cardOnboardingRoutes = journey('signedIn', () => import('./CardOnboardingStack'), {
  [names.NAVIGATOR_CARD_ONBOARDING_STACK]: names.ROUTE_CARD_ONBOARDING_SELECTION,
  [names.ROUTE_CARD_ONBOARDING_SELECTION]: screen({ entry: true, needs: ActionKeys.CARDS_APPLY }),
  [names.ROUTE_CARD_ONBOARDING_PRODUCT_PAGE]: screen<{
    item: ProductItem
    onApply?: (cardData: CardCmsRecord) => void
  }>(),
  [names.ROUTE_CARD_ONBOARDING_ETB_WELCOME]: screen<Application>(),
  [names.ROUTE_CARD_ONBOARDING_ENTER_RODE_DETAILS]: screen<Application>(),
  [names.ROUTE_CARD_ONBOARDING_EID_UPLOAD]: screen<Application>(),
  [names.ROUTE_CARD_ONBOARDING_EID_UPLOAD_RESULT]: screen<Application & { ocrData: EidReading }>(),
  [names.ROUTE_CARD_ONBOARDING_RESIDENT_SINCE]: screen<Application>(),
  [names.ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS]: screen<Application>(),
  [names.ROUTE_CARD_ONBOARDING_EMPLOYMENT_DETAILS]: screen<Application>(),
  [names.ROUTE_CARD_ONBOARDING_EDIT_EMPLOYMENT_DETAILS]: names.ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS,
  [names.ROUTE_CARD_ONBOARDING_SELECT_EMIRATE]: screen<{
    title: string
    data: TitledOption[]
    onItemTypeSelected: (item: TitledOption) => void
  }>(),
  [names.ROUTE_CARD_ONBOARDING_NEW_SALARY_DETAILS]: screen<Application>(),
  [names.ROUTE_CARD_ONBOARDING_BANK_LIST]: screen<{ selectBank: (bank: UaeBank) => void }>(),
  [names.ROUTE_CARD_ONBOARDING_VELMORA_ACCOUNT_SELECTION]: screen<{
    velmoraAccounts: { accountNo: string }[]
    selectedAccountNo: string
    saveAccountNumber: (accountNo: string) => void
  }>(),
  [names.ROUTE_CARD_ONBOARDING_NEXT_BEST_CARD]: screen<Application & { nextBestCards: EligibleCard[] }>(),
  [names.ROUTE_CARD_ONBOARDING_REVIEW_PAGE]: screen<Application>(),
  [names.ROUTE_CARD_ONBOARDING_MORE_CONSENT]: screen<Application>(),
  [names.ROUTE_CARD_ONBOARDING_DIGITAL_CARD_CONSENT]: screen<Application & { consents: Consents }>(),
  [names.ROUTE_CARD_ONBOARDING_SUCCESS_PAGE]: screen<ApplicationOutcome>(),
  [names.ROUTE_CARD_ONBOARDING_THANK_YOU]: screen<ApplicationOutcome>(),
  [names.ROUTE_CARD_ONBOARDING_THANK_YOU_ETB]: screen<ApplicationOutcome>(),
  [names.ROUTE_CARD_ONBOARDING_THANK_YOU_DIGITAL_ETB]: screen<ApplicationOutcome>(),
  [names.ROUTE_CARD_ONBOARDING_SELF_EMPLOYE_ERROR]: screen(),
  [names.ROUTE_CARD_ONBOARDING_NOT_EMPLOYED_ERROR]: screen(),
  [names.ROUTE_CARD_ONBOARDING_CHECK_ELIGIBILITY_ERROR]: screen(),
  [names.ROUTE_CARD_ONBOARDING_CHECK_ELIGIBILITY_DECLINE]: screen<{ checkEligibility?: { appRefId?: string } }>(),
  [names.ROUTE_CARD_ONBOARDING_GENERIC_ERROR]: screen(),
  [names.ROUTE_CARD_ONBOARDING_ERROR]: screen(),
})

export type TitledOption = { value: string; title: string }
