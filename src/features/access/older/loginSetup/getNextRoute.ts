import {
  ROUTE_LOGIN_SETUP_PASSWORD,
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_NEW_OR_EXISTING_USER_SCREEN,
} from '@/core/navigation/routeNames'
import { Status } from './state'

const routes = {
  [Status.ACTIVE]: ROUTE_LOGIN_SETUP_PASSWORD,
  [Status.PRE_ACTIVE]: ROUTE_LOGIN_SETUP_USERNAME,
  [Status.NEED_SIGNUP]: ROUTE_NEW_OR_EXISTING_USER_SCREEN,
  [Status.NOT_FOUND]: ROUTE_NEW_OR_EXISTING_USER_SCREEN,
} as const

/** The next screen for a mobile number with this status. */
export const getNextRoute = (status: string) =>
  Object.hasOwn(routes, status) ? routes[status as keyof typeof routes] : undefined
