import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Coupon } from './state'

export const birthdayRoutes = journey('signedIn', () => import('./BirthdayProgramStack'), {
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_STACK]: names.ROUTE_OZA_BIRTHDAY_PROGRAM_WELCOME,
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_WELCOME]: screen({ entry: true, needs: null }),
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_CANDLE_BLOW]: screen(),
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_GET_CODE]: screen<{ coupon: Coupon }>(),
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_FINAL_SURPRISE]: screen(),
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_LAST_SCREEN]: screen<{ gift?: string; drawDate?: string }>(),
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN]: screen<{ onPress?: () => void; errorCode?: string | null }>(),
  [names.ROUTE_OZA_BIRTHDAY_PROGRAM_ONE_SURPRISE_LEFT]: screen(),
})
