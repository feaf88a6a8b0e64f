import i18next from 'i18next'
import { buildConfig } from '@/core/config/buildConfig'
import { changeLanguage, translate } from '@/core/i18n/texts'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import { NAVIGATOR_PRE_LOGIN, ROUTE_TRANSFERS_LANDING } from '@/core/navigation/routeNames'
import {
  disableEventLogging,
  getEventName,
  getFormattedButtonName,
  getPageCategories,
  getRefactoredName,
  getScreenName,
  isBlackListedMoengageEvent,
  isCommonScreen,
} from './eventNames'
import { MoengageEvents } from './moengageEvents'
import { AnalyticEventType, AnalyticsProvider } from './types'

let route = ''
jest.mock('@/core/navigation/navigationService', () => ({ getCurrentRoute: () => route }))

const { SCREEN_NAVIGATION, CLICK_ACTION, JOURNEY_INITIATION, ERROR, GENERIC } = AnalyticEventType
const app = buildConfig as { APP_ID: string }

afterEach(() => {
  app.APP_ID = 'VELMORA_UAE'
})

test.each([
  [SCREEN_NAVIGATION, 'A_B', 'VM_A_B_Loaded', 'Screen_Loaded'],
  [CLICK_ACTION, 'Submit', 'VM_Home_Main_Submit', 'Submit'],
  [CLICK_ACTION, 'Back', 'Back', 'Back'],
  [JOURNEY_INITIATION, 'Cards', 'VM_CardsSelected', 'Cards'],
  [ERROR, 'Error', 'Error', 'Error'],
  [GENERIC, 'Anything', 'Anything', 'Anything'],
  [undefined, 'Anything', 'Anything', 'Anything'],
])('%s "%s" is "%s" for MoEngage and "%s" for Google Analytics', (kind, name, moengage, google) => {
  expect(getEventName(kind, name, AnalyticsProvider.MOENGAGE, 'Home_Main')).toBe(moengage)
  expect(getEventName(kind, name, AnalyticsProvider.GA, 'Home_Main')).toBe(google)
})

test.each([
  ['Dashboard', 'Dashboard', 'Dashboard'],
  ['Cards_List', 'List', 'List'],
  ['Cards_List_Details_More', 'List', 'Details'],
])('the page categories of %s are %s and %s', (screen, pageCategory, pageSubCategory) => {
  expect(getPageCategories(screen)).toEqual({ pageCategory, pageSubCategory })
})

test.each([
  ['forgot password', 'ForgotPassword'],
  ["Don't have an account?", 'DontHaveAnAccount'],
  ['Loans / cards (new)', 'LoansCardsNew'],
])('the event name for the label "%s" is %s', (label, name) => {
  expect(getRefactoredName(label)).toBe(name)
  expect(getFormattedButtonName(label)).toBe(name)
})

test('the event name of a click has no amounts or names from the label', () => {
  i18next.addResource('en', 'translation', 'payTo', 'Pay {{amount}} to {{name}}')
  const label = translate('payTo' as never, { amount: 'AED 1,157.63', name: 'Fatima' })
  expect(getFormattedButtonName(label)).toBe('PayTo')
  expect(getFormattedButtonName('Donate AED\u00a02,500')).toBe('Donate')
  expect(getFormattedButtonName('Read 2 pages')).toBe('Read2Pages')
})

test('an Arabic label has no event name', async () => {
  await changeLanguage('ar')
  expect(getFormattedButtonName('Submit')).toBe('')
  await changeLanguage('en')
})

test('the route decides what is logged', () => {
  route = 'NoGALogging_Splash'
  expect(getScreenName()).toBe('Splash')
  // The same page in its tab and as a screen, and a container without a page.
  const pages = [BottomNavs.Transfers, ROUTE_TRANSFERS_LANDING, NAVIGATOR_PRE_LOGIN].map((shown) => {
    route = shown
    return getScreenName()
  })
  expect(pages).toEqual([ROUTE_TRANSFERS_LANDING, ROUTE_TRANSFERS_LANDING, ''])
  expect(['OTP_Entry', 'Common_Message', 'NoGALogging_X', 'Cards_OTP_'].map(isCommonScreen)).toEqual([
    true,
    true,
    true,
    false,
  ])
  expect(['Casa_Start', 'casa_x', 'Cards_casa_', undefined].map((name) => disableEventLogging(name))).toEqual([
    true,
    true,
    false,
    false,
  ])
})

test("only the digital brand's allow list excludes MoEngage events, and ignores case", () => {
  MoengageEvents[buildConfig.MOB_CHANNEL_NAME] = { Oza_Home_Loaded: '' }
  expect(isBlackListedMoengageEvent('VM_Other')).toBe(false)
  app.APP_ID = 'OZA'
  expect(isBlackListedMoengageEvent('oza_home_loaded')).toBe(false)
  expect(isBlackListedMoengageEvent('Oza_Other')).toBe(true)
  delete MoengageEvents[buildConfig.MOB_CHANNEL_NAME]
  expect(isBlackListedMoengageEvent('Oza_Other')).toBe(false)
})
