import {
  BIOMETRIC_SIGNIN,
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_NEW_OR_EXISTING_USER_SCREEN,
} from '@/core/navigation/routeNames'
import { quickLinksFor } from './menuItems'

jest.mock('@/core/components/icons/drawings', () => ({}))

test.each([
  ['a new phone', ROUTE_NEW_OR_EXISTING_USER_SCREEN, 'CONV', true, ['m2m']],
  ['a first sign-in', ROUTE_LOGIN_SETUP_USERNAME, 'CONV', true, ['forgotUsername', 'forgotPassword']],
  [
    'a private customer',
    ROUTE_LOGIN_SETUP_USERNAME,
    'CONV_PRIVATE',
    false,
    ['billPayments', 'forgotUsername', 'forgotPassword', 'haveAnotherAccount'],
  ],
  ['a child', ROUTE_LOGIN_SETUP_USERNAME, 'OZA_PIM', false, ['forgotUsername', 'forgotPassword']],
  ['the biometric sign-in', BIOMETRIC_SIGNIN, 'OZA', false, ['cardlessCash', 'billPayments']],
])('quick links for %s', (_case, screen, segment, firstTime, titles) => {
  expect(quickLinksFor(screen, segment, firstTime).map(({ title }) => title)).toEqual(titles)
})
