import { useTranslation } from 'react-i18next'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { ListRow, Page, TextField, useForm } from '@/core/components'
import { BasketIcon, UserIcon } from '@/core/components/icons/drawings'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import {
  ROUTE_REVIEW_PAY_BY_QR,
  type ROUTE_VEVO_ENTER_MONEY_MOBILE_NO_PAY,
  type ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY,
  ROUTE_VEVO_REVIEW_MOBILE_NO_PAY,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { customToFixed, getCurrencyFormattedString } from '@/core/utils/amounts'
import { type BeneficiaryUserType, getBeneficiaryUserTypeFromQr } from '@/core/utils/payeeQr'
import { VevoLogo } from '../components/pictures'
import { VevoPayingFromRow } from '../components/VevoPayingFromRow'
import { usePaymentLimits } from '../hooks'
import type { PaymentEntry } from '../routes'
import { getVevoWalletBalance } from '../sdk/requests'
import { CURRENCY } from '../sdk/vevoEnums'
import { entitlementToPay, withCountryCode } from './payees'
import { VevoNoEntitlementMessage } from './VevoNoEntitlementMessage'
import '../texts'

type Props = {
  payee: { name: string; identifier: string; type: BeneficiaryUserType }
  /** What the payee's code asks for; it can't be changed. */
  fixedAmount?: string
  onNext: (entry: PaymentEntry) => void
}

const fromWallet = {
  sourceOfFund: 'Vevo_Wallet',
  transferAccountType: 'Vevo_Wallet',
  transferCurrency: CURRENCY,
  transferAccountCountry: 'AE',
}

function VevoPayAmountEntry({ payee, fixedAmount, onNext }: Props) {
  const { t } = useTranslation()
  const { addEventParams } = useJourneyAnalytics()
  const { isActionRestricted } = useEntitlement()
  const balance = useRead(getVevoWalletBalance)
  // Without its limits the page still works: the provider keeps to them.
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
  const form = useForm({ amount: fixedAmount ?? '', remarks: '' }, { amount: [validAmount(range), withinToday] })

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
    <Page title={title} progress={0.5} footer={<VevoLogo />} action={{ label: t('kit.continue'), onPress: next }}>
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

export function VevoMobilePayAmountScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_VEVO_ENTER_MONEY_MOBILE_NO_PAY>) {
  const { payeeName, payeeMobileNo, payeeType } = route.params
  return (
    <VevoPayAmountEntry
      payee={{ name: payeeName, identifier: withCountryCode(payeeMobileNo), type: payeeType }}
      onNext={(entry) => navigation.navigate(ROUTE_VEVO_REVIEW_MOBILE_NO_PAY, { ...route.params, ...entry })}
    />
  )
}

export function VevoPayByQrAmountScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY>) {
  const { code } = route.params
  return (
    <VevoPayAmountEntry
      payee={{
        name: code.payeeName,
        identifier: code.payeeCity,
        type: getBeneficiaryUserTypeFromQr(code.qrCodeString),
      }}
      fixedAmount={Number(code.amount) > 0 ? code.amount : undefined}
      onNext={(entry) => navigation.navigate(ROUTE_REVIEW_PAY_BY_QR, { code, ...entry })}
    />
  )
}
