import type { LinkingOptions, ParamListBase } from '@react-navigation/native'
import { Linking, Platform } from 'react-native'
import { buildConfig } from '@/core/config/buildConfig'
import { askToLeave } from '@/core/gates/askToLeave'
import { isLoggedIn } from '@/core/network/tokens'
import { openUrl as openOutside } from '@/core/platform/openUrl'
import { hasRestarted } from '@/core/platform/restart'
import { sessionIsSure, whenSessionIsSure } from '@/core/session/inDoubt'
import { clearDeepLinkObj, SessionValidationState, setDeepLinkObj, setInitialUrl } from '@/core/state/appActions'
import { customerLetIn, validatedSession } from '@/core/state/globalActions'
import { dispatch, readState } from '@/core/state/store'
import { type DeepLinkTarget, getRoute, isPostLogin, isUrlInternal, parseRouteName, parseUrl } from './deepLinks'
import {
  backToDashboard,
  canOpen,
  getCurrentRoute,
  hasEntries,
  isLetIn,
  navigate,
  openUrl,
  startOver,
} from './navigationService'
import {
  BIOMETRIC_SIGNIN,
  ROUTE_CASA_ONBOARDING_CAROUSAL,
  ROUTE_DASHBOARD,
  ROUTE_DEEPLINK_ENT_SCREEN,
  ROUTE_LOGIN_SETUP_USERNAME,
} from './routeNames'
import type { Navigate } from './screenProps'
import { routeNamed } from './screens'
import { whenFreeToLeave } from './staying'

/** Keeps an internal link until somebody has signed in; `letIn` opens it. */
export const setDeeplinkObjForPostlogin = (link: string) => {
  dispatch(setDeepLinkObj(getRoute(link)))
}

/** A screen opens by its own name, whatever the link names around it. A link to what the app lacks does nothing. */
function openTarget({ screen, params }: DeepLinkTarget) {
  whenFreeToLeave(() => canOpen(screen) && navigate(screen, params))
}

/**
 * A link from outside comes in the middle of anything. Its page lies over the home and not over an open journey: two of
 * them would write into each other's state. What was entered there isn't given up unasked.
 */
function openOverHome(open: () => void) {
  whenFreeToLeave(async () => {
    if (hasEntries() && !(await askToLeave())) return
    whenFreeToLeave(open)
  })
}

/** Whether the app has been away since, and the bank hasn't answered yet whether the session goes on. */
const isSessionInDoubt = () =>
  isLetIn() && readState().app?.setup.sessionValid === SessionValidationState.SESSION_IN_BACKGROUND

/**
 * Opens an internal link of the app's own making, with all that it carries. One for customers waits until somebody has
 * been let in. Whatever comes from outside goes through `openIncomingLink`.
 */
export function navigateWithDeeplink(link: string) {
  if (isPostLogin(link) && !isLetIn()) return setDeeplinkObjForPostlogin(link)
  openTarget(getRoute(link))
}

/** The last step of every sign-in, when nothing is left to settle: the home, and over it the link that has waited. */
export function letIn() {
  if (!isLoggedIn()) return
  dispatch(customerLetIn())
  // What is asked of the bank now leaves before the phone is busy drawing the home.
  setTimeout(() => {
    if (!isLoggedIn()) return
    startOver(ROUTE_DASHBOARD)
    dispatch(validatedSession())
    sessionIsSure()
    const waiting = readState().app?.setup.deeplinkInitialObj
    if (!waiting) return
    dispatch(clearDeepLinkObj())
    openTarget(waiting)
  })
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
  openOverHome(() => {
    dispatch(setInitialUrl(link))
    openUrl(link)
  })
}

/** The app needs this long after it came to the front until it can navigate. */
const settleTime = 2000

/**
 * An internal link as far as it is followed from outside: to where a journey begins, with codes for the parameters that
 * are meant for links. Nothing remains of any other.
 */
function acceptedPart(link: string): string | undefined {
  const [path] = link.split('?')
  const { screen = '', params = {} } = getRoute(link)
  // What the gate leads on to is opened by this link too.
  if (screen === ROUTE_DEEPLINK_ENT_SCREEN)
    return acceptedPart(buildConfig.DEEPLINK_PREFIX + params.targetRoute) && link
  const { entry } = routeNamed(screen) ?? {}
  if (!entry) return undefined
  const isTaken = ([key, value = '']: [string, string?]) =>
    entry !== true && entry.includes(key) && /^[\w-]+$/.test(value)
  const taken = Object.entries(params).filter(isTaken)
  return taken.length > 0 ? `${path}?${taken.map((pair) => pair.join('=')).join('&')}` : path
}

function openAccepted(link: string) {
  if (isPostLogin(link) && !isLetIn()) return setDeeplinkObjForPostlogin(link)
  const target = getRoute(link)
  if (!canOpen(target.screen)) return
  openOverHome(() => {
    // The session may have ended with the order that the link has waited for.
    if (isPostLogin(link) && !isLetIn()) return setDeeplinkObjForPostlogin(link)
    backToDashboard()
    openTarget(target)
  })
}

/**
 * Opens a link that brought somebody into the app. Any web page and any other app can hand over one, and also make it
 * look like that of a tapped message.
 */
export function openIncomingLink(link: string) {
  // If it has ended, the link waits for the next sign-in.
  if (isSessionInDoubt()) return whenSessionIsSure(() => openIncomingLink(link))
  if (isUrlInternal(link)) {
    const accepted = acceptedPart(link)
    if (!accepted) return
    if (isPostLogin(accepted)) openAccepted(accepted)
    else setTimeout(() => openAccepted(accepted), settleTime)
    return
  }
  // Opening a first account is for people who are not customers yet; every other page is for those who are.
  const isAccountOpening = parseRouteName(parseUrl(link).host) === ROUTE_CASA_ONBOARDING_CAROUSAL
  if (isAccountOpening !== isLetIn()) setTimeout(() => openTab(link), settleTime)
  else if (!isLetIn()) dispatch(setInitialUrl(link))
}

/** Opens the link of a tapped in-app campaign. */
export function handleInAppDeepLink(event: { navigation?: { url?: string } }) {
  const link = event.navigation?.url
  if (!link) return
  if (isPostLogin(link)) openIncomingLink(link)
  else if (Platform.OS !== 'ios' && link.startsWith('https://')) openOutside(link)
  else openTab(link)
}

/** Links reach the screens through the functions above: the container maps none itself. */
export const linking: LinkingOptions<ParamListBase> = {
  prefixes: [buildConfig.DEEPLINK_PREFIX],
  // A browser would write every screen with its parameters into the address bar.
  enabled: Platform.OS !== 'web',
  async getInitialURL() {
    // A phone names the link that launched the app for as long as the app runs.
    const link = (await hasRestarted().catch(() => false)) ? null : await Linking.getInitialURL()
    if (link) openIncomingLink(link)
    return null
  },
  subscribe() {
    const subscription = Linking.addEventListener('url', ({ url }) => openIncomingLink(url))
    return () => subscription.remove()
  },
}
