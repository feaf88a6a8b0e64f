import { ProductStatus } from '@/core/components/products/productTypes'
import type { AnyCard } from '@/features/cards/shared/card'
import type { ChildCards } from '../state'

const controllable: unknown[] = [ProductStatus.PENDING_ACTIVATION, ProductStatus.ACTIVE, ProductStatus.TEMPORARY_LOCKED]

const isWaiting = ({ cardStatus, cardDeliveryStatus }: AnyCard) =>
  cardStatus === ProductStatus.PENDING_ACTIVATION ||
  (cardStatus === ProductStatus.DIGITALLY_ACTIVE && /^y(es)?$/i.test(String(cardDeliveryStatus)))

/** The flag tells the card services that this is a child's card. */
const marked = (card: AnyCard): AnyCard => ({ ...card, isChildCard: true })

export function childCardsOf(summary: ChildCards | null) {
  const { disAllowedCard = [], debitCard = [], crd = [] } = summary?.products ?? {}
  return {
    pendingActivationCards: [...disAllowedCard, ...debitCard, ...crd].filter(isWaiting).map(marked),
    debitCardList: debitCard.filter(({ cardStatus }) => controllable.includes(cardStatus)).map(marked),
  }
}
