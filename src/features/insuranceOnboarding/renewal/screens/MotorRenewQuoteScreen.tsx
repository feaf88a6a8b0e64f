import { useDispatch } from 'react-redux'
import {
  ROUTE_INSURANCE_MOTOR_RENEW_QUOTE,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_CUS_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { MotorPlans } from '../../motor/components/MotorPlans'
import { type SelectedPlan, setSelectPlan } from '../../motor/state'
import { useQuotedFrame } from '../../motor/useMotorJourney'
import { lookInPortfolio } from '../../shared/components/PaymentStep'
import { leaveToPortfolio } from '../../shared/components/Step'

export default function MotorRenewQuoteScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_MOTOR_RENEW_QUOTE>) {
  const dispatch = useDispatch()
  const { quote, isSimplified } = route.params
  const next = (choice: SelectedPlan) => {
    dispatch(setSelectPlan({ ...choice, isSimplified }))
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_CUS_DETAILS)
  }
  return (
    <MotorPlans
      frame={useQuotedFrame(0.4, quote.quoteId, leaveToPortfolio)}
      quote={quote}
      lost={lookInPortfolio()}
      onChosen={next}
    />
  )
}
