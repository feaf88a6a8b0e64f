import { useTranslation } from 'react-i18next'
import { Page, useForm } from '@/core/components'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { availableOf, describeSource, unlessActive } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_VEVO_TOP_UP_SUCCESS, ROUTE_VEVO_WITHDRAW_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { customToFixed, getCurrencyFormattedString } from '@/core/utils/amounts'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import type { FundingReceipt } from '../../routes'
import { getVevoWalletBalance } from '../../sdk/requests'
import { CURRENCY } from '../../sdk/vevoEnums'
import { backToWallet } from '../../shared/backToWallet'
import {
  getVevoTopUpSourceAccounts,
  getVevoWithdrawSourceAccounts,
  requestTopUpWallet,
  requestWithdrawWallet,
} from '../../shared/channel'
import { useLookInWallet, usePaymentLimits, useVevoWalletData } from '../../shared/hooks'
import { VevoLogo } from '../../shared/pictures'
import { VevoPayingFromRow } from '../../shared/VevoPayingFromRow'

/** Transfers between an account and the wallet, in both directions. */
const journeys = {
  topUp: {
    texts: 'vevo.topUp',
    accounts: getVevoTopUpSourceAccounts,
    order: requestTopUpWallet,
    result: ROUTE_VEVO_TOP_UP_SUCCESS,
  },
  withdraw: {
    texts: 'vevo.withdraw',
    accounts: getVevoWithdrawSourceAccounts,
    order: requestWithdrawWallet,
    result: ROUTE_VEVO_WITHDRAW_SUCCESS,
  },
} as const
type Kind = keyof typeof journeys

export function AmountPage({ kind }: { kind: Kind }) {
  const { t } = useTranslation()
  const { texts, accounts, order, result } = journeys[kind]
  const isTopUp = kind === 'topUp'
  const { walletId, dfp } = useVevoWalletData()
  const balance = useRead(getVevoWalletBalance)
  const limits = usePaymentLimits().response
  const listing = useRead(accounts)
  const sources = listing.response?.accounts
  const [account, setAccount] = useSource(sources, {
    suggested: listing.response?.suggestedAccount,
    whyNot: unlessActive,
  })

  const held = balance.response?.balance
  const available = isTopUp ? availableOf(account, CURRENCY) : held
  const range = { currency: CURRENCY, min: limits?.minAmount, max: limits?.maxAmount, available }
  const fitsIn = (amount: string) =>
    isTopUp &&
    limits?.maxBalance !== undefined &&
    Number(held) + Number(amount) > limits.maxBalance &&
    t('vevo.topUp.overMaxBalance', { amount: getCurrencyFormattedString(limits.maxBalance, CURRENCY) })
  const form = useForm({ amount: '' }, { amount: [validAmount(range), fitsIn] }, { keeps: false })

  const title = t(`${texts}.headerTitle`)
  const { sendWithCode } = useOrderWithCode(order, {
    onSuccess: ({ transactionRefNo }, { amount }) =>
      finishJourney(result, { transactionRefNo, amount, account: account && describeSource(account) }),
    errorSection: 'walletFunding',
    lost: useLookInWallet(),
  })
  const confirm = form.submit(({ amount }) => {
    const number = account?.accountNumber ?? ''
    const which = isTopUp ? { accountNumber: number } : { toAccount: number }
    sendWithCode(
      { amount: customToFixed(amount), ...which, walletId, deviceFingerprint: dfp },
      { header: { headerText: title } },
    )
  })

  const wallet = <VevoPayingFromRow heading={isTopUp ? t('lable.to') : undefined} balance={balance} />
  return (
    <Page
      title={title}
      footer={<VevoLogo />}
      action={{ label: t(`${texts}.bottomCta`), disabled: !account, onPress: confirm }}
    >
      <AmountField
        {...range}
        {...form.text('amount')}
        // Reserves the line of the limits until they have loaded.
        tip={limits || available ? undefined : ' '}
        suggestions={isTopUp ? [100, 250, 500] : []}
      />
      {!isTopUp && wallet}
      <SourcePicker
        label={isTopUp ? undefined : t('lable.to')}
        state={listing}
        sources={sources}
        value={account}
        onChange={setAccount}
        whyNot={unlessActive}
        needs={isTopUp ? { amount: form.values.amount, currency: CURRENCY } : undefined}
      />
      {isTopUp && wallet}
    </Page>
  )
}

export function SuccessPage({ kind, transactionRefNo, amount, account }: FundingReceipt & { kind: Kind }) {
  const { t } = useTranslation()
  const { texts } = journeys[kind]
  const wallet = { name: t('vevo digital wallet') }
  const parties = kind === 'topUp' ? { from: account, to: wallet } : { from: wallet, to: account }
  return (
    <ReceiptPage
      title={t(`${texts}.success.message`)}
      reference={transactionRefNo}
      summary={{ amount, currency: CURRENCY, ...parties }}
      footer={<VevoLogo />}
      doneLabel={t(`${texts}.success.bottomCta`)}
      onDone={backToWallet}
    />
  )
}

export type ResultProps = ScreenProps<typeof ROUTE_VEVO_TOP_UP_SUCCESS>
