import type { LinkingOptions, ParamListBase } from '@react-navigation/native'
import { Linking, Platform } from 'react-native'
import { buildConfig } from '@/core/config/buildConfig'
import { translate } from '@/core/i18n/texts'
import { followSession, isLoggedIn } from '@/core/network/tokens'
import { openOutside } from '@/core/platform/openOutside'
import { hasRestarted } from '@/core/platform/restart'
import { clearDeepLinkObj, setDeepLinkObj, setInitialUrl } from '@/core/state/appActions'
import { signInCompleted, validatedSession } from '@/core/state/globalActions'
import { dispatch, readState } from '@/core/state/store'
import {
  type DeepLinkTarget,
  getRoute,
  getRouteForUrl,
  invitesToInsurance,
  isPostLogin,
  isUrlInternal,
} from './deepLinks'
import {
  canOpen,
  getCurrentRoute,
  isSignInComplete,
  lacksTabOf,
  navigate,
  openUrl,
  startOver,
} from './navigationService'
import { openWhenFree } from './openWhenFree'
import { BIOMETRIC_SIGNIN, ROUTE_DASHBOARD, ROUTE_DEEPLINK_ENT_SCREEN, ROUTE_LOGIN_SETUP_USERNAME } from './routeNames'
import type { Navigate } from './screenProps'
import { routeNamed } from './screens'
import { showMessage } from './showMessage'

const anybody = () => true
const customer = () => readState().auth?.sessionInfo.selectedItem?.hashedCif

/**
 * Call this when a link is tapped. The returned function reports later whether the link may open for the current
 * customer. A link tapped by a customer opens only for them, also if they tapped it before their sign-in was complete.
 */
function bindToCustomer() {
  const owner = customer()
  if (!isSignInComplete() && !owner) return anybody
  const hasSessionEnded = followSession()
  return () => !hasSessionEnded() || (owner !== undefined && owner === customer())
}

let isStoredForCustomer = anybody

/** Stores a link, either as a target or as a URL, until a customer has signed in. `completeSignIn` opens it. */
function storeLink(target: DeepLinkTarget | null, url: string, isForCustomer = anybody) {
  isStoredForCustomer = isForCustomer
  dispatch(target ? setDeepLinkObj(target) : clearDeepLinkObj())
  dispatch(setInitialUrl(url))
}

export const forgetKeptLink = () => storeLink(null, '')
export const setDeeplinkObjForPostlogin = (link: string, isForCustomer?: () => boolean) =>
  storeLink(getRoute(link), '', isForCustomer)

/** Shows that the bank withholds a link's page from this customer. */
export const showWithheld = () =>
  showMessage(
    { navigate },
    {
      variant: 'error',
      heading: translate('errors.somethingSeemsWrong'),
      subHeading: translate('prelaunch.entitelmentCheck.message'),
      customerCare: true,
      navTo: ROUTE_DASHBOARD,
      btnText: translate('sendMoney.backToDashboard'),
    },
  )

/** Opens the screen by its name, and ignores the navigators in the link. A link to an unknown screen does nothing. */
function openTarget({ screen, params }: DeepLinkTarget) {
  if (!canOpen(screen)) return
  if (lacksTabOf(screen)) showWithheld()
  else navigate(screen, params)
}

/**
 * Opens an internal link that the app has built itself, with all its parameters. A link for customers waits for the
 * sign-in. Links from outside must go through `openIncomingLink`.
 */
export function navigateWithDeeplink(link: string) {
  if (isPostLogin(link) && !isSignInComplete()) return setDeeplinkObjForPostlogin(link)
  openTarget(getRoute(link))
}

/** The last step of every sign-in: opens the home and, over it, the stored link. */
export function completeSignIn() {
  if (!isLoggedIn()) return
  dispatch(signInCompleted())
  // Lets the requests that this triggers be sent first: rendering the home keeps the phone busy.
  setTimeout(() => {
    if (!isLoggedIn()) return
    startOver(ROUTE_DASHBOARD)
    dispatch(validatedSession())
    const { deeplinkInitialObj: target, deeplinkInitialUrl: url = '' } = readState().app?.setup ?? {}
    const isForCustomer = isStoredForCustomer()
    forgetKeptLink()
    if (!isForCustomer) return
    if (target) openWhenFree(() => () => openTarget(target))
    else if (url) openWhenFree(() => () => openUrl(url))
  })
}

/** Opens a quick link or the link of a slide on the screens before sign-in. Such links have no prefix. */
export function handleSlideDeeplink({ url, navigation }: { url: string; navigation: Navigate }) {
  if (!url) return
  navigateWithDeeplink(buildConfig.DEEPLINK_PREFIX + url)
  const isAtSignIn = [ROUTE_LOGIN_SETUP_USERNAME, BIOMETRIC_SIGNIN].includes(getCurrentRoute())
  if (isPostLogin(url) && !isAtSignIn) navigation.navigate(ROUTE_LOGIN_SETUP_USERNAME)
}

/**
 * The part of an internal link that is accepted from outside: a journey's entry screen, with the parameters that it
 * declares in `entry`, and only if their values are codes. Undefined if the link is rejected.
 */
function acceptedPart(link: string): string | undefined {
  const [path] = link.split('?')
  const { screen = '', params = {} } = getRoute(link)
  // The gate opens its `targetRoute`, so that must be acceptable, too.
  if (screen === ROUTE_DEEPLINK_ENT_SCREEN)
    return acceptedPart(buildConfig.DEEPLINK_PREFIX + params.targetRoute) && link
  const { entry } = routeNamed(screen) ?? {}
  if (!entry) return undefined
  const isAccepted = ([key, value = '']: [string, string?]) =>
    entry !== true && entry.includes(key) && /^[\w-]+$/.test(value)
  const accepted = Object.entries(params).filter(isAccepted)
  return accepted.length > 0 ? `${path}?${accepted.map((pair) => pair.join('=')).join('&')}` : path
}

/** Returns a function that opens an internal link now. A link for customers is stored until the sign-in. */
function screenOpener(link: string, isForCustomer: () => boolean) {
  if (isPostLogin(link) && !isSignInComplete()) return setDeeplinkObjForPostlogin(link, isForCustomer)
  const target = getRoute(link)
  return canOpen(target.screen) ? () => openTarget(target) : undefined
}

/** The same for a link that names a tab. Only one to the home is stored, because every sign-in ends there. */
function tabOpener(link: string, isForCustomer: () => boolean) {
  const { stack } = getRouteForUrl(link) ?? {}
  if (!canOpen(stack))
    return isSignInComplete() || !invitesToInsurance(link) ? undefined : storeLink(null, link, isForCustomer)
  return () => (lacksTabOf(stack) ? showWithheld() : openUrl(link))
}

/**
 * Opens a link from outside the app. Any web page or other app can send one, and can make it look like the link of a
 * tapped message.
 */
export function openIncomingLink(link: string) {
  const isForCustomer = bindToCustomer()
  if (!isUrlInternal(link)) return openWhenFree(() => tabOpener(link, isForCustomer), { whenSettled: true })
  const accepted = acceptedPart(link)
  if (accepted) openWhenFree(() => screenOpener(accepted, isForCustomer), { whenSettled: !isPostLogin(accepted) })
}

/** Opens the link of a tapped in-app campaign. */
export function handleInAppDeepLink(event: { navigation?: { url?: string } }) {
  const link = event.navigation?.url
  if (!link) return
  if (!isPostLogin(link) && Platform.OS !== 'ios' && link.startsWith('https://')) openOutside(link)
  else openIncomingLink(link)
}

/** The container maps no links to screens. The functions above do. */
export const linking: LinkingOptions<ParamListBase> = {
  prefixes: [buildConfig.DEEPLINK_PREFIX],
  // In a browser it would put every screen with its parameters into the address bar.
  enabled: Platform.OS !== 'web',
  async getInitialURL() {
    // After the app has restarted itself, phones still return the link that launched it.
    const link = (await hasRestarted().catch(() => false)) ? null : await Linking.getInitialURL()
    if (link) openIncomingLink(link)
    return null
  },
  subscribe() {
    const subscription = Linking.addEventListener('url', ({ url }) => openIncomingLink(url))
    return () => subscription.remove()
  },
}
