import {
  NAVIGATOR_INVESTMENT_GOLD,
  NAVIGATOR_INVESTMENT_SAXO,
  NAVIGATOR_INVESTMENT_SILVER,
  NAVIGATOR_VELMORA_SECURITIES,
  ROUTE_COMMON_WEBVIEW,
  ROUTE_INVESTMENT_DETAILS_SCREEN,
  ROUTE_INVESTMENT_EMPTY_LISTVIEW,
  ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD,
  ROUTE_INVESTMENT_GOLD_BUY,
  ROUTE_INVESTMENT_GOLD_DASHBOARD,
  ROUTE_INVESTMENT_GOLD_SELECT_ACCOUNT,
  ROUTE_INVESTMENT_GOLD_SILVER_REVIEW,
  ROUTE_INVESTMENT_GOLD_SILVER_TRANSACTION_SUCCESS,
  ROUTE_INVESTMENT_SAXO_DEPOSIT,
  ROUTE_INVESTMENT_SAXO_DEPOSIT_REVIEW,
  ROUTE_INVESTMENT_SAXO_DEPOSIT_TRASACTION_SUCCESS,
  ROUTE_INVESTMENT_SAXO_PRICEPLAN,
  ROUTE_INVESTMENT_SILVER_BUY_SELL,
  ROUTE_INVESTMENT_SILVER_DASHBOARD,
  ROUTE_SAXO_ONBOARDING,
  ROUTE_SAXO_SURVEY,
  ROUTE_SECURITIES_DETAIL,
  ROUTE_SECURITIES_LIST,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { InvestmentProduct } from '@/features/products/holdings/types'
import type { HoldingDetail } from './securities/holdings'
import type { CashReferences, InvestmentOrder, InvestmentTransfer, SelectedAccount } from './types'

/** Without a product a dashboard shows the customer's first one of its kind. */
type OfProduct = { primaryProductDetails?: InvestmentProduct }
type Priced = { investmentProductDetails: InvestmentTransfer; selectedAccount: SelectedAccount }
type Ordered = { transaction: InvestmentOrder }

/** Gold, silver and the account with the broker. */
export const investmentRouteMap = journey('signedIn', () => import('./InvestmentStack'), {
  [NAVIGATOR_INVESTMENT_GOLD]: ROUTE_INVESTMENT_GOLD_DASHBOARD,
  [NAVIGATOR_INVESTMENT_SILVER]: ROUTE_INVESTMENT_SILVER_DASHBOARD,
  [NAVIGATOR_INVESTMENT_SAXO]: ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD,
  [ROUTE_INVESTMENT_EMPTY_LISTVIEW]: screen<{
    emptyProductDetails?: { key?: string; themeColor?: string }
  }>(),
  [ROUTE_INVESTMENT_DETAILS_SCREEN]: screen<OfProduct>({ hub: true }),
  [ROUTE_INVESTMENT_GOLD_DASHBOARD]: screen<OfProduct>({ entry: true, hub: true }),
  [ROUTE_INVESTMENT_SILVER_DASHBOARD]: screen<OfProduct>({ entry: true, hub: true }),
  [ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD]: screen<OfProduct>({ entry: true, hub: true }),

  [ROUTE_INVESTMENT_GOLD_SELECT_ACCOUNT]: screen<{ investmentProductDetails: InvestmentTransfer }>(),
  [ROUTE_INVESTMENT_GOLD_BUY]: screen<Priced>(),
  [ROUTE_INVESTMENT_SILVER_BUY_SELL]: screen<Priced>(),
  [ROUTE_INVESTMENT_GOLD_SILVER_REVIEW]: screen<Ordered>(),
  [ROUTE_INVESTMENT_GOLD_SILVER_TRANSACTION_SUCCESS]: screen<Ordered & { transactionRefNo?: string }>(),
  [ROUTE_INVESTMENT_SAXO_DEPOSIT]: screen<Priced>(),
  [ROUTE_INVESTMENT_SAXO_DEPOSIT_REVIEW]: screen<Ordered>(),
  [ROUTE_INVESTMENT_SAXO_DEPOSIT_TRASACTION_SUCCESS]: screen<Ordered & { sucessDetails: CashReferences }>(),

  [ROUTE_SAXO_ONBOARDING]: screen({ entry: true }),
  [ROUTE_SAXO_SURVEY]: screen(),
  [ROUTE_INVESTMENT_SAXO_PRICEPLAN]: screen(),
  [ROUTE_COMMON_WEBVIEW]: screen<{ postJsonData?: { action?: string; token?: string } }>(),
})

export const securitiesRoutes = journey('signedIn', () => import('./securities/SecuritiesStack'), {
  [NAVIGATOR_VELMORA_SECURITIES]: ROUTE_SECURITIES_LIST,
  [ROUTE_SECURITIES_LIST]: screen({ entry: true, hub: true }),
  [ROUTE_SECURITIES_DETAIL]: screen<{ detail: HoldingDetail }>(),
})
