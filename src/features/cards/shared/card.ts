import { post } from '@/core/network/requests'
import { aed } from '@/core/utils/amounts'
import { cards } from '@/features/products/holdings/state'
import type { CardProduct } from '@/features/products/holdings/types'
import { CREDIT_ISSUER } from '@/features/products/shared/productActions'
import type { CardDetails } from '@/features/products/shared/types'
import { cardDetails } from '@/features/products/state'

/** A card from any of the bank's lists or details. */
export type AnyCard = CardDetails &
  Partial<Pick<CardProduct, 'cardIssuer' | 'cardDeliveryStatus' | 'cardAccountNumber'>> & {
    cardDescription?: string
    /** True if this is a child's card, managed by a parent. */
    isChildCard?: boolean
  }

/** The fields of a card that its services need. */
export type CardRef = { encryptedCardNumber: string; cardName: string; isCredit: boolean; isChildCard?: boolean }

export const refOf = (card: AnyCard): CardRef => ({
  encryptedCardNumber: card.encryptedCardNumber ?? '',
  cardName: card.plasticTypeDescription ?? '',
  isCredit: card.cardIssuer === CREDIT_ISSUER,
  isChildCard: card.isChildCard,
})

/** The fields that identify a card in requests. */
export const bodyOf = ({ encryptedCardNumber, cardName, isCredit, isChildCard }: CardRef) => ({
  cardNumber: encryptedCardNumber,
  cardName,
  creditCard: isCredit,
  isChildCard,
})
export type CardBody = ReturnType<typeof bodyOf>

/** For a service with a separate endpoint for children's cards. */
export const postForCard =
  (own: string, childs: string) =>
  ({ isChildCard, ...body }: { isChildCard?: boolean }) =>
    post(isChildCard ? childs : own, body)

export const isPrimary = ({ cardType = 'P' }: AnyCard) => cardType === 'P'
export const isActivePrimary = (card: AnyCard) => card.cardType === 'P' && card.cardStatus?.toLowerCase() === 'active'

/** The reads that show a card: on the home and on the card's page. */
export const cardReads = [cards, cardDetails]
/** For an order that changes a card, but not the amount owed on it. */
export const changesCard = { movesMoney: false, refreshes: cardReads }

export { aed }
