import { Permission, ProductType } from '@/core/components'
import { ActionKeys } from '@/core/session/actionKeys'
import ProductTileContainer from './ProductTileContainer'
import type { HomeWidgetProps } from '../types'
import { useWealthOnboarding } from '../useWealthOnboarding'

/** Invites to open an investment account. */
export const WealthOnboarding = (props: HomeWidgetProps) => (
  <Permission restrictKeys={[ActionKeys.INVESTMENT_ON_BOARDING_VIEW]}>
    <WealthTile {...props} />
  </Permission>
)

function WealthTile(props: HomeWidgetProps) {
  const { data, fetchProductInfo, loading, error } = useWealthOnboarding(true)
  if (!data.onboardable || error) return null
  return (
    <ProductTileContainer
      {...props}
      productInfo={{
        key: 'wealth',
        summary: { count: 0 },
        products: [],
        themeColor: props.themeColor,
        type: ProductType.WealthOnboarding,
      }}
      loading={loading}
      applyRestrictKeys={[]}
      onReloadTile={fetchProductInfo}
    />
  )
}
