import { ProductType } from '@/core/components'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { useSelectedProduct } from '@/features/products/page/useSelectedProduct'
import { cards } from '@/features/products/holdings/state'
import type { AnyCard } from './card'

/** The credit card whose page is open below this one, if any. */
export function useViewedCard(): AnyCard | undefined {
  const viewed = useSelectedProduct()
  return viewed?.productType === ProductType.CreditCard ? viewed.productDetails : undefined
}

/** The card as listed on the home. It has fields that the card's details may lack. */
export const useListedCard = (encryptedCardNumber: string): AnyCard | undefined =>
  useAppSelector(({ dashboard }) =>
    dashboard.widgets.productSummary.card.response?.products?.crd?.find(
      (card) => card.encryptedCardNumber === encryptedCardNumber,
    ),
  )

export function useOwnCards({ skip = false } = {}) {
  const state = useRead(cards, undefined, { skip })
  const { crd = [], debitCard = [], disAllowedCard = [] } = state.response?.products ?? {}
  return { state, creditCards: crd, allCards: [...crd, ...debitCard, ...disAllowedCard] }
}
