/*
 * Calls the bank's handler for adding and editing beneficiaries directly, without HTTP, and
 * compares what comes out with a status or an error code. Each test gets a bank of its own from
 * `open`, saves through it and, where the effect matters, reads the customer's beneficiaries or
 * orders afterwards. `manage` is imported without names, for what it does on loading, since the
 * handler is looked up in `answers`.
 */
import { Endpoints } from '../src/core/network/endpoints'
import type { Beneficiary } from '../src/features/beneficiaries/shared/vocabulary'
import { answers, refuse } from './answering'
import { beneficiariesOf, COOLING_PERIOD, statusOf } from './answers/beneficiaries/list'
import './answers/beneficiaries/manage'
import { enter, ordersOf } from './answers/transfers/book'
import { createBank } from './bank/Bank'
import { ibanOf, withIbanCheck } from './bank/numbers'
import { Fields } from './http/fields'

function open() {
  const bank = createBank({ clock: () => Date.UTC(2026, 0, 15, 9) })
  const customer = bank.customer('sara')
  const save = (method: string, fields: object) => {
    // The defaults come first, so a test's own fields replace them: `otp: ''` in a row takes the
    // place of `right`.
    const body = new Fields({ nickname: 'New', otp: 'right', challengeToken: 'sent', ...fields })
    const confirm = () => body.text('otp', '') === 'right' || refuse('WRONG_CODE')
    const { reply } = answers.find(method, Endpoints.ADD_EDIT_BENEFICIARY_ENDPOINT, new URLSearchParams())!.answer
    try {
      return (reply({ bank, customer, body, confirm } as never) as Beneficiary).status
    } catch (error) {
      // A refusal becomes its code. An error without one gives undefined, which matches no
      // expected value, so a crash can't pass for a refusal.
      return (error as { errorCode: string }).errorCode
    }
  }
  return {
    bank,
    customer,
    save,
    saved: (name: string) => beneficiariesOf(customer).find((one) => one.nickname === name)!,
  }
}

const local = { serviceTypeCode: 'LOCAL', accountNumber: ibanOf('77', '971') }
const abroad = { serviceTypeCode: 'INFT', fullName: 'Anna Vogel', bankName: 'A Bank', swiftCode: 'ABCDDEFF' }

// The German number, with 18 digits after its check digits, serves two rows: with France it fails
// as an IBAN of another country, with Germany it gets as far as the missing city.
test.each([
  ['without the one-time password', { ...local, otp: '' }, 'WRONG_CODE'],
  ['a short IBAN', { ...local, accountNumber: local.accountNumber.slice(0, -1) }, 'BN-4011'],
  ['wrong check digits', { ...local, accountNumber: local.accountNumber.replace(/7$/, '8') }, 'BN-1001'],
  ['an IBAN of this bank', { ...local, accountNumber: ibanOf('77') }, 'BN-4036'],
  ['a nickname that is taken', { ...local, nickname: 'rent' }, 'BN-4003'],
  ['an account here that does not exist', { serviceTypeCode: 'WAVA', accountNumber: '000000000001' }, 'TN-5100'],
  [
    'another country’s IBAN',
    { ...abroad, bankCountryISO: 'FR', accountNumber: withIbanCheck('DE', '1'.repeat(18)) },
    'BN-1001',
  ],
  [
    'a payee without the city that Germany requires',
    { ...abroad, bankCountryISO: 'DE', accountNumber: withIbanCheck('DE', '1'.repeat(18)) },
    'INVALID_REQUEST',
  ],
  ['a bank without its routing code', { ...abroad, bankCountryISO: 'US', accountNumber: '1234567' }, 'INVALID_REQUEST'],
])('the bank refuses %s', (_, fields, errorCode) => {
  expect(open().save('POST', fields)).toBe(errorCode)
})

test('a new beneficiary is accepted once, and its cooling period ends by the bank’s clock', () => {
  const { bank, save, saved } = open()
  expect(save('POST', { serviceTypeCode: 'LOCAL', toBeEncrypted: local })).toBe('IN_COOLING_PERIOD')
  expect(save('POST', { ...local, nickname: 'Again' })).toBe('BN-4004')
  // Moves by exactly the cooling period, so the instant at which it ends already counts as over.
  bank.moveClock(COOLING_PERIOD)
  expect(statusOf(saved('New'), bank.clock())).toBe('ACTIVE')
})

test('only a changed account number restarts a beneficiary’s cooling period', () => {
  const { save, saved } = open()
  const { id, accountNumber } = saved('Rent')
  expect(save('PUT', { ...local, existingBeneficiaryId: id, accountNumber })).toBe('ACTIVE')
  expect(save('PUT', { ...local, existingBeneficiaryId: id })).toBe('IN_COOLING_PERIOD')
})

test('after a change, past transfers keep the old account, and scheduled ones go to the new one', () => {
  const { customer, save, saved } = open()
  const beneficiary = saved('Rent')
  const { id, accountNumber } = beneficiary
  for (const status of ['COMPLETED', 'SCHEDULED']) enter(customer, { beneficiary, status } as never)
  save('PUT', { ...local, existingBeneficiaryId: id })
  const accounts = ordersOf(customer).map((order) => order.beneficiary?.accountNumber)
  // The latest order comes first, so the new number belongs to the scheduled transfer, which was
  // entered second.
  expect(accounts).toEqual([local.accountNumber, accountNumber])
})
