import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import {
  AppTitledHeader,
  Banner,
  BannerVariant,
  Layout,
  LogoLoader,
  ProductStatus,
  ProductType,
} from '@/core/components'
import type { ProductKind } from '@/core/components/products/productTypes'
import type { TextKey, Translate } from '@/core/i18n/textKeys'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { ROUTE_PRODUCT_INFO_DETAIL_VIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useSelectedProduct } from '../../page/useSelectedProduct'
import type { ProductDetails } from '../../shared/types'
import { ProductDetailSections } from '../components/ProductDetailSections'
import { ProductDetailTabs } from '../components/ProductDetailTabs'

const titles: Partial<Record<ProductKind, TextKey>> = {
  [ProductType.Account]: 'global.accountDetails',
  [ProductType.CreditCard]: 'productActions.cardDetails',
  [ProductType.Loan]: 'global.loanDetails',
  [ProductType.Deposit]: 'products.depositDetails.depositInfo',
  [ProductType.Insurance]: 'products.insuranceDetails.policy',
}

const getTitle = (type: ProductKind, segmentText: Translate) => segmentText(titles[type] ?? 'products.view.details')

type Props = ScreenProps<typeof ROUTE_PRODUCT_INFO_DETAIL_VIEW>

const noProduct: ProductDetails = {}

/** All details of the selected product. */
export default function ProductInfoDetailView({ navigation, route }: Props) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  const { nicknameUpdated = false } = route.params ?? {}
  // The nickname screen returns here with other parameters.
  const [productSubType] = useState(route.params?.productDetails?.productSubType ?? '')
  const products = useAppSelector((state) => state.products)
  const { productDetails = noProduct, productType = ProductType.Account } = useSelectedProduct() ?? {}

  // Reset, so that the next new nickname is confirmed, too.
  useEffect(() => navigation.addListener('blur', () => navigation.setParams({ nicknameUpdated: false })), [navigation])

  const screen = { navigation, route, productType, productSubType }
  const isLoan = productType === ProductType.Loan && productSubType !== ProductStatus.PERSONAL_LOAN
  const renderDetails = () => {
    if (productType === ProductType.CreditCard && products.card.loading) return <LogoLoader />
    if (!isLoan && productType !== ProductType.Account)
      return <ProductDetailSections {...screen} productDetails={productDetails} />
    // A loan's interest rate comes with its transactions.
    const rate = products.transactions.transactionDetails.response?.interestRate ?? productDetails.interestRate
    const details = isLoan ? { ...productDetails, interestRate: rate } : productDetails
    return <ProductDetailTabs {...screen} productDetails={details} />
  }

  return (
    <Layout.Scrollable
      header={
        <AppTitledHeader hideRight title={getTitle(productType, segmentText)} handleLeft={() => navigation.goBack()} />
      }
    >
      {renderDetails()}
      <Banner
        visible={nicknameUpdated}
        variant={BannerVariant.SUCCESS}
        leftText={t('global.nicknameUpdated')}
        duration={3}
        dismissable
      />
    </Layout.Scrollable>
  )
}
