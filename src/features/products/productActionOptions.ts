import { type ProductKind, ProductType } from '@/core/components/products/productTypes'
import type { Translate } from '@/core/utils/errorTexts'
import {
  getAccountDetailsData,
  getAccountsActionItems,
  getAccountsActions,
  getAccountsNavigationTo,
  isTooLowForCardlessCash,
} from './accounts/accountProductActions'
import {
  getCardsActionItems,
  getCardsActions,
  getCardsActionsByUse,
  getCardsDetailsData,
  getCardsNavigationTo,
} from './cards/cardProductActions'
import { getCertificateDetailsData } from './deposits/certificateDetailsData'
import {
  getDepositsActionItems,
  getDepositsDetailsData,
  getDepositsImmediateActions,
  getDepositsNavigationTo,
} from './deposits/depositProductActions'
import { getPolicyDetailsData } from './deposits/policyDetailsData'
import {
  getLoansActionItems,
  getLoansActions,
  getLoansDetailsData,
  getLoansExtraActions,
  getLoansImmediateActions,
  getLoansNavigationTo,
} from './loans/loanProductActions'
import {
  ACTION_OPTIONS,
  type ActionKey,
  type ActionTarget,
  type ProductActionItem,
  type ProductDataSection,
} from './productActions'
import type { ProductDetails } from './types'

/** Every action that the product offers, in order. */
export function getActions(type: ProductKind, product: ProductDetails): ActionKey[] {
  switch (type) {
    case ProductType.Account:
      return getAccountsActions(product)
    case ProductType.CreditCard:
      return getCardsActions(product)
    case ProductType.Loan:
      return getLoansActions(product)
    case ProductType.Deposit:
      return getDepositsImmediateActions(product)
    default:
      return []
  }
}

/** How the actions of a product show. */
export function getActionItems(product: ProductDetails, type: ProductKind, t: Translate): ProductActionItem[] {
  switch (type) {
    case ProductType.Account:
      return getAccountsActionItems(product, t)
    case ProductType.CreditCard:
      return getCardsActionItems(t)
    case ProductType.Loan:
      return getLoansActionItems(product, t)
    case ProductType.Deposit:
      return getDepositsActionItems(product, t)
    default:
      return []
  }
}

/** How many actions an account or a card shows before the others move behind "more". */
const SHOWN = 3

const getActionsByUse = (type: ProductKind, product: ProductDetails) =>
  type === ProductType.CreditCard ? getCardsActionsByUse(product) : getActions(type, product)

/** The actions in sight. */
export function getImmediateActions(type: ProductKind, product: ProductDetails): ActionKey[] {
  if (type === ProductType.Loan) return getLoansImmediateActions(product)
  if (type === ProductType.Deposit) return getDepositsImmediateActions(product)
  const actions = getActionsByUse(type, product)
  return actions.length > SHOWN + 1 ? [...actions.slice(0, SHOWN), ACTION_OPTIONS.MORE_OPTIONS] : actions
}

/** The actions behind "more". */
export function getExtraActions(type: ProductKind, product: ProductDetails): ActionKey[] {
  if (type === ProductType.Loan) return getLoansExtraActions(product)
  if (type === ProductType.Deposit) return []
  const actions = getActionsByUse(type, product)
  return actions.length > SHOWN + 1 ? actions.slice(SHOWN) : []
}

/** Where an action leads; the product goes with it. */
export function getNavigationTo(
  productType: ProductKind,
  product: ProductDetails,
  key: ActionKey,
  nickname: string | undefined,
  t: Translate,
  productSubType?: string,
): ActionTarget | undefined {
  const params = { productDetails: { ...product, nickname, productType, productSubType } }
  switch (productType) {
    case ProductType.Account:
      return getAccountsNavigationTo(key, params)
    case ProductType.CreditCard:
      return getCardsNavigationTo(key, params)
    case ProductType.Loan:
      return getLoansNavigationTo(key, params, t)
    case ProductType.Deposit:
      return getDepositsNavigationTo(key, params)
    default:
      return undefined
  }
}

const needActiveProduct: ActionKey[] = [
  ACTION_OPTIONS.SEND_MONEY,
  ACTION_OPTIONS.CHECK_BOOK,
  ACTION_OPTIONS.CARDLESS_CASH,
]

/** Whether an action can't be taken now, be it for the product's standing or its balance. */
export const isOptionDisabled = (product: ProductDetails, inactive: boolean, key: ActionKey) =>
  (inactive && needActiveProduct.includes(key)) ||
  (key === ACTION_OPTIONS.CARDLESS_CASH && isTooLowForCardlessCash(product))

/** A product's details in sections; `segmentText` prefers the wording of the customer's segment. */
export function getProductDetailsData(
  type: ProductKind,
  product: ProductDetails,
  segmentText: Translate,
  t: Translate,
): ProductDataSection[] {
  switch (type) {
    case ProductType.Account:
      return getAccountDetailsData(product, t)
    case ProductType.CreditCard:
      return getCardsDetailsData(product, t, segmentText)
    case ProductType.Loan:
      return getLoansDetailsData(product, segmentText)
    case ProductType.Deposit:
      return getDepositsDetailsData(product, segmentText)
    case ProductType.Insurance:
      return getPolicyDetailsData(product, segmentText)
    case ProductType.VelmoraTavrinor:
      return getCertificateDetailsData(product, t)
    default:
      return []
  }
}
