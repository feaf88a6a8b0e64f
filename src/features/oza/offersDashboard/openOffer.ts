import { openMoneyTransfer } from '@/core/journey/openMoneyTransfer'
import { parseRouteName, parseUrl } from '@/core/navigation/deepLinks'
import { openUrl } from '@/core/navigation/navigationService'
import { ROUTE_WEBVIEW_LOAED } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { isKnownRoute } from '@/core/navigation/screens'
import { openOutside } from '@/core/platform/openOutside'
import type { Offer } from './offers'

const OWN_SCHEME = 'velmoraoza://'
const MONEY_TRANSFER = 'moneytransfer'

/** Goes back, unless this is the journey's first page. */
function goBack(navigation: Navigation) {
  if (navigation.canGoBack()) navigation.goBack()
}

function openDeepLink(link: string, navigation: Navigation) {
  if (!link.startsWith(OWN_SCHEME)) return isKnownRoute(link) && navigation.navigate(link, undefined)
  if (parseRouteName(parseUrl(link).host) === MONEY_TRANSFER) return openMoneyTransfer(navigation.navigate)
  goBack(navigation)
  openUrl(link)
}

/** Opens the target of an offer: a journey of the app, a page in the app, or one in the phone's browser. */
export function handleOfferDetailsNavigation(offer: Offer, navigation: Navigation) {
  const { deepURL = '', internalURL = '', externalURL = '', offerTitle = '' } = offer
  if (deepURL) {
    try {
      openDeepLink(deepURL, navigation)
    } catch {
      // The content system has an invalid link. The customer stays on the page.
    }
  } else if (internalURL) navigation.navigate(ROUTE_WEBVIEW_LOAED, { title: offerTitle, url: internalURL })
  else if (externalURL.startsWith('https://')) openOutside(externalURL)
  else goBack(navigation)
}

/** Whether an offer has a target that this app can open. */
export function leadsOn({ deepURL = '', internalURL = '', externalURL = '' }: Offer): boolean {
  if (deepURL) return deepURL.startsWith(OWN_SCHEME) || isKnownRoute(deepURL)
  return Boolean(internalURL) || externalURL.startsWith('https://')
}
