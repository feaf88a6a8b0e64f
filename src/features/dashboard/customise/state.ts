import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'

/** Widgets are identified by their titles. */
export type InitialWidgets = { fixed: string[]; available: string[] }

const start = (type: string) => defineAction(type)
/** These actions have `widgets` and `error` fields instead of a payload. */
const withWidgets = <Widgets>(type: string) =>
  Object.assign((widgets: Widgets) => ({ type, widgets }), {
    type,
    match: (action: UnknownAction): action is { type: string; widgets: Widgets } => action.type === type,
  })
const withError = (type: string) =>
  Object.assign((error: unknown) => ({ type, error }), {
    type,
    match: (action: UnknownAction): action is { type: string; error: unknown } => action.type === type,
  })

export const requestCustDashAll = start('REQUEST_CUST_DASH_ALL')
export const requestCustDash = start('REQUEST_CUST_DASH')
export const requestCustDashSuccess = withWidgets<InitialWidgets>('REQUEST_CUST_DASH_SUCCESS')
export const requestCustDashFailure = withError('REQUEST_CUST_DASH_FAILURE')
export const requestCustDashPersonalized = start('REQUEST_CUST_DASH_PERSONALIZED')
export const requestCustDashPersonalizedSuccess = withWidgets<string[]>('REQUEST_CUST_DASH_PERSONALIZED_SUCCESS')
export const requestCustDashPersonalizedFailure = withError('REQUEST_CUST_DASH_PERSONALIZED_FAILURE')

/** Stores the customer's complete list. The response is the stored list. */
export const updateCustDashPersonalized = defineOrder<string[], string[]>(
  'UPDATE_CUST_DASH_PERSONALIZED',
  (widgets) => ({ method: 'PUT', url: Endpoints.CUSTOMIZE_DASHBOARD_PERSONALIZED_ENDPOINT, data: { widgets } }),
  {
    types: { request: 'UPDATE_CUST_DASH_PERSONALIZED' },
    response: (stored: unknown, sent) => (Array.isArray(stored) ? stored : sent),
  },
)

type WidgetLists<Widgets> = { error: unknown; isLoading: boolean; widgets: Widgets }

const noInitial: WidgetLists<InitialWidgets> = { error: null, isLoading: false, widgets: { fixed: [], available: [] } }
const noPersonalized: WidgetLists<string[]> = { error: null, isLoading: false, widgets: [] }

function initial(state = noInitial, action: UnknownAction): WidgetLists<InitialWidgets> {
  if (requestCustDashAll.match(action) || requestCustDash.match(action)) return { ...noInitial, isLoading: true }
  if (requestCustDashSuccess.match(action)) return { ...noInitial, widgets: action.widgets }
  if (requestCustDashFailure.match(action)) return { ...noInitial, error: action.error }
  return state
}

function personalized(state = noPersonalized, action: UnknownAction): WidgetLists<string[]> {
  // The list stays visible during a refetch, and after a failed change.
  if (requestCustDashAll.match(action) || updateCustDashPersonalized.request.match(action))
    return { ...state, isLoading: true }
  if (requestCustDashPersonalized.match(action)) return { ...noPersonalized, isLoading: true }
  if (requestCustDashPersonalizedSuccess.match(action)) return { ...noPersonalized, widgets: action.widgets }
  if (requestCustDashPersonalizedFailure.match(action)) return { ...state, isLoading: false, error: action.error }
  if (updateCustDashPersonalized.success.match(action)) return { ...noPersonalized, widgets: action.payload }
  if (updateCustDashPersonalized.failure.match(action)) return { ...state, isLoading: false, error: action.payload }
  return state
}

export const customizeReducer = combineReducers({ initial, personalized })
