import { Endpoints } from './endpoints'

test('no two operations share an address', () => {
  const addresses = Object.values(Endpoints).map((path) => (typeof path === 'function' ? path('1', '2') : path))
  expect(addresses.filter((address, index) => addresses.indexOf(address) !== index)).toEqual([])
})

test.each([
  [Endpoints.CHECK_ACCOUNT_CREDIT_FREEZE, ['accountNumber', 'CODE'], '/transfers/credit-freeze/1/2'],
  [Endpoints.GET_SERVICE_CHARGES, ['accountType', 'currency'], '/transfers/service-charges?account=1&in=2'],
  [Endpoints.GET_RECENT_P2PM_CONTACTS, ['type', 'countValue'], '/wallet/recent-contacts?kind=1&limit=2'],
  [Endpoints.LIMITS_ENDPOINT, ['serviceTypeCode', 'amountInAED'], '/services/limits?service=1&amount=2'],
  [Endpoints.BOOST_GROUP_AVATARS_LIST, ['time', 'language'], 'oza/AE/mobile/boost/avatars.json?t=1&lang=2'],
])('%s is filled word by word', (path, words, expected) => {
  expect(words.reduce((filled, word, index) => filled.replace(word, String(index + 1)), path as string)).toBe(expected)
})

test('what a customer typed cannot change where a request goes', () => {
  expect(Endpoints.CHECK_USERNAME_AVAILABLE('../x?a=b')).toBe('/access/username/available/..%2Fx%3Fa%3Db')
})
