import { useDispatch } from 'react-redux'
import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_INSURANCE_MOTOR_RENEW,
  ROUTE_INSURANCE_MOTOR_RENEW_QUOTE,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAsk } from '@/core/state/useOrder'
import { MotorLandingLayout } from '../../motor/components/MotorLandingLayout'
import { renewalOf } from '../../motor/quoting'
import { leaveToPortfolio, LoadedStep } from '../../shared/components/Step'
import { clearAllJourneyData } from '../../shared/state'
import { useInBackground } from '../../shared/useInBackground'
import { motorRenewQuote, triggerMotorRenewLead } from '../state'
import { useInsuranceRenewal } from '../useInsuranceRenewal'

export default function MotorRenewLandingScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_MOTOR_RENEW>) {
  const w = useTexts('codes.insuranceOnboarding.quote.motorInsurance')
  const dispatch = useDispatch()
  const { policyNumber, fromInsPortfolio } = route.params
  const { state, vehicles } = useInsuranceRenewal()
  const vehicle = vehicles.find((one) => one.policyNumber === policyNumber)
  const isSimplified = Boolean(vehicle?.simplifiedJourney)
  const askForCall = useInBackground(triggerMotorRenewLead)

  const giveUp = () => finishJourney(ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR, { hasInsurance: false, fromInsPortfolio })
  const { send, waiting } = useAsk(motorRenewQuote, {
    onSuccess: (quote) => {
      if (!vehicle || !quote.plans?.length) return giveUp()
      dispatch(clearAllJourneyData())
      navigation.navigate(ROUTE_INSURANCE_MOTOR_RENEW_QUOTE, { quote: renewalOf(vehicle, quote), isSimplified })
    },
    onError: giveUp,
  })
  const proceed = () => {
    if (vehicle && vehicle.daysToPolicyExpiry > -1) return send({ policyNumber })
    askForCall(policyNumber)
    giveUp()
  }

  if (!state.response)
    return <LoadedStep frame={{ title: w('renew.steps.title'), onExit: leaveToPortfolio }} state={state} />
  return (
    <MotorLandingLayout
      renderTnc
      description={w('renew.steps.description')}
      stepsTitle={w('renew.steps.title')}
      progressSteps={[1, 2].map((step) => ({
        heading: w(`renew.steps.title${step}`),
        description: w(`renew.steps.description${step}`),
      }))}
      documentsList={isSimplified ? [] : [w('doc1'), w('doc2'), w('vehicle_registration')]}
      loading={waiting}
      handleProceed={proceed}
      handleRight={leaveToPortfolio}
    />
  )
}
