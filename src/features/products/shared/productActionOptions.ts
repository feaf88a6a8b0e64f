import { type ProductKind, ProductType } from '@/core/components/products/productTypes'
import type { Target } from '@/core/navigation/screenProps'
import type { Translate } from '@/core/i18n/textKeys'
import {
  getAccountDetailsData,
  getAccountsActionItems,
  getAccountsActions,
  getAccountsNavigationTo,
  isTooLowForCardlessCash,
  needsActiveAccount,
} from '../accounts/accountProductActions'
import {
  getCardsActionItems,
  getCardsActions,
  getCardsActionsByUse,
  getCardsDetailsData,
  getCardsNavigationTo,
} from '../cards/cardProductActions'
import { getCertificateDetailsData } from '../deposits/certificateDetailsData'
import {
  getDepositsActionItems,
  getDepositsDetailsData,
  getDepositsImmediateActions,
  getDepositsNavigationTo,
} from '../deposits/depositProductActions'
import { getPolicyDetailsData } from '../policies/policyDetailsData'
import {
  getLoansActionItems,
  getLoansActions,
  getLoansDetailsData,
  getLoansExtraActions,
  getLoansImmediateActions,
  getLoansNavigationTo,
} from '../loans/loanProductActions'
import { ACTION_OPTIONS, type ActionKey, type ProductActionItem, type ProductDataSection } from './productActions'
import type { ProductDetails } from './types'

type Rules = {
  /** Every action that the product offers, in order. */
  actions: (product: ProductDetails) => ActionKey[]
  /** How the actions are displayed. */
  items: (product: ProductDetails, t: Translate) => ProductActionItem[]
  target: (key: ActionKey, product: ProductDetails & { productSubType?: string }, t: Translate) => Target | undefined
  details: (product: ProductDetails, t: Translate, segmentText: Translate) => ProductDataSection[]
}

const rules: Partial<Record<ProductKind, Partial<Rules>>> = {
  [ProductType.Account]: {
    actions: getAccountsActions,
    items: getAccountsActionItems,
    target: getAccountsNavigationTo,
    details: getAccountDetailsData,
  },
  [ProductType.CreditCard]: {
    actions: getCardsActions,
    items: (_card, t) => getCardsActionItems(t),
    target: getCardsNavigationTo,
    details: getCardsDetailsData,
  },
  [ProductType.Loan]: {
    actions: getLoansActions,
    items: getLoansActionItems,
    target: getLoansNavigationTo,
    details: (loan, _t, segmentText) => getLoansDetailsData(loan, segmentText),
  },
  [ProductType.Deposit]: {
    actions: getDepositsImmediateActions,
    items: getDepositsActionItems,
    target: getDepositsNavigationTo,
    details: (deposit, _t, segmentText) => getDepositsDetailsData(deposit, segmentText),
  },
  [ProductType.Insurance]: {
    details: (policy, _t, segmentText) => getPolicyDetailsData(policy, segmentText),
  },
  [ProductType.VelmoraTavrinor]: { details: getCertificateDetailsData },
}

export const getActions = (type: ProductKind, product: ProductDetails) => rules[type]?.actions?.(product) ?? []

export const getActionItems = (product: ProductDetails, type: ProductKind, t: Translate) =>
  rules[type]?.items?.(product, t) ?? []

/** How many actions an account or a card shows before the others move behind "more". */
const SHOWN = 3

const getActionsByUse = (type: ProductKind, product: ProductDetails) =>
  type === ProductType.CreditCard ? getCardsActionsByUse(product) : getActions(type, product)

/** The actions that are visible without "more". */
export function getImmediateActions(type: ProductKind, product: ProductDetails): ActionKey[] {
  if (type === ProductType.Loan) return getLoansImmediateActions()
  if (type === ProductType.Deposit) return getDepositsImmediateActions(product)
  const actions = getActionsByUse(type, product)
  return actions.length > SHOWN + 1 ? [...actions.slice(0, SHOWN), ACTION_OPTIONS.MORE_OPTIONS] : actions
}

/** The actions behind "more". */
export function getExtraActions(type: ProductKind, product: ProductDetails): ActionKey[] {
  if (type === ProductType.Loan) return getLoansExtraActions()
  if (type === ProductType.Deposit) return []
  const actions = getActionsByUse(type, product)
  return actions.length > SHOWN + 1 ? actions.slice(SHOWN) : []
}

/** The target of an action, with the product in its parameters. */
export function getNavigationTo(
  productType: ProductKind,
  product: ProductDetails,
  key: ActionKey,
  nickname: string | undefined,
  t: Translate,
  productSubType?: string,
) {
  return rules[productType]?.target?.(key, { ...product, nickname, productType, productSubType }, t)
}

/** Whether an action is disabled by the product's status or its balance. */
export const isOptionDisabled = (product: ProductDetails, inactive: boolean, key: ActionKey) =>
  (inactive && needsActiveAccount(key)) || (key === ACTION_OPTIONS.CARDLESS_CASH && isTooLowForCardlessCash(product))

/** A product's details in sections; `segmentText` prefers the wording of the customer's segment. */
export const getProductDetailsData = (
  type: ProductKind,
  product: ProductDetails,
  segmentText: Translate,
  t: Translate,
) => rules[type]?.details?.(product, t, segmentText) ?? []
