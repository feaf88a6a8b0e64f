import { ProductType } from '@/core/components'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { useSelectedProduct } from '@/features/products/page/useSelectedProduct'
import { cards } from '@/features/products/holdings/state'
import type { AnyCard } from './card'

/** The credit card whose page is open beneath, if one is. */
export function useViewedCard(): AnyCard | undefined {
  const viewed = useSelectedProduct()
  return viewed?.productType === ProductType.CreditCard ? viewed.productDetails : undefined
}

/** What the home's list tells of a credit card. The card's details may not repeat it. */
export const useListedCard = (encryptedCardNumber: string): AnyCard | undefined =>
  useAppSelector(({ dashboard }) =>
    dashboard.widgets.productSummary.card.response?.products?.crd?.find(
      (card) => card.encryptedCardNumber === encryptedCardNumber,
    ),
  )

/** The customer's cards, asked anew. */
export function useOwnCards({ skip = false } = {}) {
  const state = useRead(cards, undefined, { skip })
  const { crd = [], debitCard = [], disAllowedCard = [] } = state.response?.products ?? {}
  return { state, creditCards: crd, allCards: [...crd, ...debitCard, ...disAllowedCard] }
}
