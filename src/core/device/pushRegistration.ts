import { Platform } from 'react-native'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { getUniqueId } from './deviceInfo'

/**
 * Registers the phone's push token with the bank. It isn't an order, because the newest token must be sent even while
 * an older one is pending. It is sent automatically, so the customer sees no error.
 */
export const register = defineRead<string | undefined>(
  'NOTIFICATION_REGISTER',
  async (deviceToken = '') =>
    post(Endpoints.REGISTER_NOTIFICATION, {
      deviceToken,
      deviceInfo: Platform.OS.toUpperCase(),
      deviceId: await getUniqueId(),
    }),
  { types: { request: 'NOTIFICATION_REGISTER' }, whole: true, handleInlineError: true },
)
export const { request: registerForNotification, failure: registerFailed } = register

export const deregisterNotification = defineOrder(
  'NOTIFICATION_DEREGISTER',
  () => ({ method: 'PUT', url: Endpoints.DEREGISTER_NOTIFICATION }),
  { types: { request: 'NOTIFICATION_DEREGISTER' }, whole: true },
)

/** Starts listening for the token that iOS reports after the customer has allowed notifications. */
export const listenPushRegistration = defineAction('LISTEN_PUSH_REGISTRATION')

/** Whether the bank may send this phone notifications. */
export const Notification = combineReducers({ register: register.reducer, deRegister: deregisterNotification.reducer })
