import { Permission, ProductType } from '@/core/components'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAccLoanDep, useVelmoraTavrinor } from '@/features/products/holdings/useProductSummary'
import { isActiveCasaAccount, isAllowedToFetchVTC } from '@/features/products/shared/productUtilities'
import type { HomeWidgetProps } from '../types'
import ProductTileContainer from './ProductTileContainer'

/** Certificates that save money and take part in prize draws. */
export function VelmoraTavrinor(props: HomeWidgetProps) {
  const { restrictedActions } = useEntitlement()
  const { accountProducts } = useAccLoanDep()
  const { vtcSummary, vtcProducts, loading, error, fetchProductInfo } = useVelmoraTavrinor(
    isAllowedToFetchVTC(restrictedActions),
  )
  return (
    <Permission restrictKeys={[ActionKeys.VELMORATAVINOR_VIEW]}>
      <ProductTileContainer
        {...props}
        productInfo={{
          key: 'vtcDetails',
          texts: 'products.vtcDetails',
          summary: vtcSummary,
          products: vtcProducts,
          themeColor: props.themeColor,
          type: ProductType.VelmoraTavrinor,
        }}
        loading={loading}
        error={error}
        isActiveCasa={isActiveCasaAccount(accountProducts)}
        applyRestrictKeys={[ActionKeys.VELMORATAVINOR_VIEW, ActionKeys.VELMORATAVINOR_APPLY]}
        onReloadTile={fetchProductInfo}
      />
    </Permission>
  )
}
