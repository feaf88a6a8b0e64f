import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { captureEvents } from '@/core/analytics/analyticsActions'
import { AnalyticsProvider, ECOMMERCE_CODE } from '@/core/analytics/types'
import { ResultPage, Text } from '@/core/components'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { finishJourney, goBackToPreviousRoute } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_MONEY_TRANSFER_DASHBOARD,
  ROUTE_SEND_MONEY_MAIN_SCREEN,
  type ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { requestShowFeedback } from '@/core/state/commonState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { kycActionOf } from '../../../shared/kyc'
import { PAY_LATER, PAY_NOW, QrPaymentStatus, STANDING_INSTRUCTION } from '../../../shared/vocabulary'
import { CloseHeader, toLanding } from '../../components/CloseHeader'
import { ReceiptButtons, useReceipt } from '../../history/components/receipt'
import { ServiceTypeCodes } from '../../moneyTransferConstants'
import { getErrorCode } from '../checks'
import { NpssEnrolmentModal } from '../components/NpssEnrolmentModal'
import { enrolmentOffered, requestNpssEnrollmentSetting, requestUserSetting } from '../requests'
import type { Refused, Submitted } from '../routes'

const FEEDBACK = 'newMoneyTransferFeedback'

const initiateNewTransfer = () => finishJourney(ROUTE_SEND_MONEY_MAIN_SCREEN, {})

export default function SendMoneySubmissionScreen({
  route,
}: ScreenProps<typeof ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN>) {
  return 'transactionError' in route.params ? (
    <TransferRefused {...route.params} />
  ) : (
    <TransferResultBody {...route.params} />
  )
}

function TransferRefused({ transactionError: { errorCode } }: Refused) {
  const { t } = useTranslation()
  const reason = errorCode === QrPaymentStatus.REJECTED ? t('sendMoney.result.rejected') : getErrorCode(t, errorCode)
  return (
    <ResultPage
      variant="error"
      header={<CloseHeader />}
      title={t('codes.apiCodes.moneytransfer.MT-title-generic')}
      text={[reason, t('sendMoney.result.nothingLeft')].filter(Boolean).join('\n')}
      secondary={{ label: t('sendMoney.initiateNewTransfer'), onPress: initiateNewTransfer }}
      action={
        kycActionOf(t, errorCode) ?? { label: t('sendMoney.result.backToTransfer'), onPress: goBackToPreviousRoute }
      }
    />
  )
}

function outcomeOf({ transactionData: { status }, payload: { orderType, serviceType } }: Submitted) {
  if (orderType === PAY_LATER) return 'scheduled'
  if (orderType === STANDING_INSTRUCTION) return 'standing'
  if (status === QrPaymentStatus.COMPLETED) return serviceType === ServiceTypeCodes.INTERNATIONAL ? 'onItsWay' : 'sent'
  return status === QrPaymentStatus.HANDEDOFF ? 'onItsWay' : 'inReview'
}

/** After a transfer: reports it to analytics, and asks the customer at most one question on leaving. */
function useFollowUp({
  transactionData: { transactionRefNo },
  payload: { serviceType = '', currency, promoCode = '' },
}: Submitted) {
  const dispatch = useDispatch()
  const [wasOfferedBefore] = useState(
    useAppSelector((state) => state.beneficiaries.moneyTransfer.enrolmentOffer.isMade),
  )
  const [next, setNext] = useState<() => void>()
  const enrolment = useRead(requestNpssEnrollmentSetting, undefined, {
    skip: serviceType !== ServiceTypeCodes.LOCAL || wasOfferedBefore,
  })
  const askForEnrolment = Boolean(enrolment.response?.askForEnrolment)
  // The feedback counter isn't incremented if the enrolment is offered, so that feedback is requested next time.
  useRead(requestUserSetting, FEEDBACK, {
    skip: enrolment.loading || askForEnrolment,
    onSuccess: (isDue) => isDue && dispatch(requestShowFeedback(FEEDBACK)),
  })
  useEffect(() => {
    const items = [{ item_name: serviceType, item_category: 'MoneyTransfer', quantity: 1 }]
    const eventData = { transaction_id: transactionRefNo, currency, value: 0, coupon: promoCode, items }
    dispatch(captureEvents([{ eventName: ECOMMERCE_CODE, eventData, providers: [AnalyticsProvider.GA] }]))
  }, [dispatch, transactionRefNo, serviceType, currency, promoCode])
  const leave = (go: () => void) => () => {
    if (!askForEnrolment) return go()
    dispatch(enrolmentOffered())
    setNext(() => go)
  }
  const onDismiss = () => {
    setNext(undefined)
    next?.()
  }
  return { leave, enrolment: { showNpssEnrollmentModal: Boolean(next), onDismiss } }
}

function TransferResultBody(submitted: Submitted) {
  const { t } = useTranslation()
  const { transactionData, summary, payload } = submitted
  const { leave, enrolment } = useFollowUp(submitted)
  const reference = transactionData.transactionRefNo || transactionData.orderId
  const receipt = useReceipt(reference ?? '')
  const outcome = outcomeOf(submitted)
  const { orderType = PAY_NOW } = payload
  return (
    <ReceiptPage
      variant={outcome === 'inReview' ? 'inProgress' : 'success'}
      header={<CloseHeader onClose={leave(toLanding)} />}
      title={t(`sendMoney.result.${outcome}`)}
      reference={reference}
      summary={summary}
      onBack={leave(toLanding)}
      secondary={{ label: t('sendMoney.initiateNewTransfer'), onPress: leave(initiateNewTransfer) }}
      doneLabel={t('sendMoney.trackYourTransfer')}
      onDone={leave(() => finishJourney(NAVIGATOR_MONEY_TRANSFER_DASHBOARD, { orderType }))}
    >
      {orderType === PAY_NOW && !!reference && <ReceiptButtons receipt={receipt} />}
      <Text grey align="center" variant="paragraph5">
        {`${t('sendMoney.goTo')} `}
        <Text bold variant="paragraph5">
          {t('sendMoney.trackManage')}
        </Text>
        {` ${t('sendMoney.goTrackStatus')}`}
      </Text>
      <NpssEnrolmentModal {...enrolment} />
    </ReceiptPage>
  )
}
