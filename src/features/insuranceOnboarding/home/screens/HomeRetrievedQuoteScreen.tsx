/*
 * Shows a saved quotation with its reference, the days it has left and its cover rows. From here
 * the customer goes on to its price or starts a new quotation from the benefits.
 */
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_INSURANCE_HOME_CONTENT_BENEFITS,
  ROUTE_INSURANCE_HOME_QUOTATION,
  ROUTE_INSURANCE_HOME_RETRIEVED_QUOTE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useToday } from '@/core/state/useToday'
import { Step } from '../../shared/components/Step'
import { daysLeftOn } from '../../shared/formats'
import { useLatestQuote } from '../quoted'
import { useHomeQuoteRows } from '../useHomeQuoteRows'
import { useHomeStep } from '../useHomeStep'

export default function HomeRetrievedQuoteScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_HOME_RETRIEVED_QUOTE>) {
  const w = useTexts('codes.insuranceOnboarding.retrievedQuote.homeInsurance')
  const { frame } = useHomeStep(0.5)
  const today = useToday()
  const quote = route.params.selectedQuotation
  // The rows and the next screen use the result of this hook, while the reference and the creation
  // date are read from the quotation as it was chosen.
  const quoted = useLatestQuote({ quoteId: quote.quoteId, insured: quote })
  const rows = useHomeQuoteRows(quoted.insured)
  // The days left stop at zero: a result of -3 is shown as 0. Without a creation date nothing is
  // counted and the row has no value.
  return (
    <Step
      frame={frame}
      heading={w('heading')}
      label={w('proceedToPayment')}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_HOME_QUOTATION, quoted)}
      secondary={{ label: w('generateNew'), onPress: () => navigation.navigate(ROUTE_INSURANCE_HOME_CONTENT_BENEFITS) }}
    >
      <ReviewList
        rows={[
          { label: w('quoteRef'), value: quote.quoteRefNo },
          { label: w('quoteExpiry'), value: quote.createdDate && Math.max(0, daysLeftOn(quote.createdDate, today)) },
          ...rows,
        ]}
      />
    </Step>
  )
}
