import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { finishJourney } from '@/core/navigation/navigationService'
import type { ROUTE_BILLPAYMENT_SUCCESS_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getFeedbackSettings } from '@/core/state/commonState'
import { DateFormat, getFormattedDate } from '@/core/utils/dates'
import { summaryOf } from '../billTexts'
import { isPostpaid } from '../billerCodes'

export default function BillPaymentSuccessScreen({ route }: ScreenProps<typeof ROUTE_BILLPAYMENT_SUCCESS_SCREEN>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { reviewData, source, outcome } = route.params
  const { rows = [], ...summary } = summaryOf(t, reviewData, source)
  const paidAt = outcome.paidAt && getFormattedDate(outcome.paidAt, DateFormat.DD_MM_YYYY_HH_MM_A)
  const leave = () => {
    finishJourney()
    dispatch(getFeedbackSettings('billPayments', 'billPayments'))
  }
  return (
    <ReceiptPage
      title={t(isPostpaid(reviewData.account.serviceTypeCode) ? 'myBillPayments.paid' : 'myBillPayments.toppedUp')}
      reference={outcome.referenceNo}
      summary={{ ...summary, rows: [...rows, { label: t('myBillPayments.paidAt'), value: paidAt }] }}
      onDone={leave}
      shareable
    />
  )
}
