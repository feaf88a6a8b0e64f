import { combineReducers } from 'redux'
import { defineAction, requestFamily } from '@/core/state/requestState'

const NOTIFICATION_REGISTER = 'NOTIFICATION_REGISTER'
const NOTIFICATION_DEREGISTER = 'NOTIFICATION_DEREGISTER'

/** The push token that the bank is to send to. */
export const register = requestFamily<string | undefined>(NOTIFICATION_REGISTER, { request: NOTIFICATION_REGISTER })
export const deRegister = requestFamily(NOTIFICATION_DEREGISTER, { request: NOTIFICATION_DEREGISTER })

export const {
  request: registerForNotification,
  success: registerNotificationSuccess,
  failure: registerNotificationFailed,
  clear: registerNotificationClear,
} = register
export const {
  request: deregisterNotification,
  success: deregisterNotificationSuccess,
  failure: deregisterNotificationFailed,
  clear: deregisterNotificationClear,
} = deRegister

/** Starts listening for the token that an iPhone reports once its owner allowed notifications. */
export const listenPushRegistration = defineAction('LISTEN_PUSH_REGISTRATION')

/** Whether the bank may send this phone notifications. */
export const Notification = combineReducers({ register: register.reducer, deRegister: deRegister.reducer })
