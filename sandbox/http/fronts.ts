import type { IncomingHttpHeaders } from 'node:http'
import loadSettings from '../../settings/load'
import type { Applicant, Bank, Session } from '../bank/Bank'
import { Decline, Refusal } from '../bank/refusal'

const settings = loadSettings()
/** The channel names that identify the bank's two apps. */
const channels = new RegExp(`^(${settings.MOB_CHANNEL_NAME}|${loadSettings({ APP_ID: 'OZA' }).MOB_CHANNEL_NAME})$`)

type Caller = { session?: Session; applicant: Applicant; headers?: Record<string, string> }

type Front = {
  base: string
  /** Returns the sender of these headers. Refuses a request without the headers of its client. */
  identify: (bank: Bank, headers: IncomingHttpHeaders) => Caller
  /** The body with which this back end reports a failure; the HTTP status is 200. */
  failure: (refusal: Refusal) => Record<string, unknown>
}

const failWith = (status: number, errorCode: string, message: string) => {
  throw new Refusal(errorCode, message, {}, status)
}
function requireHeader(headers: IncomingHttpHeaders, name: string, value: string | RegExp) {
  const actual = String(headers[name] ?? '')
  const isRight = typeof value === 'string' ? actual === value : value.test(actual)
  if (!isRight) failWith(400, 'WRONG_HEADER', `The header ${name} is missing or wrong.`)
}

const inData = ({ errorCode, message, more }: Refusal) => ({
  status: 'error',
  data: { errorId: errorCode, errorMessage: message, ...more },
})
const coded = (refusal: Refusal) =>
  refusal instanceof Decline
    ? inData(refusal)
    : { errorCode: refusal.errorCode, message: refusal.message, ...refusal.more }

function identifyGatewayCaller(bank: Bank, headers: IncomingHttpHeaders): Caller {
  requireHeader(headers, 'x-correlation-id', /^\d+$/)
  requireHeader(headers, 'x-mob-channel-name', channels)
  const token = headers['x-auth-token']
  if (!token) return { applicant: { token: '' } }
  const session = bank.session(String(token), headers.authorization)
  if (!session) return failWith(401, 'SESSION_ENDED', 'The session has ended.')
  return { session, applicant: bank.applicantOf(session.customer) }
}

const identifyByChannel = (channel: string) => (bank: Bank, headers: IncomingHttpHeaders) => {
  requireHeader(headers, 'x-correlation-id', /^\d+$/)
  requireHeader(headers, 'x-channelid', channel)
  const token = String(headers['x-casa-auth-token'] ?? '')
  const isFirst = token === settings.DEFAULT_CASA_AUTH_TOKEN
  const applicant = bank.applicant(token)
  // a token that this bank never issued
  if (!isFirst && applicant.token !== token) failWith(401, 'SESSION_ENDED', 'The application has expired.')
  return { applicant, headers: { 'x-casa-auth-token': applicant.token } }
}

/** The bank's four back ends, by their base paths; longer paths come before their prefixes. */
export const fronts: Front[] = [
  { base: '/gateway', identify: identifyGatewayCaller, failure: coded },
  {
    base: '/onboarding/api/loans-facade',
    identify: (bank, headers) => {
      requireHeader(headers, 'x-correlation-id', /^\d+$/)
      requireHeader(headers, 'x-mob-channel-name', channels)
      return { applicant: bank.applicant(headers.authorization?.replace('Bearer ', '')) }
    },
    // the callers for its one-time passwords read the code in `data`, its other callers at the top level
    failure: (refusal) => ({ ...inData(refusal), ...coded(refusal) }),
  },
  {
    base: '/onboarding',
    identify: identifyByChannel('VELMORA_MOBILE'),
    failure: (refusal) => ({ hasError: true, ...inData(refusal) }),
  },
  // Not the bank's own: the wallet's provider, which identifies its callers by the token in their requests.
  { base: '/vevo', identify: () => ({ applicant: { token: '' } }), failure: coded },
  // Not the bank's own either: the partner bank in India, whose video page reports that a call has ended.
  { base: '/partner', identify: () => ({ applicant: { token: '' } }), failure: coded },
  { base: '/identity', identify: identifyByChannel(settings.CHANNEL_ID!), failure: coded },
]
