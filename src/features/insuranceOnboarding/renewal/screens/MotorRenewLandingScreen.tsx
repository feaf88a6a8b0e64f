import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_INSURANCE_MOTOR_RENEW,
  ROUTE_INSURANCE_MOTOR_RENEW_QUOTE,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { MotorLandingLayout } from '../../motor/components/MotorLandingLayout'
import { renewalOf } from '../../motor/quoting'
import { leaveToPortfolio, LoadedStep } from '../../shared/components/Step'
import { clearAllJourneyData } from '../../shared/state'
import '../../shared/texts'
import { useInBackground } from '../../shared/useInBackground'
import { motorRenewQuote, triggerMotorRenewLead } from '../state'
import { useInsuranceRenewal } from '../useInsuranceRenewal'

export default function MotorRenewLandingScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_MOTOR_RENEW>) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.quote.motorInsurance')
  const dispatch = useDispatch()
  const { policyNumber, fromInsPortfolio } = route.params
  const { state, vehicles, beingIssued } = useInsuranceRenewal()
  const vehicle = vehicles.find((one) => one.policyNumber === policyNumber)
  const isSimplified = Boolean(vehicle?.simplifiedJourney)
  const requestCall = useInBackground(triggerMotorRenewLead)

  const showUnavailable = () => {
    requestCall(policyNumber)
    finishJourney(ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR, { hasInsurance: false, fromInsPortfolio })
  }
  const { send, waiting } = useLazyRead(motorRenewQuote, {
    onSuccess: (quote) => {
      if (!vehicle || !quote.plans?.length) return showUnavailable()
      dispatch(clearAllJourneyData())
      navigation.navigate(ROUTE_INSURANCE_MOTOR_RENEW_QUOTE, { quote: renewalOf(vehicle, quote), isSimplified })
    },
    onError: showUnavailable,
  })
  const proceed = () => {
    if (vehicle && vehicle.daysToPolicyExpiry > -1) return send({ policyNumber })
    showUnavailable()
  }

  if (!state.response)
    return <LoadedStep frame={{ title: w('renew.steps.title'), onExit: leaveToPortfolio }} state={state} />
  if (beingIssued.some((one) => one.policyNumber === policyNumber))
    return (
      <ResultPage
        variant="inProgress"
        title={t('codes.insuranceOnboarding.renewalPaid.title')}
        text={t('codes.insuranceOnboarding.renewalPaid.text')}
        action={{ label: t('common.back'), onPress: leaveToPortfolio }}
      />
    )
  const warning = vehicle?.payment && t('codes.insuranceOnboarding.renewalPaid.unsure')
  if (vehicle && vehicle.daysToPolicyExpiry < 0)
    return (
      <ResultPage
        variant="info"
        header={<PageHeader title={t('codes.insuranceOnboarding.motor_insurance_heading')} />}
        title={w('renew.ended.title')}
        text={warning || w('renew.ended.text')}
        action={{
          label: t('codes.insuranceOnboarding.journeys.buyNew'),
          onPress: () => navigation.replace(ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING),
        }}
        secondary={{ label: w('renew.ended.askTeam'), onPress: proceed }}
      />
    )
  return (
    <MotorLandingLayout
      renderTnc
      warning={warning}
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
