import type { Dispatch } from 'redux'
import { type ProductKind, ProductType } from '@/core/components/products/productTypes'
import type { Read } from '@/core/state/defineRequest'
import { findReason } from '@/core/state/findReason'
import { type ApiFailure, isReadRefused } from '@/core/state/requestState'
import { accLoanDep, cards, insurance } from '../holdings/state'

type Listing = { products?: Partial<Record<string, object[]>> }

/** The request that lists the products of a type, and their section in its response. */
const listings: Partial<Record<ProductKind, [list: Read<void, Listing>, section: string]>> = {
  [ProductType.Account]: [accLoanDep, 'acc'],
  [ProductType.Deposit]: [accLoanDep, 'dep'],
  [ProductType.Loan]: [accLoanDep, 'lon'],
  [ProductType.CreditCard]: [cards, 'crd'],
  [ProductType.Insurance]: [insurance, 'ins'],
}

/**
 * Whether a product was refused because the customer no longer has it, e.g. because it was closed at a branch. Refetches
 * the customer's products for that. Pass all `numbers` of the product, because the list may contain only one of them.
 */
export async function hasEnded(
  dispatch: Dispatch,
  refusal: ApiFailure,
  type: ProductKind,
  ...numbers: (string | undefined)[]
) {
  const [list, section = ''] = listings[type] ?? []
  if (!list || !numbers.some(Boolean) || !isReadRefused(refusal)) return false
  const products = (await findReason(dispatch, list, undefined))?.products
  // A missing section is no proof.
  if (!products?.[section]) return false
  const isThis = (one: object) => Object.values(one).some((value) => value && numbers.includes(value))
  return !Object.values(products).some((listed) => listed?.some(isThis))
}
