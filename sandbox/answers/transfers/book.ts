import { ActionKeys } from '../../../src/core/session/actionKeys'
import {
  type Frequency,
  type OrderType,
  PAY_NOW,
  type Purpose,
  QrPaymentStatus,
} from '../../../src/features/transfers/shared/vocabulary'
import { controls, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { checkKyc } from '../../bank/kyc'
import { checkLimit, type LimitedService } from '../../bank/limits'
import type { Account, Customer } from '../../bank/model'
import { cents, DAY } from '../../bank/numbers'
import { Refusal } from '../../bank/refusal'
import { freezeOf, isCard } from '../../bank/sources'
import { beneficiaryOf, checkPayable, findAccount, type Saved } from '../beneficiaries/list'
import { dealsOf, quote, type Quote, type Terms } from './prices'

/** The record of all transfers, used by the history, trackers, dashboards and receipts. */

export type Instruction = Terms & {
  /** Either `beneficiary` or `ownAccount` is set. */
  beneficiary?: Saved
  ownAccount?: Account
  purpose?: Purpose
  note?: string
}

/** The times of the first run and, for a standing instruction, of the last possible run. */
export type Schedule = { starts: number; ends?: number; frequency?: Frequency }

export type Order = Instruction & {
  reference: string
  orderType: OrderType
  /** The time at which the order was placed. */
  at: number
  /** The price at which it was booked; for a scheduled order, the price when it was placed. */
  quote: Quote
  /** A scheduled order is `ENDED` after its last run; a run that the bank refused is `REJECTED`. */
  status: `${QrPaymentStatus}` | 'SCHEDULED' | 'CANCELLED' | 'ENDED'
  schedule?: Schedule
  nextRun?: number
  /** The scheduled order of which this is a run. */
  runOf?: Order
}

/** Newest first. */
export const ordersOf = remember((_customer: Customer): Order[] => [])
const scheduledRun = remember((_order: Order) => ({ cancel: (): unknown => undefined }))

/**
 * The numbers of a transfer in the bank's systems: of the order, of its quick remit, and with the intermediary banks.
 */
export const numbersOf = ({ reference }: Pick<Order, 'reference'>) => ({
  reference,
  order: reference.replace('FT', 'OR'),
  quickRemit: reference.replace('FT', 'QR'),
  swift: `5a1f0c3e-0000-4000-8000-${reference.replace(/\D/g, '').slice(-12).padStart(12, '0')}`,
})

/** The transfer whose number of one of these kinds matches. */
export const orderOf = (customer: Customer, number: string, ...kinds: (keyof ReturnType<typeof numbersOf>)[]) =>
  ordersOf(customer).find((one) => kinds.some((kind) => numbersOf(one)[kind] === number)) ??
  refuse('INVALID_REQUEST', 'There is no such transfer.')

const quickRemitEnds = controls.choice('Quick remit', ['COMPLETED', 'HANDEDOFF', 'REVIEW', 'REJECTED'])

/** Records an order without carrying it out, e.g. one from before the sandbox started. */
export function enter(customer: Customer, order: Omit<Order, 'reference'>): Order {
  const reference = `FT${customer.facts.cif}${String(ordersOf(customer).length + 1).padStart(4, '0')}`
  const entered = { ...order, reference }
  ordersOf(customer).unshift(entered)
  return entered
}

/** The limit that applies to a transfer; undefined between the customer's own accounts. */
export function limitedAs({
  kind,
  beneficiary,
}: Pick<Instruction, 'kind' | 'beneficiary'>): LimitedService | undefined {
  if (kind === 'WYVA') return undefined
  if (kind !== 'QRT') return kind
  return beneficiary?.bankCountryISO === 'IN' ? 'QRIN' : beneficiary?.bankCountryISO === 'PK' ? 'QRPK' : 'QROC'
}

/** The receiving account, if it is at this bank. */
function receivingAccount(bank: Bank, { kind, ownAccount, beneficiary }: Instruction) {
  if (kind !== 'WAVA') return ownAccount
  return findAccount(bank, beneficiary?.accountNumber ?? '')?.account ?? refuse('TN-5100', 'There is no such account.')
}

/** The entitlements for transfers abroad, which children lack, for example. */
const ABROAD: Partial<Record<Instruction['kind'], string>> = {
  INFT: ActionKeys.MONEYTRANSFERS_INTERNATIONALACCOUNT_VIEW,
  QRT: ActionKeys.MONEYTRANSFERS_QUICKREMIT_VIEW,
}

/**
 * Checks everything except the available money, which is checked when the money moves. Changes nothing if it refuses.
 */
export function check(bank: Bank, customer: Customer, instruction: Instruction) {
  const { source, beneficiary } = instruction
  if (beneficiary) checkKyc(customer)
  if (customer.facts.restrictedActions.includes(ABROAD[instruction.kind] ?? ''))
    refuse('TN-5001', 'This customer cannot send money abroad.')
  const target = receivingAccount(bank, instruction)
  if (target === source) refuse('TN-5001', 'Both accounts are the same.')
  if (source.status !== 'ACTIVE' || target?.status === 'CLOSED') refuse('TN-4102', 'The account is not active.')
  if (freezeOf(source).debits || (target && freezeOf(target).credits)) refuse('TN-5001', 'The account is frozen.')
  const price = quote(customer, { ...instruction, receives: target?.currency ?? instruction.receives })
  const service = limitedAs(instruction)
  const counters = [
    beneficiary && checkPayable(beneficiaryOf(customer, beneficiary.id), price.dirhams, bank.clock()),
    service && checkLimit(customer, service, price.dirhams, bank.clock()),
  ]
  return { target, price, count: () => counters.forEach((count) => count?.()) }
}

/** The entries in the statement of the source. */
export const debitsOf = (kind: Instruction['kind'], { converted, charge }: Quote, payee?: string) => [
  {
    amount: converted,
    description: `Transfer to ${payee}`,
    category: kind === 'QRT' || kind === 'INFT' ? 'REMITTANCE' : undefined,
  },
  ...(charge ? [{ amount: charge, description: 'Transfer charges', category: 'FEES' }] : []),
]

/** Carries out a transfer immediately. */
export function carryOut(bank: Bank, customer: Customer, instruction: Instruction, runOf?: Order): Order {
  const { kind, source, beneficiary, dealNumber } = instruction
  const { target, price, count } = check(bank, customer, instruction)
  const status = kind === 'QRT' ? quickRemitEnds(bank) : QrPaymentStatus.COMPLETED
  if (status !== QrPaymentStatus.REJECTED) {
    const available = isCard(source) ? cents(source.limit + source.balance) : source.balance
    if (price.debit > available) refuse('TN-4101', 'There is not enough money for this.')
    for (const { amount, description, category } of debitsOf(kind, price, beneficiary?.fullName ?? target?.number))
      bank.pay(source, amount, description, category)
    target?.post({
      description: `Transfer from ${beneficiary ? customer.facts.name : source.number}`,
      amount: price.received,
    })
    if (dealNumber) dealsOf(customer).delete(dealNumber)
    count()
  }
  return enter(customer, { ...instruction, orderType: PAY_NOW, at: bank.clock(), quote: price, status, runOf })
}

/** Places a scheduled order or a standing instruction. */
export function schedule(
  bank: Bank,
  customer: Customer,
  instruction: Instruction,
  orderType: OrderType,
  when: Schedule,
) {
  if (instruction.dealNumber) refuse('TN-4200', 'A deal holds for today only.')
  if (instruction.promoCode) refuse('INVALID_REQUEST', 'An offer holds for today only.')
  const { price } = check(bank, customer, instruction)
  checkSchedule(bank, when)
  const order = enter(customer, { ...instruction, orderType, at: bank.clock(), quote: price, status: 'SCHEDULED' })
  reschedule(bank, customer, order, when)
  return order
}

function checkSchedule(bank: Bank, { starts, ends = starts }: Schedule) {
  if (!(starts > bank.clock() && ends >= starts)) refuse('INVALID_REQUEST', 'These days cannot be chosen.')
}

export function reschedule(bank: Bank, customer: Customer, order: Order, when: Schedule) {
  if (order.status !== 'SCHEDULED') refuse('INVALID_REQUEST', 'This order can no longer be changed.')
  checkSchedule(bank, when)
  scheduledRun(order).cancel()
  order.schedule = when

  const plan = (run: number) => {
    order.nextRun = momentOf(when, run)
    if (order.nextRun === undefined) order.status = 'ENDED'
    else
      scheduledRun(order).cancel = bank.at(order.nextRun, () => {
        plan(run + 1)
        runOnce(bank, customer, order)
      })
  }
  plan(0)
}

export function cancel(order: Order) {
  if (order.status !== 'SCHEDULED') refuse('INVALID_REQUEST', 'This order can no longer be cancelled.')
  scheduledRun(order).cancel()
  order.status = 'CANCELLED'
  order.nextRun = undefined
}

function runOnce(bank: Bank, customer: Customer, order: Order) {
  const { schedule: _when, nextRun: _next, ...instruction } = order
  try {
    carryOut(bank, customer, instruction, order)
  } catch (error) {
    if (!(error instanceof Refusal)) throw error
    enter(customer, { ...instruction, orderType: PAY_NOW, at: bank.clock(), status: 'REJECTED', runOf: order })
  }
}

/** The time of the run with this number, counted from 0; undefined after the last one. */
function momentOf({ starts, ends = starts, frequency }: Schedule, run: number) {
  if (!frequency) return run === 0 ? starts : undefined
  const moment = {
    WEEKLY: () => starts + run * 7 * DAY,
    FORTNIGHTLY: () => starts + run * 14 * DAY,
    MONTHLY: () => monthsAfter(starts, run),
    QUARTERLY: () => monthsAfter(starts, run * 3),
  }[frequency]()
  return moment <= ends ? moment : undefined
}

/** A month after 31 January is the last day of February. */
function monthsAfter(moment: number, months: number) {
  const date = new Date(moment)
  const day = date.getUTCDate()
  date.setUTCMonth(date.getUTCMonth() + months + 1, 0)
  return date.setUTCDate(Math.min(day, date.getUTCDate()))
}
