import { useDispatch } from 'react-redux'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { ListPage, ListRow } from '@/core/components'
import { CarIcon } from '@/core/components/icons/drawings'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_INSURANCE_MOTOR_RENEW,
  ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_DL,
  ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_VR,
  ROUTE_INSURANCE_MOTOR_RENEW_QUOTE,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_CUS_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_EMIRATES_ID,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_PAYMENT,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useAsk, useOrder } from '@/core/state/useOrder'
import { leaveToPortfolio, LoadedStep } from '../../common/components/Step'
import { clearAllJourneyData } from '../../common/state'
import { failingToErrorPage, showInsuranceError } from '../../common/tellAsFailed'
import { useInBackground } from '../../common/useInBackground'
import { useWords } from '../../common/useWords'
import type { PaperKind } from '../../documents/state'
import { MotorCustomerForm } from '../../motor/components/MotorCustomerForm'
import { MotorLandingLayout } from '../../motor/components/MotorLandingLayout'
import { MotorPayment } from '../../motor/components/MotorPayment'
import { MotorPlans } from '../../motor/components/MotorPlans'
import { buildPolicyRequest, customerRequestOf, purchaseType, renewalOf } from '../../motor/quoting'
import {
  type CustomerValues,
  type MotorQuote,
  type SelectedPlan,
  setFormValues,
  setSelectPlan,
} from '../../motor/state'
import { useMotorJourney, useQuotedFrame, useQuotePaper } from '../../motor/useMotorJourney'
import { motorRenewQuote, motorRenewSaveUser, triggerMotorRenewLead } from '../state'
import { useInsuranceRenewal } from '../useInsuranceRenewal'
import '../../motor/texts'
import '../texts'

export function MotorRenewSelectPolicyScreen({ navigation }: ScreenProps) {
  const w = useWords('select_policy.motorInsurance.renew')
  const { state, vehicles } = useInsuranceRenewal()
  return (
    <ListPage
      title={w('title')}
      heading={w('heading')}
      state={state}
      items={state.response ? vehicles : undefined}
      empty={{ title: w('none'), text: w('noneText') }}
      row={({ policyNumber, vehicleMake, vehicleModel }) => (
        <ListRow
          icon={<CarIcon />}
          title={`${vehicleMake} ${vehicleModel}`}
          text={policyNumber}
          onPress={() => navigation.navigate(ROUTE_INSURANCE_MOTOR_RENEW, { policyNumber, fromInsPortfolio: false })}
        />
      )}
    />
  )
}

export function MotorRenewLandingScreen({ navigation, route }: ScreenProps<typeof ROUTE_INSURANCE_MOTOR_RENEW>) {
  const w = useWords('quote.motorInsurance')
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

export function MotorRenewQuoteScreen({ navigation, route }: ScreenProps<typeof ROUTE_INSURANCE_MOTOR_RENEW_QUOTE>) {
  const dispatch = useDispatch()
  const { quote, isSimplified } = route.params
  const next = (choice: SelectedPlan) => {
    dispatch(setSelectPlan({ ...choice, isSimplified }))
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_CUS_DETAILS)
  }
  return <MotorPlans frame={useQuotedFrame(0.4, quote.quoteId, leaveToPortfolio)} quote={quote} onChosen={next} />
}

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

export function MotorRenewCustomerDetailsScreen() {
  const dispatch = useDispatch()
  const { addEventParam } = useJourneyAnalytics()
  const frame = useQuotedFrame(0.5, useMotorJourney().quote?.quoteId, leaveToPortfolio)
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
      loading={waiting}
      onFailed={showInsuranceError}
      onNext={handleNext}
    />
  )
}

const afterPaper = {
  eidData: ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_DL,
  dlData: ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_VR,
  vrData: ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_PAYMENT,
} as const

export const useRenewalPaper = (kind: PaperKind) => useQuotePaper(kind, afterPaper[kind], leaveToPortfolio)

export function MotorRenewPaymentScreen() {
  const { documents, values, isSimplified = false } = useMotorJourney()
  const emirate = { id: documents.vrData?.place_of_issue_code, description: documents.vrData?.place_of_issue }
  const requestOf = (quote: MotorQuote, startDate: Date) => ({
    ...buildPolicyRequest(
      { ...quote, purchaseType: purchaseType.RENEW },
      startDate,
      documents,
      isSimplified ? undefined : { fullName: values.fullName, emirate },
    ),
    isSimplifiedJourney: isSimplified,
  })
  return <MotorPayment leave={leaveToPortfolio} requestOf={requestOf} />
}
