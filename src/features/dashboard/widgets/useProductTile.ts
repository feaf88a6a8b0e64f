import { useDispatch } from 'react-redux'
import { reportClick } from '@/core/analytics/reportClick'
import { useAnalytics } from '@/core/analytics/useAnalytics'
import { ProductType } from '@/core/components/products/productTypes'
import type { Target } from '@/core/navigation/screenProps'
import { moveToCreateNewAccountScreen } from '@/features/products/accounts/accountProductActions'
import type { CardProduct } from '@/features/products/holdings/types'
import { getFilteredCards } from '@/features/products/shared/productUtilities'
import { ClearProductDetails, clearTransactions } from '@/features/products/state'
import { applyTarget, productTarget, summaryTarget } from './targets'
import type { HomeWidgetProps, ProductInfo } from './types'

/** The press handlers of a tile. */
export function useProductTile(
  productInfo: ProductInfo,
  { navigation, onShowCardsDialog }: Pick<HomeWidgetProps, 'navigation' | 'onShowCardsDialog'>,
) {
  const dispatch = useDispatch()
  const { fireEvents } = useAnalytics()
  const { type, summary, products } = productInfo

  const report = (event: string, productVariant: string) =>
    reportClick(`${type}_${event}`, { productName: type, productVariant })
  const go = ({ route, params }: Target) => navigation.navigate(route, params)

  const openProduct = (product: { assetCode?: string }, productSubType?: string) => {
    report('Card', product.assetCode ?? '')
    dispatch(ClearProductDetails())
    if (type === ProductType.CreditCard && onShowCardsDialog) {
      const cards = getFilteredCards(products as CardProduct[], product as CardProduct)
      if (cards.length > 1) return onShowCardsDialog(cards)
    }
    dispatch(clearTransactions())
    go(productTarget(type, product, productSubType))
  }

  const journey = applyTarget(productInfo)
  const page = summaryTarget(productInfo)

  return {
    apply:
      journey &&
      (() => {
        // The application must not use the previously selected product.
        dispatch(ClearProductDetails())
        if (type === ProductType.Account) moveToCreateNewAccountScreen(navigation.navigate, fireEvents)
        else go(journey)
      }),

    /** Opens the family's own page. Undefined if there is none. */
    openSummary: page && (() => go(page)),
    reportSummary: () => report('Main_Card', `${summary.count ?? 0} ${type}`),

    openProduct,
  }
}
