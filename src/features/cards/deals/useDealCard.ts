import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { useKeyedState } from '@/core/state/useKeyedState'
import { useRead } from '@/core/state/useRead'
import type { CardProduct } from '@/features/products/holdings/types'
import { isActivePrimary } from '../shared/card'
import { useOwnCards, useViewedCard } from '../shared/hooks'
import { creditLeft, dealAmount } from './state'

/**
 * The card that a deal is drawn on, and what the bank offers on it: the one that the page is opened with, also when it was
 * open already, or whose own page is open beneath, until another is chosen. When it can't be drawn on any more, no other
 * takes its place unseen.
 */
export function useDealCard(opened: { cardNumber?: string }) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.bookDeal.transactionDetails')
  const viewed = useViewedCard()
  const { state, creditCards } = useOwnCards()
  const activePrimaryCards = creditCards.filter(isActivePrimary)
  const find = (number?: string) => activePrimaryCards.find((one) => one.encryptedCardNumber === number)
  const first = find(opened.cardNumber ?? viewed?.encryptedCardNumber) ?? activePrimaryCards[0]
  const [chosen, choose] = useKeyedState<string | undefined>(undefined, opened)
  if (!chosen && first?.encryptedCardNumber) choose(first.encryptedCardNumber)
  const card = chosen ? find(chosen) : first
  const availableCredit = creditLeft(state.response?.snapshot?.crd)
  const offer = useRead(dealAmount, { availableCredit, cardNumber: card?.encryptedCardNumber }, { skip: !card })
  const picker = {
    label: text('selectCreditCardLabel'),
    sources: activePrimaryCards,
    value: card,
    onChange: (one: CardProduct) => choose(one.encryptedCardNumber),
  }
  /** For `Loaded`: there is nothing to show without a card. */
  const loaded = {
    state,
    isEmpty: () => !activePrimaryCards.length,
    empty: { title: text('noCardTitle'), text: text('noCardDesc') },
  }
  /** No deal is drawn on a supplementary or a locked card; its page leads to the others, to be chosen from. */
  const isViewed = Boolean(card) && card?.encryptedCardNumber === viewed?.encryptedCardNumber
  return { card, isViewed, availableCredit, offer, picker, loaded }
}
