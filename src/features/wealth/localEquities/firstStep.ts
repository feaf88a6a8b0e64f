import {
  ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN,
  ROUTE_LOCAL_EQUITIES_DESCRIPTION,
  ROUTE_LOCAL_EQUITIES_START_TRADING,
  ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN,
  ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN,
} from '@/core/navigation/routeNames'
import { JOURNEY_STATUS, POST_DFM_STATUS } from './localEquitiesConstants'
import type { Eligibility } from './types'

/** Where a visit begins. Whoever comes for an IPO needs no introduction; a sent application shows how far it is. */
export function firstStep({ eligible, journeyStatus = '' }: Eligibility, isForIpo: boolean) {
  if (eligible) return isForIpo ? ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN : ROUTE_LOCAL_EQUITIES_DESCRIPTION
  if (journeyStatus === JOURNEY_STATUS.COMPLETED) return ROUTE_LOCAL_EQUITIES_START_TRADING
  return POST_DFM_STATUS.includes(journeyStatus)
    ? ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN
    : ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN
}
