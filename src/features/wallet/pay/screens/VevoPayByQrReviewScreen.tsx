import { finishJourney } from '@/core/navigation/navigationService'
import { type ROUTE_REVIEW_PAY_BY_QR, ROUTE_VEVO_PAY_BY_QR_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getBeneficiaryUserTypeFromQr } from '@/core/utils/payeeQr'
import { payByQrCodeVevo } from '../../sdk/requests'
import { CURRENCY_CODE } from '../../sdk/vevoEnums'
import { PaymentReview } from '../components/PaymentReview'

export default function VevoPayByQrReviewScreen({ route }: ScreenProps<typeof ROUTE_REVIEW_PAY_BY_QR>) {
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
