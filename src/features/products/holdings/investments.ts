import { ProductStatus } from '@/core/components/products/productTypes'
import {
  ROUTE_INVESTMENT_GOLD_BUY,
  ROUTE_INVESTMENT_GOLD_SELECT_ACCOUNT,
  ROUTE_INVESTMENT_GOLD_SILVER_REVIEW,
  ROUTE_INVESTMENT_SAXO_DEPOSIT,
  ROUTE_INVESTMENT_SAXO_DEPOSIT_REVIEW,
  ROUTE_INVESTMENT_SILVER_BUY_SELL,
} from '@/core/navigation/routeNames'
import { linkTo } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { InvestmentProduct } from './types'
import type { ProductId, TransactionType } from '@/features/wealth/investments/types'

/** How the three products differ in the steps that they share. */
export const investmentProducts = {
  gold: {
    currency: ProductStatus.GOLD,
    nextRoute: ROUTE_INVESTMENT_GOLD_BUY,
    reviewRoute: ROUTE_INVESTMENT_GOLD_SILVER_REVIEW,
    suggestions: [0.1, 0.5, 1],
  },
  silver: {
    currency: ProductStatus.SILVER,
    nextRoute: ROUTE_INVESTMENT_SILVER_BUY_SELL,
    reviewRoute: ROUTE_INVESTMENT_GOLD_SILVER_REVIEW,
    suggestions: [10, 50, 100],
  },
  trading: {
    currency: ProductStatus.GSTA,
    nextRoute: ROUTE_INVESTMENT_SAXO_DEPOSIT,
    reviewRoute: ROUTE_INVESTMENT_SAXO_DEPOSIT_REVIEW,
    suggestions: [100, 500, 1000],
  },
} as const

/** The restriction keys for dealing in a metal. */
export const metalKeys = {
  gold: { sell: ActionKeys.INVESTMENTS_GOLDCREST_SELL, buy: ActionKeys.INVESTMENTS_GOLDCREST_BUY },
  silver: { sell: ActionKeys.INVESTMENTS_SILVERCREST_SELL, buy: ActionKeys.INVESTMENTS_SILVERCREST_BUY },
}

export const identifierOf = ({ accountNo, accountNumber }: InvestmentProduct) => accountNo ?? accountNumber ?? ''

export const idOf = ({ currency }: InvestmentProduct): ProductId =>
  currency === ProductStatus.GOLD ? 'gold' : currency === ProductStatus.SILVER ? 'silver' : 'trading'

/** The current record of the product that a page was opened with. Without one, the first product of that kind. */
export const findProduct = (id: ProductId, held: readonly InvestmentProduct[] = [], opened?: InvestmentProduct) =>
  held.find((one) =>
    opened ? identifierOf(one) === identifierOf(opened) : one.currency === investmentProducts[id].currency,
  ) ?? opened

/** What can be withdrawn: the ounces of a metal, or the free cash at the broker. */
export const availableIn = (product: InvestmentProduct) =>
  Number((idOf(product) === 'trading' ? product.availableFreeCash : product.availableBalance) ?? 0)

/** The target for a purchase, a sale, a deposit or a withdrawal, which returns to the current screen at the end. */
export const transferTarget = (product: InvestmentProduct, type: TransactionType) =>
  linkTo(ROUTE_INVESTMENT_GOLD_SELECT_ACCOUNT, {
    investmentProductDetails: {
      id: idOf(product),
      type,
      investmentAccount: {
        identifier: identifierOf(product),
        currency: product.currency,
        available: availableIn(product),
      },
    },
  })
