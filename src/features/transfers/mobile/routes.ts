import type { Summary } from '@/core/journey/summary'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { Bank, M2MOrder, NumberDetails, Registration } from './state'

/** The account whose page the customer came from. It is preselected. */
type From = { from?: string }

/** Transfers to mobile numbers, and the registration of the customer's own number. */
export const m2mRoutes = journey('signedIn', () => import('./M2MStack'), {
  [names.NAVIGATOR_M2M_FIRST_TIME]: names.ROUTE_M2M_REGISTRATION_INRO,
  [names.ROUTE_M2M_REGISTRATION_INRO]: screen({ entry: true, needs: ActionKeys.MONEYTRANSFER_M2M_VIEW }),
  [names.ROUTE_M2M_REGISTRATION_FORM]: screen<{
    autoPopulate?: boolean
    editConfig?: Registration
    fromSettings?: boolean
  }>(),
  [names.ROUTE_M2M_WELCOME_SCREEN]: screen(),
  [names.NAVIGATOR_M2M_AFTER_REGISTRATION]: names.ROUTE_M2M_GENERATION_TRANSACTION_LIST,
  [names.ROUTE_M2M_GENERATION_TRANSACTION_LIST]: screen<From>({
    entry: true,
    needs: ActionKeys.MONEYTRANSFER_M2M_VIEW,
    hub: true,
  }),
  [names.ROUTE_M2M_GENERATION_ENTER_MOBILE]: screen<From>(),
  [names.ROUTE_M2M_REQUEST_GENERATION_AMOUNT]: screen<
    From & { benMobileNo: string; benName: string; details: NumberDetails }
  >(),
  [names.ROUTE_M2M_REQUEST_GENERATION_SUCCESS]: screen<{ order: M2MOrder; summary: Summary }>(),
  [names.ROUTE_M2M_SETTINGS]: screen({ hub: true }),
  [names.ROUTE_M2M_SETTINGS_EDIT]: screen<{ registration: Registration }>(),
})

/** Links a mobile number to an account at another bank, for people without an account here. */
export const m2mReceivingRoutes = journey('beforeSignIn', () => import('./M2MReceivingStack'), {
  [names.ROUTE_M2M_RECEIVING_NEW_REGISTRATION]: screen({ entry: true, needs: null }),
  [names.ROUTE_M2M_RECEIVING_BANK_FORM]: screen<{ mobileNumber: string }>(),
  [names.ROUTE_M2M_RECEIVING_REGISTRATION_SUCCESS]: screen(),
})

export const bankListRoutes = journey('always', () => import('./BankListStack'), {
  [names.ROUTE_BANK_LIST]: screen<{
    onSelect: (bank: Bank) => void
    isSignedIn?: boolean
    otherBanksOnly?: boolean
    pageTitle?: string
  }>({ shared: true }),
})
