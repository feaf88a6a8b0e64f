import { type ProductKind, ProductType } from '@/core/components/products/productTypes'
import { useOnMount } from '@/core/navigation/useOnMount'
import type { ApiFailure } from '@/core/state/requestState'
import {
  useAccLoanDep,
  useCards,
  useInsurance,
  useOzaPimAccounts,
  useVelmoraTavrinor,
} from '../holdings/useProductSummary'

type Listed = { products: readonly object[]; loading: boolean; error?: ApiFailure | null; fetch: () => void }

const none: object[] = []

/** The customer's products of one type. They are fetched only if the home hasn't loaded any. */
export function useListedProducts(type: ProductKind): Listed {
  const holdings = useAccLoanDep()
  const cards = useCards()
  const insurance = useInsurance()
  const certificates = useVelmoraTavrinor()
  const children = useOzaPimAccounts()

  const held = (products: readonly object[] | undefined): Listed => ({
    products: products ?? none,
    loading: holdings.loading,
    error: holdings.error,
    fetch: holdings.fetchProductInfo,
  })
  const select = (): Listed => {
    switch (type) {
      case ProductType.CreditCard:
        return { ...cards, products: cards.cardProducts, fetch: cards.fetchProductInfo }
      case ProductType.Insurance:
        return { ...insurance, products: insurance.insuranceProducts, fetch: insurance.fetchProductInfo }
      case ProductType.VelmoraTavrinor:
        return { ...certificates, products: certificates.vtcProducts, fetch: certificates.fetchProductInfo }
      case ProductType.OzaPimAccounts:
        return {
          products: children.ozaPimAccounts ?? none,
          loading: children.ozaPimAccountsLoading,
          error: children.error,
          fetch: children.fetchOzaPimAccounts,
        }
      case ProductType.Loan:
        return held(holdings.loanProducts)
      case ProductType.Deposit:
        return held(holdings.depositProducts)
      case ProductType.Investment:
        return held(holdings.investmentProducts)
      default:
        return held(holdings.accountProducts)
    }
  }
  const listed = select()
  useOnMount(() => {
    if (!listed.products.length && !listed.loading) listed.fetch()
  })
  return listed
}
