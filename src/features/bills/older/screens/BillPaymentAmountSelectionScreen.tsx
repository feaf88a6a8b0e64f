import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page, RadioField } from '@/core/components'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_BENEFICIARY_SOURCE_SELECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { BillType } from '../../billerCodes'
import { billerName } from '../../billerKits'
import { BillerAdHocForm } from '../../components/BillerAdHocForm'
import type { ReviewData } from '../../paymentRules'
import { selectBillPaymentBeneficiary } from '../../state'
import { NothingChosen, usePaymentInfo } from '../paymentInfo'

export default function BillPaymentAmountSelectionScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { account } = usePaymentInfo()
  const [voucherType, setVoucherType] = useKept<string>(account?.accountNumber, 'voucherType')
  if (!account) return <NothingChosen />

  const next = ({ amount, billRefNo, dueAmount }: ReviewData) => {
    const paidTo = [...new Set([account.nickname, billerName(t, account.serviceTypeCode)])].filter(Boolean).join(' ')
    dispatch(selectBillPaymentBeneficiary({ paidAmount: amount, billRefNo, dueAmount, paidTo, voucherType }))
    navigation.navigate(ROUTE_BENEFICIARY_SOURCE_SELECTION)
  }
  const hasVouchers = account.serviceTypeCode === BillType.TELECOM_DU_PREPAID_MOBILE
  return (
    <Page title={t('myBillPayments.makeAPaymentTitle')}>
      <BillerAdHocForm
        account={account}
        onSubmit={next}
        slot={hasVouchers && <RechargeVoucherTypeList value={voucherType} onSelect={setVoucherType} />}
      />
    </Page>
  )
}

function RechargeVoucherTypeList({ value, onSelect }: { value?: string; onSelect: (voucherType: string) => void }) {
  const { t } = useTranslation()
  const options = ['I', 'C', 'V'].map((type) => ({
    value: type,
    label: t(`olderBills.vouchers.${type}.actionLabel`),
    text: t(`olderBills.vouchers.${type}.additionalInfo`),
  }))
  return <RadioField label={t('olderBills.voucherType')} options={options} value={value} onChange={onSelect} />
}
