import { useDeferredValue, useState } from 'react'
import { useDispatch } from 'react-redux'
import { ProductStatus } from '@/core/components/products/productTypes'
import { useOnMount } from '@/core/navigation/useOnMount'
import type { Read } from '@/core/state/defineRequest'
import type { RequestState } from '@/core/state/requestState'
import { useLastResponse } from '@/core/state/useLastResponse'
import { useRefetchStored } from '@/core/state/useRefetchWhenStale'
import { accLoanDep, prefetched, cards, insurance, investment, orvan, ozaPimAccounts, vm } from './state'
import { type Summaries, useNewestSummary, useSummaryState } from './useSummaryState'
import type {
  AccountProduct,
  CardProduct,
  CardsAnswer,
  CardSummary,
  CertificateProduct,
  CertificateSummary,
  DepositProduct,
  InvestmentProduct,
  InvestmentSummary,
  LoanProduct,
  PointsSummary,
  PolicyProduct,
} from './types'

/** Constants, so that empty results stay identical between renders. */
const noSummary = {}
const noProducts: never[] = []

/**
 * A family's summary, empty before the first response. If the bank sends none, the products are counted. Not for cards
 * and certificates: a summary doesn't count supplementary cards, and one entry may stand for several certificates.
 */
function summaryOf<Summary>(known: unknown, summary?: Summary, products: readonly object[] = []) {
  return (known ? { count: products.length, ...summary } : noSummary) as Partial<Summary>
}

/** Whether a page fetches the products when it opens, or only if no other page has loaded them. */
type Fetch = boolean | 'ifMissing'

/** One family of products from the store. `known` is the last response, also during a refetch. */
function useSummary<Answer>(
  read: Read<void, Answer>,
  select: (summaries: Summaries) => RequestState<Answer>,
  fetch: Fetch,
  isUrgent = false,
) {
  const dispatch = useDispatch()
  const { request, clear } = read
  const settled = useSummaryState(select)
  const newest = useNewestSummary(select)
  const before = useDeferredValue(useLastResponse((state) => select(state.dashboard.widgets.productSummary)))
  // `settled` is deferred to keep scrolling smooth. The first response needn't wait for that.
  const state = isUrgent && !before && newest.response ? newest : settled
  const { response, loading } = state
  const known = response || before
  // A function, because the React compiler caches what a render reads from `prefetched`.
  const isDue = () => (fetch === 'ifMissing' ? !response && !loading : fetch && !prefetched.has(request.type))
  // The page is about to fetch again, so it must not show a failure from before.
  const [outdated] = useState(() => (isDue() ? state.error : null))
  const error = state.error === outdated ? null : state.error

  const clearProductInfo = () => {
    dispatch(clear())
  }
  const fetchProductInfo = () => {
    dispatch(clear())
    dispatch(request())
  }
  useOnMount(() => {
    if (isDue()) fetchProductInfo()
    if (fetch === true) prefetched.delete(request.type)
  })
  useRefetchStored(read)
  // Until the request has been sent, missing data must count as loading, not as an empty result.
  const isAboutToFetch = Boolean(fetch) && !known && !error

  return { state, known, loading: loading || isAboutToFetch, error, fetchProductInfo, clearProductInfo }
}

/** The customer's accounts, deposits, loans and investments, which share one response. */
export function useAccLoanDep(fetch: Fetch = false) {
  const { known, state: _, ...rest } = useSummary(accLoanDep, (all) => all.accountLoanDeposit, fetch, Boolean(fetch))
  const { snapshot, products } = known ?? {}
  return {
    ...rest,
    accountSummary: summaryOf(known, snapshot?.acc, products?.acc),
    accountProducts: (products?.acc ?? noProducts) as AccountProduct[],
    depositSummary: summaryOf(known, snapshot?.dep, products?.dep),
    depositProducts: (products?.dep ?? noProducts) as DepositProduct[],
    loanSummary: summaryOf(known, snapshot?.lon, products?.lon),
    loanProducts: (products?.lon ?? noProducts) as LoanProduct[],
    // Undefined before the first response, so that callers can tell unknown from empty.
    investmentSummary: known ? ((snapshot?.inv ?? noSummary) as Partial<InvestmentSummary>) : undefined,
    investmentProducts: known ? ((products?.inv ?? noProducts) as InvestmentProduct[]) : undefined,
    inactiveAcc: known ? ((products?.inactiveAcc ?? noProducts) as AccountProduct[]) : undefined,
    globalTrading: known?.globalTrading ?? false,
    localTrading: known?.localTrading ?? false,
    wealthProducts: known?.wealthProducts ?? false,
  }
}

/** A new card is pending activation; one that already works in a phone, only once it has been delivered. */
const isPending = ({ cardStatus, cardDeliveryStatus }: CardProduct) =>
  cardStatus === ProductStatus.PENDING_ACTIVATION ||
  (cardStatus === ProductStatus.DIGITALLY_ACTIVE && /^(y|yes)$/i.test(cardDeliveryStatus ?? ''))

export const pendingActivationCardsOf = (products: CardsAnswer['products']) =>
  [products?.disAllowedCard, products?.debitCard, products?.crd].flatMap((cards) => cards ?? []).filter(isPending)

export function useCards(fetch: Fetch = false) {
  const { known, loading, error, fetchProductInfo } = useSummary(cards, (all) => all.card, fetch, Boolean(fetch))
  return {
    fetchProductInfo,
    isKnown: Boolean(known),
    cardSummary: (known?.snapshot?.crd ?? noSummary) as Partial<CardSummary>,
    /** Credit cards only. */
    cardProducts: (known?.products?.crd ?? noProducts) as CardProduct[],
    pendingActivationCards: pendingActivationCardsOf(known?.products),
    loading,
    error,
  }
}

export function useInsurance(fetch = false) {
  const { known, loading, error, fetchProductInfo } = useSummary(insurance, (all) => all.insurance, fetch)
  return {
    fetchProductInfo,
    insuranceSummary: summaryOf(known, known?.snapshot?.ins, known?.products?.ins),
    insuranceProducts: (known?.products?.ins ?? noProducts) as PolicyProduct[],
    loading,
    error,
  }
}

/** The customer's prize-linked certificates. */
export function useVelmoraTavrinor(fetch = false) {
  const { known, loading, error, fetchProductInfo } = useSummary(vm, (all) => all.vm, fetch && 'ifMissing')
  return {
    fetchProductInfo,
    vtcSummary: (known?.snapshot?.vml ?? noSummary) as Partial<CertificateSummary>,
    vtcProducts: (known?.products?.vml ?? noProducts) as CertificateProduct[],
    loading,
    error,
  }
}

export function useOrvanPoints(fetch = false) {
  const { known, loading, error, fetchProductInfo } = useSummary(orvan, (all) => all.orvan, fetch && 'ifMissing')
  return {
    fetchProductInfo,
    orvanSummary: (known?.snapshot?.orv ?? noSummary) as Partial<PointsSummary>,
    orvanProducts: (known?.products?.orv ?? noProducts) as PointsSummary[],
    loading,
    error,
  }
}

/** The accounts of the customer's children. Undefined while they are loading. */
export function useOzaPimAccounts(fetch = false) {
  const { state, loading, fetchProductInfo } = useSummary(ozaPimAccounts, (all) => all.ozaPimAccounts, fetch)
  return {
    fetchOzaPimAccounts: fetchProductInfo,
    ozaPimAccounts: state.response?.accounts,
    ozaPimEligible: state.response?.ozaPimEligible,
    ozaPimAccountsSummary: state,
    ozaPimAccountsLoading: loading,
    error: state.error,
  }
}

/** The brokerage account. Falls back to the summary of all products if its own response doesn't list it. */
export function useInvestment() {
  const { known, loading, error, fetchProductInfo } = useSummary(investment, (all) => all.investment, false)
  const all = useAccLoanDep()
  return {
    fetchGlobalStockInvestments: () => {
      fetchProductInfo()
      if (known && !known.investments) all.fetchProductInfo()
    },
    loading: loading || all.loading,
    error,
    investmentProducts: (known?.investments ?? all.investmentProducts ?? noProducts) as InvestmentProduct[],
  }
}
