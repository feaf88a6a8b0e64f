import { Permission, ProductType } from '@/core/components'
import { ActionKeys } from '@/core/session/actionKeys'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { LoansActiveOfferTile } from './LoansActiveOfferTile'
import ProductTileContainer from './ProductTileContainer'
import type { HomeWidgetProps } from '../types'

/** Loans, and the loan that the bank offers the customer. */
export function Loans(props: HomeWidgetProps) {
  const { loanSummary, loanProducts, loading, error, fetchProductInfo } = useAccLoanDep()
  return (
    <>
      <Permission restrictKeys={[ActionKeys.LOANS_VIEW]}>
        <ProductTileContainer
          {...props}
          productInfo={{
            key: 'loanDetails',
            texts: 'products.loanDetails',
            summary: loanSummary,
            products: loanProducts,
            themeColor: props.themeColor,
            type: ProductType.Loan,
          }}
          loading={loading}
          // Loans and accounts share a response. If the first request fails, the accounts' tile shows that.
          error={loanProducts.length > 0 ? error : null}
          applyRestrictKeys={[ActionKeys.LOANS_VIEW, ActionKeys.LOANS_APPLY]}
          onReloadTile={() => {
            if (!loading) fetchProductInfo()
          }}
        />
      </Permission>
      <Permission restrictKeys={[ActionKeys.PERSONAL_LOAN_VIEW]}>
        <LoansActiveOfferTile themeColor={props.themeColor} />
      </Permission>
    </>
  )
}
