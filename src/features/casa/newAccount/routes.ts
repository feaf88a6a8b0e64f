import type { Summary } from '@/core/journey/summary'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { KavoOrder, OpenedAccount } from './state'

export type Opened = { accountDetails?: OpenedAccount; summary?: Summary }

export const newAccountRoutes = journey('signedIn', () => import('./CasaCreateAccountStack'), {
  [names.ROUTE_CASA_CREATE_NEW_ACCOUNT]: screen({ entry: true, needs: ActionKeys.ACCOUNTS_APPLY }),
  [names.ROUTE_CASA_PRODUCTS_BRIO_SAVER_ACCOUNT]: screen({ entry: true, needs: ActionKeys.ACCOUNTS_APPLY }),
  [names.ROUTE_CASA_PRODUCTS_SET_BRIO_SAVER_AMOUNT]: screen(),
  [names.ROUTE_CASA_PRODUCTS_SUBMIT_BRIO_SAVER_AMOUNT]: screen<{
    selectedAmount: number
    sugegstedAccountNo: string
  }>(),
  [names.ROUTE_CASA_PRODUCTS_SAVER_AMOUNT_SUCCESS]: screen<Opened>(),
  [names.ROUTE_CASA_PRODUCTS_BRIO_SAVER_INTEREST_RATE_TABLE]: screen(),
  [names.ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_LANDING]: screen({
    entry: true,
    needs: ActionKeys.ACCOUNTS_APPLY,
  }),
  [names.ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_CHOOSE_CURRENCY]: screen(),
  [names.ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_SUCCESS]: screen<Opened>(),
  [names.ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT]: screen({ entry: true, needs: ActionKeys.ACCOUNTS_APPLY }),
  [names.ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT_SUCCESS]: screen<Opened>(),
  [names.ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT_INTEREST_TABLE]: screen(),
  [names.ROUTE_CASA_TAMSA_SAVER_ACCOUNT]: screen({ entry: true, needs: ActionKeys.ACCOUNTS_APPLY }),
  [names.ROUTE_CASA_TAMSA_SAVER_CHOOSE_CURRENCY]: screen(),
  [names.ROUTE_CASA_TAMSA_SAVER_SUCCESS]: screen<Opened>(),
  [names.ROUTE_CASA_TAMSA_SAVER_ACCOUNT_INTEREST_TABLE]: screen(),
  [names.ROUTE_CASA_TAMSA_SAVER_PLUS_ACCOUNT]: screen({
    entry: true,
    needs: ActionKeys.ACCOUNTS_APPLY,
    access: 'always',
  }),
  [names.ROUTE_CASA_TAMSA_SAVER_PLUS_CHOOSE_CURRENCY]: screen(),
  [names.ROUTE_CASA_TAMSA_SAVER_PLUS_SUCCESS]: screen<Opened>(),
  [names.ROUTE_CASA_TAMSA_SAVER_PLUS_ACCOUNT_INTEREST_TABLE]: screen({ access: 'always' }),
  [names.ROUTE_CASA_SOLEN_BOUNS_ACCOUNT]: screen({ entry: true, needs: ActionKeys.ACCOUNTS_APPLY }),
  [names.ROUTE_CASA_SOLEN_BOUNS_SUCCESS]: screen<Opened>(),
  [names.ROUTE_CASA_SOLEN_BOUNS_INTEREST_RATE_TABLE]: screen(),
  [names.ROUTE_CASA_DRIFT_CURRENT_ACCOUNT]: screen({ entry: true, needs: ActionKeys.ACCOUNTS_APPLY }),
  [names.ROUTE_CASA_DRIFT_CURRENT_SUCCESS]: screen<Opened>(),
  [names.ROUTE_CASA_OPEN_WISP_SAVER_ACCOUNT]: screen({ entry: true, needs: ActionKeys.ACCOUNTS_APPLY }),
  [names.ROUTE_CASA_OPEN_WISP_SAVER_NAME_YOUR_DREAM]: screen(),
  [names.ROUTE_CASA_OPEN_WISP_SAVER_SET_DREAM_AMOUNT]: screen(),
  [names.ROUTE_CASA_OPEN_WISP_SAVER_CHOOSE_ACCOUNT]: screen(),
  [names.ROUTE_CASA_OPEN_WISP_SAVER_REVIEW]: screen<{ firstAccountNo: string; firstAccountBranch?: string }>(),
  [names.ROUTE_CASA_OPEN_WISP_SUCCESS]: screen<Opened>(),
  [names.ROUTE_CASA_BASIC_SAVINGS_ACCOUNT]: screen({ entry: true, needs: ActionKeys.ACCOUNTS_APPLY }),
  [names.ROUTE_CASA_BASIC_SAVINGS_ACCOUNT_DEBIT_CARD]: screen(),
  [names.ROUTE_CASA_BASIC_SAVINGS_ACCOUNT_SUCCESS]: screen<Opened>(),
  [names.ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_LANDING]: screen({ entry: true, needs: ActionKeys.ACCOUNTS_APPLY }),
  [names.ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_DEBIT_CARD]: screen(),
  [names.ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_ID]: screen<{ debitCardOpted: boolean }>(),
  [names.ROUTE_CASA_KAVO_SAVINGS_OTP]: screen<{ order: KavoOrder; mobile?: string }>(),
  [names.ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_SUCCESS]: screen<Opened>(),
  [names.ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_INTEREST_RATE_TABLE]: screen(),
  [names.ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT]: screen<{ callKfs?: boolean }>({
    entry: true,
    needs: ActionKeys.INVESTMENTS_GOLDCREST_APPLY,
  }),
  [names.ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT_SUCCESS]: screen<Opened>(),
})
