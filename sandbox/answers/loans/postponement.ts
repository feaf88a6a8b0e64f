/*
 * Decides whether the next instalment of a personal loan may move by a month, and carries the move
 * out. Both requests go through assess, so the second one judges the loan afresh instead of
 * relying on the earlier answer. A postponement takes the fee, shifts the loan's dates and adds
 * its time to postponedAt, which later assessments count.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { Postponement } from '../../../src/features/loans/postponement/state'
import { answers, refuse, remember, type Unread } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer, Loan } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { dayOf } from '../../bank/statement'
import { monthsAfter } from './pricing'

/**
 * The agreement in wording.ts quotes this amount as plain text, so change the two together.
 */
const POSTPONEMENT_FEE = 105
const postponedAt = remember((_loan: Loan): number[] => [])

function assess(bank: Bank, customer: Customer, accountNumber: string) {
  const loan =
    customer.loans.find(({ number, kind }) => number === accountNumber && kind === 'PERSONAL') ??
    refuse('INVALID_REQUEST', 'This is no personal loan of yours.')
  const account = customer.account(loan.accountNumber)
  // Counts the postponements younger than this many days. One made 100 days ago passes the 90-day
  // rule but still counts towards the year, in which a second one blocks a third.
  const within = (days: number) => postponedAt(loan).filter((at) => bank.clock() - at < days * DAY).length
  const reasons = Object.entries({
    'CL-PT01': bank.clock() - loan.opened < 90 * DAY,
    'CL-PT03': within(90) > 0,
    'CL-PT06': within(365) > 1,
    'CL-PT10': loan.nextDue >= loan.ends,
  }).flatMap(([code, holds]) => (holds ? code : []))
  const answer: Postponement = {
    reasons,
    primaryAccount: account.number,
    balance: account.balance,
    applicationFees: POSTPONEMENT_FEE,
    previousDueDate: dayOf(loan.nextDue),
    newDueDate: dayOf(monthsAfter(loan.nextDue, 1)),
  }
  return { loan, account, answer }
}

answers.on('POST', Endpoints.LOANS_POSTPONEMNT_ELIGIBILITY, [], ({ bank, customer, body }): Postponement => {
  body.assumed('accountNumber')
  return assess(bank, customer, body.text('accountNumber')).answer
})

answers.on(
  'POST',
  Endpoints.LOANS_EXECUTE_POSTPONEMENT,
  ['accountNumber'],
  ({ bank, customer, params, body }): Unread => {
    body.assumed('accountNumber', 'newDueDate', 'applicationFees')
    const { loan, account, answer } = assess(bank, customer, params.accountNumber)
    // The app must send back the figures it was given. Once an instalment has moved from 5 May to
    // 5 June, assess offers 5 July, so the same request sent again no longer fits.
    const holds =
      answer.newDueDate === body.text('newDueDate') && answer.applicationFees === body.number('applicationFees')
    if (answer.reasons?.length || !holds) refuse('INVALID_REQUEST', 'This instalment cannot be postponed.')
    // The fee comes first: if the payment throws, the dates and the history stay as they were.
    bank.pay(account, POSTPONEMENT_FEE, 'Instalment postponement fee', 'LOAN')
    // The end moves along with the next due date, so the number of instalments left stays the
    // same.
    Object.assign(loan, { nextDue: monthsAfter(loan.nextDue, 1), ends: monthsAfter(loan.ends, 1) })
    postponedAt(loan).push(bank.clock())
    return {}
  },
)
