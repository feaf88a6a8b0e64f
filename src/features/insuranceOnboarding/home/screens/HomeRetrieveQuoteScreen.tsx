/*
 * Lists the saved home quotations, opens the chosen one in full, or starts a new one. SavedQuotes
 * gets the read as a whole, together with a function that turns a quotation into the title,
 * reference and date of its row.
 */
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_INSURANCE_HOME_CONTENT_BENEFITS,
  ROUTE_INSURANCE_HOME_RETRIEVED_QUOTE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { SavedQuotes } from '../../shared/components/JourneyRow'
import { getRetriveQuoteId } from '../state'
import { propertyTypeFormatter } from '../useHomeQuoteRows'

/**
 * A quotation without a property type is titled with the general home insurance text, and one
 * without a reference number shows its id. Starting anew replaces this screen, so going back
 * doesn't return to the list.
 */
export default function HomeRetrieveQuoteScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance')
  const common = useTexts('codes.insuranceOnboarding')
  return (
    <SavedQuotes
      state={useRead(getRetriveQuoteId)}
      describe={({ propertyType, quoteRefNo, quoteId, createdDate }) => ({
        title: propertyType ? propertyTypeFormatter(w, propertyType) : common('home_insurance'),
        reference: quoteRefNo ?? quoteId,
        createdDate,
      })}
      onChoose={(selectedQuotation) => navigation.navigate(ROUTE_INSURANCE_HOME_RETRIEVED_QUOTE, { selectedQuotation })}
      onNew={() => navigation.replace(ROUTE_INSURANCE_HOME_CONTENT_BENEFITS)}
    />
  )
}
