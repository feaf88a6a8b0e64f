import {
  ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN,
  ROUTE_LOCAL_EQUITIES_DESCRIPTION,
  ROUTE_LOCAL_EQUITIES_START_TRADING,
  ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN,
  ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN,
} from '@/core/navigation/routeNames'
import { JOURNEY_STATUS, POST_DFM_STATUS } from './localEquitiesConstants'
import type { Eligibility } from './types'

export const isOpened = ({ eligible, journeyStatus }: Eligibility) =>
  !eligible && journeyStatus === JOURNEY_STATUS.COMPLETED

/** The application has gone out, and the account is not open yet. */
const isSent = ({ eligible, journeyStatus = '' }: Eligibility) => !eligible && POST_DFM_STATUS.includes(journeyStatus)

/** Where a visit begins. Whoever comes for an IPO needs no introduction; a sent application shows how far it is. */
export function firstStep(eligibility: Eligibility, isForIpo: boolean) {
  if (eligibility.eligible) return isForIpo ? ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN : ROUTE_LOCAL_EQUITIES_DESCRIPTION
  if (isOpened(eligibility)) return ROUTE_LOCAL_EQUITIES_START_TRADING
  return isSent(eligibility) ? ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN : ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN
}
