import { randomUUID } from 'node:crypto'
import { refuse } from './refusal'

/** Always the same, so that scripts and people needn't look it up. Any other code is wrong. */
export const CODE = '123456'
const LIFETIME = 5 * 60_000
const ATTEMPTS = 3
const SENDINGS = 20
const BLOCKED_FOR = 30 * 60_000

/** The details of the order in the message with its code. */
type Details = { amount?: number; currency?: string; payee?: string }
/** The details of an order that its message must contain; the payee may go by several names. */
export type Ordered = { amount?: number; currency?: string; payee?: (string | undefined)[] }

type Sent = { challengeToken: string; to: string; purpose: string; details: Details; at: number; attemptsLeft: number }
type Reason = 'WRONG' | 'EXPIRED' | 'EXHAUSTED' | 'UNKNOWN' | 'TOO_MANY'
type Journey = keyof typeof codes

/** The error codes, by journey. */
const codes = {
  BEFORE_SIGN_IN: {
    WRONG: 'CS-1023',
    EXPIRED: 'CS-1024',
    EXHAUSTED: 'CS-1022',
    UNKNOWN: 'CS-1024',
    TOO_MANY: 'GEN_OTP_USSM_104',
  },
  AFTER_SIGN_IN: {
    WRONG: 'VERIFY_OTP_10020',
    EXPIRED: 'CS-1024',
    EXHAUSTED: 'VERIFY_OTP_10403',
    UNKNOWN: 'VERIFY_OTP_4003',
    TOO_MANY: 'GEN_OTP_USSM_104',
  },
  ONBOARDING: {
    WRONG: 'INVALID_OTP',
    EXPIRED: 'E_EXPIRED_OTP',
    EXHAUSTED: 'E_MAX_LIMIT_OTP_ATTEMPT_EXCEEDED',
    UNKNOWN: 'INVALID_REQUEST',
    TOO_MANY: 'E_MAX_LIMIT_OTP_REGENERATE_EXCEEDED',
  },
  LOANS: {
    WRONG: 'INVALID_OTP',
    EXPIRED: 'E_EXPIRED_OTP',
    EXHAUSTED: 'MAX_LIMIT_OTP_ATTEMPT_EXCEEDED',
    UNKNOWN: 'INVALID_REQUEST',
    TOO_MANY: 'MAX_LIMIT_OTP_REGENERATE_EXCEEDED',
  },
} satisfies Record<string, Record<Reason, string>>

/**
 * A code confirms only the order that its message describes. An order with details is refused if the message had none.
 */
function isFor({ details }: Sent, { amount, currency, payee = [] }: Ordered) {
  const names = payee.filter(Boolean)
  const isPayee = names.length ? names.includes(details.payee) : !details.payee
  return details.amount === amount && details.currency === currency && isPayee
}

/** The one-time passwords that were sent and not used yet. */
export function oneTimePasswords(clock: () => number) {
  const waiting = new Map<string, Sent>()
  const sendings = new Map<string, number[]>()
  let latest: Sent | undefined

  return {
    /** The latest code, for the control page. */
    get latest() {
      return latest && { code: CODE, to: latest.to, purpose: latest.purpose, at: latest.at }
    },

    /**
     * Sends a code to a phone number or an email address. The app sends the token back with the code, as
     * `challengeToken`.
     */
    send(to: string, purpose = '', journey: Journey = 'AFTER_SIGN_IN', details: Details = {}) {
      const at = clock()
      const before = (sendings.get(to) ?? []).filter((time) => at - time < BLOCKED_FOR)
      if (before.length >= SENDINGS)
        refuse(codes[journey].TOO_MANY, 'Too many one-time passwords were asked for.', {
          minutesToUnblockUser: Math.ceil((before[0]! + BLOCKED_FOR - at) / 60_000),
        })
      sendings.set(to, [...before, at])
      latest = { challengeToken: randomUUID(), to, purpose, details, at, attemptsLeft: ATTEMPTS }
      waiting.set(latest.challengeToken, latest)
      return { challengeToken: latest.challengeToken }
    },

    /** Accepts the right code once; refuses anything else with the error code of the journey. */
    check(challengeToken: string, code: string, journey: Journey = 'AFTER_SIGN_IN', order: Ordered = {}) {
      const sent = waiting.get(challengeToken)
      const reject = (reason: Reason, message: string) =>
        refuse(codes[journey][reason], message, { numberOfRemainingAttempts: sent?.attemptsLeft ?? 0 })
      if (!sent || !isFor(sent, order)) return reject('UNKNOWN', 'No one-time password was sent for this.')
      if (clock() - sent.at > LIFETIME) return reject('EXPIRED', 'The one-time password has expired.')
      if (code !== CODE) {
        sent.attemptsLeft -= 1
        if (sent.attemptsLeft > 0) return reject('WRONG', 'The one-time password is wrong.')
        waiting.delete(challengeToken)
        return reject('EXHAUSTED', 'The one-time password was entered wrongly too often.')
      }
      waiting.delete(challengeToken)
      sendings.delete(sent.to)
    },
  }
}
