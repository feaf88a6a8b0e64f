import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'

export type RegisteredDevice = { deviceId?: string; deviceName?: string; registeredOn?: string }

export const fetchRegisteredDevices = defineRead<void, RegisteredDevice[]>(
  'FETCH_REGISTERED_DEVICES',
  () => get(Endpoints.GET_REGISTRED_DEVICES),
  { types: { request: 'FETCH_REGISTERED_DEVICES', clear: 'CLEAR_REGISTERED_DEVICES' } },
)

export const unregisterDevice = defineOrder<{ deviceId: string; identifier: string }, { success: true }>(
  'UNREGISTER_DEVICE',
  (device) => post(Endpoints.UNREGISTER_DEVICE, device),
  { types: { request: 'UNREGISTER_DEVICE' }, response: () => ({ success: true }), refreshes: [fetchRegisteredDevices] },
)

export const manageDevicesReducer = combineReducers({
  registeredDevices: fetchRegisteredDevices.reducer,
  unregister: unregisterDevice.reducer,
})
