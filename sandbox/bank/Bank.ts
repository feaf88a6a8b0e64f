import { randomUUID } from 'node:crypto'
import { backOffice } from './backOffice'
import { calendar } from './calendar'
import { choose, press } from './controls'
import { exchange } from './currencies'
import { armedFailures, type Failure, type Operation } from './failures'
import type { Transaction } from './ledger'
import { forget } from './memory'
import type { Account, Card, Customer } from './model'
import { oneTimePasswords } from './oneTimePasswords'
import { populate } from './population'
import { refuse } from './refusal'

export type Session = { token: string; authorization: string; customer: Customer; expires: number }

/** A person or customer who is applying for something. */
export type Applicant = { token: string; customer?: Customer }

/** `data` is passed to the app when the message is tapped; a link in it opens a screen. */
export type Push = { title: string; body: string; data?: Record<string, unknown> }
export type Maintenance = { severity: 'INFO' | 'WARNING'; message: string }

/** Seconds until a session without requests expires. */
export const SESSION_LIFETIME = 1800

/**
 * A small in-memory bank. Its initial data is always the same. Tests can change it directly:
 * `bank.customer('sara').accounts[0].balance = 0`.
 */
export type Bank = ReturnType<typeof createBank>

export function createBank({ clock: realTime = Date.now }: { clock?: () => number } = {}) {
  const time = calendar(realTime)
  const clock = time.now
  const customers: Customer[] = []
  const sessions = new Map<string, Session>()
  const applicants = new Map<string, Applicant>()
  const failures = armedFailures()
  const listeners = new Set<(push: Push) => void>()

  const find = (userName: string) =>
    customers.find(({ access }) => access.userName.toLowerCase() === userName.toLowerCase())

  const bank = {
    clock,
    customers,
    sessions,
    otp: oneTimePasswords(clock),
    failures,
    backOffice: backOffice(),
    maintenance: null as Maintenance | null,

    find,
    /** The customer with this user name; the control page lists them. */
    customer: (userName: string): Customer => {
      const customer = find(userName)
      if (!customer) throw new Error(`The sandbox bank has no customer "${userName}".`)
      return customer
    },

    startSession(customer: Customer): Session {
      const expires = clock() + SESSION_LIFETIME * 1000
      const session = { token: randomUUID(), authorization: `Bearer ${randomUUID()}`, customer, expires }
      sessions.set(session.token, session)
      return session
    },
    /** The session that these headers belong to. Each use extends it. */
    session(token = '', authorization = ''): Session | undefined {
      const session = sessions.get(token)
      if (!session || session.authorization !== authorization || session.expires < clock()) return undefined
      session.expires = clock() + SESSION_LIFETIME * 1000
      return session
    },
    endSession: (token = '') => void sessions.delete(token),

    /** The applicant with this token; a new one if the bank never issued it. */
    applicant(token = ''): Applicant {
      const known = applicants.get(token)
      if (known) return known
      const applicant = { token: randomUUID() }
      applicants.set(applicant.token, applicant)
      return applicant
    },
    /** The application of a customer who is signed in. */
    applicantOf(customer: Customer): Applicant {
      const { cif } = customer.facts
      const applicant = applicants.get(cif) ?? { token: cif, customer }
      applicants.set(cif, applicant)
      return applicant
    },

    /** Takes money from an account or a card; `amount` is in its own currency. */
    pay(from: Account | Card, amount: number, description: string, category?: string): Transaction {
      if (!(amount > 0)) return refuse('TN-4001', 'The amount must be more than nothing.')
      if (from.status !== 'ACTIVE') return refuse('TN-4102', 'This account or card cannot be used now.')
      const available = 'limit' in from ? from.limit + from.balance : from.balance
      if (amount > available) return refuse('TN-4101', 'There is not enough money for this.')
      return from.post({ description, amount: -amount, category })
    },
    /** Moves money between two accounts or cards of this bank; `amount` is in the payer's currency. */
    transfer(from: Account | Card, to: Account | Card, amount: number, description = 'Transfer'): Transaction {
      if (to.status === 'CLOSED') return refuse('TN-4102', 'The account or card to be paid is closed.')
      const received = exchange(amount, from.currency, to.currency)
      const paid = bank.pay(from, amount, description)
      to.post({ description, amount: received })
      return paid
    },

    /**
     * Runs `work` when the clock reaches `at`; repeating work schedules its next run first. Returns a function that
     * cancels it.
     */
    at: time.plan,
    runDue: time.runDue,
    /** Moves the clock and runs everything that falls due. Sessions don't expire by it. */
    moveClock(milliseconds: number) {
      time.moveOn(milliseconds)
      for (const session of sessions.values()) session.expires += milliseconds
    },

    /** Selects an option on the bank's page: `bank.choose('Identity document', 'Expired')`. */
    choose: (label: string, option: string): void => choose(bank, label, option),
    /** Presses a button on the bank's page. */
    press: (label: string): void => press(bank, label),

    /** Makes the next call of an operation fail, or the next `times` calls. */
    fail: (operation: Operation, failure: Failure, times = 1) => failures.arm(operation, failure, times),
    /** Makes an operation slow. */
    delay: (operation: Operation, milliseconds: number, times = 1) =>
      failures.arm(operation, { delay: milliseconds }, times),
    /** Ends every session, as if it had expired. */
    endSessions: () => sessions.clear(),
    /** Resets the bank to its initial state. */
    startAgain(): void {
      sessions.clear()
      applicants.clear()
      failures.clear()
      bank.maintenance = null
      bank.otp = oneTimePasswords(clock)
      bank.backOffice = backOffice()
      time.startAgain()
      forget(bank)
      populate(bank)
    },
    /** Sends a push message to the connected phones. */
    push: (message: Push) => listeners.forEach((listen) => listen(message)),
    onPush(listen: (push: Push) => void) {
      listeners.add(listen)
      return () => void listeners.delete(listen)
    },
  }

  bank.startAgain()
  return bank
}
