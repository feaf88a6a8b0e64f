/*
 * Shows the deposit selected in the Redux store, once as a summary with labelled figures and once
 * as information rows. Both screens go through one hook, which formats amounts and the date, so
 * they receive text ready for display and must not format it again. Neither screen fetches; the
 * holder's name comes from the session. The bare texts import is needed for its side effects.
 */
import { AppHeader, Layout, UIView } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { type DateInput, getFormattedDate } from '@/core/utils/dates'
import { InfoPage } from '../components/InfoPage'
import '../texts'

/**
 * Every field is optional, which lets an empty object stand for no selection.
 */
type Deposit = {
  assetCode?: string
  dealReferenceNumber?: string
  currency?: string
  availableBalance?: Amount
  depositAmount?: Amount
  maturityAmount?: Amount
  maturityDate?: DateInput
}

/** The selected deposit, as customers read it. */
function useDeposit() {
  // The fallback is applied outside the selector. Inside it, each run would return a new object,
  // which a reference comparison takes for a change.
  const deposit: Deposit = useAppSelector((state) => state.products.deposit.selected) ?? {}
  // The deposit's currency is fixed here and not returned, since the formatted amounts are made
  // with it.
  const amount = (value: Amount) => getCurrencyFormattedString(value, deposit.currency)
  return {
    assetCode: deposit.assetCode,
    dealReferenceNumber: deposit.dealReferenceNumber,
    availableBalance: amount(deposit.availableBalance),
    depositAmount: amount(deposit.depositAmount),
    maturityAmount: amount(deposit.maturityAmount),
    maturityDate: getFormattedDate(deposit.maturityDate),
  }
}

export function DepositDetail() {
  const text = useTexts('products.depositDetails')
  // Takes out the two fields that are renamed to title and desc; what remains is the formatted
  // amounts and maturity date, which go into info under their own names.
  const { assetCode, dealReferenceNumber, ...deposit } = useDeposit()
  // The three action names double as text keys. No selection handler is given to the view, so this
  // screen navigates nowhere.
  return (
    <Layout.Scrollable noAppBody header={<AppHeader hideRight />}>
      <UIView.DepositDetail
        info={{ ...deposit, title: assetCode, desc: dealReferenceNumber }}
        labels={{
          primaryLabel: text('actualBalance'),
          secondaryLabel: text('maturityDate'),
          tertiaryLabel: text('maturityAmount'),
        }}
        actions={(['info', 'security', 'others'] as const).map((key) => ({ actionLabel: text(key) }))}
      />
    </Layout.Scrollable>
  )
}

export function DepositInfo() {
  const text = useTexts('products.depositDetails')
  const { fullName } = useSession().sessionInfo
  // The amounts and date are already text here and go straight into the rows.
  const { dealReferenceNumber, depositAmount, maturityAmount, maturityDate } = useDeposit()
  return (
    <InfoPage
      title={text('depositInfo')}
      rows={[
        [text('depositHolderName'), fullName],
        [text('referenceNumber'), dealReferenceNumber],
        [text('depositAmount'), depositAmount],
        [text('maturityAmount'), maturityAmount],
        [text('maturityDate'), maturityDate],
      ]}
    />
  )
}
