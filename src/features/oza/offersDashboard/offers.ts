import type { EventData } from '@/core/analytics/types'
import { ActionKeys } from '@/core/session/actionKeys'
import { pictureUrl } from '@/core/utils/pictureUrl'

/** The kinds of offers, named as by the bank and the content system. */
export const OzaOffers = {
  DC_OFFERS: 'DC_OFFERS',
  YOUR_OFFERS: 'YOUR_OFFERS',
  WHATS_NEW_OFFERS: 'WHATS_NEW_OFFERS',
  INSURANCE: 'INSURANCE',
  VTC: 'VTC',
  CUSTOMER_STORIES: 'CUSTOMER_STORIES',
  NRI_OFFERS: 'NRI_OFFERS',
  PIM_ETBONBOARDING_OFFERS: 'PIM_ETBONBOARDING_OFFERS',
  OZA_CASHBACK_CREDIT_CARD: 'OZA_CASHBACK_CREDIT_CARD',
} as const

export type OfferKind = (typeof OzaOffers)[keyof typeof OzaOffers]

/** An offer that the bank has chosen for the customer. Its content is in the content system. */
export type CatalogueEntry = { offerCategory: string; offerId: string }

/** The content of an offer. */
export type Offer = {
  id?: string
  ozaOfferType?: string
  offerTitle?: string
  offerDescription?: string
  /** The URL of the offer's picture. */
  logo?: string
  /** The URL of a story's round picture. */
  thumbnail?: string
  benefits?: string[]
  /** A link into the app, or the name of a route. */
  deepURL?: string
  /** A page that opens in the app. */
  internalURL?: string
  /** A page that opens in the phone's browser. For a story, the URL of its video. */
  externalURL?: string
}

const actionKeys: Partial<Record<string, string[]>> = {
  [OzaOffers.DC_OFFERS]: [ActionKeys.OFFERSDASHBOARD_EXCLUSIVE_DC_OFFERS_VIEW],
  [OzaOffers.YOUR_OFFERS]: [ActionKeys.OFFERSDASHBOARD_OFFERS_FOR_YOU_VIEW],
  [OzaOffers.WHATS_NEW_OFFERS]: [ActionKeys.OFFERSDASHBOARD_WHATSNEW_OFFERS_VIEW],
  [OzaOffers.INSURANCE]: [ActionKeys.OFFERSDASHBOARD_INSURANCE_OFFERS_VIEW, ActionKeys.INSURANCE_APPLY],
  [OzaOffers.VTC]: [ActionKeys.OFFERSDASHBOARD_VTC_OFFERS_VIEW, ActionKeys.VELMORATAVINOR_VIEW],
  [OzaOffers.CUSTOMER_STORIES]: [ActionKeys.OFFERSDASHBOARD_CUSTOMER_STORIES_VIEW],
}

/** The action keys with which the bank restricts a kind of offers. */
export const getActionKeys = (kind: string): string[] => actionKeys[kind] ?? []

/** "free coffee today" becomes "FreeCoffeeToday". */
const joinWords = (text: string) =>
  (text.match(/\p{Lu}?\p{Ll}+|\p{Lu}+(?!\p{Ll})|\p{Lo}+|\d+/gu) ?? [])
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join('')

/** The analytics data of a pressed offer. */
export const getOffersEventData = ({ id = '', ozaOfferType = '', offerTitle = '' }: Offer): EventData => ({
  offerId: id,
  offerType: ozaOfferType,
  offerTitle: joinWords(offerTitle),
})

const beforeActivation = [
  'PENDING_FULFILLMENT',
  'PENDING_WITH_BPM',
  'CUSTOMER_CLARIFICATION',
  'EFR_SUBMIT_DOCS',
  'EFR_STP_FULFILLMENT',
]

/** Whether a customer's first account is open. For long-standing customers the bank returns no state. */
export const isAccountActivated = (state?: string | null) => !beforeActivation.includes(state ?? '')

/** The account classes that this home page treats as current and savings accounts. */
const getCasaAccountCodes = () => [
  'CURFMF',
  'CURFMW',
  'ECURAC',
  'SAVACR',
  'CURNEW',
  'CURSMT',
  'SAVOZA',
  'CURBIZ',
  'CURFMS',
]

export const getOnlyCasaProducts = <Account extends { assetCode: string; currency: string }>(accounts: Account[]) =>
  accounts.filter(({ assetCode, currency }) => currency === 'AED' && getCasaAccountCodes().includes(assetCode))

// Prize certificates

export type CertificateStatus = { timeRemaining?: string; dashboardMsg?: string; existing?: boolean }
export type CertificateCard = { title: string; subtitle: string; image: string }

export const getVtcImage = (existing?: boolean) =>
  pictureUrl(`oza/AE/mobile/offers/dashboard/vtc/${existing ? 'ETB' : 'NTB'}.png`)

/** The card about the next draw. Empty if the bank sends no text for it. */
export function getVtcOffersData({
  timeRemaining: title = '',
  dashboardMsg: subtitle = '',
  existing,
}: CertificateStatus): CertificateCard[] {
  return title && subtitle ? [{ title, subtitle, image: getVtcImage(existing) }] : []
}
