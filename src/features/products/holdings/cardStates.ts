import { ProductStatus } from '@/core/components/products/productTypes'
import type { Amount } from '@/core/utils/amounts'
import type { CardProduct, CardsAnswer } from './types'

/** The statuses of cards that can be used for payments. */
const usableCards: readonly string[] = [ProductStatus.ACTIVE, ProductStatus.DIGITALLY_ACTIVE]

export const isRestingCard = ({ cardStatus }: Partial<CardProduct>) =>
  Boolean(cardStatus) && !usableCards.includes(cardStatus ?? '')

const inOrder = <Card extends Partial<CardProduct>>(cards?: Card[]) =>
  cards && [...cards].sort((one, other) => Number(isRestingCard(one)) - Number(isRestingCard(other)))

/** The customer's cards, those that can be used first. */
export const usableFirst = ({ products, ...answer }: CardsAnswer): CardsAnswer => ({
  ...answer,
  products: products && { ...products, crd: inOrder(products.crd), debitCard: inOrder(products.debitCard) },
})

/** The amount owed on a card, without a sign. If the customer has overpaid, it is credit instead. */
export const owedOrCredit = (balance: Amount | undefined) =>
  Number(balance ?? 0) < 0
    ? ({ isCredit: true, amount: -Number(balance) } as const)
    : ({ isCredit: false, amount: balance } as const)
