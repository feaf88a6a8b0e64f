/*
 * Builds the list of actions offered for an investment account, each with a title, an icon and a
 * navigation target. The product's id decides between the broker's list and the one for metals.
 * Actions that move money share a helper, which ties the transaction type, the target and the
 * restriction key together.
 */
import { ArrowDownIcon, BillIcon, CloseIcon, MinusIcon, PlusIcon } from '@/core/components/icons/drawings'
import { ROUTE_CASA_ACCOUNT_CLOSURE_LANDING, ROUTE_INVESTMENT_SAXO_PRICEPLAN } from '@/core/navigation/routeNames'
import type { Target } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { Translate } from '@/core/i18n/textKeys'
import type { InvestmentProduct } from '@/features/products/holdings/types'
import { GOLD_TRANSACTION_TYPE, SAXO_TRANSACTION_TYPE } from './investmentConstants'
import { idOf, metalKeys, transferTarget } from '@/features/products/holdings/investments'
import type { TransactionType } from './types'

/**
 * The common shape of both lists, so that one component can show either.
 */
type Operation = {
  title: string
  icon: typeof PlusIcon
  /**
   * Where a press leads. It is computed when the list is built, so it already carries the product.
   */
  target: Target
  /** Undefined if the operation moves no money. */
  type?: TransactionType
  /**
   * Action keys for the entitlement check. The price plan has none, as it only shows information.
   */
  restrictKeys?: string[]
}

/** The operations available for an investment account. */
export function getOperationsArr(t: Translate, product: InvestmentProduct): Operation[] {
  const id = idOf(product)
  // Spread into an entry, this sets three fields at once, so the type in the entry can't differ
  // from the type in its target.
  const moving = (type: TransactionType, key: string) => ({
    type,
    target: transferTarget(product, type),
    restrictKeys: [key],
  })
  // This branch has to return first: the code below indexes `metalKeys` and the numbered operation
  // texts by a metal's id.
  if (id === 'trading')
    return [
      {
        title: t('products.investmentDetails.globalStock.pricePlan.title'),
        icon: BillIcon,
        target: linkTo(ROUTE_INVESTMENT_SAXO_PRICEPLAN),
      },
      {
        title: t('products.investmentDetails.globalStock.Withdraw.title'),
        icon: ArrowDownIcon,
        ...moving(SAXO_TRANSACTION_TYPE.WITHDRAW, ActionKeys.INVESTMENTS_SAXO_WITHDRAW),
      },
      {
        title: t('products.investmentDetails.globalStock.depositCash.title'),
        icon: PlusIcon,
        ...moving(SAXO_TRANSACTION_TYPE.DEPOSIT, ActionKeys.INVESTMENTS_SAXO_DEPOSIT),
      },
    ]
  // Gold and silver share this list. For silver, the first title comes from
  // `products.investmentDetails.silver.operation1` and its key from `metalKeys.silver.sell`.
  // Closing the account has no `type`, because it goes to the closure journey instead of a
  // transfer.
  return [
    {
      title: t(`products.investmentDetails.${id}.operation1`),
      icon: MinusIcon,
      ...moving(GOLD_TRANSACTION_TYPE.SELL, metalKeys[id].sell),
    },
    {
      title: t(`products.investmentDetails.${id}.operation2`),
      icon: PlusIcon,
      ...moving(GOLD_TRANSACTION_TYPE.BUY, metalKeys[id].buy),
    },
    {
      title: t(`products.investmentDetails.${id}.operation3`),
      icon: CloseIcon,
      target: linkTo(ROUTE_CASA_ACCOUNT_CLOSURE_LANDING, { saxoAccountDetails: product }),
      restrictKeys: [ActionKeys.ACCOUNTS_CASA_CLOSURE],
    },
  ]
}
