/*
 * Picks the address of a terms document by the customer's segment. The segment is reduced to a
 * brand or tier, which becomes part of the configuration key given to pageUrl. Some functions
 * return false instead of an address when the document doesn't apply, so callers must check.
 */
import type { PageKey } from '@/core/config/buildConfig'
import { pageUrl } from '@/core/utils/pageUrl'
import { isIslamicSegment } from './casaConstants'

const isPrivate = (segment: string) => /_(PVT|PRIVATE)$/.test(segment)

/**
 * CONV_PVT gives PRIVATE, CONV_GOLD gives GOLD, and anything else gives PERSONAL.
 */
function tierOf(segment: string) {
  if (isPrivate(segment)) return 'PRIVATE'
  return segment === 'CONV_GOLD' ? 'GOLD' : 'PERSONAL'
}

/** Falls back to personal banking for unknown segments. */
function brandOf(segment: string) {
  // The prefix is tested first, so it wins over the Islamic check and the tier.
  if (segment.startsWith('OZA')) return 'OZA'
  return isIslamicSegment(segment) ? 'ISLAMIC' : tierOf(segment)
}

export const RenderTAndC = (segment: string) => pageUrl(`TERMS_${brandOf(segment)}_URL`)
export const RenderDepositTAndC = (segment: string) => pageUrl(`DEPOSIT_TERMS_${brandOf(segment)}_URL`)
export const RenderPrivacyNotice = () => pageUrl('PRIVACY_NOTICE_URL')

export const RenderChequeBookTAndC = (segment: string) =>
  isIslamicSegment(segment) && pageUrl(isPrivate(segment) ? 'ISLAMIC_PRIVATE_BOOKLET_URL' : 'ISLAMIC_BOOKLET_URL')

export const RenderVTCTAndC = (segment: string) => segment.startsWith('CONV') && pageUrl('CERTIFICATE_TERMS_URL')

/** The partner's account is only for conventional customers. */
export const RenderKavoTAndC = (segment: string) =>
  segment.startsWith('CONV') && pageUrl(`INDIVIDUAL_TERMS_${tierOf(segment)}_URL`)

export type KeyFactsKey = PageKey & `KEY_FACTS_${string}`
