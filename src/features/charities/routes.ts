import {
  ROUTE_AHSEN_CHARITY,
  ROUTE_CHARITY_REVIEW,
  ROUTE_CHARITY_SUCCESS,
  ROUTE_LIST_CHARITIES,
  ROUTE_SELECT_CHARITY_AMOUNT,
} from '@/core/navigation/routeNames'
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
  [ROUTE_LIST_CHARITIES]: screen<Offered>({ entry: true }),
  [ROUTE_AHSEN_CHARITY]: screen<Offered>(),
  [ROUTE_SELECT_CHARITY_AMOUNT]: screen<Offered & { charityDetails: Charity }>(),
  [ROUTE_CHARITY_REVIEW]: screen<{ charityDetails: Charity; transferDetails: TransferDetails }>(),
  [ROUTE_CHARITY_SUCCESS]: screen<{ transferInfo?: TransferInfo; error?: boolean; errorDetail?: string }>(),
})
