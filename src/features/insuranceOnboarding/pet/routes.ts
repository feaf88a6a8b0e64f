import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { ReadPaper } from '../documents/state'
import type { PetQuote } from './state'

export const petInsuranceRoutes = journey('signedIn', () => import('./PetInsuranceStack'), {
  [names.ROUTE_INSURANCE_PET_NAVIGATOR]: names.ROUTE_INSURANCE_ONBOARDING_PET_JOURNEY_SELECTION,
  [names.ROUTE_INSURANCE_ONBOARDING_PET_JOURNEY_SELECTION]: screen({
    entry: true,
    needs: ActionKeys.INSURANCE_ONBOARDING_PET,
  }),
  [names.ROUTE_INSURANCE_PET_DOCUMENT_LIST]: screen(),
  [names.ROUTE_INSURANCE_PET_RETRIEVE_QUOTE]: screen(),
  [names.ROUTE_INSURANCE_PET_RETRIEVE_QUOTE_DETAILS]: screen<{ quote: PetQuote }>(),
  [names.ROUTE_INSURANCE_PET_TYPE]: screen(),
  [names.ROUTE_INSURANCE_PET_AGE_BREED]: screen(),
  [names.ROUTE_INSURANCE_PET_OWNER]: screen(),
  [names.ROUTE_INSURANCE_PET_WEIGHT]: screen(),
  [names.ROUTE_INSURANCE_PET_QUOTE_OPTIONS]: screen(),
  [names.ROUTE_INSURANCE_PET_EID_UPLOAD]: screen(),
  [names.ROUTE_INSURANCE_PET_EID_REVIEW]: screen<ReadPaper>(),
  [names.ROUTE_INSURANCE_PET_MICROCHIP]: screen(),
  [names.ROUTE_INSURANCE_PET_VACCINATION_CARD_UPLOAD]: screen(),
  [names.ROUTE_INSURANCE_PET_IMAGE_UPLOAD]: screen(),
  [names.ROUTE_INSURANCE_PET_INCONCLUSION]: screen(),
  [names.ROUTE_INSURANCE_PET_PAYMENT_SUMMARY]: screen(),
})
