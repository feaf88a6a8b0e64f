import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { SavedQuotes } from '../../shared/components/JourneyRow'
import { carOf } from '../quoting'
import { motorRetrieveQuotes } from '../state'

export default function MotorRetrieveQuoteScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding')
  return (
    <SavedQuotes
      state={useRead(motorRetrieveQuotes)}
      describe={(quote) => ({
        title: carOf(quote) || w('motor_insurance_heading'),
        reference: quote.quoteId,
        createdDate: quote.createdDate,
      })}
      onChoose={(quote) => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE, { quote })}
      onNew={() => navigation.replace(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING)}
    />
  )
}
