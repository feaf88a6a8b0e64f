import { useTranslation } from 'react-i18next'
import { sourceId, unlessActive } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import { type PaymentSource, paymentSource } from '@/core/state/paymentSource'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useFreshRead } from '@/core/state/useFreshRead'
import type { AccountProduct } from '@/features/products/holdings/types'
import './texts'

type Options = {
  /** The number of an account or card that is selected instead of the bank's suggestion. */
  preselected?: string
  /** Uses the home's accounts that have these fields, without a request. */
  fromDashboard?: Partial<AccountProduct>
  /** Returns the sources for paying a card instead of a bill. */
  ccPayments?: boolean
}

const asSource = ({ accountType, nickname, ...account }: AccountProduct): PaymentSource => ({
  ...account,
  accountType: accountType.accountType,
  accountNickName: nickname,
})

const matches = (filter: object) => (account: object) =>
  Object.entries(filter).every(([field, value]) => account[field as keyof object] === value)

/**
 * The account or card that pays: the suggested one until the customer chooses another.
 *
 *   const { source, picker } = usePayFrom({ ccPayments: true })
 *   <SourcePicker {...picker} needs={{ amount, currency }} />
 */
export function usePayFrom({ preselected, fromDashboard, ccPayments = false }: Options = {}) {
  const { t } = useTranslation()
  const query = { minAmountToBeAvailable: 1, suggestAccountOrCard: true, ccPayments }
  const state = useFreshRead(paymentSource, query, { skip: Boolean(fromDashboard) })
  const home = useAppSelector((all) => all.dashboard.widgets.productSummary.accountLoanDeposit.response?.products?.acc)

  const { accounts: offered = [], cards = [], suggestedAccount, suggestedCard } = state.response?.source ?? {}
  const accounts = fromDashboard ? (home ?? []).filter(matches(fromDashboard)).map(asSource) : offered
  // A card can only be paid from an account.
  const sources = ccPayments ? accounts : [...accounts, ...cards]
  const wished = sources.find((one) => sourceId(one) === preselected)
  const suggested = [wished, suggestedAccount, suggestedCard].find((one) => one && sourceId(one))
  const [source, choose] = useSource(sources, { suggested, whyNot: unlessActive })

  const picker = {
    state,
    sources,
    value: source,
    onChange: choose,
    whyNot: unlessActive,
    sheetTitle: t('myBillPayments.chooseAPaymentMethod'),
    describe: ({ cardType }: PaymentSource) => (cardType === 'P' ? { label: t('global.primary') } : {}),
  }
  return { source, accounts, cards, picker }
}
