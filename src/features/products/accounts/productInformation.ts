import type { Dispatch } from 'redux'
import type { RootState } from '@/core/app/rootReducer'
import { type ProductKind, ProductType } from '@/core/components/products/productTypes'
import type { RequestState } from '@/core/state/requestState'
import {
  clearAccountDetails,
  clearCC,
  clearDepositDetails,
  clearInsurance,
  clearLoan,
  fetchAccountDetails,
  fetchCCDetails,
  fetchDepositDetails,
  fetchLoanDetails,
  insuranceRequest,
} from '../state'
import type { ProductDetails } from '../types'

type Information = {
  select: (products: RootState['products']) => RequestState<object>
  /** `kind` is the branch of a deposit and the sort of a policy. */
  fetch: (number: string, kind: string | null) => ReturnType<Dispatch>
  clear: () => ReturnType<Dispatch>
}

/** Where the details of each type come from. A child's account is an account. */
const information: Partial<Record<ProductKind, Information>> = {
  [ProductType.Account]: {
    select: (products) => products.account.accountDetails,
    fetch: (number) => fetchAccountDetails(number),
    clear: clearAccountDetails,
  },
  [ProductType.CreditCard]: {
    select: (products) => products.card,
    fetch: (number) => fetchCCDetails(number),
    clear: clearCC,
  },
  [ProductType.Loan]: {
    select: (products) => products.loan.loanDetails,
    fetch: (number) => fetchLoanDetails(number),
    clear: clearLoan,
  },
  [ProductType.Deposit]: {
    select: (products) => products.depositDetails,
    fetch: (accountNumber, branch) => fetchDepositDetails({ accountNumber, branch: branch ?? '' }),
    clear: clearDepositDetails,
  },
  [ProductType.Insurance]: {
    select: (products) => products.insurance,
    fetch: (policyId, type) => insuranceRequest({ policyId, type: type ?? '' }),
    clear: clearInsurance,
  },
}
const informationOf = (type: ProductKind) =>
  information[type === ProductType.OzaPimAccounts ? ProductType.Account : type]

/** The list already tells all there is about products of other types. */
export const hasFurtherDetails = (type: ProductKind) => Boolean(informationOf(type))

const nothing = { loading: false, response: null, error: null }

/** The request state that holds the details of a type's product. */
export const fetchProductSelecter =
  (type: ProductKind) =>
  (state: RootState): RequestState<object> =>
    informationOf(type)?.select(state.products) ?? nothing

export function fetchProductInfo(type: ProductKind, dispatch: Dispatch, identifier: string, kind: string | null) {
  const fetch = informationOf(type)?.fetch(identifier, kind)
  if (fetch) dispatch(fetch)
}

export function clearProductInfo(type: ProductKind, dispatch: Dispatch) {
  const clear = informationOf(type)?.clear()
  if (clear) dispatch(clear)
}

/**
 * The details as every page reads them: each type names its fields apart, so the bank's record serves as it is, but for
 * the fields that hold nothing.
 */
export const getProductInfoResponse = (_type: ProductKind, response: object): ProductDetails =>
  Object.fromEntries(Object.entries(response).filter(([, value]) => value !== null))
