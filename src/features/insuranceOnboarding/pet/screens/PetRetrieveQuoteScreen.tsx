import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_INSURANCE_PET_DOCUMENT_LIST,
  ROUTE_INSURANCE_PET_RETRIEVE_QUOTE_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { SavedQuotes } from '../../shared/components/JourneyRow'
import { petRetrieveQuote } from '../state'

export default function PetRetrieveQuoteScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding')
  return (
    <SavedQuotes
      state={useRead(petRetrieveQuote)}
      describe={({ petDetails, quoteId, createdDate }) => ({
        title: petDetails?.name ?? w('pet_insurance_heading'),
        reference: quoteId,
        createdDate,
      })}
      onChoose={(quote) => navigation.navigate(ROUTE_INSURANCE_PET_RETRIEVE_QUOTE_DETAILS, { quote })}
      onNew={() => navigation.replace(ROUTE_INSURANCE_PET_DOCUMENT_LIST)}
    />
  )
}
