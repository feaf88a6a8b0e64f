/*
 * Books loans at the bank. openLoan adds a loan with a negative balance to the customer's list,
 * and issue builds on it to settle a loan that is topped up and to pay out the rest. The customer
 * must have an account beforehand, because the first one becomes the loan's account.
 */
import type { Issuance } from '../../../src/features/loans/offer/types'
import { assumed } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { Ledger } from '../../bank/ledger'
import type { Customer, Loan } from '../../bank/model'
import type { Terms } from './applications'
import { monthsAfter } from './pricing'

type Opening = Pick<Terms, 'amount' | 'tenor' | 'instalment' | 'rate' | 'firstDue'>

export function openLoan(bank: Bank, customer: Customer, { amount, tenor, instalment, rate, firstDue }: Opening): Loan {
  // The ledger object itself becomes the loan, so amounts can be posted to it. With a tenor of 36,
  // the end is 35 months after the first due date, which counts as the first instalment.
  const loan = Object.assign(new Ledger(-amount, 'AED', bank.clock), {
    number: `20${customer.facts.cif}${customer.nextOrder('loans')}`,
    kind: 'PERSONAL' as const,
    name: customer.facts.segment.startsWith('ISLAMIC') ? 'Personal finance' : 'Personal loan',
    amount,
    instalment,
    rate,
    opened: monthsAfter(firstDue, -1),
    ends: monthsAfter(firstDue, tenor - 1),
    nextDue: firstDue,
    nickname: '',
    accountNumber: customer.accounts[0]!.number,
  })
  customer.loans.push(loan)
  return loan
}

/** Opens the loan, closes the one that it tops up, and credits the remaining amount. */
export function issue(bank: Bank, customer: Customer, terms: Terms): Issuance {
  const loan = openLoan(bank, customer, terms)
  loan.opened = bank.clock()
  const before = customer.loans.find(({ number }) => number === terms.closes)
  if (before) {
    // Posting the opposite of the balance, 41,500 for -41,500, brings the old loan to zero before
    // it is closed.
    before.post({ description: `Settled from ${loan.number}`, amount: -before.balance, category: 'LOAN' })
    customer.close('loans', before)
  }
  if (terms.net)
    customer
      .account(loan.accountNumber)
      .post({ description: `${loan.name} ${loan.number}`, amount: terms.net, category: 'LOAN' })
  return assumed({ loanNumber: loan.number, accountNumber: loan.accountNumber })
}
