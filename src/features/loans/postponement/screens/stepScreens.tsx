import { useDispatch } from 'react-redux'
import { loansClickEvents } from '@/core/analytics/journeys'
import {
  errorFloatingMessage,
  FailedState,
  InfoMessageRow,
  Page,
  ResultPage,
  Text,
  rules,
  useForm,
} from '@/core/components'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_LOANS_POSTPONEMENT_APPLY,
  ROUTE_LOANS_POSTPONEMENT_DECLINE,
  ROUTE_LOANS_POSTPONEMENT_FUNDS,
  ROUTE_LOANS_POSTPONEMENT_SUCCESS,
  ROUTE_LOANS_POSTPONEMENT_TNC,
  ROUTE_LOANS_POSTPONEMENT_VERIFICATION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { WaitingAnimation } from '../../components/pieces'
import { refusalText } from '../../journey'
import { API_STATUS_SUCCESS } from '../../loansConstants'
import { executePostponement, getPostponementEligibility, postponementStepOf } from '../state'
import { usePostponement } from '../usePostponement'

export function PostponementVerification({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_LOANS_POSTPONEMENT_VERIFICATION>) {
  const { of } = usePostponement()
  const loan = { accountNumber: route.params.productDetails?.loanAccNo ?? '' }
  const { response, error, retry } = useRead(getPostponementEligibility, loan, {
    onSuccess: ({ status, data = {} }) => {
      const step = postponementStepOf(data)
      if (step === 'decline') return navigation.replace(ROUTE_LOANS_POSTPONEMENT_DECLINE)
      if (status !== API_STATUS_SUCCESS) return
      if (step === 'funds') navigation.replace(ROUTE_LOANS_POSTPONEMENT_FUNDS)
      else navigation.replace(ROUTE_LOANS_POSTPONEMENT_APPLY, loan)
    },
  })
  if (!error && (!response || response.status === API_STATUS_SUCCESS)) return <PostponementEligibilityWaiting />
  return (
    <Page title={of('verification.header')}>
      <FailedState onRetry={retry} />
    </Page>
  )
}

function PostponementEligibilityWaiting() {
  const { of } = usePostponement()
  return (
    <ResultPage
      picture={<WaitingAnimation />}
      title={of('eligibilityWaiting.title')}
      text={of('eligibilityWaiting.description')}
    />
  )
}

export function PostponementApply({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_POSTPONEMENT_APPLY>) {
  const { accountNumber } = route.params
  const dispatch = useDispatch()
  const { answer, lt, of } = usePostponement()
  const { newDueDate, applicationFees } = answer
  const form = useForm({ agreed: false }, { agreed: rules.required(lt('loanDetail.agreeFirst')) })
  const { send, waiting } = useOrder(executePostponement, {
    onSuccess: () => finishJourney(ROUTE_LOANS_POSTPONEMENT_SUCCESS),
    onError: (error) => errorFloatingMessage(dispatch, `${of('apply.refused')} ${refusalText(lt, error)}`, true),
  })
  const terms = () => navigation.navigate(ROUTE_LOANS_POSTPONEMENT_TNC, { onAgree: () => form.set('agreed', true) })
  const rows = [
    { label: of('verification.currentDueTitle'), value: getFormattedDate(answer.previousDueDate) },
    { label: of('verification.newInstallmentTitle'), value: getFormattedDate(newDueDate), strong: true },
    { label: of('verification.repayAccount'), value: answer.primaryAccount },
  ]
  return (
    <ReviewPage
      title={of('verification.header')}
      summary={{ amount: applicationFees, currency: 'AED', caption: `${of('apply.fee1')} ${of('apply.fee2')}`, rows }}
      footer={<ConsentLine {...form.choice('agreed')} text={of('apply.consent')} links={{ terms }} />}
      action={{
        label: of('apply.postpone'),
        onPress: form.submit(() => send({ accountNumber, newDueDate, applicationFees })),
        loading: waiting,
      }}
    >
      <InfoMessageRow infoMessage={of('apply.note')} />
    </ReviewPage>
  )
}

export function PostponementTNC({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_POSTPONEMENT_TNC>) {
  const { lt, of } = usePostponement()
  const agree = () => {
    route.params.onAgree()
    navigation.goBack()
  }
  return (
    <Page
      title={of('verification.header')}
      heading={of('verification.tncTitle')}
      action={{
        label: lt('actions.iagree'),
        onPress: agree,
        analyticsId: loansClickEvents.GENERIC_CONSENT_AGREE_AND_PROCEED,
      }}
    >
      {(['tncDesc1', 'tncDescI', 'tncDescII', 'tncDesc2', 'tncDesc3'] as const).map((key) => (
        <Text key={key}>{of(`verification.${key}`)}</Text>
      ))}
    </Page>
  )
}
