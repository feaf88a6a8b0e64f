import type { LinkingOptions, ParamListBase } from '@react-navigation/native'
import { Linking, Platform } from 'react-native'
import { buildConfig } from '@/core/config/buildConfig'
import { translate } from '@/core/i18n/texts'
import { followSession, isLoggedIn } from '@/core/network/tokens'
import { openOutside } from '@/core/platform/openOutside'
import { hasRestarted } from '@/core/platform/restart'
import { clearDeepLinkObj, setDeepLinkObj, setInitialUrl } from '@/core/state/appActions'
import { customerLetIn, validatedSession } from '@/core/state/globalActions'
import { dispatch, readState } from '@/core/state/store'
import {
  type DeepLinkTarget,
  getRoute,
  getRouteForUrl,
  invitesToInsurance,
  isPostLogin,
  isUrlInternal,
} from './deepLinks'
import { canOpen, getCurrentRoute, isLetIn, lacksTabOf, navigate, openUrl, startOver } from './navigationService'
import { openWhenFree } from './openWhenFree'
import { BIOMETRIC_SIGNIN, ROUTE_DASHBOARD, ROUTE_DEEPLINK_ENT_SCREEN, ROUTE_LOGIN_SETUP_USERNAME } from './routeNames'
import type { Navigate } from './screenProps'
import { routeNamed } from './screens'
import { showMessage } from './showMessage'

const anybody = () => true
const customer = () => readState().auth?.sessionInfo.selectedItem?.hashedCif

/**
 * Whether a link that is tapped now may open for whoever is here then. One that a customer has tapped is theirs, also while
 * something still stands between the sign-in and the home.
 */
function followCustomer() {
  const owner = customer()
  if (!isLetIn() && !owner) return anybody
  const hasSessionEnded = followSession()
  return () => !hasSessionEnded() || (owner !== undefined && owner === customer())
}

let isKeptForThem = anybody

/** Keeps what a link names, a target or a page by its host, until somebody has signed in; `letIn` opens it. */
function keep(target: DeepLinkTarget | null, url: string, isForThem = anybody) {
  isKeptForThem = isForThem
  dispatch(target ? setDeepLinkObj(target) : clearDeepLinkObj())
  dispatch(setInitialUrl(url))
}

export const forgetKeptLink = () => keep(null, '')
export const setDeeplinkObjForPostlogin = (link: string, isForThem?: () => boolean) =>
  keep(getRoute(link), '', isForThem)

/** Tells that the bank withholds what a link leads to. */
export const tellWithheld = () =>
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

/** A screen opens by its own name, whatever the link names around it. A link to what the app lacks does nothing. */
function openTarget({ screen, params }: DeepLinkTarget) {
  if (!canOpen(screen)) return
  if (lacksTabOf(screen)) tellWithheld()
  else navigate(screen, params)
}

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
    const { deeplinkInitialObj: kept, deeplinkInitialUrl: url = '' } = readState().app?.setup ?? {}
    const isForThem = isKeptForThem()
    forgetKeptLink()
    if (!isForThem) return
    if (kept) openWhenFree(() => () => openTarget(kept))
    else if (url) openWhenFree(() => () => openUrl(url))
  })
}

/** Opens the link of a quick link or a slide of the screens before sign-in. It stands without the build's prefix. */
export function handleSlideDeeplink({ url, navigation }: { url: string; navigation: Navigate }) {
  if (!url) return
  navigateWithDeeplink(buildConfig.DEEPLINK_PREFIX + url)
  const standsAtSignIn = [ROUTE_LOGIN_SETUP_USERNAME, BIOMETRIC_SIGNIN].includes(getCurrentRoute())
  if (isPostLogin(url) && !standsAtSignIn) navigation.navigate(ROUTE_LOGIN_SETUP_USERNAME)
}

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

/** What an internal link opens now, if anything. One for customers waits for the sign-in. */
function wayToScreen(link: string, isForThem: () => boolean) {
  if (isPostLogin(link) && !isLetIn()) return setDeeplinkObjForPostlogin(link, isForThem)
  const target = getRoute(link)
  return canOpen(target.screen) ? () => openTarget(target) : undefined
}

/** The same for one that names a page by its host. A sign-in leads to the home, so one to another tab doesn't wait. */
function wayToTab(link: string, isForThem: () => boolean) {
  const { stack } = getRouteForUrl(link) ?? {}
  if (!canOpen(stack)) return isLetIn() || !invitesToInsurance(link) ? undefined : keep(null, link, isForThem)
  return () => (lacksTabOf(stack) ? tellWithheld() : openUrl(link))
}

/**
 * Opens a link that brought somebody into the app. Any web page and any other app can hand over one, and also make it
 * look like that of a tapped message.
 */
export function openIncomingLink(link: string) {
  const isForThem = followCustomer()
  if (!isUrlInternal(link)) return openWhenFree(() => wayToTab(link, isForThem), { whenSettled: true })
  const accepted = acceptedPart(link)
  if (accepted) openWhenFree(() => wayToScreen(accepted, isForThem), { whenSettled: !isPostLogin(accepted) })
}

/** Opens the link of a tapped in-app campaign. */
export function handleInAppDeepLink(event: { navigation?: { url?: string } }) {
  const link = event.navigation?.url
  if (!link) return
  if (!isPostLogin(link) && Platform.OS !== 'ios' && link.startsWith('https://')) openOutside(link)
  else openIncomingLink(link)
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
