import type { IncomingHttpHeaders } from 'node:http'
import loadSettings from '../../settings/load'
import type { Applicant, Bank, Session } from '../bank/Bank'
import { Decline, Refusal } from '../bank/refusal'

const settings = loadSettings()
/** The bank has two apps, and tells them apart by this. */
const channels = new RegExp(`^(${settings.MOB_CHANNEL_NAME}|${loadSettings({ APP_ID: 'OZA' }).MOB_CHANNEL_NAME})$`)

type Caller = { session?: Session; applicant: Applicant; headers?: Record<string, string> }

type Front = {
  base: string
  /** Who sent these headers; a request without the headers of its client is refused. */
  know: (bank: Bank, headers: IncomingHttpHeaders) => Caller
  /** How this back end reports a failure in an answer with status 200. */
  failure: (refusal: Refusal) => Record<string, unknown>
}

const refused = (status: number, errorCode: string, message: string) => {
  throw new Refusal(errorCode, message, {}, status)
}
function demand(headers: IncomingHttpHeaders, name: string, value: string | RegExp) {
  const given = String(headers[name] ?? '')
  const isRight = typeof value === 'string' ? given === value : value.test(given)
  if (!isRight) refused(400, 'WRONG_HEADER', `The header ${name} is missing or wrong.`)
}

const inData = ({ errorCode, message, more }: Refusal) => ({
  status: 'error',
  data: { errorId: errorCode, errorMessage: message, ...more },
})
const coded = (refusal: Refusal) =>
  refusal instanceof Decline
    ? inData(refusal)
    : { errorCode: refusal.errorCode, message: refusal.message, ...refusal.more }

function knowByGateway(bank: Bank, headers: IncomingHttpHeaders): Caller {
  demand(headers, 'x-correlation-id', /^\d+$/)
  demand(headers, 'x-mob-channel-name', channels)
  const token = headers['x-auth-token']
  if (!token) return { applicant: { token: '' } }
  const session = bank.session(String(token), headers.authorization)
  if (!session) return refused(401, 'SESSION_ENDED', 'The session has ended.')
  return { session, applicant: bank.applicantOf(session.customer) }
}

const knowByChannel = (channel: string) => (bank: Bank, headers: IncomingHttpHeaders) => {
  demand(headers, 'x-correlation-id', /^\d+$/)
  demand(headers, 'x-channelid', channel)
  const token = String(headers['x-casa-auth-token'] ?? '')
  const isFirst = token === settings.DEFAULT_CASA_AUTH_TOKEN
  const applicant = bank.applicant(token)
  // a token that this bank never gave out
  if (!isFirst && applicant.token !== token) refused(401, 'SESSION_ENDED', 'The application has expired.')
  return { applicant, headers: { 'x-casa-auth-token': applicant.token } }
}

/** The bank's four back ends, by the address under which each is found; the longer address first. */
export const fronts: Front[] = [
  { base: '/gateway', know: knowByGateway, failure: coded },
  {
    base: '/onboarding/api/loans-facade',
    know: (bank, headers) => {
      demand(headers, 'x-correlation-id', /^\d+$/)
      demand(headers, 'x-mob-channel-name', channels)
      return { applicant: bank.applicant(headers.authorization?.replace('Bearer ', '')) }
    },
    // its one-time passwords read the code inside, its other callers on top
    failure: (refusal) => ({ ...inData(refusal), ...coded(refusal) }),
  },
  {
    base: '/onboarding',
    know: knowByChannel('VELMORA_MOBILE'),
    failure: (refusal) => ({ hasError: true, ...inData(refusal) }),
  },
  // Not the bank's: the wallet's provider, who knows its callers by the token in their requests.
  { base: '/vevo', know: () => ({ applicant: { token: '' } }), failure: coded },
  // Nor this: the partner bank in India, whose video page tells that a call has ended.
  { base: '/partner', know: () => ({ applicant: { token: '' } }), failure: coded },
  { base: '/identity', know: knowByChannel(settings.CHANNEL_ID!), failure: coded },
]
