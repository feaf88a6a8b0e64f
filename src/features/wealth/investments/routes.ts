/*
 * Declares the investment and securities screens, with the parameters each one takes and the
 * action key some of them need. A transfer passes through three stages, and the parameter types
 * follow them: a transfer alone when choosing the account, a transfer with its account when
 * entering the amount, and a complete order for review and success. Each of the two journeys gets
 * its own import function, so neither stack is loaded merely by reading this table.
 */
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { InvestmentProduct } from '@/features/products/holdings/types'
import type { HoldingDetail } from './securities/holdings'
import type { CashReferences, InvestmentOrder, InvestmentTransfer, SelectedAccount } from './types'

/** Without a product, a dashboard shows the customer's first one of its kind. */
type OfProduct = { primaryProductDetails?: InvestmentProduct }
/**
 * The parameters before an amount exists. The account carries the rate that the amount screen
 * converts with.
 */
type Priced = { investmentProductDetails: InvestmentTransfer; selectedAccount: SelectedAccount }
/**
 * The parameters once the amount is known. The order contains the transfer and the account, so
 * they aren't passed separately.
 */
type Ordered = { transaction: InvestmentOrder }

/** Gold, silver and the broker account. */
export const investmentRouteMap = journey('signedIn', () => import('./InvestmentStack'), {
  [names.NAVIGATOR_INVESTMENT_GOLD]: names.ROUTE_INVESTMENT_GOLD_DASHBOARD,
  [names.NAVIGATOR_INVESTMENT_SILVER]: names.ROUTE_INVESTMENT_SILVER_DASHBOARD,
  [names.NAVIGATOR_INVESTMENT_SAXO]: names.ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD,
  [names.ROUTE_INVESTMENT_EMPTY_LISTVIEW]: screen<{
    /**
     * Both fields are optional, so the screen has to cope without a key or a colour.
     */
    emptyProductDetails?: { key?: string; themeColor?: string }
  }>(),
  [names.ROUTE_INVESTMENT_DETAILS_SCREEN]: screen<OfProduct>({ hub: true }),
  [names.ROUTE_INVESTMENT_GOLD_DASHBOARD]: screen<OfProduct>({
    entry: true,
    needs: ActionKeys.INVESTMENTS_VIEW,
    hub: true,
  }),
  [names.ROUTE_INVESTMENT_SILVER_DASHBOARD]: screen<OfProduct>({
    entry: true,
    needs: ActionKeys.INVESTMENTS_VIEW,
    hub: true,
  }),
  [names.ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD]: screen<OfProduct>({
    entry: true,
    needs: ActionKeys.INVESTMENTS_VIEW,
    hub: true,
  }),

  [names.ROUTE_INVESTMENT_GOLD_SELECT_ACCOUNT]: screen<{ investmentProductDetails: InvestmentTransfer }>(),
  [names.ROUTE_INVESTMENT_GOLD_BUY]: screen<Priced>(),
  [names.ROUTE_INVESTMENT_SILVER_BUY_SELL]: screen<Priced>(),
  [names.ROUTE_INVESTMENT_GOLD_SILVER_REVIEW]: screen<Ordered>(),
  [names.ROUTE_INVESTMENT_GOLD_SILVER_TRANSACTION_SUCCESS]: screen<Ordered & { transactionRefNo?: string }>(),
  [names.ROUTE_INVESTMENT_SAXO_DEPOSIT]: screen<Priced>(),
  [names.ROUTE_INVESTMENT_SAXO_DEPOSIT_REVIEW]: screen<Ordered>(),
  [names.ROUTE_INVESTMENT_SAXO_DEPOSIT_TRASACTION_SUCCESS]: screen<Ordered & { sucessDetails: CashReferences }>(),

  [names.ROUTE_SAXO_ONBOARDING]: screen({ entry: true, needs: ActionKeys.INVESTMENTS_SAXO_APPLY }),
  [names.ROUTE_SAXO_SURVEY]: screen(),
  [names.ROUTE_INVESTMENT_SAXO_PRICEPLAN]: screen(),
  [names.ROUTE_COMMON_WEBVIEW]: screen<{ postJsonData?: { action?: string; token?: string } }>(),
})

/**
 * The navigator's name maps to its first screen, as for the dashboards above. The list needs the
 * same action key as those dashboards. The detail screen receives the whole holding as a parameter
 * instead of an id to look up.
 */
export const securitiesRoutes = journey('signedIn', () => import('./securities/SecuritiesStack'), {
  [names.NAVIGATOR_VELMORA_SECURITIES]: names.ROUTE_SECURITIES_LIST,
  [names.ROUTE_SECURITIES_LIST]: screen({ entry: true, needs: ActionKeys.INVESTMENTS_VIEW, hub: true }),
  [names.ROUTE_SECURITIES_DETAIL]: screen<{ detail: HoldingDetail }>(),
})
