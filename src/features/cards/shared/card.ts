import { post } from '@/core/network/requests'
import { aed } from '@/core/utils/amounts'
import { cards } from '@/features/products/holdings/state'
import type { CardProduct } from '@/features/products/holdings/types'
import { CREDIT_ISSUER } from '@/features/products/shared/productActions'
import type { CardDetails } from '@/features/products/shared/types'
import { cardDetails } from '@/features/products/state'

/** A card as any of the bank's lists or pages gives it. */
export type AnyCard = CardDetails &
  Partial<Pick<CardProduct, 'cardIssuer' | 'cardDeliveryStatus' | 'cardAccountNumber'>> & {
    cardDescription?: string
    /** A parent acts on this card of a child. */
    isChildCard?: boolean
  }

/** What a service needs to know of the card that it is opened for. */
export type CardRef = { encryptedCardNumber: string; cardName: string; isCredit: boolean; isChildCard?: boolean }

export const refOf = (card: AnyCard): CardRef => ({
  encryptedCardNumber: card.encryptedCardNumber ?? '',
  cardName: card.plasticTypeDescription ?? '',
  isCredit: card.cardIssuer === CREDIT_ISSUER,
  isChildCard: card.isChildCard,
})

/** How requests name a card. */
export const bodyOf = ({ encryptedCardNumber, cardName, isCredit, isChildCard }: CardRef) => ({
  cardNumber: encryptedCardNumber,
  cardName,
  creditCard: isCredit,
  isChildCard,
})
export type CardBody = ReturnType<typeof bodyOf>

/** The call of a service that has a twin for the cards of children. The card decides which one is asked. */
export const postForCard =
  (own: string, childs: string) =>
  ({ isChildCard, ...body }: { isChildCard?: boolean }) =>
    post(isChildCard ? childs : own, body)

export const isPrimary = ({ cardType = 'P' }: AnyCard) => cardType === 'P'
export const isActivePrimary = (card: AnyCard) => card.cardType === 'P' && card.cardStatus?.toLowerCase() === 'active'

/** What shows a card: the home and the card's own page. */
export const cardReads = [cards, cardDetails]
/** For an order that changes a card, and nothing that is owed on it. */
export const changesCard = { movesMoney: false, needsBody: true, refreshes: cardReads }

export { aed }
