import type { ProductKind } from '@/core/components/products/productTypes'
import type { Navigation } from '@/core/navigation/screenProps'
import type { AppTheme } from '@/themes/individual/shared/getTheme'
import type { CardProduct, PointsSummary } from '@/features/products/holdings/types'

/** The props that every widget of the home gets. */
export type HomeWidgetProps = {
  navigation: Navigation
  theme: AppTheme
  themeColor?: string
  /** Lets the customer choose between a card and its supplementary cards. */
  onShowCardsDialog?: (cards: CardProduct[]) => void
}

/** The data of a family's tile. */
export type ProductInfo = {
  key: string
  /** The section of the family's texts. */
  texts: `products.${string}`
  summary: { count?: number } & Partial<PointsSummary>
  products: readonly object[]
  themeColor?: string
  type: ProductKind
}
