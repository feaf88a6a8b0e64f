import type { Summary } from '@/core/journey/summary'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Amount } from '@/core/utils/amounts'
import type { InvestmentProduct } from '@/features/products/holdings/types'
import type { AccountDetails } from '@/features/products/shared/types'
import type { Receipt } from '../shared/state'
import type { MainReason } from './reasons'
import type { PreCheckErrors } from './state'

type OfAccount = { productDetails?: AccountDetails & { title?: string } }
type Titled = { accountClosureTitle: string }
type Closing = Titled & { title: string; accountNumber: string; currency?: string; availableBalance?: Amount }

export const closureRoutes = journey('signedIn', () => import('./CasaAccountClosureStack'), {
  /** Gold and silver accounts are passed as `saxoAccountDetails`. */
  [names.ROUTE_CASA_ACCOUNT_CLOSURE_LANDING]: screen<OfAccount & { saxoAccountDetails?: InvestmentProduct }>(),
  [names.ROUTE_CASA_ACCOUNT_CLOSURE_INTERNAL_CHECKES]: screen(),
  [names.ROUTE_CASA_ACOUNT_CLOSURE_PRE_CHECK_ERROR_SCREEN]: screen<{
    errorData?: { preCheckErrors: PreCheckErrors; title: string; buttonLabel?: string; onClick?: () => void }
  }>(),
  /** `found`: the account as the review has just fetched it, when it isn't empty any more. */
  [names.ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS]: screen<
    Closing & { hasCreditCard?: boolean; found?: AccountDetails }
  >(),
  [names.ROUTE_CASA_ACCOUNT_CLOSURE_REASON]: screen<Titled>(),
  [names.ROUTE_CASA_ACCOUNT_SECONDARY_CLOSURE_REASON]: screen<Titled & { item?: MainReason }>(),
  [names.ROUTE_CASA_ACCOUNT_CLOSURE_REVIEW]: screen<Closing & { closeReasonValue: string; closeReasonTitle: string }>(),
  [names.ROUTE_CASA_ACCOUNT_CLOSURE_SUCCESS]: screen<{ accountDetails?: Receipt & { title: string } }>(),
  [names.ROUTE_CASA_CLOSE_WISP_SAVER_ACCOUNT]: screen<OfAccount>(),
  [names.ROUTE_CASA_CLOSE_WISP_SAVER_REVIEW]: screen<{
    reasonValue: string
    reasonTitle?: string
    accountNumber: string
    wispSaverAccountNumber: string
    balance?: Amount
  }>(),
  [names.ROUTE_CASA_CLOSE_WISP_SAVER_SUCCESS]: screen<{ accountDetails?: Receipt; summary?: Summary }>(),
})
