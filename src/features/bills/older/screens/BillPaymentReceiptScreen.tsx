import { useTranslation } from 'react-i18next'
import { Page, Section } from '@/core/components'
import { Reference } from '@/core/journey/ReceiptPage'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ROUTE_BILL_PAYMENT_BENEFICIARY_RECIEPT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { billerComponent } from '../../billerKits'
import { useLeave } from '../paid'

export default function BillPaymentReceiptScreen({
  route,
}: ScreenProps<typeof ROUTE_BILL_PAYMENT_BENEFICIARY_RECIEPT>) {
  const { t } = useTranslation()
  const leave = useLeave()
  const { paid } = route.params
  return (
    <Page title={t('olderBills.receipt')} action={{ label: t('common.done'), onPress: leave }}>
      {!!paid.reference && <Reference label={t('olderBills.reference')} reference={paid.reference} />}
      <Section title={t('olderBills.summary')}>
        <ReviewList
          rows={[
            { label: t('olderBills.paidTo'), value: paid.paidTo },
            { label: t(billerComponent(paid.serviceCode).label), value: paid.identifier },
          ]}
        />
      </Section>
    </Page>
  )
}
