import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { fetchPreAuth } from '@/core/session/preAuth'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { encryptPassword, noKeys } from '../registration/encryptPassword'

export const passwordReset = defineOrder<{ identifier: string; password: string }, { data?: { notActive?: boolean } }>(
  'RESET_PASSWORD',
  async ({ identifier, password }) =>
    post(Endpoints.RESET_PW__USERNAME, { identifier, ...(await encryptPassword(password)) }),
  { types: { request: 'RESET_PASSWORD' }, whole: true, needsStatus: true },
)

/** `keyCred` is the new password. */
type TemporaryReplacement = { username: string; keyCred: string; tncVersion: string }

export const temporaryReplacement = defineOrder<TemporaryReplacement, unknown>(
  'RESET_PASSWORD_TEMP',
  async ({ username, keyCred, tncVersion }) =>
    post(Endpoints.RESET_TEMP_PW_USERNAME, {
      newUsername: username,
      ...(await encryptPassword(keyCred)),
      ...(tncVersion && { acceptedTnC: tncVersion }),
    }),
  { types: { request: 'RESET_TEMP_PASSWORD' }, whole: true, needsStatus: true },
)

export const usernameRetrieval = defineRead<{ identifier: string }, { status?: string; data?: { errorCode?: string } }>(
  'USERNAME_RETRIEVAL',
  ({ identifier }) => post(Endpoints.RETRIEVE_USERNAME, { identifier }),
  { whole: true, lasts: true },
)

/** Changes made while signed in. A one-time password confirms both. */
export const usernameChange = defineOrder<{ newUsername: string }>('CHANGE_USERNAME', (change) =>
  post(Endpoints.RESET_USERNAME_ENDPOINT, change),
)

export const passwordChange = defineOrder<{ current: string; password: string }>(
  'CHANGE_PASSWORD',
  async ({ current, password }) => {
    const { data: keys } = await fetchPreAuth({ payload: { type: '1FA' } })
    const { encryptNewAndOldPassword } = await import('./encryptNewAndOldPassword')
    const { encPassword, challengeToken } = encryptNewAndOldPassword(password, current, keys.data)
    if (!encPassword) throw noKeys()
    return post(Endpoints.CHANGE_PASSWORD, { newEncPassword: encPassword, challengeToken })
  },
)
