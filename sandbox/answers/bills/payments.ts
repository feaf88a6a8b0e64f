/*
 * Finds the amount on a biller's account, saves such accounts as beneficiaries, reports daily
 * limits and takes payments. Every path looks up the same consumer object, so a payment changes
 * what the next detection reports. Paying runs through all checks first, then moves the money,
 * then updates the consumer and the list of paid bills. That list feeds the daily limits, and both
 * the limits request and the payment read it through one function.
 */
import { createHash } from 'node:crypto'
import { Endpoints } from '../../../src/core/network/endpoints'
import type { BillLimits, DetectedBill, PaymentOutcome } from '../../../src/features/bills/types'
import { answers, assumed, refuse, remember } from '../../answering'
import { dayOf, isLimited, limitOf } from '../../bank/limits'
import type { Customer } from '../../bank/model'
import { cents, DAY } from '../../bank/numbers'
import { freezeOf, isCard, sourceOf } from '../../bank/sources'
import { readSecrets } from '../../crypto/keys'
import type { Fields } from '../../http/fields'
import { beneficiaryService } from '../beneficiaries/checks'
import { beneficiariesOf, checkPayable } from '../beneficiaries/list'
import { BILLER_CODES, chargeFor, type Consumer, consumerOf, sendsBills, tellsAmount, TOLL, TOLL_PIN } from './billers'

/** Finding a bill, saving the biller's account, and paying. */

/** Replaces the PIN in the record of a saved toll account. */
export const pinTokenOf = ({ facts }: Customer, number: string) =>
  createHash('sha256').update(`${facts.cif} ${number}`).digest('base64url')

/**
 * Only toll accounts have a PIN. The field differs by request: salikPinCode when finding or saving
 * an account, checkDigit when paying.
 */
function checkPin(customer: Customer, { code, number }: Consumer, body: Fields, field: string) {
  if (code !== TOLL) return
  const given = body.text(field, '')
  // A saved account sends back its token instead of the PIN, so this comparison must come before
  // the attempt to read an encrypted PIN. A token made for another customer or another number does
  // not match.
  if (given === pinTokenOf(customer, number)) return
  // If nothing can be read from the secrets, the result is undefined, which differs from the PIN
  // and is refused too.
  if (readSecrets(body.text('dpRandomNumber', ''), given)?.[0] !== TOLL_PIN) refuse('BP-4002', 'The PIN is wrong.')
}

beneficiaryService(BILLER_CODES, {
  coolingPeriod: 0,
  // The account must exist at the biller before it can be saved, which consumerOf checks by
  // refusing unknown numbers. For a toll account the returned token is what gets stored, not the
  // PIN.
  check({ serviceTypeCode, accountNumber }, { bank, customer, body }) {
    checkPin(customer, consumerOf(bank, serviceTypeCode, accountNumber), body, 'salikPinCode')
    const isToll = serviceTypeCode === TOLL
    return { currency: 'AED', ...(isToll && { salikPinCode: pinTokenOf(customer, accountNumber) }) }
  },
})

answers.on('POST', Endpoints.BILL_DETECTION_ENDPOINT, [], ({ bank, customer, body }): DetectedBill | undefined => {
  // Only some billers report the amount due or the balance.
  if (!tellsAmount(body.text('serviceTypeCode'))) return undefined
  const consumer = consumerOf(bank, body.text('serviceTypeCode'), body.text('accountNumber'))
  checkPin(customer, consumer, body, 'salikPinCode')
  const { code, number, amount } = consumer
  // Among the accounts that get this far, only the toll's is prepaid, so this is a balance and not
  // a debt.
  if (!sendsBills(code)) return { balanceAmount: amount }
  // A settled account or one in credit has no open bill, so it gets no reference and no due date.
  if (amount <= 0) return { dueAmount: amount }
  // The bill reference joins the year and month as four digits with the last six characters of the
  // account number, so it stays the same within a month.
  const month = dayOf(bank.clock()).slice(2, 7).replace('-', '')
  const dueDate = dayOf(bank.clock() + 12 * DAY)
  return { dueAmount: amount, billRefNo: `${month}${number.slice(-6)}`, ...assumed({ dueDate }) }
})

/** The daily limits for each service. */
export const DAILY = { count: 5, amount: 15_000 }

/**
 * Holds payments of all services and days in one list per customer. Readers must filter by code
 * and day, and its length numbers the payment references.
 */
export const billsPaidBy = remember((_customer: Customer): { code: string; amount: number; at: number }[] => [])

/**
 * Codes with a limit of their own in the bank use that record; all others share the DAILY figures,
 * counted separately for each code.
 */
function leftFor(customer: Customer, code: string, now: number): Required<BillLimits> {
  if (isLimited(code)) {
    const limit = limitOf(customer, code, now)
    // The amount is the smaller of the limit for one transaction and what is left of the day.
    return {
      currentAvailableCount: limit.maxCountDaily - limit.dailyUsedCount,
      currentAvailableAmount: Math.min(limit.maxTrxAmount, cents(limit.maxAmountDaily - limit.dailyUsedAmount)),
    }
  }
  // Counting goes by calendar day, not by the last 24 hours. After payments of 200 and 300 on one
  // code, three payments and 14,500 are left for it, while another subtype of the same provider
  // still has its full limit.
  const today = billsPaidBy(customer).filter((one) => one.code === code && dayOf(one.at) === dayOf(now))
  return {
    currentAvailableCount: DAILY.count - today.length,
    currentAvailableAmount: cents(today.reduce((left, { amount }) => left - amount, DAILY.amount)),
  }
}

answers.on(
  'POST',
  Endpoints.LIMITS_BP_ENDPOINT,
  [],
  ({ bank, customer, body }): BillLimits => leftFor(customer, body.text('beneficiaryTypeCode'), bank.clock()),
)

/**
 * Decides whether the biller takes an amount; the customer's limits are checked elsewhere. The
 * order of the tests matters, since paying the exact bill bypasses the rules below it.
 */
function fitsRules({ code, service, amount: due }: Consumer, amount: number) {
  const { partialPayment, overPayment, minAmount, maxAmount, multipleOf } = service
  // Written as a negation so that NaN fails as well. The second test refuses fractions smaller
  // than a cent.
  if (!(amount > 0) || amount !== cents(amount)) return false
  // A bill of 120.45 can be paid in full even where partial payments are barred, and the minimum
  // and maximum do not apply to it.
  if (sendsBills(code) && amount === due) return true
  if (sendsBills(code) && (!partialPayment || (!overPayment && amount > due))) return false
  // With a step of 5, 25 passes and 27 fails. Without a given step, services that bar partial
  // payment take whole numbers only, so 10.50 fails. A step of 0 makes the remainder NaN, which
  // the negation accepts, so any amount within the range passes.
  const step = Number(multipleOf ?? (partialPayment ? 0 : 1))
  return amount >= Number(minAmount) && amount <= Number(maxAmount) && !(amount % step)
}

answers.on(
  'POST',
  Endpoints.BILL_PAYMENT_PAY_BILL_ENDPOINT,
  [],
  ({ bank, customer, body, confirm }): PaymentOutcome => {
    body.assumed(
      ...['consumerId', 'billerType', 'paymentMode', 'paidAmount', 'debitAccountNo', 'checkDigit?', 'billRefNo?'],
      ...['dpPublicKeyIndex?', 'dpRandomNumber?', 'voucherType?', 'otp?', 'challengeToken?'],
    )
    const now = bank.clock()
    const consumer = consumerOf(bank, body.text('billerType'), body.text('consumerId'))
    const { code, number, service } = consumer
    const amount = body.number('paidAmount')
    // Code and number must both match, because the same number may be saved for several services.
    const saved = beneficiariesOf(customer).find((one) => one.serviceTypeCode === code && one.accountNumber === number)

    // Only saved accounts can be paid without a one-time password.
    const hasCode = Boolean(body.text('otp', ''))
    if (hasCode) confirm()
    else if (!saved) refuse('TN-2FA-REQUIRED', 'This payment needs a one-time password.')
    // The beneficiary's own payment rules apply only when the payment relies on it being saved,
    // not when a one-time password was given.
    if (saved && !hasCode) checkPayable(saved, amount, now)
    checkPin(customer, consumer, body, 'checkDigit')
    if (!fitsRules(consumer, amount)) refuse('BP-4003', 'The biller does not take this amount.')
    // The limits apply to the bill amount alone; the biller's charge is not part of it.
    const left = leftFor(customer, code, now)
    if (left.currentAvailableCount < 1) refuse('DL-1300', 'No more payments can be made today.')
    if (amount > left.currentAvailableAmount) refuse('DL-1200', 'This is over the daily limit.')

    const source = sourceOf(customer, body.text('debitAccountNo'))
    // The kind of source must agree with the stated payment mode in both directions: a card needs
    // CARD, and an account must not claim it.
    if (
      isCard(source) !== (body.text('paymentMode') === 'CARD') ||
      source.currency !== 'AED' ||
      freezeOf(source).debits
    )
      refuse('TN-4102', 'This account or card cannot pay a bill.')
    const voucher = body.text('voucherType', '')
    const description = `${service.serviceType} ${number}${voucher && `, voucher ${voucher}`}`
    // The charge is taken from the source but not credited to the bill: 100 for SEWA debits 110
    // and lowers the debt by 100. Paying comes before the two updates below, so a payment that
    // throws leaves them undone.
    bank.pay(source, cents(amount + chargeFor(code, amount)), description, 'BILLS')
    // A bill shrinks and a prepaid balance grows. Paying 500 on a bill of 300, where allowed,
    // leaves -200, which is a credit.
    consumer.amount = cents(consumer.amount + (sendsBills(code) ? -amount : amount))
    // push returns the new length, which covers all services and days. A customer with five
    // earlier records gets a reference ending in 0006.
    const count = billsPaidBy(customer).push({ code, amount, at: now })
    return assumed({
      referenceNo: `BP${customer.facts.cif}${String(count).padStart(4, '0')}`,
      paidAt: new Date(now).toISOString(),
    })
  },
)
