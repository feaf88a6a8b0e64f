import { checkMobileNumberValid, digitsOfContact } from './numbers'
import { getM2mRequestShareMsg } from './share'
import './texts'

it('rejects input that can’t belong to a mobile number', () =>
  expect(['', '5', '50', '4', '5a'].filter(checkMobileNumberValid)).toEqual(['4', '5a']))

it.each([
  ['0554127788', '554127788'],
  ['+971501234567', '501234567'],
  ['00971554127788', '554127788'],
  ['+971531234567', '531234567'],
  ['+447554127788', undefined],
  ['045550134', undefined],
])('reads the contact’s number %s', (number, digits) => expect(digitsOfContact(number)).toBe(digits))

it('shares the known fields of a transfer', () => {
  const order = { amount: 50, currency: 'AED', createdOn: '05:11:2023 12:45 AM', benMobileNo: '+971554127788' }
  const text = getM2mRequestShareMsg(order)
  expect(text).toContain('Sent on: 05 Nov 2023\n Sent at: 12:45 AM\n Sent to: +971554127788\n')
  expect(text).not.toMatch(/Expires|undefined/)
  expect(getM2mRequestShareMsg({ ...order, validity: 24 })).toContain(' Expires in: 24 hours')
})
