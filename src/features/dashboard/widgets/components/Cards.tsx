import { Permission, ProductType } from '@/core/components'
import { ActionKeys } from '@/core/session/actionKeys'
import { useCards } from '@/features/products/holdings/useProductSummary'
import { CardActivationTile } from './CardActivationTile'
import ProductTileContainer from './ProductTileContainer'
import type { HomeWidgetProps } from '../types'

/** Credit cards, and cards pending activation. */
export function Cards(props: HomeWidgetProps) {
  const { cardSummary, cardProducts, pendingActivationCards, loading, error, fetchProductInfo } = useCards(true)
  return (
    <Permission restrictKeys={[ActionKeys.CARDS_VIEW]}>
      <ProductTileContainer
        {...props}
        productInfo={{
          key: 'cards',
          texts: 'products.cards',
          summary: cardSummary,
          products: cardProducts,
          themeColor: props.themeColor,
          type: ProductType.CreditCard,
        }}
        expected={1}
        loading={loading}
        error={error}
        applyRestrictKeys={[ActionKeys.CARDS_VIEW, ActionKeys.CARDS_APPLY]}
        onReloadTile={fetchProductInfo}
      />
      {pendingActivationCards.length > 0 && (
        <CardActivationTile
          numberOfCards={pendingActivationCards.length}
          pendingActivationCards={pendingActivationCards}
        />
      )}
    </Permission>
  )
}
