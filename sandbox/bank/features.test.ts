/*
 * Exercises the sandbox bank through the functions that features use: the clock with its scheduled
 * work, back-office cases, per-bank data, account closing, currencies and the admission of
 * applicants. Tests that need a bank open their own, with the real time fixed at start, so time
 * passes only through moveClock and booking times can be compared exactly. What is registered with
 * customers and controls is shared by the module, whereas choices and remembered data belong to
 * one bank.
 */
import { Fields } from '../http/fields'
import { admit, giveCredentials } from './applicants'
import { type Bank, createBank } from './Bank'
import { controls } from './controls'
import { exchange } from './currencies'
import { remember } from './memory'
import { DAY } from './numbers'
import { customers } from './population'
import { accountProducts, openAccount } from './products'
import { checkNewcomer, documentShown } from './specimens'

const start = Date.UTC(2026, 5, 15, 9)
const open = () => createBank({ clock: () => start })
const refusal = (errorCode: string) => expect.objectContaining({ errorCode })

test('overdue work runs in order and at its scheduled time, also after a refusal, and sessions stay open', () => {
  const bank = open()
  const sara = bank.customer('sara')
  const account = sara.accounts[0]!
  const { token, authorization } = bank.startSession(sara)
  account.balance = 100
  const weekly = () => {
    // Booked before the payment: on day 8 the account is empty and the payment is refused, and had
    // it come first, the refusal would have ended the series.
    bank.at(bank.clock() + 7 * DAY, weekly)
    bank.pay(account, 100, 'Pocket money')
  }
  bank.at(start + 10 * DAY, () => account.post({ description: 'Gift', amount: 100 }))
  bank.at(start + DAY, weekly)
  const cancel = bank.at(start + 2 * DAY, () => account.post({ description: 'Cancelled', amount: 1 }))
  cancel()

  // Day 1 takes the balance from 100 to 0, day 8 is refused, the gift of day 10 brings back 100
  // and day 15 spends it; the booking for day 22 stays ahead.
  bank.moveClock(20 * DAY)
  // Leaves out the generated history, which lies before start, and turns newest-first into the
  // order of booking.
  const booked = account.transactions.filter(({ at }) => at > start).reverse()
  expect(booked.map(({ at, amount }) => [(at - start) / DAY, amount])).toEqual([
    [1, -100],
    [10, 100],
    [15, -100],
  ])
  expect(bank.session(token, authorization)).toBeDefined()
})

test('the back office decides a case once, and a decision can open the next case', () => {
  const { backOffice } = open()
  const Approve = jest.fn()
  // The second case is opened under the same title while the first is being decided, so it must
  // not be removed along with it.
  backOffice.ask('Application', undefined, { Advance: () => backOffice.ask('Application', undefined, { Approve }) })
  backOffice.decide('Application', 'Advance')
  backOffice.decide('Application', 'Approve')
  expect(() => backOffice.decide('Application', 'Approve')).toThrow()
  expect(Approve).toHaveBeenCalledTimes(1)
})

test('a feature’s customers, choices and data belong to one bank, and are reset with it', () => {
  customers.add({ userName: 'salma', name: 'Salma Adel', note: 'Has points.' }, (salma) => (salma.points = 7))
  customers.give('salma', 'Has more.', (salma) => (salma.points += 1))
  const weather = controls.choice('Weather', ['Sun', 'Rain'])
  const draws = remember((_bank: Bank): number[] => [])
  const [bank, other] = [open(), open()]
  expect(bank.customer('salma')).toMatchObject({ points: 8, notes: ['Has points.', 'Has more.'] })

  bank.choose('Weather', 'Rain')
  draws(bank).push(1)
  bank.moveClock(DAY)
  expect([weather(bank), weather(other)]).toEqual(['Rain', 'Sun'])
  bank.startAgain()
  expect([weather(bank), draws(bank), bank.clock()]).toEqual(['Sun', [], start])
})

test('a closed account can’t be paid, and its number isn’t reused', () => {
  const bank = open()
  const sara = bank.customer('sara')
  const last = sara.accounts.at(-1)!
  sara.close('accounts', last)
  expect(() => sara.account(last.number)).toThrow(refusal('TN-5100'))
  expect(() => bank.transfer(sara.accounts[0]!, last, 1)).toThrow(refusal('TN-4102'))
  expect(openAccount(sara, accountProducts.savings, bank.clock).number).not.toBe(last.number)
})

// Without the own-key check in worthOf, an unknown name would give a rate of NaN instead of a
// refusal.
test.each(['XYZ', '', 'common.function Object() { [native code] }'])('the currency "%s" is refused', (currency) =>
  expect(() => exchange(1, currency, 'AED')).toThrow(refusal('INVALID_REQUEST')),
)

/**
 * The same bytes serve all the specimens, so the outcome depends on the bank's choice and not on
 * the picture.
 */
const body = new Fields({ front: { name: 'front.jpg', type: 'image/jpeg', bytes: Buffer.from('picture') } })

test.each([
  ['Expired', 'E_INVALID_OCR_EID_EXPIRED'],
  ['A minor’s', 'E_INVALID_OCR_EID_MINOR'],
  ['Unreadable', 'E_OCR_UNABLE_TO_PROCESS'],
  ['An existing customer’s', 'E_JOURNEY_ACCOUNT_ALREADY_EXIST'],
])('the specimen "%s" opens no account', (specimen, code) => {
  const bank = open()
  bank.choose('Identity document', specimen)
  expect(() => checkNewcomer(bank, documentShown({ bank, body, applicant: bank.applicant() }))).toThrow(refusal(code))
})

test('each applicant with a valid document becomes one customer, with their own numbers and user name', () => {
  const bank = open()
  const [one, other] = [bank.applicant(), bank.applicant()].map((applicant) => {
    const shown = documentShown({ bank, body, applicant })
    checkNewcomer(bank, shown)
    const customer = admit(bank, applicant, { ...shown.holder, segment: 'OZA' })
    // Admitting the same applicant again has to return the very customer already made, not a
    // second one.
    expect(admit(bank, applicant, { ...shown.holder, segment: 'OZA' })).toBe(customer)
    return customer
  })
  expect(one!.facts.cif).not.toBe(other!.facts.cif)
  giveCredentials(bank, one!, { userName: 'dana', password: 'Jasmine7!' })
  expect(bank.customer('dana').access).toMatchObject({ registered: true, password: 'Jasmine7!' })
  // Differs from the taken name only in case, and is refused all the same.
  expect(() => giveCredentials(bank, other!, { userName: 'DANA' })).toThrow()
})
