import { Endpoints } from './endpoints'
import { fillPath } from './requests'

test('no two operations have the same path', () => {
  const addresses = Object.values(Endpoints).map((path) => (typeof path === 'function' ? path('1', '2') : path))
  expect(addresses.filter((address, index) => addresses.indexOf(address) !== index)).toEqual([])
})

test.each([
  [
    fillPath(Endpoints.CHECK_ACCOUNT_CREDIT_FREEZE, { accountNumber: 'CODE', CODE: 2 }),
    '/transfers/credit-freeze/CODE/2',
  ],
  [
    fillPath(Endpoints.GET_SERVICE_CHARGES, { accountType: 1, currency: 2 }),
    '/transfers/service-charges?account=1&in=2',
  ],
  [
    fillPath(Endpoints.MONEY_TRANSFER_BENEFICIARIES_ENDPOINT, { type: '../$&', activationStatus: undefined }),
    '/beneficiaries/transfers/..%2F%24%26?activation=',
  ],
  [fillPath(Endpoints.SOW_DETAILS, { id: 1 }), '/identity/source-of-wealth/1'],
  [
    fillPath(Endpoints.BILL_PAYMENT_SOURCE_ACCOUNTS_ENDPOINT, { minAmount: 0 }),
    '/payments/bills/source-accounts?minimum=0',
  ],
  [
    fillPath(Endpoints.BOOST_GROUP_AVATARS_LIST, { time: 1, language: 'ar' }),
    'oza/AE/mobile/boost/avatars.json?t=1&lang=ar',
  ],
])('replaces the placeholders of a path: %s', (filled, expected) => expect(filled).toBe(expected))

test('an unknown placeholder changes nothing, and does not compile', () => {
  // @ts-expect-error the word is `ccNumber`
  expect(fillPath(Endpoints.CARD_DETAILS_ENDPOINT, { cardNumber: '1' })).toBe(Endpoints.CARD_DETAILS_ENDPOINT)
  // @ts-expect-error `CODE` is left out
  expect(fillPath(Endpoints.CHECK_ACCOUNT_CREDIT_FREEZE, { accountNumber: '1' })).toContain('CODE')
})

test('input in a placeholder can’t change the path of a request', () => {
  expect(Endpoints.CHECK_USERNAME_AVAILABLE('../x?a=b')).toBe('/access/username/available/..%2Fx%3Fa%3Db')
})
