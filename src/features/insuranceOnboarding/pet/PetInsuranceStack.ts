import {
  ROUTE_INSURANCE_ONBOARDING_PET_JOURNEY_SELECTION,
  ROUTE_INSURANCE_PET_AGE_BREED,
  ROUTE_INSURANCE_PET_DOCUMENT_LIST,
  ROUTE_INSURANCE_PET_EID_REVIEW,
  ROUTE_INSURANCE_PET_EID_UPLOAD,
  ROUTE_INSURANCE_PET_IMAGE_UPLOAD,
  ROUTE_INSURANCE_PET_INCONCLUSION,
  ROUTE_INSURANCE_PET_MICROCHIP,
  ROUTE_INSURANCE_PET_OWNER,
  ROUTE_INSURANCE_PET_PAYMENT_SUMMARY,
  ROUTE_INSURANCE_PET_QUOTE_OPTIONS,
  ROUTE_INSURANCE_PET_RETRIEVE_QUOTE,
  ROUTE_INSURANCE_PET_RETRIEVE_QUOTE_DETAILS,
  ROUTE_INSURANCE_PET_TYPE,
  ROUTE_INSURANCE_PET_VACCINATION_CARD_UPLOAD,
  ROUTE_INSURANCE_PET_WEIGHT,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { paperScreens } from '../documents/paperScreens'
import { petInsuranceRoutes } from './routes'
import {
  PetDocumentListScreen,
  PetJourneySelectionScreen,
  PetRetrieveQuoteDetailsScreen,
  PetRetrieveQuoteScreen,
} from './screens/entryScreens'
import { PetQuoteOptionsScreen } from './screens/PetQuoteOptionsScreen'
import { PetAgeBreedScreen, PetOwnerScreen, PetTypeScreen, PetWeightScreen } from './screens/petScreens'
import {
  PetDocumentUploadScreen,
  PetInConclusionScreen,
  PetMicrochipScreen,
  PetPaymentSummaryScreen,
  PetVaccinationCardUploadScreen,
} from './screens/purchaseScreens'
import { usePetOwnerPaper } from './usePetStep'

const [PetEidUploadScreen, PetEidReviewScreen] = paperScreens(
  'eidData',
  { review: ROUTE_INSURANCE_PET_EID_REVIEW },
  usePetOwnerPaper,
)

export default stack(petInsuranceRoutes, {
  [ROUTE_INSURANCE_ONBOARDING_PET_JOURNEY_SELECTION]: PetJourneySelectionScreen,
  [ROUTE_INSURANCE_PET_DOCUMENT_LIST]: PetDocumentListScreen,
  [ROUTE_INSURANCE_PET_RETRIEVE_QUOTE]: PetRetrieveQuoteScreen,
  [ROUTE_INSURANCE_PET_RETRIEVE_QUOTE_DETAILS]: PetRetrieveQuoteDetailsScreen,
  [ROUTE_INSURANCE_PET_TYPE]: PetTypeScreen,
  [ROUTE_INSURANCE_PET_AGE_BREED]: PetAgeBreedScreen,
  [ROUTE_INSURANCE_PET_OWNER]: PetOwnerScreen,
  [ROUTE_INSURANCE_PET_WEIGHT]: PetWeightScreen,
  [ROUTE_INSURANCE_PET_QUOTE_OPTIONS]: PetQuoteOptionsScreen,
  [ROUTE_INSURANCE_PET_EID_UPLOAD]: PetEidUploadScreen,
  [ROUTE_INSURANCE_PET_EID_REVIEW]: PetEidReviewScreen,
  [ROUTE_INSURANCE_PET_MICROCHIP]: PetMicrochipScreen,
  [ROUTE_INSURANCE_PET_VACCINATION_CARD_UPLOAD]: PetVaccinationCardUploadScreen,
  [ROUTE_INSURANCE_PET_IMAGE_UPLOAD]: PetDocumentUploadScreen,
  [ROUTE_INSURANCE_PET_INCONCLUSION]: PetInConclusionScreen,
  [ROUTE_INSURANCE_PET_PAYMENT_SUMMARY]: PetPaymentSummaryScreen,
})
