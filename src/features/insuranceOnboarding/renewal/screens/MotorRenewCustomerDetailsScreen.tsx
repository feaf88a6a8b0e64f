import { useDispatch } from 'react-redux'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import {
  ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_EMIRATES_ID,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_PAYMENT,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { MotorCustomerForm } from '../../motor/components/MotorCustomerForm'
import { customerRequestOf } from '../../motor/quoting'
import { type CustomerValues, setFormValues } from '../../motor/state'
import { useMotorJourney, useQuotedFrame } from '../../motor/useMotorJourney'
import { leaveToPortfolio } from '../../shared/components/Step'
import { failingToErrorPage, showInsuranceError } from '../../shared/failures'
import { motorRenewSaveUser } from '../state'

function useMotorRenewSaveUser() {
  const navigation = useNavigation()
  const { quote, isSimplified } = useMotorJourney()
  const { send, waiting } = useOrder(motorRenewSaveUser, {
    ...failingToErrorPage,
    onSuccess: () =>
      navigation.navigate(
        isSimplified
          ? ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_PAYMENT
          : ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_EMIRATES_ID,
      ),
  })
  const renewalHandler = (values: CustomerValues) =>
    send({
      ...customerRequestOf(values),
      nationality: values.country?.id,
      dependent: Boolean(values.dependent),
      quoteId: quote?.quoteId,
    })
  return { renewalHandler, waiting }
}

export default function MotorRenewCustomerDetailsScreen() {
  const dispatch = useDispatch()
  const { addEventParam } = useJourneyAnalytics()
  const { quote, car } = useMotorJourney()
  const frame = useQuotedFrame(0.5, quote?.quoteId, leaveToPortfolio)
  const { renewalHandler, waiting } = useMotorRenewSaveUser()
  const handleNext = (values: CustomerValues) => {
    addEventParam('nationality', values.country?.description ?? '')
    dispatch(setFormValues(values))
    renewalHandler(values)
  }
  return (
    <MotorCustomerForm
      frame={frame}
      countryLabel="nationality"
      about={car}
      loading={waiting}
      onFailed={showInsuranceError}
      onNext={handleNext}
    />
  )
}
