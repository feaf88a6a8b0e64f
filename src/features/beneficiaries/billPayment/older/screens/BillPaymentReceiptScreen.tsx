import { useTranslation } from 'react-i18next'
import { Page, Section } from '@/core/components'
import { Reference } from '@/core/journey/ReceiptPage'
import { ReviewList } from '@/core/journey/ReviewList'
import { billerComponent } from '../../billerKits'
import { NothingChosen } from '../paymentInfo'
import { usePaid } from '../usePaid'

export default function BillPaymentReceiptScreen() {
  const { t } = useTranslation()
  const paid = usePaid()
  if (!paid) return <NothingChosen />
  return (
    <Page title={t('olderBills.receipt')} action={{ label: t('lable.done'), onPress: paid.leave }}>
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
