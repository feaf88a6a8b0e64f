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
/** Screens whose route starts so report no screen event. */
export const MOB_ANALYTICS_NO_EVENT_LOGGING_PREFIX = 'NoGALogging_'

export const getEventPrefix = () => (isOzaApp() ? MOB_ANALYTICS_OZA_EVENT_PREFIX : MOB_ANALYTICS_VELMORA_EVENT_PREFIX)

const pageNames: Record<string, string | undefined> = {
  // Two pages stand in a tab and also open over other journeys, each under a route of its own.
  [BottomNavs.Transfers]: ROUTE_TRANSFERS_LANDING,
  [ROUTE_REFERRAL_AND_EARN_STACK]: ROUTE_REFERRAL_AND_EARN_HOME,
  // For a moment the first screen's container is in front, and no page.
  [NAVIGATOR_PRE_LOGIN]: '',
}

/** The route by which analysts know the page in front. */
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

/** Screens that any journey passes through: they do not end the current one. */
export const isCommonScreen = (route: string) => /^(OTP_|Common_|NoGALogging)/.test(route)

/** The account opening reports through its own events only. */
export const disableEventLogging = (route = '') => route.toLowerCase().startsWith('casa_')

/** The name under which a service knows an event. */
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

/** The digital brand's MoEngage account takes only the events that were set up for it. */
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
 * The click name that a label gives, without what it says of somebody's money or name. Arabic labels give none, so that
 * one button is not counted under two names.
 */
export const getFormattedButtonName = (text: string) => (isRightToLeft() ? '' : getRefactoredName(withoutValues(text)))
