import { buildConfig } from '@/core/config/buildConfig'
import { ClientType } from './clientType'

export type HeaderSet = Record<string, string>

/** The part of a response that may contain tokens. */
type Answer = { headers?: Record<string, unknown>; data?: unknown }

export const X_AUTH_TOKEN = 'x-auth-token'
export const AUTHORISATION = 'authorization'
/** The chatbot's names for the session's fields. */
export const X_AUTH = 'xauth'
export const PREFERED_LANGUAGE = 'preferred_language'
export const LOGIN_ID = 'login_id'

const CASA_TOKEN = 'x-casa-auth-token'

/** The session tokens by service family. They are in memory only, so a restart clears them. */
const authTokenStore: Record<'auth' | 'casaAuth' | 'efrAuth' | 'loanAuth', HeaderSet> = {
  auth: {},
  casaAuth: {},
  efrAuth: {},
  loanAuth: {},
}

function capture(set: keyof typeof authTokenStore, name: string, value: unknown) {
  if (value && typeof value === 'string') authTokenStore[set] = { ...authTokenStore[set], [name]: value }
}

export function setToken({ headers }: Answer) {
  capture('auth', X_AUTH_TOKEN, headers?.[X_AUTH_TOKEN])
  capture('auth', AUTHORISATION, headers?.[AUTHORISATION])
}
export const setCasaToken = ({ headers }: Answer) => capture('casaAuth', CASA_TOKEN, headers?.[CASA_TOKEN])
export const setEfrToken = ({ headers }: Answer) => capture('efrAuth', CASA_TOKEN, headers?.[CASA_TOKEN])
export function setLoansToken({ data: body }: Answer) {
  const data = (body as { data?: { token?: unknown } } | null | undefined)?.data
  if (!data?.token) return
  capture('loanAuth', AUTHORISATION, `Bearer ${data.token}`)
  // The rest of the response is stored.
  delete data.token
}

/** Whether a customer is signed in. */
export const isLoggedIn = () => Object.keys(authTokenStore.auth).length > 0

let endedSessions = 0
let endedApplications = 0

/**
 * Call this when a request is sent. The returned function reports later whether its session has ended, by a sign-out or
 * by the end of an application. The gateway has no session for applicants.
 */
export function followSession(clientType: ClientType = ClientType.VOL) {
  // An identity check may go on after a sign-out.
  if (isLoggedIn() && clientType !== ClientType.EFR) {
    const before = endedSessions
    return () => endedSessions !== before
  }
  const before = endedApplications
  return () => clientType !== ClientType.VOL && endedApplications !== before
}

/** Ends the session. An identity check may go on after it, so its token stays. */
export function clearAuth() {
  endedSessions += 1
  Object.assign(authTokenStore, { auth: {}, casaAuth: {}, loanAuth: {} })
}

/** Clears the tokens of an application for an account or a loan. */
export function endApplication() {
  endedApplications += 1
  Object.assign(authTokenStore, { casaAuth: {}, efrAuth: {}, loanAuth: {} })
}

const gatewayHeaders = (tokens: HeaderSet): HeaderSet => ({
  'X-CORRELATION-ID': String(Date.now()),
  'X-MOB-CHANNEL-NAME': buildConfig.MOB_CHANNEL_NAME,
  ...tokens,
})
/** These services accept the build's token until they have issued their own. */
const onboardingHeaders = (channel: string, tokens: HeaderSet): HeaderSet => ({
  'x-channelid': channel,
  [CASA_TOKEN]: buildConfig.DEFAULT_CASA_AUTH_TOKEN,
  ...tokens,
})

/** Whether an applicant has authenticated with a back end. */
export const isApplying = () =>
  [authTokenStore.casaAuth, authTokenStore.efrAuth, authTokenStore.loanAuth].some((set) => Object.keys(set).length > 0)

/** The headers that identify the app and its session to a back end. */
export function getHeader(clientType: ClientType): HeaderSet {
  const { auth, casaAuth, efrAuth, loanAuth } = authTokenStore
  switch (clientType) {
    case ClientType.VOL:
      return gatewayHeaders(auth)
    case ClientType.LOANS:
      return gatewayHeaders(isLoggedIn() ? auth : loanAuth)
    case ClientType.EFR:
      return onboardingHeaders(buildConfig.CHANNEL_ID, efrAuth)
    default:
      return onboardingHeaders('VELMORA_MOBILE', casaAuth)
  }
}
