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
import { useLeave } from '../paid'
import { NothingChosen } from '../paymentInfo'

export default function BillPaymentResultScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_BILL_PAYMENT_BENEFICIARY_SUCCESS>) {
  const { t } = useTranslation()
  const leave = useLeave()
  const { paid, error, reason } = route.params
  if (error)
    return (
      <ResultPage
        variant="error"
        title={t('olderBills.wentWrong')}
        text={reason}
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
        onPress: () => navigation.navigate(ROUTE_BILL_PAYMENT_BENEFICIARY_RECIEPT, { paid }),
      }}
      onDone={leave}
    >
      {paid.isAdhoc && <SavePayee account={paid.account} />}
    </ReceiptPage>
  )
}
