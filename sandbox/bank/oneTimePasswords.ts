import { randomUUID } from 'node:crypto'
import { refuse } from './refusal'

/** Always the same, so that scripts and people need not look it up. Any other code is a wrong one. */
export const CODE = '123456'
const LIFETIME = 5 * 60_000
const ATTEMPTS = 3
const SENDINGS = 20
const BLOCKED_FOR = 30 * 60_000

/** What the message with a code says of the order that it confirms. */
type Told = { amount?: number; currency?: string; payee?: string }
/** What an order is for whose message has to say so; its payee has several names. */
export type Ordered = { amount?: number; currency?: string; payee?: (string | undefined)[] }

type Sent = { challengeToken: string; to: string; purpose: string; told: Told; at: number; attemptsLeft: number }
type Reason = 'WRONG' | 'EXPIRED' | 'EXHAUSTED' | 'UNKNOWN' | 'TOO_MANY'
type Moment = keyof typeof codes

/** The codes by which each journey knows what went wrong. */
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

/** A code confirms only what its message has said, and an order that has to be told only by such a message. */
function isFor({ told }: Sent, { amount, currency, payee = [] }: Ordered) {
  const names = payee.filter(Boolean)
  const isPayee = names.length ? names.includes(told.payee) : !told.payee
  return told.amount === amount && told.currency === currency && isPayee
}

/** The one-time passwords that the bank has sent and still waits for. */
export function oneTimePasswords(clock: () => number) {
  const waiting = new Map<string, Sent>()
  const sendings = new Map<string, number[]>()
  let latest: Sent | undefined

  return {
    /** The code sent last, for the control page. */
    get latest() {
      return latest && { code: CODE, to: latest.to, purpose: latest.purpose, at: latest.at }
    },

    /** Sends a code to a phone or an address. The app returns the token with the code, as `challengeToken`. */
    send(to: string, purpose = '', moment: Moment = 'AFTER_SIGN_IN', told: Told = {}) {
      const at = clock()
      const before = (sendings.get(to) ?? []).filter((time) => at - time < BLOCKED_FOR)
      if (before.length >= SENDINGS)
        refuse(codes[moment].TOO_MANY, 'Too many one-time passwords were asked for.', {
          minutesToUnblockUser: Math.ceil((before[0]! + BLOCKED_FOR - at) / 60_000),
        })
      sendings.set(to, [...before, at])
      latest = { challengeToken: randomUUID(), to, purpose, told, at, attemptsLeft: ATTEMPTS }
      waiting.set(latest.challengeToken, latest)
      return { challengeToken: latest.challengeToken }
    },

    /** Accepts the right code once; everything else ends in the error code that the app expects at that moment. */
    check(challengeToken: string, code: string, moment: Moment = 'AFTER_SIGN_IN', order: Ordered = {}) {
      const sent = waiting.get(challengeToken)
      const no = (reason: Reason, message: string) =>
        refuse(codes[moment][reason], message, { numberOfRemainingAttempts: sent?.attemptsLeft ?? 0 })
      if (!sent || !isFor(sent, order)) return no('UNKNOWN', 'No one-time password was sent for this.')
      if (clock() - sent.at > LIFETIME) return no('EXPIRED', 'The one-time password has expired.')
      if (code !== CODE) {
        sent.attemptsLeft -= 1
        if (sent.attemptsLeft > 0) return no('WRONG', 'The one-time password is wrong.')
        waiting.delete(challengeToken)
        return no('EXHAUSTED', 'The one-time password was entered wrongly too often.')
      }
      waiting.delete(challengeToken)
      sendings.delete(sent.to)
    },
  }
}
