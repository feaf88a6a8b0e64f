/*
 * Shows how a bill payment ended, in one of three forms. An error in the route params gives an
 * error page whose button goes back. A payment that usePaid can't find gives NothingChosen.
 * Otherwise a receipt page shows the total debited and who was paid, with a link to the receipt.
 */
import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import {
  ROUTE_BILL_PAYMENT_BENEFICIARY_RECIEPT,
  type ROUTE_BILL_PAYMENT_BENEFICIARY_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { BILL_CURRENCY } from '../../billerCodes'
import { SavePayee } from '../components/SavePayee'
import { NothingChosen } from '../paymentInfo'
import { usePaid } from '../usePaid'

export default function BillPaymentResultScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_BILL_PAYMENT_BENEFICIARY_SUCCESS>) {
  const { t } = useTranslation()
  const paid = usePaid()
  // Checked before paid, so that a failed payment shows its reason even when the store holds no
  // outcome.
  if (route.params.error)
    return (
      <ResultPage
        variant="error"
        title={t('olderBills.wentWrong')}
        text={route.params.reason}
        action={{ label: t('common.back'), onPress: () => navigation.goBack() }}
      />
    )
  if (!paid) return <NothingChosen />
  return (
    <ReceiptPage
      title={t('olderBills.debited')}
      summary={{ amount: paid.total, currency: BILL_CURRENCY, to: { name: paid.paidTo, identifier: paid.identifier } }}
      secondary={{
        label: t('olderBills.viewReceipt'),
        onPress: () => navigation.navigate(ROUTE_BILL_PAYMENT_BENEFICIARY_RECIEPT),
      }}
      onDone={paid.leave}
    >
      {paid.isAdhoc && <SavePayee account={paid.account} />}
    </ReceiptPage>
  )
}
