import { useTranslation } from 'react-i18next'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { ListRow, Page, TextField, useForm } from '@/core/components'
import { BasketIcon, UserIcon } from '@/core/components/icons/drawings'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { customToFixed, getCurrencyFormattedString } from '@/core/utils/amounts'
import type { BeneficiaryUserType } from '@/core/utils/payeeQr'
import type { PaymentEntry } from '../../routes'
import { getVevoWalletBalance } from '../../sdk/requests'
import { CURRENCY } from '../../sdk/vevoEnums'
import { usePaymentLimits } from '../../shared/hooks'
import { VevoLogo } from '../../shared/pictures'
import { VevoPayingFromRow } from '../../shared/VevoPayingFromRow'
import { entitlementToPay } from '../payees'
import { VevoNoEntitlementMessage } from './VevoNoEntitlementMessage'

type Props = {
  payee: { id: string; name: string; identifier: string; type: BeneficiaryUserType }
  /** The amount in the payee's QR code, which the customer can't change. */
  fixedAmount?: string
  onNext: (entry: PaymentEntry) => void
}

const fromWallet = {
  sourceOfFund: 'Vevo_Wallet',
  transferAccountType: 'Vevo_Wallet',
  transferCurrency: CURRENCY,
  transferAccountCountry: 'AE',
}

export function VevoPayAmountEntry({ payee, fixedAmount, onNext }: Props) {
  const { t } = useTranslation()
  const { addEventParams } = useJourneyAnalytics()
  const { isActionRestricted } = useEntitlement()
  const balance = useRead(getVevoWalletBalance)
  // The page also works without the limits, because the provider enforces them.
  const limits = usePaymentLimits().response
  const range = {
    currency: CURRENCY,
    min: limits?.minAmount,
    max: limits?.maxAmount,
    available: balance.response?.balance,
  }
  const withinToday = (amount: string) =>
    limits?.leftToday !== undefined &&
    Number(amount) > limits.leftToday &&
    t('vevo.sendMoney.overDailyLimit', { amount: getCurrencyFormattedString(limits.leftToday, CURRENCY) })
  const form = useForm(
    { amount: fixedAmount ?? '', remarks: '' },
    { amount: [validAmount(range), withinToday] },
    { keeps: payee.id },
  )

  const report = (amountTransferred: string) =>
    addEventParams(Object.entries({ ...fromWallet, amountTransferred }).map(([key, value]) => ({ key, value })))
  const typeAmount = (amount: string) => {
    form.set('amount', amount)
    report(amount)
  }
  const next = form.submit(({ amount, remarks }) => {
    report(amount)
    onNext({ amount: customToFixed(amount), remarks: remarks.trim(), balance: range.available ?? '' })
  })

  const title = t('vevo.sendMoney.payByMobileNo.headerTitle')
  if (isActionRestricted(entitlementToPay(payee.type)))
    return (
      <Page title={title}>
        <VevoNoEntitlementMessage />
      </Page>
    )
  return (
    <Page title={title} progress={0.5} footer={<VevoLogo />} action={{ label: t('common.continue'), onPress: next }}>
      <ListRow
        icon={payee.type === 'CONSUMER' ? <UserIcon /> : <BasketIcon />}
        title={payee.name || payee.identifier}
        text={payee.name && payee.identifier}
      />
      <AmountField
        {...range}
        {...form.text('amount')}
        onChangeText={typeAmount}
        disabled={Boolean(fixedAmount)}
        tip={fixedAmount && t('vevo.sendMoney.payByQr.fixedAmount')}
      />
      <TextField label={t('vevo.sendMoney.remarksOptional')} maxLength={40} {...form.text('remarks')} />
      <VevoPayingFromRow balance={balance} />
    </Page>
  )
}
