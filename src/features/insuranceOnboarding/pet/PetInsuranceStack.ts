import './texts'
import '../shared/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { paperScreens } from '../documents/paperScreens'
import { petInsuranceRoutes } from './routes'
import PetAgeBreedScreen from './screens/PetAgeBreedScreen'
import PetDocumentListScreen from './screens/PetDocumentListScreen'
import PetDocumentUploadScreen from './screens/PetDocumentUploadScreen'
import PetInConclusionScreen from './screens/PetInConclusionScreen'
import PetJourneySelectionScreen from './screens/PetJourneySelectionScreen'
import PetMicrochipScreen from './screens/PetMicrochipScreen'
import PetOwnerScreen from './screens/PetOwnerScreen'
import PetPaymentSummaryScreen from './screens/PetPaymentSummaryScreen'
import PetQuoteOptionsScreen from './screens/PetQuoteOptionsScreen'
import PetRetrieveQuoteDetailsScreen from './screens/PetRetrieveQuoteDetailsScreen'
import PetRetrieveQuoteScreen from './screens/PetRetrieveQuoteScreen'
import PetTypeScreen from './screens/PetTypeScreen'
import PetVaccinationCardUploadScreen from './screens/PetVaccinationCardUploadScreen'
import PetWeightScreen from './screens/PetWeightScreen'
import { usePetOwnerPaper } from './usePetStep'

const [PetEidUploadScreen, PetEidReviewScreen] = paperScreens(
  'eidData',
  { review: names.ROUTE_INSURANCE_PET_EID_REVIEW },
  usePetOwnerPaper,
)

export default stack(petInsuranceRoutes, {
  [names.ROUTE_INSURANCE_ONBOARDING_PET_JOURNEY_SELECTION]: PetJourneySelectionScreen,
  [names.ROUTE_INSURANCE_PET_DOCUMENT_LIST]: PetDocumentListScreen,
  [names.ROUTE_INSURANCE_PET_RETRIEVE_QUOTE]: PetRetrieveQuoteScreen,
  [names.ROUTE_INSURANCE_PET_RETRIEVE_QUOTE_DETAILS]: PetRetrieveQuoteDetailsScreen,
  [names.ROUTE_INSURANCE_PET_TYPE]: PetTypeScreen,
  [names.ROUTE_INSURANCE_PET_AGE_BREED]: PetAgeBreedScreen,
  [names.ROUTE_INSURANCE_PET_OWNER]: PetOwnerScreen,
  [names.ROUTE_INSURANCE_PET_WEIGHT]: PetWeightScreen,
  [names.ROUTE_INSURANCE_PET_QUOTE_OPTIONS]: PetQuoteOptionsScreen,
  [names.ROUTE_INSURANCE_PET_EID_UPLOAD]: PetEidUploadScreen,
  [names.ROUTE_INSURANCE_PET_EID_REVIEW]: PetEidReviewScreen,
  [names.ROUTE_INSURANCE_PET_MICROCHIP]: PetMicrochipScreen,
  [names.ROUTE_INSURANCE_PET_VACCINATION_CARD_UPLOAD]: PetVaccinationCardUploadScreen,
  [names.ROUTE_INSURANCE_PET_IMAGE_UPLOAD]: PetDocumentUploadScreen,
  [names.ROUTE_INSURANCE_PET_INCONCLUSION]: PetInConclusionScreen,
  [names.ROUTE_INSURANCE_PET_PAYMENT_SUMMARY]: PetPaymentSummaryScreen,
})
