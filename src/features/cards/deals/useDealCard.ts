import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { useKeyedState } from '@/core/state/useKeyedState'
import { useRead } from '@/core/state/useRead'
import type { CardProduct } from '@/features/products/holdings/types'
import { isActivePrimary } from '../shared/card'
import { useOwnCards, useViewedCard } from '../shared/hooks'
import { creditLeft, dealAmount } from './state'

/**
 * The card for a deal, and the bank's offer for it. The default is the card in the route parameters, or else the one
 * whose page is open below this one. New parameters reset the customer's choice. If the chosen card can't be used any
 * more, the customer has to choose another one.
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
  /** For `Loaded`: without a usable card, the page is empty. */
  const loaded = {
    state,
    isEmpty: () => !activePrimaryCards.length,
    empty: { title: text('noCardTitle'), text: text('noCardDesc') },
  }
  /**
   * Whether this is the card whose page is open below. If that is a supplementary or locked card, it can't have deals,
   * and the customer must be able to choose another one here.
   */
  const isViewed = Boolean(card) && card?.encryptedCardNumber === viewed?.encryptedCardNumber
  return { card, isViewed, availableCredit, offer, picker, loaded }
}
