import { Permission, ProductType } from '@/core/components'
import { ActionKeys } from '@/core/session/actionKeys'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { isActiveCasaAccount } from '@/features/products/shared/productUtilities'
import type { HomeWidgetProps } from '../types'
import ProductTileContainer from './ProductTileContainer'

export function Deposits(props: HomeWidgetProps) {
  const { depositSummary, depositProducts, accountProducts, loading, error, fetchProductInfo } = useAccLoanDep()
  return (
    <Permission restrictKeys={[ActionKeys.DEPOSITS_VIEW]}>
      <ProductTileContainer
        {...props}
        productInfo={{
          key: 'depositDetails',
          texts: 'products.depositDetails',
          summary: depositSummary,
          products: depositProducts,
          themeColor: props.themeColor,
          type: ProductType.Deposit,
        }}
        loading={loading}
        // Deposits and accounts share a response. If the first request fails, the accounts' tile shows that.
        error={depositProducts.length > 0 ? error : null}
        isActiveCasa={isActiveCasaAccount(accountProducts)}
        applyRestrictKeys={[ActionKeys.DEPOSITS_VIEW, ActionKeys.DEPOSITS_APPLY]}
        onReloadTile={() => {
          if (!loading) fetchProductInfo()
        }}
      />
    </Permission>
  )
}
