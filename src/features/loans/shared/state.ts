import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { type LoanProductType, PRODUCT_TYPE } from './loansEnums'
import { client, withData } from './requests'

type CancelReason = { code?: string; description?: string }

export const getCancelReasons = defineRead<string, { reasons?: CancelReason[] }>(
  'GET_CANCEL_REASONS',
  (screenName) => get(fillPath(Endpoints.GET_CANCEL_REASONS_OPTIONS, { screenName })),
  withData,
)
export const submitCancelFeedback = defineOrder<{ screenName: string; reason: string }>(
  'SUBMIT_CANCEL_FEEDBACK',
  (feedback) => post(Endpoints.POST_CANCEL_FEEDBACK, feedback),
  { client, handleInlineError: true },
)

export const clearPersonalLoanJourney = defineAction('CLEAR_PERSONAL_LOAN_STATE')
export const mappedScreenName = defineAction<string>('SET_SCREEN_NAME')
export const setJourneyType = defineAction<string>('SET_LOANS_JOURNEY_TYPE')
export const setDndCheck = defineAction<boolean>('SET_DND_CHECK')
export const setCustomerType = defineAction<string>('SET_CUSTOMER_TYPE')
export const setProductType = defineAction<LoanProductType>('SET_PRODUCT_TYPE')
export const setUuid = defineAction<string>('SET_UUID')

const initial = {
  /** The current screen, which determines the reasons for leaving. */
  screenName: '',
  journeyType: '',
  customerType: '',
  /** True if the applicant doesn't want offers by phone or message. */
  dndCheck: false,
  productType: PRODUCT_TYPE.CONVENTIONAL as LoanProductType,
  /** Identifies the application of a new applicant. */
  uuid: '',
}

export function sharedReducer(state = initial, action: UnknownAction): typeof initial {
  if (mappedScreenName.match(action)) return { ...state, screenName: action.payload }
  if (submitCancelFeedback.request.match(action)) return { ...state, screenName: '' }
  if (setJourneyType.match(action)) return { ...state, journeyType: action.payload }
  if (setDndCheck.match(action)) return { ...state, dndCheck: action.payload }
  if (setCustomerType.match(action)) return { ...state, customerType: action.payload }
  if (setProductType.match(action)) return { ...state, productType: action.payload }
  return setUuid.match(action) ? { ...state, uuid: action.payload } : state
}
