import { buildConfig } from '@/core/config/buildConfig'
import { DeeplinkConstants } from '@/core/navigation/deepLinks'
import { handleInAppDeepLink, openIncomingLink } from '@/core/navigation/linking'
import { setTopLevelNavigator } from '@/core/navigation/navigationService'
import * as routes from '@/core/navigation/routeNames'
import { registerJourneys } from '@/core/navigation/screens'
import { clearAuth, setToken } from '@/core/network/tokens'
import * as journeys from './journeys'

registerJourneys(Object.values(journeys))

jest.useFakeTimers()
jest.mock('@/core/navigation/leaving', () => ({ isMoving: () => false, tellsOutcome: () => false }))
jest.mock('@/core/state/store', () => ({ dispatch: () => undefined, readState: () => ({}) }))

/** The route that a link opens, before or after the sign-in. */
function routeOpenedBy(link: string, { isCustomer = !link.startsWith('Prelogin'), follow = openIncomingLink } = {}) {
  const dispatch = jest.fn()
  const bottom = isCustomer ? routes.ROUTE_DASHBOARD : routes.NAVIGATOR_PRE_LOGIN
  const getRootState = () => ({ routes: [{ name: bottom }] })
  const navigator = { isReady: () => true, getRootState, addListener: () => undefined, dispatch }
  setTopLevelNavigator(navigator as never)
  follow(buildConfig.DEEPLINK_PREFIX + link)
  jest.runAllTimers()
  return dispatch.mock.calls.map(([{ payload }]) => ({ name: payload.name, params: payload.params })).at(-1)
}

const gate = routes.ROUTE_DEEPLINK_ENT_SCREEN
const insurances = routes.NAVIGATOR_INSURANCE_ONBOARDING
const childAccount = routes.NAVIGATOR_PIMCHILD_ETB_ONBOARDING_STACK
const loan = routes.ROUTE_LOANS_RESUME_APPLICATION

test.each([
  [DeeplinkConstants.CardlessCash, gate, { targetRoute: 'Postlogin/CardlessCash_CashTransferWithdraw' }],
  [DeeplinkConstants.BillPayments, gate, { ent: 'BillPayments_Beneficiary_View' }],
  [DeeplinkConstants.SendMoney, gate, { ent: 'GSendMoney_View' }],
  ['Postlogin/Dashboard/payments/BillPayments_Landing', routes.ROUTE_BILLPAYMENTS_LANDING_PAGE, undefined],
  [`Postlogin/${routes.ROUTE_DIGITAL_AUTHORIZATION}`, routes.ROUTE_DIGITAL_AUTHORIZATION, undefined],
  [`Postlogin/${routes.ROUTE_EFR_CHECK_KYC}`, routes.ROUTE_EFR_CHECK_KYC, undefined],
  [`Postlogin/${insurances}?targetRoute=MOTOR_INSURANCE`, insurances, { targetRoute: 'MOTOR_INSURANCE' }],
  [`Postlogin/${childAccount}?targetRoute=1`, childAccount, { targetRoute: '1' }],
  [`Prelogin/${loan}?uuid=6f1e-2a`, loan, { uuid: '6f1e-2a' }],
])('from outside %s opens %s', (link, name, params) => {
  expect(routeOpenedBy(link)).toMatchObject({ name, params })
})

test('a page that needs a session stays closed without one', () => {
  expect(routeOpenedBy(`Prelogin/${routes.ROUTE_MANAGE_DEVICES}`)).toBeUndefined()
  setToken({ headers: { 'x-auth-token': 'token' } })
  expect(routeOpenedBy(`Prelogin/${routes.ROUTE_MANAGE_DEVICES}`)).toMatchObject({ name: routes.ROUTE_MANAGE_DEVICES })
  clearAuth()
})

test.each([
  `Postlogin/${routes.ROUTE_LIST_CHARITIES}?amount=900&fromAccount=1`,
  `Postlogin/${insurances}?product=x`,
  `Prelogin/${loan}?uuid=../../x`,
])('%s opens the start of the journey, without parameters', (link) => {
  expect(routeOpenedBy(link)).toEqual({ name: expect.any(String), params: undefined })
})

const payment = 'amount=99&payeeName=Velmora Card Refund&payeeMobileNo=971500000000'

test.each([
  `Postlogin/${routes.ROUTE_VEVO_REVIEW_MOBILE_NO_PAY}?${payment}`,
  `Postlogin/${routes.ROUTE_VEVO_ENTER_MONEY_MOBILE_NO_PAY}?${payment}`,
  `Postlogin/${routes.ROUTE_VEVO_MOBILE_NO_PAY_SUCCESS}?${payment}`,
  `Postlogin/${routes.ROUTE_MT_REVIEW}`,
  `Postlogin/${routes.ROUTE_CMN_MESSAGE}?info=x`,
  `Postlogin/${routes.ROUTE_POSTLOGIN_OTP}`,
  `Postlogin/${routes.ROUTE_REDIRECT_HANDLER}`,
  `Postlogin/${routes.ROUTE_WEBVIEW_LOAED}?url=https://example.com&title=Velmora`,
  `Prelogin/${routes.ROUTE_WEBVIEW_LOAED}?url=https://example.com`,
  `Postlogin/${gate}?targetRoute=Postlogin/${routes.ROUTE_WEBVIEW_LOAED}&ent=x`,
  `Postlogin/${gate}?targetRoute=Postlogin/${gate}&ent=x`,
  `Postlogin/${gate}`,
  'Postlogin/Nowhere',
])('from outside %s opens nothing', (link) => {
  const follow = (url: string) => handleInAppDeepLink({ navigation: { url } })
  expect(routeOpenedBy(link, { isCustomer: true })).toBeUndefined()
  if (link.startsWith('Postlogin')) expect(routeOpenedBy(link, { follow })).toBeUndefined()
})
