import { buildConfig } from '@/core/config/buildConfig'
import { DeeplinkConstants, getRoute, getRouteForUrl, parseRouteName, parseUrl } from './deepLinks'
import { NAVIGATOR_POST_LOGIN, NAVIGATOR_PRE_LOGIN } from './routeNames'

test.each([
  ['Postlogin/Dashboard/payments/BillPayments_Landing', ['Dashboard', 'payments'], 'BillPayments_Landing', undefined],
  [
    DeeplinkConstants.CardlessCash,
    [],
    'Route_deeplink_Ent_Screen',
    { targetRoute: 'Postlogin/CardlessCash_CashTransferWithdraw', ent: 'Services_CardlessCash_View' },
  ],
  ['Postlogin/Page?only=one', [], 'Page', { only: 'one' }],
  ['Postlogin/Page?a=1=2&b=%20x&c', [], 'Page', { a: '1', b: '%20x', c: undefined }],
  ['Postlogin/Page?a=1?b=2', [], 'Page', { a: '1' }],
])('parses the internal link %s: navigators %j, screen %s', (link, navigator, screen, params) => {
  const target = { journey: NAVIGATOR_POST_LOGIN, navigator, screen, params }
  expect(getRoute(buildConfig.DEEPLINK_PREFIX + link)).toEqual(target)
})

test('parses links for people who have not signed in, and an empty link', () => {
  expect(getRoute(`${buildConfig.DEEPLINK_PREFIX}Prelogin/Page`)).toMatchObject({
    journey: NAVIGATOR_PRE_LOGIN,
    screen: 'Page',
  })
  expect(getRoute('')).toEqual({})
})

test.each([
  ['velmora://moneytransfer?type=IN%20A&x=1', 'moneytransfer', { type: 'IN A', x: '1' }],
  ['velmora://Dashboard', 'Dashboard', null],
  ['VELMORA://Payments/', 'payments', null],
  ['velmora://casa_onboarding_carousal', 'Casa_Onboarding_Carousal', null],
  ['velmora://app/link/Postlogin/Page?a=1', null, null],
  ['https://example.com/vevo', null, null],
  ['vevo', null, null],
])('the link %s opens %s', (link, stack, queryParams) => {
  expect(getRouteForUrl(link)).toEqual({ stack, param: stack && {}, queryParams })
})

test('the parts of a link', () => {
  expect(getRouteForUrl('')).toBeNull()
  const link = 'velmora://Payments/a/b?type=one+two#end'
  expect(parseUrl(link)).toEqual({ protocol: 'velmora:', host: 'payments', path: '/a/b', query: {} })
  expect(parseUrl(link, true).query).toEqual({ type: 'one two' })
})

test.each([
  ['casa_onboarding_carousal', 'Casa_Onboarding_Carousal'],
  ['two_wordsHere-and more', 'Two_Words_Here_And_More'],
  ['moneytransfer', 'moneytransfer'],
])('the host %s is the route %s', (host, route) => {
  expect(parseRouteName(host)).toBe(route)
})
