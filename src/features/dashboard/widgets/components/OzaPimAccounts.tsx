import { Permission, ProductType } from '@/core/components'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useLast } from '@/core/state/useLast'
import { useAccLoanDep, useOzaPimAccounts } from '@/features/products/holdings/useProductSummary'
import { isActiveCasaAccount, isAllowedToFetchOzaPimAccounts } from '@/features/products/shared/productUtilities'
import type { HomeWidgetProps } from '../types'
import ProductTileContainer from './ProductTileContainer'

const viewKeys = [ActionKeys.OZA_PIM_ACCOUNTS_VIEW]

/** The accounts of the customer's children. */
export function OzaPimAccounts(props: HomeWidgetProps) {
  const { restrictedActions } = useEntitlement()
  const { accountProducts } = useAccLoanDep()
  const { ozaPimAccounts, ozaPimEligible, ozaPimAccountsLoading, error, fetchOzaPimAccounts } = useOzaPimAccounts(
    isAllowedToFetchOzaPimAccounts(restrictedActions),
  )
  const accounts = useLast(ozaPimAccounts)
  const isEligible = useLast(ozaPimEligible)
  const summary = { count: accounts?.length, heading: '', currency: accounts?.[0]?.currency ?? '' }
  return (
    <Permission restrictKeys={viewKeys}>
      <ProductTileContainer
        {...props}
        productInfo={{
          key: summary.count === 1 ? 'ozaPimAccount' : 'ozaPimAccounts',
          texts: summary.count === 1 ? 'products.ozaPimAccount' : 'products.ozaPimAccounts',
          summary,
          products: accounts ?? [],
          themeColor: props.themeColor,
          type: ProductType.OzaPimAccounts,
        }}
        loading={ozaPimAccountsLoading}
        error={error}
        isActiveCasa={Boolean(isEligible) && isActiveCasaAccount(accountProducts)}
        applyRestrictKeys={[...viewKeys, ActionKeys.OZA_PIM_ACCOUNTS_APPLY]}
        onReloadTile={fetchOzaPimAccounts}
      />
    </Permission>
  )
}
