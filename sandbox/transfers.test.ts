import { Endpoints } from '../src/core/network/endpoints'
import { answers } from './answering'
import { addBeneficiary, beneficiariesOf, personAt } from './answers/beneficiaries/list'
import { cancel, ordersOf } from './answers/transfers/book'
import './answers/transfers/initiate'
import { createBank } from './bank/Bank'
import { restrictionsOf } from './bank/entitlements'
import { cents, DAY } from './bank/numbers'
import { freezeOf, newTransactionNumber } from './bank/sources'
import { Fields } from './http/fields'

function open() {
  const bank = createBank({ clock: () => Date.UTC(2026, 0, 15, 9) })
  const customer = bank.customer('sara')
  const account = customer.accounts[0]!
  account.balance = 200_000
  const idOf = (nickname: string) => beneficiariesOf(customer).find((one) => one.nickname === nickname)!.id
  const send = (to: string, fields: object = {}, isQuickRemit = false) => {
    const endpoint = isQuickRemit
      ? Endpoints.MONEY_TRANSFER_INITIATE_TRANSFER_QR_ENDPOINT
      : Endpoints.MONEY_TRANSFER_INITIATE_TRANSFER_ENDPOINT
    const body = new Fields({
      finTxnNo: newTransactionNumber(customer),
      fromAccount: account.number,
      beneficiaryId: idOf(to),
      amount: '1000',
      currency: 'AED',
      purposeCode: 'FAM',
      ...(!isQuickRemit && { serviceType: 'LOCAL' }),
      otp: '123456',
      ...fields,
    })
    const { reply } = answers.find('POST', endpoint, new URLSearchParams())!.answer
    try {
      return (reply({ bank, customer, body, confirm: () => undefined } as never) as { status: string }).status
    } catch (error) {
      return (error as { errorCode: string }).errorCode
    }
  }
  return { bank, customer, account, send, spent: () => cents(200_000 - account.balance) }
}

test.each([
  ['Rashid', {}, false, 1001.05],
  ['Rashid', { chargeBearer: 'B' }, false, 1000],
  ['Thomas', { currency: 'EUR' }, false, 3999.9 + 42 + 63],
  ['Thomas', { currency: 'EUR', chargeBearer: 'U', dealNumber: 'FX1002' }, false, 3980 + 42],
  ['Priya', {}, true, 1015.75],
  ['Priya', { promoCode: 'NOFEE' }, true, 1000],
])('a transfer to %s with %j debits the amount and the charges', (to, fields, isQuickRemit, debit) => {
  const { send, spent } = open()
  expect(send(to, fields, isQuickRemit)).toBe('COMPLETED')
  expect(spent()).toBe(cents(debit))
})

test('another customer is paid once, even if the order is sent twice', () => {
  const { bank, customer, send, spent } = open()
  const receiver = bank.customer('fatima').accounts[0]!
  const before = receiver.balance
  const finTxnNo = newTransactionNumber(customer)
  expect([send('Fatima', { finTxnNo }), send('Fatima', { finTxnNo })]).toEqual(['COMPLETED', 'TN-1104'])
  expect([spent(), cents(receiver.balance - before)]).toEqual([1000, 1000])
})

test('a child can’t send money abroad', () => {
  const { customer, send } = open()
  customer.facts.restrictedActions = restrictionsOf('OZA_PIM', false)
  expect([send('Thomas', { currency: 'EUR' }), send('Priya', {}, true)]).toEqual(['TN-5001', 'TN-5001'])
  expect([send('Rashid'), send('Fatima')]).toEqual(['COMPLETED', 'COMPLETED'])
})

test('a refused transfer moves no money', () => {
  const { bank, account, send } = open()
  expect(send('Rashid', { otp: '' })).toBe('TN-2FA-REQUIRED')
  expect(send('Rashid', { amount: '50000.01' })).toBe('LM-2013')
  bank.choose('Quick remit', 'REJECTED')
  expect(send('Priya', {}, true)).toBe('REJECTED')
  expect(account.balance).toBe(200_000)
  account.balance = 1001
  expect(send('Rashid')).toBe('TN-4101')
  freezeOf(account).debits = true
  expect(send('Fatima')).toBe('TN-5001')
  expect(account.balance).toBe(1001)
})

test('the daily limit and the cooling period end as the clock moves on', () => {
  const { bank, customer, send } = open()
  addBeneficiary(customer, personAt('Malabar Bank', 'QRIN', 'Anil Nair', '123456789012'), bank.clock())
  const large = () => send('Rashid', { amount: '40000' })
  const toNewcomer = () => send('Anil', { amount: '4000' }, true)
  expect([large(), large(), toNewcomer(), toNewcomer()]).toEqual(['COMPLETED', 'DL-1200', 'COMPLETED', 'TN-1103'])
  bank.moveClock(DAY)
  expect([large(), toNewcomer()]).toEqual(['COMPLETED', 'COMPLETED'])
})

test('a standing instruction runs when due, also in a short month, until it is cancelled', () => {
  const { bank, customer, send, spent } = open()
  send('Fatima', { orderType: 'SI', startDate: '2026-01-31', endDate: '2026-12-31', frequency: 'MONTHLY' })
  const order = ordersOf(customer)[0]!
  expect(spent()).toBe(0)
  bank.moveClock(45 * DAY)
  expect(spent()).toBe(2000)
  expect(new Date(order.nextRun!).toISOString()).toBe('2026-03-31T04:00:00.000Z')
  cancel(order)
  bank.moveClock(90 * DAY)
  expect(spent()).toBe(2000)
})
