import { Permission, ProductType } from '@/core/components'
import { ActionKeys } from '@/core/session/actionKeys'
import ProductTileContainer from './ProductTileContainer'
import type { HomeWidgetProps, ProductInfo } from '../types'
import { useWealthOnboarding } from '../useWealthOnboarding'

/** Invites to open an investment account; an investor, to cut the cooling-off short or to add a currency. */
export const WealthOnboarding = (props: HomeWidgetProps) => (
  <Permission restrictKeys={[ActionKeys.INVESTMENT_ON_BOARDING_VIEW]}>
    <WealthTile {...props} />
  </Permission>
)

function WealthTile(props: HomeWidgetProps) {
  const { data, fetchProductInfo, loading, error } = useWealthOnboarding(true)
  if (error) return null
  const tile = (key: string, type: ProductInfo['type'], applyRestrictKeys: string[] = []) => (
    <ProductTileContainer
      {...props}
      productInfo={{ key, summary: { count: 0 }, products: [], themeColor: props.themeColor, type }}
      loading={loading}
      applyRestrictKeys={applyRestrictKeys}
      onReloadTile={fetchProductInfo}
    />
  )
  return (
    <>
      {data.onboardable && tile('wealth', ProductType.WealthOnboarding)}
      {data.isCoolingOff && tile('coolingOff', ProductType.CoolingOffPeriod, [ActionKeys.INVESTMENT_COOLING_OFFPERIOD])}
      {data.canAddAccount && tile('wealthAddAccount', ProductType.WealthAddNewAccount)}
    </>
  )
}
