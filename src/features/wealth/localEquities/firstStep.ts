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

/** The application was sent, but the account isn't open yet. */
const isSent = ({ eligible, journeyStatus = '' }: Eligibility) => !eligible && POST_DFM_STATUS.includes(journeyStatus)

/**
 * The first screen of a visit. Customers who come from an IPO skip the introduction, and a sent application shows its
 * progress. Without `eligible` the customer may apply.
 */
export function firstStep(eligibility: Eligibility, isForIpo: boolean) {
  if (isOpened(eligibility)) return ROUTE_LOCAL_EQUITIES_START_TRADING
  if (isSent(eligibility)) return ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN
  if (eligibility.eligible === false) return ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN
  return isForIpo ? ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN : ROUTE_LOCAL_EQUITIES_DESCRIPTION
}
