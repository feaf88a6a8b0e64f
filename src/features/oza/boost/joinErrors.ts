import {
  ROUTE_BOOST_DASHBOARD_VIEW,
  ROUTE_BOOST_GROUP_CREATION,
  ROUTE_BOOST_REFERRALCODE_SCREEN,
  ROUTE_DASHBOARD,
} from '@/core/navigation/routeNames'

export const JOIN_GROUP_ERRORCODE = 'E_GROUP_MEMBER_ALREADY'
export const CREATE_ERROR_TYPE = ['E_OZABOOST_GROUP_LIMIT_EXHAUSTED', 'E_GROUP_LIMIT_REACHED']

export const NOT_ELIGIBLE = 'E_OZABOOST_INVALID_SEGMENT'

/** The message for each reason why the bank refuses a new member. */
export const JOIN_ERROR_TYPE: Record<string, { message: string; isLong?: boolean }> = {
  INVALID_CODE: { message: 'invalide_code' },
  E_GROUP_CODE_INVALID: { message: 'invalide_code' },
  E_GROUP_NOT_FOUND: { message: 'invalide_code' },
  E_GROUP_LIMIT_REACHED: { message: 'groupFullMember', isLong: true },
  E_OZABOOST_MEMOBER_LIMIT_EXHAUSTED: { message: 'groupFullDeposit', isLong: true },
  E_OZABOOST_GROUP_LIMIT_EXHAUSTED: { message: 'groupLimitExhausted' },
  E_GROUP_EXPIRED: { message: 'groupExpired', isLong: true },
  E_GROUP_DISSOLVED: { message: 'groupExpired', isLong: true },
  [NOT_ELIGIBLE]: { message: 'notEligible' },
}

export function joinErrorOf(errorType = 'INVALID_CODE', mayCreate = true) {
  const error = JOIN_ERROR_TYPE[errorType] ?? { message: 'invalide_code' }
  if (errorType === 'INVALID_CODE')
    return { ...error, footer: 'footer1', next: ROUTE_BOOST_REFERRALCODE_SCREEN } as const
  if (errorType === NOT_ELIGIBLE) return { ...error, footer: 'footer1', next: ROUTE_DASHBOARD } as const
  if (!mayCreate) return { ...error, footer: 'footer1', next: ROUTE_BOOST_DASHBOARD_VIEW } as const
  return { ...error, footer: 'footer2', next: ROUTE_BOOST_GROUP_CREATION } as const
}
