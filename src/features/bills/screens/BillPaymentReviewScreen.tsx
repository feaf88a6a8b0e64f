import { useTranslation } from 'react-i18next'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_BILLPAYMENT_SUCCESS_SCREEN, type ROUTE_BILLPAYMENTS_PAYMENT_REVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { isGeneralLimit, refusalText } from '../billTexts'
import { PayFromReview } from '../components/PayFromReview'
import { resetBillPayments } from '../handOver'
import { paymentOf } from '../paymentRules'
import { billPayment } from '../state'
import { usePayFrom } from '../usePayFrom'

export default function BillPaymentReviewScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_BILLPAYMENTS_PAYMENT_REVIEW>) {
  const { t } = useTranslation()
  const { reviewData } = route.params
  const title = t('myBillPayments.makeAPaymentTitle')
  const { source, picker } = usePayFrom()
  const { sendWithCode, waiting } = useOrderWithCode(billPayment, {
    onSuccess: (outcome) => finishJourney(ROUTE_BILLPAYMENT_SUCCESS_SCREEN, { reviewData, source, outcome }),
    onError: (error, { tell }) =>
      isGeneralLimit(t, error)
        ? tell()
        : showMessage(navigation, {
            variant: 'warning',
            heading: t('myBillPayments.notPaid'),
            subHeading: refusalText(t, error),
            btnText: t('common.back'),
          }),
  })
  return (
    <PayFromReview
      title={title}
      progress={0.8}
      onExit={resetBillPayments}
      payment={reviewData}
      picker={picker}
      waiting={waiting}
      onPay={(from) => sendWithCode(paymentOf(reviewData, from), { header: { headerText: title } })}
    />
  )
}
