import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { daysLeftOn, inDirhams } from '../../shared/formats'
import { clearAllJourneyData } from '../../shared/state'
import '../../shared/texts'
import { termOf, useWords } from '../../shared/useWords'
import { carOf, priceOf } from '../quoting'
import '../texts'
import { awaitPrice } from '../useMotorJourney'

export default function MotorSavedQuoteScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE>) {
  const w = useWords('retrievedQuote.motorInsurance')
  const dispatch = useDispatch()
  const { quote } = route.params
  const totals = (quote.plans ?? []).map((plan) => priceOf(plan).total)
  const seePlans = () => {
    if (!totals.length) return awaitPrice()
    dispatch(clearAllJourneyData())
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION, { quote })
  }
  return (
    <Page
      title={w('title')}
      heading={carOf(quote) || undefined}
      action={{ label: w('seePlans'), onPress: seePlans }}
      secondary={{
        label: w('generateNew'),
        onPress: () => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING),
      }}
    >
      <ReviewList
        rows={[
          { label: w('quoteRef'), value: quote.quoteId },
          { label: w('quoteExpiry'), value: quote.createdDate && Math.max(0, daysLeftOn(quote.createdDate)) },
          { label: w('holder'), value: [quote.firstName, quote.lastName].filter(Boolean).join(' ') },
          { label: w('regPlace'), value: termOf(quote.placeOfRegistrationDesc) },
          totals.length > 0 && { label: w('from'), value: inDirhams(Math.min(...totals)), strong: true },
        ]}
      />
    </Page>
  )
}
