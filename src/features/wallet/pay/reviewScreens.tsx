import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, InfoMessageRow } from '@/core/components'
import { authenticate } from '@/core/device/biometrics'
import { ReviewPage } from '@/core/journey/ReviewPage'
import type { Party } from '@/core/journey/summary'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_REVIEW_PAY_BY_QR,
  ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS,
  ROUTE_VEVO_PAY_BY_QR_SUCCESS,
  type ROUTE_VEVO_REVIEW_MOBILE_NO_PAY,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { Order } from '@/core/state/defineRequest'
import { useOrder } from '@/core/state/useOrder'
import { getBeneficiaryUserTypeFromQr } from '@/core/utils/payeeQr'
import { VevoLogo } from '../components/pictures'
import { useVevoPaymentErrorNavigation } from '../errors/errorNavigation'
import { useLookInWallet } from '../hooks'
import type { AttemptedPayment, PaymentEntry, PaymentReceipt } from '../routes'
import { payByMobileNoVevo, payByQrCodeVevo } from '../sdk/requests'
import type { PaymentAnswer } from '../sdk/types'
import { COUNTRY_CODE, CURRENCY, CURRENCY_CODE } from '../sdk/vevoEnums'
import { withCountryCode } from './payees'
import '../texts'

type Props<Payment> = {
  order: Order<Payment, PaymentAnswer>
  payment: NoInfer<Payment>
  entry: PaymentEntry
  to: Party
  record: Omit<AttemptedPayment['requestParams'], 'balance'>
  onPaid: (receipt: PaymentReceipt) => void
}

function PaymentReview<Payment>({ order, payment, entry, to, record, onPaid }: Props<Payment>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { amount: transactionAmount, remarks, balance } = entry
  const { navigateToErrorScreen } = useVevoPaymentErrorNavigation()
  const { send, waiting } = useOrder(order, {
    onSuccess: (answer) =>
      onPaid({ ...answer, transactionAmount, payeeName: record.benName, transactionType: record.transactionType }),
    onError: (error) => navigateToErrorScreen(error, { requestParams: { ...record, balance }, transactionAmount }),
    lost: useLookInWallet(),
  })

  const [isAsking, setIsAsking] = useState(false)
  const confirm = async () => {
    setIsAsking(true)
    const { success, error } = await authenticate().catch(() => ({ success: false, error: 'not_available' }))
    setIsAsking(false)
    if (success) send(payment)
    else if (!error?.endsWith('cancel')) errorFloatingMessage(dispatch, t('vevo.sendMoney.notRecognised'), true)
  }

  return (
    <ReviewPage
      progress={0.75}
      summary={{
        amount: transactionAmount,
        currency: CURRENCY,
        from: { name: t('vevo digital wallet') },
        to,
        rows: [{ label: t('vevo.sendMoney.remarks'), value: remarks }],
      }}
      footer={<VevoLogo />}
      action={{ label: t('vevo.sendMoney.payNow'), loading: isAsking || waiting, onPress: confirm }}
    >
      <InfoMessageRow infoMessage={t('vevo.sendMoney.isFinal')} />
    </ReviewPage>
  )
}

export function VevoMobilePayReviewScreen({ route }: ScreenProps<typeof ROUTE_VEVO_REVIEW_MOBILE_NO_PAY>) {
  const { payeeName, payeeMobileNo, payeeType, amount, remarks } = route.params
  const number = withCountryCode(payeeMobileNo)
  return (
    <PaymentReview
      order={payByMobileNoVevo}
      payment={{
        amount,
        remarks,
        currency: CURRENCY_CODE,
        countryCode: COUNTRY_CODE,
        mobileNumber: payeeMobileNo,
        payeeUserType: payeeType,
      }}
      entry={route.params}
      to={payeeName ? { name: payeeName, identifier: number } : { name: number }}
      record={{ transactionType: 'P2PM', benName: payeeName, benMobileNumber: `0${payeeMobileNo}` }}
      onPaid={(receipt) => finishJourney(ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS, { ...receipt, payeeMobileNo })}
    />
  )
}

export function VevoPayByQrReviewScreen({ route }: ScreenProps<typeof ROUTE_REVIEW_PAY_BY_QR>) {
  const { code, amount, remarks } = route.params
  const { qrCodeString, payeeName, payeeCity } = code
  const beneficiaryUserType = getBeneficiaryUserTypeFromQr(qrCodeString)
  return (
    <PaymentReview
      order={payByQrCodeVevo}
      payment={{ amount, remarks, currency: CURRENCY_CODE, qrCodeString }}
      entry={route.params}
      to={{ name: payeeName, identifier: payeeCity }}
      record={{ transactionType: 'QR', benName: payeeName, benMobileNumber: '' }}
      onPaid={(receipt) => finishJourney(ROUTE_VEVO_PAY_BY_QR_SUCCESS, { ...receipt, payeeCity, beneficiaryUserType })}
    />
  )
}
