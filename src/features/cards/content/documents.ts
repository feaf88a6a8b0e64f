import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_CARD_ONBOARDING_RENDER_PDF, ROUTE_WEBVIEW_LOAED } from '@/core/navigation/routeNames'
import { pageUrl } from '@/core/utils/pageUrl'
import { isIslamic } from '@/core/utils/segments'

export const openLink = (title: string, url: string) =>
  navigate(url.toLowerCase().endsWith('.pdf') ? ROUTE_CARD_ONBOARDING_RENDER_PDF : ROUTE_WEBVIEW_LOAED, { title, url })

/** The documents that the key facts link to. Those on loans and debit cards are the same for all segments. */
export function keyFactsDocuments(segment: string) {
  const own = isIslamic(segment) ? '_ISLAMIC' : ''
  return [
    { key: 'charges', url: pageUrl(`CARD_CHARGES${own}_URL`) },
    { key: 'terms', url: pageUrl(`CARD_TERMS${own}_URL`) },
    { key: 'disputes', url: pageUrl(`CARD_DISPUTES${own}_URL`) },
    { key: 'safety', url: pageUrl(`CARD_SAFETY${own}_URL`) },
    { key: 'loans', url: pageUrl('LOANS_GUIDE_URL') },
    { key: 'debitCard', url: pageUrl('DEBIT_CARD_GUIDE_URL') },
  ] as const
}
