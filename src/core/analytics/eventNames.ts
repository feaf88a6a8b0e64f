import { buildConfig } from '@/core/config/buildConfig'
import { withoutValues } from '@/core/i18n/fixedWords'
import { isRightToLeft } from '@/core/i18n/texts'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import { getCurrentRoute } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_PRE_LOGIN,
  ROUTE_REFERRAL_AND_EARN_HOME,
  ROUTE_REFERRAL_AND_EARN_STACK,
  ROUTE_TRANSFERS_LANDING,
} from '@/core/navigation/routeNames'
import { isOzaApp } from '@/core/utils/segments'
import { MoengageEvents } from './moengageEvents'
import { AnalyticEventType, AnalyticsClickAction, AnalyticsProvider } from './types'

export const MOB_ANALYTICS_VELMORA_EVENT_PREFIX = 'VM_'
export const MOB_ANALYTICS_OZA_EVENT_PREFIX = 'Oza_'
export const MOB_ANALYTICS_SCREEN_EVENT_SUFFIX = 'Loaded'
export const MOB_ANALYTICS_JOURNEY_START_SUFFIX = 'Selected'
export const MOB_ANALYTICS_GA_SCREN_NAV_EVENT_NAME = 'Screen_Loaded'
/** Screens whose route starts with this send no screen event. */
export const MOB_ANALYTICS_NO_EVENT_LOGGING_PREFIX = 'NoGALogging_'

export const getEventPrefix = () => (isOzaApp() ? MOB_ANALYTICS_OZA_EVENT_PREFIX : MOB_ANALYTICS_VELMORA_EVENT_PREFIX)

const pageNames: Record<string, string | undefined> = {
  // Two pages are both in a tab and a screen of their own, under different routes.
  [BottomNavs.Transfers]: ROUTE_TRANSFERS_LANDING,
  [ROUTE_REFERRAL_AND_EARN_STACK]: ROUTE_REFERRAL_AND_EARN_HOME,
  // At the start, the current route is briefly the container of the first screen.
  [NAVIGATOR_PRE_LOGIN]: '',
}

/** The current page's route in analytics. */
export function getCurrentPage() {
  const route = getCurrentRoute()
  return pageNames[route] ?? route
}

export function getScreenName(): string {
  const route = getCurrentPage()
  const prefix = MOB_ANALYTICS_NO_EVENT_LOGGING_PREFIX
  return route.startsWith(prefix) ? route.slice(prefix.length) : route
}

export function getPageCategories(screenName: string) {
  const pieces = screenName.split('_')
  const [first = '', second = first, third = second] = pieces
  return { pageCategory: second, pageSubCategory: third }
}

export function getProductNameAndVariant(screenName: string) {
  const [product = ''] = screenName.split('_')
  return { productName: product, productVariant: product }
}

/** Screens that any journey can open. They don't end the current journey. */
export const isCommonScreen = (route: string) => /^(OTP_|Common_|NoGALogging)/.test(route)

/** Account opening sends only its own events. */
export const disableEventLogging = (route = '') => route.toLowerCase().startsWith('casa_')

/** The name of an event at a service. */
export function getEventName(
  kind: AnalyticEventType | undefined,
  name: string,
  provider: AnalyticsProvider,
  screenName: string,
): string {
  const toGoogle = provider === AnalyticsProvider.GA
  switch (kind) {
    case AnalyticEventType.SCREEN_NAVIGATION:
      return toGoogle
        ? MOB_ANALYTICS_GA_SCREN_NAV_EVENT_NAME
        : `${getEventPrefix()}${name}_${MOB_ANALYTICS_SCREEN_EVENT_SUFFIX}`
    case AnalyticEventType.CLICK_ACTION:
      return toGoogle || name === AnalyticsClickAction.BACK ? name : `${getEventPrefix()}${screenName}_${name}`
    case AnalyticEventType.JOURNEY_INITIATION:
      return toGoogle ? name : `${getEventPrefix()}${name}${MOB_ANALYTICS_JOURNEY_START_SUFFIX}`
    default:
      return name
  }
}

/** Whether MoEngage rejects an event. The digital brand's account accepts only the events in its list. */
export function isBlackListedMoengageEvent(finalName: string): boolean {
  if (!isOzaApp()) return false
  const allowed = Object.keys(MoengageEvents[buildConfig.MOB_CHANNEL_NAME] ?? {})
  return allowed.length > 0 && !allowed.some((name) => name.toLowerCase() === finalName.toLowerCase())
}

/** "Forgot password?" becomes "ForgotPassword". */
export const getRefactoredName = (text: string) =>
  text
    .replace(/['’]/g, '')
    .split(/[\s!-/:-@[-`{-~]+/)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join('')

/**
 * The event name of a click, from the button's label without amounts and personal names. Empty in Arabic, so that a
 * button isn't counted under two names.
 */
export const getFormattedButtonName = (text: string) => (isRightToLeft() ? '' : getRefactoredName(withoutValues(text)))
