import { buildConfig } from '@/core/config/buildConfig'
import { currentLanguage } from '@/core/i18n/texts'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_CARD_ONBOARDING_RENDER_PDF, ROUTE_WEBVIEW_LOAED } from '@/core/navigation/routeNames'
import { isIslamic, isOzaApp } from '@/core/utils/segments'

export const openLink = (title: string, url: string) =>
  navigate(url.toLowerCase().endsWith('.pdf') ? ROUTE_CARD_ONBOARDING_RENDER_PDF : ROUTE_WEBVIEW_LOAED, { title, url })

/** A document or a page of the bank's public site, in the language that is shown. */
export const siteUrl = (path: string) => `${buildConfig.PUBLIC_SITE_URL}${currentLanguage()}/${path}`

/** The documents behind the key facts. Those on loans and debit cards are the same for all the bank's segments. */
export function keyFactsDocuments(segment: string) {
  const brand = isOzaApp() ? 'oza' : 'velmora'
  const own = !isOzaApp() && isIslamic(segment) ? 'islamic' : brand
  return Object.entries({
    charges: `${own}/Schedule-of-Charges.pdf`,
    terms: `${own}/Credit-Card-Terms.pdf`,
    disputes: `${own}/Card-Disputes.pdf`,
    safety: `${own}/Card-Safety.pdf`,
    loans: `${brand}/Loans.pdf`,
    debitCard: `${brand}/Debit-Card.pdf`,
  }).map(([key, path]) => ({ key, url: siteUrl(path) }))
}
