import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_INSURANCE_PET_QUOTE_OPTIONS,
  ROUTE_INSURANCE_PET_RETRIEVE_QUOTE_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useBeginPet, usePetRows } from '../usePetStep'

export default function PetRetrieveQuoteDetailsScreen({
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_PET_RETRIEVE_QUOTE_DETAILS>) {
  const w = useTexts('codes.insuranceOnboarding.petInsurance.retrieveQuote')
  const begin = useBeginPet()
  const { quoteId, petDetails } = route.params.quote
  const rows = usePetRows(petDetails)
  return (
    <Page
      title={w('title')}
      action={{ label: w('seePlans'), onPress: () => begin(petDetails ?? {}, ROUTE_INSURANCE_PET_QUOTE_OPTIONS) }}
    >
      <ReviewList rows={[{ label: w('reference'), value: quoteId }, ...rows]} />
    </Page>
  )
}
