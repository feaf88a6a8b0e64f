import { ProductStatus } from '@/core/components/products/productTypes'

const payable = [ProductStatus.ACTIVE, ProductStatus.DIGITALLY_ACTIVE].map((status) => status.toLowerCase())

/** The cards that can be paid with points: active primary cards. */
export const getFilteredCreditCards = <Card extends { cardType?: string; cardStatus?: string }>(
  cards: readonly Card[] = [],
) => cards.filter(({ cardType, cardStatus = '' }) => cardType === 'P' && payable.includes(cardStatus.toLowerCase()))
