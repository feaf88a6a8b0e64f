import { buildConfig } from '@/core/config/buildConfig'
import { currentLanguage } from '@/core/i18n/texts'
import { isIslamicSegment } from './casaConstants'

export const sitePage = (path: string) => `${buildConfig.PUBLIC_SITE_URL}${path}`

const inLanguage = (name: string) => sitePage(`${currentLanguage()}/${name}.pdf`)

const isPrivate = (segment: string) => /_(PVT|PRIVATE)$/.test(segment)

function tierOf(segment: string) {
  if (isPrivate(segment)) return 'private-banking'
  return segment === 'CONV_GOLD' ? 'gold' : 'personal-banking'
}

/** Every segment has terms: one that isn't known here gets those of personal banking. */
function termsOf(kind: string, segment: string) {
  if (segment.startsWith('OZA')) return sitePage('terms/oza.pdf')
  return inLanguage(`${kind}/${isIslamicSegment(segment) ? 'islamic-banking' : tierOf(segment)}`)
}

export const RenderTAndC = (segment: string) => termsOf('terms', segment)
export const RenderDepositTAndC = (segment: string) => termsOf('deposit-terms', segment)
export const RenderPrivacyNotice = () => inLanguage('privacy-notice')

export const RenderChequeBookTAndC = (segment: string) =>
  isIslamicSegment(segment) &&
  sitePage(isPrivate(segment) ? 'terms/islamic-private-booklet.pdf' : 'terms/islamic-booklet.pdf')

export const RenderVTCTAndC = (segment: string) =>
  segment.startsWith('CONV') && sitePage('terms/tavrinor-certificate.pdf')

/** The partner's account is for conventional customers only. */
export const RenderKavoTAndC = (segment: string) =>
  segment.startsWith('CONV') && inLanguage(`individual-terms/${tierOf(segment)}`)

export const keyFactsPage = (product: string) => inLanguage(`key-facts/${product}`)
