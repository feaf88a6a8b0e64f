import { ProductStatus } from '@/core/components/products/productTypes'
import type { AnyCard } from '@/features/cards/shared/card'
import type { ChildCards } from '../state'

const controllable: unknown[] = [ProductStatus.PENDING_ACTIVATION, ProductStatus.ACTIVE, ProductStatus.TEMPORARY_LOCKED]

const waits = ({ cardStatus, cardDeliveryStatus }: AnyCard) =>
  cardStatus === ProductStatus.PENDING_ACTIVATION ||
  (cardStatus === ProductStatus.DIGITALLY_ACTIVE && /^y(es)?$/i.test(String(cardDeliveryStatus)))

/** The mark travels with the card, and makes the card services address a child's. */
const marked = (card: AnyCard): AnyCard => ({ ...card, isChildCard: true })

export function childCardsOf(summary: ChildCards | null) {
  const { disAllowedCard = [], debitCard = [], crd = [] } = summary?.products ?? {}
  return {
    pendingActivationCards: [...disAllowedCard, ...debitCard, ...crd].filter(waits).map(marked),
    debitCardList: debitCard.filter(({ cardStatus }) => controllable.includes(cardStatus)).map(marked),
  }
}
