import { Permission, ProductType } from '@/core/components'
import { Awaited } from '@/core/components/loaders/InTurn'
import { ActionKeys } from '@/core/session/actionKeys'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { useCoolingOffPeriod } from '@/features/wealth/coolingOff/useCoolingOffPeriod'
import { isKnownInvestor } from '@/features/wealth/onboarding/investor'
import ProductTileContainer from './ProductTileContainer'
import type { HomeWidgetProps, ProductInfo } from '../types'
import { useWealthOnboarding } from '../useWealthOnboarding'

/**
 * Invites the customer to open an investment account. Investors can end the cooling-off period early, or add a
 * currency.
 */
export const WealthOnboarding = (props: HomeWidgetProps) => (
  <Permission restrictKeys={[ActionKeys.INVESTMENT_ON_BOARDING_VIEW]}>
    <WealthTile {...props} />
  </Permission>
)

function WealthTile(props: HomeWidgetProps) {
  const { data, fetchProductInfo, loading, error } = useWealthOnboarding(true)
  const { wealthProducts } = useAccLoanDep()
  const isInvestor = Boolean(data && isKnownInvestor(data, wealthProducts))
  const { data: period, loading: isPeriodAwaited } = useCoolingOffPeriod(isInvestor)
  const coolingOff = period?.data
  if (!data) return error ? null : <Awaited />
  if (error) return null
  const tile = (
    texts: ProductInfo['texts'],
    key: string,
    type: ProductInfo['type'],
    applyRestrictKeys: string[] = [],
  ) => (
    <ProductTileContainer
      {...props}
      productInfo={{ key, texts, summary: { count: 0 }, products: [], themeColor: props.themeColor, type }}
      loading={loading}
      applyRestrictKeys={applyRestrictKeys}
      onReloadTile={fetchProductInfo}
    />
  )
  return (
    <>
      {isPeriodAwaited && !period && <Awaited />}
      {data.onboardable && tile('products.wealth', 'wealth', ProductType.WealthOnboarding)}
      {coolingOff?.eligible &&
        tile('products.coolingOff', 'coolingOff', ProductType.CoolingOffPeriod, [
          ActionKeys.INVESTMENT_COOLING_OFFPERIOD,
        ])}
      {isInvestor && tile('products.wealthAddAccount', 'wealthAddAccount', ProductType.WealthAddNewAccount)}
    </>
  )
}
