import { InfoMessageRow } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { describeSource, unlessActive } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import { useOnMount } from '@/core/navigation/useOnMount'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import type { AccountProduct } from '@/features/products/holdings/types'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'

const asSource = (account: AccountProduct) => ({
  ...account,
  accountType: account.assetCode,
  accountNickName: account.nickname,
})

type Wanted = {
  /** Only accounts in this currency are offered. */
  dealCurrency?: string
  except?: string
  /** The number of the account that stands there until the customer chooses; `true` for the first one. */
  suggested?: string | true
  /** What is taken from the account at once. One that holds less is chosen in vain: `isLow`. */
  needs?: number
  /** For a step that asks for two of them. */
  name?: string
}

/** One of the accounts that the home knows; `chooser` goes to `AccountSelectWithModal`. */
export function useAccountChoice({ dealCurrency, except, suggested, needs = 0, name = 'source' }: Wanted = {}) {
  const { accountSummary, accountProducts, loading, error, fetchProductInfo } = useAccLoanDep()
  useOnMount(() => {
    if (!accountProducts.length && !loading) fetchProductInfo()
  })
  const sources = accountProducts
    .filter(({ currency, accountNo }) => (dealCurrency ?? currency) === currency && accountNo !== except)
    .map(asSource)
  const [account, onChange] = useSource(sources, {
    // In another currency it is another choice.
    name: `${name} ${dealCurrency}`,
    whyNot: unlessActive,
    suggested: sources.find((one) => (suggested === true ? !unlessActive(one) : one.accountNo === suggested)),
  })
  const state = { loading, error, retry: fetchProductInfo }
  return {
    account,
    isLow: Number(account?.availableBalance) < needs,
    hasNone: accountSummary.count !== undefined && sources.every((one) => unlessActive(one)),
    chooser: { dealCurrency, needs, sources, value: account, onChange, state },
  }
}

/** Gives the name of one of these accounts by its number. */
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
        needs={needs && dealCurrency ? { amount: needs, currency: dealCurrency } : undefined}
      />
      {dealCurrency && Number(picker.value?.availableBalance) < needs && (
        <LowBalanceNote amount={needs} currency={dealCurrency} />
      )}
    </>
  )
}

/** How one of the customer's accounts is named on a review. */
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
