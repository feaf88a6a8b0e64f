import { useState } from 'react'
import { ProductType } from '@/core/components'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { useRead } from '@/core/state/useRead'
import { useRefetchStored } from '@/core/state/useRefetchWhenStale'
import { useSelectedProduct } from '@/features/products/page/useSelectedProduct'
import { cards } from '@/features/products/holdings/state'
import type { CardsAnswer } from '@/features/products/holdings/types'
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

const allIn = ({ crd = [], debitCard = [], disAllowedCard = [] }: CardsAnswer['products'] = {}): AnyCard[] => [
  ...crd,
  ...debitCard,
  ...disAllowedCard,
]

/** One of the customer's cards, refetched by this screen. Undefined before the response. */
export function useRefetchedCard(encryptedCardNumber?: string) {
  const { response, loading } = useAppSelector(({ dashboard }) => dashboard.widgets.productSummary.card)
  const [known] = useState(response)
  useRefetchStored(cards, undefined, { isFresh: !loading })
  const refetched = response === known ? undefined : response?.products
  return useLast(allIn(refetched).find((card) => card.encryptedCardNumber === encryptedCardNumber))
}

export function useOwnCards({ skip = false } = {}) {
  const state = useRead(cards, undefined, { skip })
  const products = state.response?.products
  return { state, creditCards: products?.crd ?? [], allCards: allIn(products) }
}
