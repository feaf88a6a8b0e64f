import { useDispatch } from 'react-redux'
import { ProductStatus } from '@/core/components/products/productTypes'
import { useOnMount } from '@/core/navigation/useOnMount'
import type { Read } from '@/core/state/defineRequest'
import type { RequestState } from '@/core/state/requestState'
import { useLast } from '@/core/state/useLast'
import { useRefetchStored } from '@/core/state/useRefetchWhenStale'
import { accLoanDep, askedAhead, cards, insurance, investment, orvan, ozaPimAccounts, vm } from './state'
import { type Summaries, useNewestSummary, useSummaryState } from './useSummaryState'
import type {
  AccountProduct,
  AccountSummary,
  CardProduct,
  CardsAnswer,
  CardSummary,
  CertificateProduct,
  CertificateSummary,
  DepositProduct,
  DepositSummary,
  InsuranceSummary,
  InvestmentProduct,
  InvestmentSummary,
  LoanProduct,
  LoanSummary,
  PointsSummary,
  PolicyProduct,
} from './types'

/** Shared, so that readers see no change where there is none. */
const noSummary = {}
const noProducts: never[] = []

/**
 * One family of products as the store knows it. `fetch` asks the bank anew when the screen opens; with `keep` only when
 * nothing is known yet. `known` outlives a new request until its answer arrives.
 */
function useSummary<Answer>(
  read: Read<void, Answer>,
  select: (summaries: Summaries) => RequestState<Answer>,
  fetch: boolean,
  { keep = false, isUrgent = false } = {},
) {
  const dispatch = useDispatch()
  const { request, clear } = read
  const settled = useSummaryState(select)
  const newest = useNewestSummary(select)
  const before = useLast(settled.response)
  // Nobody scrolls yet who still waits for these.
  const state = isUrgent && !before && newest.response ? newest : settled
  const { response, loading, error } = state
  const known = response || before

  const clearProductInfo = () => {
    dispatch(clear())
  }
  const fetchProductInfo = () => {
    dispatch(clear())
    dispatch(request())
  }
  useOnMount(() => {
    if (fetch && !askedAhead.delete(request.type) && !(keep && response)) fetchProductInfo()
  })
  useRefetchStored(read)
  // Before it is known that the question has gone out, nothing known must not read as nothing held.
  const isAboutToAsk = fetch && !known && !error

  return { state, known, loading: loading || isAboutToAsk, error, fetchProductInfo, clearProductInfo }
}

/** The customer's accounts, deposits, loans and investments, which the bank tells in one answer. */
export function useAccLoanDep(fetch = false) {
  const {
    known,
    state: _,
    ...rest
  } = useSummary(accLoanDep, (all) => all.accountLoanDeposit, fetch, { isUrgent: fetch })
  const { snapshot, products } = known ?? {}
  return {
    ...rest,
    accountSummary: (snapshot?.acc ?? noSummary) as Partial<AccountSummary>,
    accountProducts: (products?.acc ?? noProducts) as AccountProduct[],
    depositSummary: (snapshot?.dep ?? noSummary) as Partial<DepositSummary>,
    depositProducts: (products?.dep ?? noProducts) as DepositProduct[],
    loanSummary: (snapshot?.lon ?? noSummary) as Partial<LoanSummary>,
    loanProducts: (products?.lon ?? noProducts) as LoanProduct[],
    // Absent until the bank has answered: readers tell by them whether there is nothing or nothing known.
    investmentSummary: known ? ((snapshot?.inv ?? noSummary) as Partial<InvestmentSummary>) : undefined,
    investmentProducts: known ? ((products?.inv ?? noProducts) as InvestmentProduct[]) : undefined,
    inactiveAcc: known ? ((products?.inactiveAcc ?? noProducts) as AccountProduct[]) : undefined,
    globalTrading: known?.globalTrading ?? false,
    localTrading: known?.localTrading ?? false,
    wealthProducts: known?.wealthProducts ?? false,
  }
}

/** A new card waits for its activation; one that works in a phone already does once it has been delivered. */
const isPending = ({ cardStatus, cardDeliveryStatus }: CardProduct) =>
  cardStatus === ProductStatus.PENDING_ACTIVATION ||
  (cardStatus === ProductStatus.DIGITALLY_ACTIVE && /^(y|yes)$/i.test(cardDeliveryStatus ?? ''))

export const pendingActivationCardsOf = (products: CardsAnswer['products']) =>
  [products?.disAllowedCard, products?.debitCard, products?.crd].flatMap((cards) => cards ?? []).filter(isPending)

export function useCards(fetch = false) {
  const { known, loading, error, fetchProductInfo } = useSummary(cards, (all) => all.card, fetch, { isUrgent: fetch })
  return {
    fetchProductInfo,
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
    insuranceSummary: (known?.snapshot?.ins ?? noSummary) as Partial<InsuranceSummary>,
    insuranceProducts: (known?.products?.ins ?? noProducts) as PolicyProduct[],
    loading,
    error,
  }
}

/** The customer's prize-linked certificates. */
export function useVelmoraTavrinor(fetch = false) {
  const { known, loading, error, fetchProductInfo } = useSummary(vm, (all) => all.vm, fetch, { keep: true })
  return {
    fetchProductInfo,
    vtcSummary: (known?.snapshot?.vml ?? noSummary) as Partial<CertificateSummary>,
    vtcProducts: (known?.products?.vml ?? noProducts) as CertificateProduct[],
    loading,
    error,
  }
}

export function useOrvanPoints(fetch = false) {
  const { known, loading, error, fetchProductInfo } = useSummary(orvan, (all) => all.orvan, fetch, { keep: true })
  return {
    fetchProductInfo,
    orvanSummary: (known?.snapshot?.orv ?? noSummary) as Partial<PointsSummary>,
    orvanProducts: (known?.products?.orv ?? noProducts) as PointsSummary[],
    loading,
    error,
  }
}

/** The accounts of the customer's children; absent while they are being fetched. */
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

/** The account with the broker; from the summary of all products where its own answer doesn't list it. */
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
