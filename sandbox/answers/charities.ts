/*
 * Lists the charities, reports what they have received and carries out donations. charityOf
 * recognises a donation by its service type, and donate checks the request against that charity's
 * record, debits the account and adds the gift to donationsAt. The paid and goal answers are both
 * summed from that list, so a new gift shows in them without further steps. The paid amount counts
 * the customer's own gifts, the goal those of all customers.
 */
import { Endpoints } from '../../src/core/network/endpoints'
import type { ResponseOf } from '../../src/core/state/requestState'
import type { ListedOrganisation, charityGoal, charityPaid } from '../../src/features/charities/state'
import { multiplyFloats } from '../../src/features/transfers/shared/vocabulary'
import { answers, assumed, refuse, remember } from '../answering'
import type { Bank } from '../bank/Bank'
import type { Customer } from '../bank/model'
import { cents } from '../bank/numbers'
import { freezeOf } from '../bank/sources'
import type { Fields } from '../http/fields'
import { sellingRate } from './transfers/prices'

/** The charities that customers can donate to, and their donations. */

const charity = (organization: string, id: string, serviceTypeCode: string, serviceType: string, goal: number) => ({
  record: { id, accountNumber: `1090000${id}`, currencyCode: 'AED', organization, serviceTypeCode, serviceType },
  goal,
})

const charities = [
  charity('Dubai Cares', '5101', 'DCARE', 'Dubai Cares', 500_000),
  charity('Ahsen', '5201', 'BALKH', 'Bait Al Khair', 150_000),
  charity('Ahsen', '5202', 'DALBR', 'Dar Al Ber Society', 250_000),
]

/** The share of each goal that was donated before the sandbox started. */
const RAISED_BEFORE = 0.42

/**
 * Kept for the bank as a whole, since the goals need the gifts of all customers. Amounts are in
 * the charity's currency, not that of the debited account.
 */
export const donationsAt = remember((_bank: Bank): { customer: Customer; code: string; amount: number }[] => [])
const sum = (donations: { amount: number }[]) => cents(donations.reduce((total, { amount }) => total + amount, 0))

// Charities with the same organization become one entry, in the order of first appearance: the
// three records give Dubai Cares with one beneficiary and Ahsen with two.
answers.on('GET', Endpoints.CHARITIES_ENDPOINT, [], (): ListedOrganisation[] => {
  const records = charities.map(({ record }) => record)
  return [...new Set(records.map(({ organization }) => organization))].map((organization) => ({
    organization,
    beneficiaries: records.filter((one) => one.organization === organization),
  }))
})

answers.on(
  'GET',
  Endpoints.CHARITY_PAID_ENDPOINT,
  ['serviceTypeCode'],
  ({ bank, customer, params }): ResponseOf<typeof charityPaid> => ({
    ...assumed({
      paidAmount: sum(
        donationsAt(bank).filter((one) => one.customer === customer && one.code === params.serviceTypeCode),
      ),
    }),
  }),
)

answers.on(
  'GET',
  Endpoints.CHARITY_GOAL_ENDPOINT,
  ['charityAccountNumber'],
  ({ bank, params }): ResponseOf<typeof charityGoal> => {
    const { record, goal } =
      charities.find((one) => one.record.accountNumber === params.charityAccountNumber) ?? refuse('TN-5100')
    const given = sum(donationsAt(bank).filter(({ code }) => code === record.serviceTypeCode))
    // For a goal of 250,000 and gifts of 1,000, the raised amount is 105,000 + 1,000 = 106,000.
    return assumed({ goalAmount: goal, raisedAmount: cents(goal * RAISED_BEFORE + given) })
  },
)

/** The charity that a transfer is for, if it is a donation. */
export const charityOf = (body: Fields) =>
  charities.find(({ record }) => record.serviceTypeCode === body.text('serviceType', ''))?.record

/** Carries out a donation. Returns its reference and the amount debited. */
export function donate(bank: Bank, customer: Customer, body: Fields) {
  body.only(
    ...['fromAccount', 'toAccount', 'amount', 'currency', 'serviceType', 'finTxnNo', 'beneficiaryId'],
    ...['otp?', 'challengeToken?'],
  )
  // Call this only when charityOf finds a charity for the body; otherwise there is nothing to
  // destructure and it throws.
  const { id, accountNumber, currencyCode, serviceTypeCode: code, serviceType } = charityOf(body)!
  if (
    body.text('beneficiaryId') !== id ||
    body.text('toAccount') !== accountNumber ||
    body.text('currency') !== currencyCode
  )
    refuse('INVALID_REQUEST', 'This is not the charity’s account.')
  const amount = body.number('amount')
  // Both bounds are inclusive and apply to the amount in the charity's currency, before
  // conversion.
  if (amount < 1) refuse('TN-4001', 'This is less than a donation may be.')
  if (amount > 50_000) refuse('TN-4002', 'This is more than a donation may be.')
  const source = customer.account(body.text('fromAccount'))
  if (freezeOf(source).debits) refuse('TN-4102', 'The account is frozen.')
  const debitAmount = multiplyFloats(amount, sellingRate(currencyCode, source.currency), source.currency)
  bank.pay(source, debitAmount, `Donation to ${serviceType}`)
  // Recorded after the payment, so a payment that throws leaves no gift behind. push returns the
  // new length, which serves as a running number across all customers: the first reference ends in
  // 0001.
  const count = donationsAt(bank).push({ customer, code, amount })
  return { reference: `DN${customer.facts.cif}${String(count).padStart(4, '0')}`, debitAmount }
}
