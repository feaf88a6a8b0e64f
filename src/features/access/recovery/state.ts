import { requestFamily } from '@/core/state/requestState'

export const passwordReset = requestFamily<{ identifier: string; password: string }, unknown>('RESET_PASSWORD', {
  request: 'RESET_PASSWORD',
})
export const {
  request: resetPassword,
  success: resetPasswordSuccess,
  failure: resetPasswordFailure,
  clear: resetPasswordClear,
} = passwordReset

/** `keyCred` is the new password. */
type TemporaryReplacement = { username: string; keyCred: string; tncVersion: string }

export const temporaryReplacement = requestFamily<TemporaryReplacement, unknown>('RESET_PASSWORD_TEMP', {
  request: 'RESET_TEMP_PASSWORD',
})
export const {
  request: resetTempPassword,
  success: resetTempPasswordSuccess,
  failure: resetTempPasswordFailure,
  clear: resetTempPasswordClear,
} = temporaryReplacement

export const usernameRetrieval = requestFamily<{ identifier: string }, { status?: string }>('USERNAME_RETRIEVAL')
export const {
  request: retrievalUsername,
  success: retrievalUsernameSuccess,
  failure: retrievalUsernameFailure,
  clear: retrievalUsernameClear,
} = usernameRetrieval
