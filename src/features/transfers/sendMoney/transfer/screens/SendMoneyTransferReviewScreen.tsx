import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { withoutNumbers } from '@/core/analytics/analyticsActions'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { reportClick } from '@/core/analytics/reportClick'
import { AnalyticsProvider, type EventData } from '@/core/analytics/types'
import { InfoMessageRow, rules, useForm } from '@/core/components'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_MONEY_TRANSFER_DASHBOARD,
  ROUTE_SEND_MONEY_LANDING_PAGE,
  ROUTE_SEND_MONEY_MAIN_SCREEN,
  type ROUTE_SEND_MONEY_TRANSFER_REVIEW_SCREEN,
  ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isLimitError } from '@/core/network/errors'
import type { ApiFailure } from '@/core/state/requestState'
import { showFailure } from '@/core/state/showFailure'
import { useRead } from '@/core/state/useRead'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { getTncServiceType, TermsConditionTypes } from '../../../shared/terms'
import { codeForTransfer, statusOf } from '../../../shared/transferRequest'
import { OTP_REQUIRED_ERROR_CODE, QrPaymentStatus } from '../../../shared/vocabulary'
import { isOwnAccount } from '../../moneyTransferConstants'
import { selectTncFlag } from '../../state'
import { TotalDebit } from '../components/TotalDebit'
import { costsOf, isCharged, isIndicative } from '../costs'
import { firstDayOf, getPayloads } from '../payloads'
import { requestIsOtpRequired, requestTransactionSubmission } from '../requests'
import { resultRowsOf, summaryOf } from '../summary'
import { useCharges } from '../useCharges'
import { useChoosesType } from '../useTransfer'

type Props = ScreenProps<typeof ROUTE_SEND_MONEY_TRANSFER_REVIEW_SCREEN>

/** Reports a submission and its duration to analytics. */
function useSubmissionEvents(about: EventData) {
  const start = useRef(0)
  const report = (name: string, data: EventData) => reportClick(name, data, [AnalyticsProvider.GA])
  const timeTaken = () => ({ TimeTaken: (Date.now() - start.current) / 1000 })
  const { NEW_MONEY_TRANSFER_REVIEW: review, NEW_MONEY_TRANSFER_SUBMISSION: submission } = ClickEventCodes
  return {
    pressed() {
      start.current = Date.now()
      report(review, about)
    },
    succeeded: (TransactionStatus: string) => report(submission, { ...about, ...timeTaken(), TransactionStatus }),
    failed({ message = '', errorDetails = '' }: ApiFailure) {
      report(review, { ...timeTaken(), ErrorMessage: withoutNumbers(`${message}, Details: ${errorDetails}`) })
      report(submission, { ...about, ...timeTaken(), DLSErrorMessage: withoutNumbers(message) })
    },
  }
}

export default function SendMoneyTransferReviewScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { finTxnNo } = route.params
  const { transfer, price } = useCharges(route.params.transfer)
  const { payload, isOtpRequiredPayload, moneyTranferEventData } = getPayloads(transfer, finTxnNo)
  const summary = summaryOf(transfer, t, useChoosesType())
  const unconfirmed = isCharged(transfer) && t('moneyTransfer.review.charge.unconfirmed')
  const isOwn = isOwnAccount(transfer.beneficiary)
  const need = useRead(requestIsOtpRequired, isOtpRequiredPayload, { skip: isOwn })
  const twoFactorAuthRequired = Boolean(need.response?.twoFactorAuthRequired)
  const form = useForm(
    { accepted: transfer.termsAndConditionsAccepted },
    { accepted: rules.required(t('sendMoney.acceptTermsError')) },
    { keeps: false },
  )
  const events = useSubmissionEvents(moneyTranferEventData)

  const lost = {
    subHeading: t('sendMoney.lost'),
    btnText: t('sendMoney.trackManage'),
    navTo: NAVIGATOR_MONEY_TRANSFER_DASHBOARD,
  } as const
  const refuse = (error: ApiFailure) => {
    events.failed(error)
    // Closes the review, so that the result covers the filled form.
    navigation.navigate(ROUTE_SEND_MONEY_MAIN_SCREEN)
    if (isLimitError(error.errorCode ?? undefined)) return showFailure(error)
    navigation.navigate(ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN, {
      transactionError: { errorCode: error.errorCode },
    })
  }
  const { send, sendWithCode, waiting } = useOrderWithCode(requestTransactionSubmission, {
    onSuccess: (transactionData) => {
      const status = statusOf(transactionData)
      if (status === QrPaymentStatus.REJECTED) return refuse({ errorCode: status, message: status })
      events.succeeded(status)
      const isChargeKnown = price.latest().isConfirmed && costsOf(transfer).charge !== undefined
      finishJourney(ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN, {
        transactionData: { ...transactionData, status },
        summary: { ...summary, rows: resultRowsOf(transfer, t), notice: !isChargeKnown && unconfirmed },
        payload,
      })
    },
    onError: (error) => (error.errorCode === OTP_REQUIRED_ERROR_CODE ? askForCode() : refuse(error)),
    onLost: (error, { tell }) => {
      events.failed(error)
      tell()
    },
    lost,
  })
  const askForCode = (): void =>
    sendWithCode(payload, {
      header: { headerText: t('sendMoney.enterYourOtp') },
      ...codeForTransfer({ ...transfer, payee: transfer.beneficiary?.fullName }),
    })
  const handleCompleteTransfer = () => {
    events.pressed()
    if (twoFactorAuthRequired) askForCode()
    else send(payload)
  }
  const handleTncCheckBox = (flag: boolean) => {
    form.set('accepted', flag)
    dispatch(selectTncFlag(flag))
  }
  // After going back to change the transfer, the terms have to be accepted again.
  const handleLeftAction = () => {
    dispatch(selectTncFlag(false))
    navigation.goBack()
  }

  return (
    <ReviewPage
      title={t('sendMoney.reviewTransfer')}
      summary={summary}
      starts={firstDayOf(transfer)}
      price={price}
      unconfirmed={unconfirmed}
      submit={form.submit}
      footer={<TotalDebit transfer={transfer} />}
      onBack={handleLeftAction}
      onExit={waiting ? undefined : () => finishJourney(ROUTE_SEND_MONEY_LANDING_PAGE)}
      action={{
        label: t(twoFactorAuthRequired ? 'sendMoney.proceedToAuthentication' : 'sendMoney.completeTransfer'),
        onPress: handleCompleteTransfer,
        loading: waiting,
      }}
    >
      {(costsOf(transfer).total === undefined || isIndicative(transfer)) && (
        <InfoMessageRow infoMessage={t('sendMoney.noFxRateFullDisclaimer')} />
      )}
      <ConsentLine
        {...form.choice('accepted')}
        onChange={handleTncCheckBox}
        text={t('sendMoney.acceptsTerms')}
        links={{
          terms: { tncType: TermsConditionTypes.COMMON_CPR_TNC },
          transfer: { tncType: getTncServiceType(transfer.serviceType, transfer.beneficiary?.bankCountryISO) },
        }}
      />
      {(isOwn || (need.response && !twoFactorAuthRequired)) && (
        <InfoMessageRow infoMessage={t('sendMoney.otpNotRequired')} />
      )}
    </ReviewPage>
  )
}
