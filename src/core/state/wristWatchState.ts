import type { UnknownAction } from 'redux'
import { defineAction } from '@/core/state/requestState'
import { combineReducers } from './combineReducers'

/** `owner` is the hashed number of the watch's customer. Others on this phone may register the watch again. */
type WatchRegistration = { watchRegistered: boolean; watchDeviceId: string; owner: string }

export const setWatchRegistrationStatus = defineAction<Partial<WatchRegistration>>('SET_WATCH_REGISTRATION_STATE')
export const clearWatchRegistrationStatus = defineAction('CLEAR_WATCH_REGISTRATION_STATE')

const unregistered: WatchRegistration = { watchRegistered: false, watchDeviceId: '', owner: '' }

function registrationStatus(state = unregistered, action: UnknownAction): WatchRegistration {
  if (setWatchRegistrationStatus.match(action)) return { ...state, ...action.payload }
  return clearWatchRegistrationStatus.match(action) ? unregistered : state
}

/** Persisted, so it has no state for the pending registration: after a restart that would stay pending. */
export const watchReducer = combineReducers({ registrationStatus })
