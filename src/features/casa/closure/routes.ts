import {
  ROUTE_CASA_ACCOUNT_CLOSURE_INTERNAL_CHECKES,
  ROUTE_CASA_ACCOUNT_CLOSURE_LANDING,
  ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS,
  ROUTE_CASA_ACCOUNT_CLOSURE_REASON,
  ROUTE_CASA_ACCOUNT_CLOSURE_REVIEW,
  ROUTE_CASA_ACCOUNT_CLOSURE_SUCCESS,
  ROUTE_CASA_ACCOUNT_SECONDARY_CLOSURE_REASON,
  ROUTE_CASA_ACOUNT_CLOSURE_PRE_CHECK_ERROR_SCREEN,
  ROUTE_CASA_CLOSE_WISP_SAVER_ACCOUNT,
  ROUTE_CASA_CLOSE_WISP_SAVER_REVIEW,
  ROUTE_CASA_CLOSE_WISP_SAVER_SUCCESS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Amount } from '@/core/utils/amounts'
import type { AccountDetails } from '@/features/products/types'
import type { Receipt } from '../shared/state'
import type { InvestmentProduct } from '@/features/products/holdings/types'
import type { MainReason } from './reasons'
import type { PreCheckErrors } from './state'

type OfAccount = { productDetails?: AccountDetails & { title?: string }; enableBack?: boolean }
type Titled = { accountClosureTitle: string }
type Closing = Titled & { title: string; accountNumber: string; currency?: string; availableBalance?: Amount }

export const closureRoutes = journey('signedIn', () => import('./CasaAccountClosureStack'), {
  /** A gold or silver account comes as `saxoAccountDetails`. */
  [ROUTE_CASA_ACCOUNT_CLOSURE_LANDING]: screen<OfAccount & { saxoAccountDetails?: InvestmentProduct }>(),
  [ROUTE_CASA_ACCOUNT_CLOSURE_INTERNAL_CHECKES]: screen(),
  [ROUTE_CASA_ACOUNT_CLOSURE_PRE_CHECK_ERROR_SCREEN]: screen<{
    errorData?: { preCheckErrors: PreCheckErrors; title: string; buttonLabel?: string; onClick?: () => void }
  }>(),
  [ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS]: screen<Closing & { hasCreditCard?: boolean }>(),
  [ROUTE_CASA_ACCOUNT_CLOSURE_REASON]: screen<Titled>(),
  [ROUTE_CASA_ACCOUNT_SECONDARY_CLOSURE_REASON]: screen<Titled & { item?: MainReason }>(),
  [ROUTE_CASA_ACCOUNT_CLOSURE_REVIEW]: screen<Closing & { closeReasonValue: string; closeReasonTitle: string }>(),
  [ROUTE_CASA_ACCOUNT_CLOSURE_SUCCESS]: screen<{ accountDetails?: Receipt & { title: string } }>(),
  [ROUTE_CASA_CLOSE_WISP_SAVER_ACCOUNT]: screen<OfAccount>(),
  [ROUTE_CASA_CLOSE_WISP_SAVER_REVIEW]: screen<{
    reasonValue: string
    reasonTitle?: string
    accountNumber: string
    wispSaverAccountNumber: string
    balance?: Amount
  }>(),
  [ROUTE_CASA_CLOSE_WISP_SAVER_SUCCESS]: screen<{ accountDetails?: Receipt }>(),
})
