import { combineReducers, type UnknownAction } from 'redux'
import { defineAction, requestFamily } from './requestState'

/** Registering a wrist watch for the customer's balances. */
export const watchRegistration = requestFamily<Record<string, unknown>, unknown>('REGISTER_WATCH', {
  request: 'REGISTER_WATCH',
})
export const {
  request: registerWatch,
  success: registerWatchSuccess,
  failure: registerWatchFailure,
  clear: registerWatchClear,
} = watchRegistration

type WatchRegistration = { watchRegistered: boolean; watchDeviceId: string }

export const setWatchRegistrationState = defineAction<Partial<WatchRegistration>>('SET_WATCH_REGISTRATION_STATE')
export const clearWatchRegistrationState = defineAction('CLEAR_WATCH_REGISTRATION_STATE')

const unregistered: WatchRegistration = { watchRegistered: false, watchDeviceId: '' }

function registrationStatus(state = unregistered, action: UnknownAction): WatchRegistration {
  if (setWatchRegistrationState.match(action)) return { ...state, ...action.payload }
  return clearWatchRegistrationState.match(action) ? unregistered : state
}

export const watchReducer = combineReducers({ register: watchRegistration.reducer, registrationStatus })
