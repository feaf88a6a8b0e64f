import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'

export const commOptions = ['email', 'sms', 'phoneCall'] as const
export type Channel = (typeof commOptions)[number]
export type Channels = Partial<Record<Channel, boolean>>

export const commViewTypes = { POP_UP_SMSONLY: 0, POP_UP_ALL_OPTIONS: 1 } as const

/** `popUp` is only set if the customer hasn't chosen yet. */
export type CommPreferences = { channels?: Channels; popUp?: (typeof commViewTypes)[keyof typeof commViewTypes] }

// The page and the pop-up use the same endpoints, but separate actions, so that neither cancels the other's requests.
const load = () => get(Endpoints.GET_COMM_PREFERENCE)
const save = (channels: Channels) => post(Endpoints.SAVE_COMM_PREFERENCE, { channels })

export const getComms = defineRead<void, CommPreferences>('COMM_PREFERENCE_GET', load, { needsData: false })
const saving = { whole: true, needsBody: true, refreshes: [getComms] }
export const saveComms = defineOrder('COMM_PREFERENCE_SAVE', save, saving)
export const getCommsOnDash = defineRead<void, CommPreferences>('DASH_COMM_PREFERENCE_GET', load, { lasts: true })
export const saveCommsOnDash = defineOrder('DASH_COMM_PREFERENCE_SAVE', save, saving)

export const communicationReducer = combineReducers({
  get: getComms.reducer,
  save: saveComms.reducer,
  getOnDashboard: getCommsOnDash.reducer,
  saveOnDashboard: saveCommsOnDash.reducer,
})
