import type { Summary } from '@/core/journey/summary'
import {
  NAVIGATOR_M2M_AFTER_REGISTRATION,
  NAVIGATOR_M2M_FIRST_TIME,
  ROUTE_BANK_LIST,
  ROUTE_M2M_GENERATION_ENTER_MOBILE,
  ROUTE_M2M_GENERATION_TRANSACTION_LIST,
  ROUTE_M2M_RECEIVING_BANK_FORM,
  ROUTE_M2M_RECEIVING_NEW_REGISTRATION,
  ROUTE_M2M_RECEIVING_REGISTRATION_SUCCESS,
  ROUTE_M2M_REGISTRATION_FORM,
  ROUTE_M2M_REGISTRATION_INRO,
  ROUTE_M2M_REQUEST_GENERATION_AMOUNT,
  ROUTE_M2M_REQUEST_GENERATION_SUCCESS,
  ROUTE_M2M_SETTINGS,
  ROUTE_M2M_SETTINGS_EDIT,
  ROUTE_M2M_WELCOME_SCREEN,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Bank, M2MOrder, NumberDetails, Registration } from './state'

/** Sending money to mobile numbers, and registering one's own. */
export const m2mRoutes = journey('signedIn', () => import('./M2MStack'), {
  [NAVIGATOR_M2M_FIRST_TIME]: ROUTE_M2M_REGISTRATION_INRO,
  [ROUTE_M2M_REGISTRATION_INRO]: screen({ entry: true }),
  [ROUTE_M2M_REGISTRATION_FORM]: screen<{
    autoPopulate?: boolean
    editConfig?: Registration
    fromSettings?: boolean
  }>(),
  [ROUTE_M2M_WELCOME_SCREEN]: screen(),
  [NAVIGATOR_M2M_AFTER_REGISTRATION]: ROUTE_M2M_GENERATION_TRANSACTION_LIST,
  [ROUTE_M2M_GENERATION_TRANSACTION_LIST]: screen({ entry: true, hub: true }),
  [ROUTE_M2M_GENERATION_ENTER_MOBILE]: screen(),
  [ROUTE_M2M_REQUEST_GENERATION_AMOUNT]: screen<{ benMobileNo: string; benName: string; details: NumberDetails }>(),
  [ROUTE_M2M_REQUEST_GENERATION_SUCCESS]: screen<{ order: M2MOrder; summary: Summary }>(),
  [ROUTE_M2M_SETTINGS]: screen({ hub: true }),
  [ROUTE_M2M_SETTINGS_EDIT]: screen<{ registration: Registration }>(),
})

/** Somebody without an account here ties a number to one at another bank. */
export const m2mReceivingRoutes = journey('beforeSignIn', () => import('./M2MReceivingStack'), {
  [ROUTE_M2M_RECEIVING_NEW_REGISTRATION]: screen({ entry: true }),
  [ROUTE_M2M_RECEIVING_BANK_FORM]: screen<{ mobileNumber: string }>(),
  [ROUTE_M2M_RECEIVING_REGISTRATION_SUCCESS]: screen(),
})

export const bankListRoutes = journey('always', () => import('./BankListStack'), {
  [ROUTE_BANK_LIST]: screen<{
    onSelect: (bank: Bank) => void
    isSignedIn?: boolean
    otherBanksOnly?: boolean
    pageTitle?: string
  }>({ shared: true }),
})
