import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { TransferDetails } from './donating'
import type { Charity } from './state'

/** What the amount's page starts with, for a journey that wants an account emptied. */
type Offered = { fromAccount?: string; amount?: number }

/** The words of the result page; any journey that sends money away can fill it. */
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
  /** A place to go on to, for a customer from whom none of its keys is withheld. */
  extraInfo?: { info: string; details: string; restrictKeys: string[]; onSelect: () => void }
  primaryBtnPress?: () => void
}

/** Giving to a charity. Its end leads back to whoever opened it. */
export const charityRoutes = journey('signedIn', () => import('./CharitiesStack'), {
  [names.ROUTE_LIST_CHARITIES]: screen<Offered>({ entry: true, needs: null }),
  [names.ROUTE_AHSEN_CHARITY]: screen<Offered>(),
  [names.ROUTE_SELECT_CHARITY_AMOUNT]: screen<Offered & { charityDetails: Charity }>(),
  [names.ROUTE_CHARITY_REVIEW]: screen<{ charityDetails: Charity; transferDetails: TransferDetails }>(),
  [names.ROUTE_CHARITY_SUCCESS]: screen<{ transferInfo?: TransferInfo; error?: boolean; errorDetail?: string }>(),
})
