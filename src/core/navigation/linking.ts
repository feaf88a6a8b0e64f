import type { LinkingOptions, ParamListBase } from '@react-navigation/native'
import { Linking, Platform } from 'react-native'
import { buildConfig } from '@/core/config/buildConfig'
import { isLoggedIn } from '@/core/network/tokens'
import { openUrl as openOutside } from '@/core/platform/openUrl'
import { clearDeepLinkObj, setDeepLinkObj, setInitialUrl } from '@/core/state/appActions'
import { dispatch, readState } from '@/core/state/store'
import {
  DeeplinkConstants,
  type DeepLinkTarget,
  getRoute,
  isPostLogin,
  isUrlInternal,
  parseRouteName,
  parseUrl,
} from './deepLinks'
import { canOpen, getCurrentRoute, isLetIn, navigate, openUrl, startOver } from './navigationService'
import {
  BIOMETRIC_SIGNIN,
  ROUTE_CASA_ONBOARDING_CAROUSAL,
  ROUTE_DASHBOARD,
  ROUTE_LOANS_RESUME_APPLICATION,
  ROUTE_LOGIN_SETUP_USERNAME,
} from './routeNames'
import type { Navigate } from './screenProps'
import { whenFreeToLeave } from './staying'

/** Keeps an internal link until somebody has signed in; `letIn` opens it. */
export const setDeeplinkObjForPostlogin = (link: string) => {
  dispatch(setDeepLinkObj(getRoute(link)))
}

/** A screen opens by its own name, whatever the link names around it. A link to what the app lacks does nothing. */
function openTarget({ screen, params }: DeepLinkTarget) {
  whenFreeToLeave(() => canOpen(screen) && navigate(screen, params))
}

/** Opens an internal link. One for customers waits until somebody has been let in. */
export function navigateWithDeeplink(link: string) {
  if (isPostLogin(link) && !isLetIn()) return setDeeplinkObjForPostlogin(link)
  openTarget(getRoute(link))
}

/** The last step of every sign-in, when nothing is left to settle: the home, and over it the link that has waited. */
export function letIn() {
  if (!isLoggedIn()) return
  startOver(ROUTE_DASHBOARD)
  const waiting = readState().app?.setup.deeplinkInitialObj
  if (!waiting) return
  dispatch(clearDeepLinkObj())
  openTarget(waiting)
}

/** Opens the link of a quick link or a slide of the screens before sign-in. It stands without the build's prefix. */
export function handleSlideDeeplink({ url, navigation }: { url: string; navigation: Navigate }) {
  if (!url) return
  navigateWithDeeplink(buildConfig.DEEPLINK_PREFIX + url)
  const standsAtSignIn = [ROUTE_LOGIN_SETUP_USERNAME, BIOMETRIC_SIGNIN].includes(getCurrentRoute())
  if (isPostLogin(url) && !standsAtSignIn) navigation.navigate(ROUTE_LOGIN_SETUP_USERNAME)
}

/** The page that a link names by its host; a page that reads the link's query finds it in the store. */
function openTab(link: string) {
  dispatch(setInitialUrl(link))
  whenFreeToLeave(() => openUrl(link))
}

/** Opens the link of a tapped in-app campaign. */
export function handleInAppDeepLink(event: { navigation?: { url?: string } }) {
  const link = event.navigation?.url
  if (!link) return
  if (isPostLogin(link)) navigateWithDeeplink(link)
  else if (Platform.OS !== 'ios' && link.startsWith('https://')) openOutside(link)
  else openTab(link)
}

/** The app needs this long after it came to the front until it can navigate. */
const settleTime = 2000

/** Opens a link that brought somebody into the app. */
export function openIncomingLink(link: string) {
  if (isPostLogin(link)) return navigateWithDeeplink(link)
  // Opening a first account is for people who are not customers yet; every other page is for those who are.
  const isAccountOpening = parseRouteName(parseUrl(link).host) === ROUTE_CASA_ONBOARDING_CAROUSAL
  if (isAccountOpening !== isLetIn()) setTimeout(() => openTab(link), settleTime)
  else if (!isLetIn()) dispatch(setInitialUrl(link))
}

/**
 * Any app or web page can hand a link to this one. Of the internal links, which can open any screen with any
 * parameters, those few are followed that the app offers itself.
 */
const offered = new Set<string>(Object.values(DeeplinkConstants).map((link) => buildConfig.DEEPLINK_PREFIX + link))

/** The bank sends it by text message. It names a loan application, which opens only with a one-time password. */
const resumeLink = `${buildConfig.DEEPLINK_PREFIX}Prelogin/${ROUTE_LOANS_RESUME_APPLICATION}?uuid=`

function openForeignLink(link: string | null) {
  if (link?.startsWith(resumeLink) && /^[\w-]+$/.test(link.slice(resumeLink.length)))
    return void setTimeout(() => navigateWithDeeplink(link), settleTime)
  if (link && (!isUrlInternal(link) || offered.has(link))) openIncomingLink(link)
}

/** Links reach the screens through the functions above: the container maps none itself. */
export const linking: LinkingOptions<ParamListBase> = {
  prefixes: [buildConfig.DEEPLINK_PREFIX],
  // A browser would write every screen with its parameters into the address bar.
  enabled: Platform.OS !== 'web',
  async getInitialURL() {
    openForeignLink(await Linking.getInitialURL())
    return null
  },
  subscribe() {
    const subscription = Linking.addEventListener('url', ({ url }) => openForeignLink(url))
    return () => subscription.remove()
  },
}
