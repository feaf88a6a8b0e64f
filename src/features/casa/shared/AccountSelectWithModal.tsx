import { InfoMessageRow } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { isShort, SourcePicker } from '@/core/journey/SourcePicker'
import { describeSource, unlessActive } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import { useRefetchStored } from '@/core/state/useRefetchWhenStale'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { accLoanDep } from '@/features/products/holdings/state'
import type { AccountProduct } from '@/features/products/holdings/types'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'

const asSource = (account: AccountProduct) => ({
  ...account,
  accountType: account.assetCode,
  accountNickName: account.nickname,
})

type Wanted = {
  /** Offers only accounts in this currency, and the suggested one. */
  dealCurrency?: string
  except?: string
  /** The account that is preselected, by number; `true` for the first one. */
  suggested?: string | true
  /** The amount that will be debited. `isLow` is set if the chosen account holds less. */
  needs?: number
  /** Distinguishes the choices on a step with several accounts. */
  name?: string
}

/** A choice among the customer's accounts. Pass `chooser` to `AccountSelectWithModal`. */
export function useAccountChoice({ dealCurrency, except, suggested, needs: amount, name = 'source' }: Wanted = {}) {
  const { accountSummary, accountProducts, loading, error, fetchProductInfo } = useAccLoanDep('ifMissing')
  // If the accounts are still loading, they aren't requested again.
  useRefetchStored(accLoanDep, undefined, { isFresh: !loading })
  const sources = accountProducts
    .filter(({ currency, accountNo }) => accountNo === suggested || (dealCurrency ?? currency) === currency)
    .filter(({ accountNo }) => accountNo !== except)
    .map(asSource)
  const [account, onChange] = useSource(sources, {
    // The choice is stored per currency.
    name: `${name} ${dealCurrency}`,
    whyNot: unlessActive,
    suggested: sources.find((one) => (suggested === true ? !unlessActive(one) : one.accountNo === suggested)),
  })
  const state = { loading, error, retry: fetchProductInfo }
  const needs = amount && dealCurrency ? { amount, currency: dealCurrency } : undefined
  return {
    account,
    isLow: isShort(account, needs),
    hasNone: accountSummary.count !== undefined && sources.every((one) => unlessActive(one)),
    chooser: { dealCurrency, needs, sources, value: account, onChange, state },
  }
}

/** Returns a function that finds an account's name by its number. */
export function useAccountNames() {
  const { accountProducts } = useAccLoanDep()
  return (accountNo: string) => {
    const account = accountProducts.find((one) => one.accountNo === accountNo)
    return account && describeSource(asSource(account)).name
  }
}

type Props = ReturnType<typeof useAccountChoice>['chooser'] & { headingText: string }

export function AccountSelectWithModal({ headingText, dealCurrency, needs, ...picker }: Props) {
  const text = useTexts('codes.casa.common.components.accountSelectWithModal')
  return (
    <>
      <SourcePicker
        {...picker}
        label={headingText}
        sheetTitle={text('selectAccount')}
        empty={dealCurrency && text('none', { currency: dealCurrency })}
        whyNot={unlessActive}
        needs={needs}
      />
      {needs && isShort(picker.value, needs) && <LowBalanceNote {...needs} />}
    </>
  )
}

/** The customer's account as a party on a review. */
export function useParty(accountNo: string | undefined, label?: string) {
  const account = useAccLoanDep().accountProducts.find((one) => one.accountNo === accountNo)
  return { ...describeSource(account ? asSource(account) : { accountNo }), label }
}

function LowBalanceNote({ amount, currency }: { amount: number; currency: string }) {
  const text = useTexts('codes.casa.common.lowBalance')
  const needed = getCurrencyFormattedString(amount, currency)
  return (
    <InfoMessageRow
      infoMessage={`${text('lowBalanceTitle')} ${text('lowBalancePrimaryText')} ${needed} ${text('lowBalanceLaterText')}`}
    />
  )
}
