import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { TransferDetails } from './donating'
import type { Charity } from './state'

/** The initial values of the amount page, for a journey that empties an account. */
type Offered = { fromAccount?: string; amount?: number }

/** The texts of the result page, which any journey that sends money can use. */
type TransferInfo = Partial<
  Record<
    | 'transactionId'
    | 'imageCode'
    | 'fromMessage'
    | 'fromAmountSentDetails'
    | 'toMessage'
    | 'toSentDetails'
    | 'thankyouMessage'
    | 'thankyouDetail'
    | 'primaryBtnLabel',
    string
  >
> & {
  charity?: boolean
  /** A link to another page. It is hidden if any of its keys is restricted. */
  extraInfo?: { info: string; details: string; restrictKeys: string[]; onSelect: () => void }
  primaryBtnPress?: () => void
}

/** Donations to charities. At the end, the journey returns to the screen that opened it. */
export const charityRoutes = journey('signedIn', () => import('./CharitiesStack'), {
  [names.ROUTE_LIST_CHARITIES]: screen<Offered>({ entry: true, needs: null }),
  [names.ROUTE_AHSEN_CHARITY]: screen<Offered>(),
  [names.ROUTE_SELECT_CHARITY_AMOUNT]: screen<Offered & { charityDetails: Charity }>(),
  [names.ROUTE_CHARITY_REVIEW]: screen<{ charityDetails: Charity; transferDetails: TransferDetails }>(),
  [names.ROUTE_CHARITY_SUCCESS]: screen<{ transferInfo?: TransferInfo; error?: boolean; errorDetail?: string }>(),
})
