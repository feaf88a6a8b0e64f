import type { UnknownAction } from 'redux'
import { defineAction } from '@/core/state/requestState'
import { combineReducers } from './combineReducers'

/** `owner` is the hashed number of the customer whom the watch serves: others on this phone may register it anew. */
type WatchRegistration = { watchRegistered: boolean; watchDeviceId: string; owner: string }

export const setWatchRegistrationStatus = defineAction<Partial<WatchRegistration>>('SET_WATCH_REGISTRATION_STATE')
export const clearWatchRegistrationStatus = defineAction('CLEAR_WATCH_REGISTRATION_STATE')

const unregistered: WatchRegistration = { watchRegistered: false, watchDeviceId: '', owner: '' }

function registrationStatus(state = unregistered, action: UnknownAction): WatchRegistration {
  if (setWatchRegistrationStatus.match(action)) return { ...state, ...action.payload }
  return clearWatchRegistrationStatus.match(action) ? unregistered : state
}

/** It is stored, so the request that registers a watch keeps no state here: after a restart nothing would end it. */
export const watchReducer = combineReducers({ registrationStatus })
