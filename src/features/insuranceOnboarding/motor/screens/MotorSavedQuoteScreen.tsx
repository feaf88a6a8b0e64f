import { useDispatch } from 'react-redux'
import { Loaded, Page, PageFooter } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { useToday } from '@/core/state/useToday'
import { daysLeftOn, inDirhams } from '../../shared/formats'
import { clearAllJourneyData } from '../../shared/state'
import { termOf } from '../../shared/terms'
import { carOf, priceOf } from '../quoting'
import { motorRetrieveQuotes, type MotorQuote } from '../state'
import { awaitPrice } from '../useMotorJourney'

export default function MotorSavedQuoteScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE>) {
  const w = useTexts('codes.insuranceOnboarding.retrievedQuote.motorInsurance')
  const dispatch = useDispatch()
  const today = useToday()
  const { quote: chosen } = route.params
  // The bank's list includes covers that were added since, and the resulting price.
  const saved = useRead(motorRetrieveQuotes)
  const quote = saved.response?.find(({ quoteId }) => quoteId === chosen.quoteId) ?? chosen
  const seePlans = (plans: MotorQuote['plans'] = []) => {
    if (!plans.length) return awaitPrice()
    dispatch(clearAllJourneyData())
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION, { quote })
  }
  return (
    <Page title={w('title')} heading={carOf(quote) || undefined}>
      <Loaded state={{ ...saved, response: saved.error ? null : quote }}>
        {({ plans = [], ...facts }) => (
          <>
            <ReviewList
              rows={[
                { label: w('quoteRef'), value: facts.quoteId },
                {
                  label: w('quoteExpiry'),
                  value: facts.createdDate && Math.max(0, daysLeftOn(facts.createdDate, today)),
                },
                { label: w('holder'), value: [facts.firstName, facts.lastName].filter(Boolean).join(' ') },
                { label: w('regPlace'), value: termOf(facts.placeOfRegistrationDesc) },
                plans.length > 0 && {
                  label: w('from'),
                  value: inDirhams(Math.min(...plans.map((plan) => priceOf(plan).total))),
                  strong: true,
                },
              ]}
            />
            <PageFooter
              action={{ label: w('seePlans'), onPress: () => seePlans(plans), loading: saved.loading }}
              secondary={{
                label: w('generateNew'),
                onPress: () => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING),
              }}
            />
          </>
        )}
      </Loaded>
    </Page>
  )
}
