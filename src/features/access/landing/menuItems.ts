import { ClickEventCodes } from '@/core/analytics/clickEvents'
import {
  BillIcon,
  CashIcon,
  GiftIcon,
  LanguageIcon,
  LocationIcon,
  LockIcon,
  SmartphoneIcon,
  UserIcon,
  UserPlusIcon,
} from '@/core/components/icons/drawings'
import type { KeyIn } from '@/core/i18n/textKeys'
import { DeeplinkConstants } from '@/core/navigation/deepLinks'
import {
  BIOMETRIC_SIGNIN,
  NAVIGATOR_ATM_LOCATOR,
  ROUTE_CARD_AUTH,
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_M2M_RECEIVING_NEW_REGISTRATION,
  ROUTE_NEW_OR_EXISTING_USER_SCREEN,
  ROUTE_VELMORA_OFFERS,
} from '@/core/navigation/routeNames'
import { type Segment, THEMES } from '@/themes/segments'
import { CardAuthType } from '../shared/types'

/** The action of a menu item that doesn't just open its route. */
export const NavigationMenuItems = {
  CHANGE_LANGUAGE: 'Change_language',
  DEEPLINK: 'deeplink',
  CARD_AUTH: 'cardAuth',
} as const

export type MenuItem = {
  title: KeyIn<'prelaunch.drawerContent.links'>
  /** A route, or an internal link. */
  route?: string
  icon: typeof LockIcon
  key?: (typeof NavigationMenuItems)[keyof typeof NavigationMenuItems]
  event?: string
  /** Reported to analytics as a click, while `event` counts as a step of account opening. */
  click?: string
  type?: CardAuthType
}

type QuickLink = MenuItem & {
  route: string
  /** The screens whose menu shows the link. */
  screenName: string[]
  /** Also shown before the first sign-in on this phone. */
  firstTime: boolean
  appliesTo: Segment[]
}

const everybody = Object.values(THEMES)
const adults = everybody.filter((segment) => segment !== THEMES.OZA_PIM)
const withoutPrivate = adults.filter(
  (segment) => segment !== THEMES.CONVENTIONALPRIVATE && segment !== THEMES.ISLAMICPRIVATE,
)
const signInScreens = [ROUTE_LOGIN_SETUP_USERNAME, BIOMETRIC_SIGNIN]

const quickLinks: QuickLink[] = [
  {
    title: 'm2m',
    route: ROUTE_M2M_RECEIVING_NEW_REGISTRATION,
    icon: SmartphoneIcon,
    event: 'CASA_Welcome_LandingPage_M2MPayment',
    screenName: [ROUTE_NEW_OR_EXISTING_USER_SCREEN],
    firstTime: true,
    appliesTo: adults,
  },
  {
    title: 'cardlessCash',
    route: DeeplinkConstants.CardlessCash,
    icon: CashIcon,
    key: NavigationMenuItems.DEEPLINK,
    screenName: signInScreens,
    firstTime: false,
    appliesTo: withoutPrivate,
  },
  {
    title: 'billPayments',
    route: DeeplinkConstants.BillPayments,
    icon: BillIcon,
    key: NavigationMenuItems.DEEPLINK,
    screenName: signInScreens,
    firstTime: false,
    appliesTo: adults,
  },
  {
    title: 'forgotUsername',
    route: ROUTE_CARD_AUTH,
    icon: UserIcon,
    key: NavigationMenuItems.CARD_AUTH,
    type: CardAuthType.RETRIEVE_USERNAME,
    screenName: [ROUTE_LOGIN_SETUP_USERNAME],
    firstTime: true,
    appliesTo: everybody,
  },
  {
    title: 'forgotPassword',
    route: ROUTE_CARD_AUTH,
    icon: LockIcon,
    key: NavigationMenuItems.CARD_AUTH,
    type: CardAuthType.GENERATE_PASSWORD,
    screenName: [ROUTE_LOGIN_SETUP_USERNAME],
    firstTime: true,
    appliesTo: everybody,
  },
  {
    title: 'haveAnotherAccount',
    route: ROUTE_CARD_AUTH,
    icon: UserPlusIcon,
    screenName: [ROUTE_LOGIN_SETUP_USERNAME],
    firstTime: false,
    appliesTo: adults,
  },
]

const moreOptions: MenuItem[] = [
  { title: 'offers', route: ROUTE_VELMORA_OFFERS, icon: GiftIcon, click: ClickEventCodes.PRELOGIN_OFFERS },
  { title: 'locator', route: NAVIGATOR_ATM_LOCATOR, icon: LocationIcon, click: ClickEventCodes.PRELOGIN_ATMLOCATOR },
  { title: 'changeLang', icon: LanguageIcon, key: NavigationMenuItems.CHANGE_LANGUAGE },
]

export const preLoginDrawerItems = { quickLinks, moreOptions }

/** The quick links for a segment in the menu of the given screen. */
export const quickLinksFor = (screen: string, segment: string, firstTime: boolean) =>
  quickLinks.filter(
    (link) =>
      link.screenName.includes(screen) &&
      link.appliesTo.some((one) => one === segment) &&
      (link.firstTime || !firstTime),
  )
