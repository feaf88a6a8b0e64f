import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, Page } from '@/core/components'
import { type ROUTE_BILLPAYMENTS_AMOUNT_ENTRY, ROUTE_BILLPAYMENTS_PAYMENT_REVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { BillerAdHocForm } from '../components/BillerAdHocForm'
import { resetBillPayments } from '../handOver'

export default function BillPaymentAmountEntryScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_BILLPAYMENTS_AMOUNT_ENTRY>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { beneData } = route.params.beneDetails
  const giveUp = () => {
    if (!navigation.isFocused()) return
    navigation.goBack()
    errorFloatingMessage(dispatch, t('myBillPayments.notDetected'), true)
  }
  return (
    <Page title={t('myBillPayments.makeAPaymentTitle')} progress={0.6} onExit={resetBillPayments}>
      <BillerAdHocForm
        account={beneData}
        onNotDetected={giveUp}
        onSubmit={(reviewData) => navigation.navigate(ROUTE_BILLPAYMENTS_PAYMENT_REVIEW, { reviewData })}
      />
    </Page>
  )
}
