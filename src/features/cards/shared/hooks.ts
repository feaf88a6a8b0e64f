import { ProductType } from '@/core/components'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { useSelectedProduct } from '@/features/products/page/useSelectedProduct'
import { cards } from '@/features/products/holdings/state'
import type { CardsAnswer } from '@/features/products/holdings/types'
import type { AnyCard } from './card'

/** The credit card whose page is open below this one, if any. */
export function useViewedCard(): AnyCard | undefined {
  const viewed = useSelectedProduct()
  return viewed?.productType === ProductType.CreditCard ? viewed.productDetails : undefined
}

const allIn = (products: CardsAnswer['products']): AnyCard[] =>
  [products?.crd, products?.debitCard, products?.disAllowedCard].flatMap((listed) => listed ?? [])

/** The card as listed on the home. It has fields that the card's details may lack. */
export const useListedCard = (encryptedCardNumber?: string) =>
  useAppSelector(({ dashboard }) =>
    allIn(dashboard.widgets.productSummary.card.response?.products).find(
      (card) => card.encryptedCardNumber === encryptedCardNumber,
    ),
  )

export function useOwnCards({ skip = false } = {}) {
  const state = useRead(cards, undefined, { skip })
  const products = state.response?.products
  return { state, creditCards: products?.crd ?? [], allCards: allIn(products) }
}
