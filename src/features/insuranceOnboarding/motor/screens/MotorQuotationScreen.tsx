import { useDispatch } from 'react-redux'
import {
  ROUTE_INSURANCE_ONBOARDING_EMIRATES_ID,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_RETRIEVE_QUOTE_LANDING,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { lookInQuotes } from '../../shared/failures'
import { MotorPlans } from '../components/MotorPlans'
import { type SelectedPlan, setSelectPlan } from '../state'
import { useQuotedFrame } from '../useMotorJourney'

export default function MotorQuotationScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION>) {
  const dispatch = useDispatch()
  const { quote } = route.params
  const next = (choice: SelectedPlan) => {
    dispatch(setSelectPlan(choice))
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_EMIRATES_ID)
  }
  return (
    <MotorPlans
      frame={useQuotedFrame(0.5, quote.quoteId)}
      quote={quote}
      lost={lookInQuotes(ROUTE_INSURANCE_ONBOARDING_MOTOR_RETRIEVE_QUOTE_LANDING)}
      onChosen={next}
    />
  )
}
