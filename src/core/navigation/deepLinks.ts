import { NAVIGATOR_POST_LOGIN, NAVIGATOR_PRE_LOGIN, ROUTE_CASA_ONBOARDING_CAROUSAL } from './routeNames'

/**
 * An internal link names a screen with everything around it:
 * `<prefix>/Postlogin/<navigator>/<navigator>/<screen>?<key>=<value>&…`. The other links of the app name a tab by their
 * host: `velmora://payments?type=…`.
 */
export type DeepLinkTarget = {
  journey?: string
  /** The navigators around the screen, outermost first. */
  navigator?: string[]
  screen?: string
  params?: Record<string, string | undefined>
}

/** Links to services that not every customer has, without the build's prefix. */
export const DeeplinkConstants = {
  CardlessCash:
    'Postlogin/Route_deeplink_Ent_Screen?targetRoute=Postlogin/CardlessCash_CashTransferWithdraw&ent=Services_CardlessCash_View',
  BillPayments:
    'Postlogin/Route_deeplink_Ent_Screen?targetRoute=Postlogin/Dashboard/payments/BillPayments_Landing&ent=BillPayments_Beneficiary_View',
  SendMoney:
    'Postlogin/Route_deeplink_Ent_Screen?targetRoute=Postlogin/new_moneyTransfer_Stack/SendMoney_MainScreen&ent=GSendMoney_View',
} as const

export const isPostLogin = (link: string) => link.includes('Postlogin')
export const isUrlInternal = (link: string) => isPostLogin(link) || link.includes('Prelogin')

/** The scheme, the segment after it, the host and the path of the prefix, then "Postlogin" or "Prelogin". */
const leadingParts = 5

function paramsOf(text: string): Record<string, string | undefined> {
  const pairs = text.split('&').map((pair) => pair.split('='))
  return Object.fromEntries(pairs.map(([key, value]) => [key, value]))
}

/** Parses an internal link with the build's prefix. */
export function getRoute(link: string): DeepLinkTarget {
  if (!link) return {}
  const [path = '', query] = link.split('?')
  const parts = path.split('/')
  return {
    journey: isPostLogin(link) ? NAVIGATOR_POST_LOGIN : NAVIGATOR_PRE_LOGIN,
    navigator: parts.slice(leadingParts, -1),
    screen: parts.at(-1),
    params: query === undefined ? undefined : paramsOf(query),
  }
}

/** Parses any link. The host is in lower case. All parts are empty if the text isn't a link. */
export function parseUrl(link: string, withQuery = false) {
  const [, protocol = '', host = '', path = '', query = ''] =
    /^([a-z][a-z\d+.-]*:)\/\/([^/?#]*)([^?#]*)(?:\?([^#]*))?/i.exec(link) ?? []
  return {
    protocol,
    host: host.toLowerCase(),
    path,
    query: (withQuery ? Object.fromEntries(new URLSearchParams(query)) : {}) as Record<string, string | undefined>,
  }
}

/** Converts a host to a route name: casa_onboarding_carousal becomes Casa_Onboarding_Carousal. */
export function parseRouteName(name: string) {
  if (!name.includes('_')) return name
  const words = name.split(/[\s_-]+|(?<=[a-z])(?=[A-Z])/).filter(Boolean)
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join('_')
}

/** The routes that a link can name by its host: the tabs, and the start of opening a first account. */
const stacks = ['moneytransfer', 'Dashboard', 'payments', 'more', ROUTE_CASA_ONBOARDING_CAROUSAL, 'vevo']

/** Parses a link that names a tab by its host. All fields are null for any other host. */
export function getRouteForUrl(link: string) {
  if (!link) return null
  const { host, query } = parseUrl(link, true)
  // The host is in lower case, "Dashboard" isn't.
  const stack = stacks.find((name) => name.toLowerCase() === host) ?? null
  return {
    stack,
    param: stack ? {} : null,
    queryParams: stack && Object.keys(query).length > 0 ? query : null,
  }
}

/** Whether a link to the home is an invitation to take out an insurance. That is a page of its own, over the home. */
export function invitesToInsurance(link: string) {
  const { stack, queryParams } = getRouteForUrl(link) ?? {}
  return stack === 'Dashboard' && queryParams?.type === 'InsuranceOnboarding'
}
