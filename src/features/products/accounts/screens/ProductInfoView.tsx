import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch, useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { AppTitledHeader, Button, Layout, LogoLoader, ProductStatus, ProductType, Spacer } from '@/core/components'
import { ErrorBlock } from '@/core/components/errors/SomethingWentWrong'
import type { ProductKind } from '@/core/components/products/productTypes'
import { backToDashboard } from '@/core/navigation/backToDashboard'
import { testProps } from '@/core/utils/testProps'
import '../../texts'
import '../texts'
import { ProductDetailSections } from '../../summary/ProductDetailSections'
import { ProductDetailTabs } from '../../summary/ProductDetailTabs'
import { ProductSummaryByType } from '../../summary/ProductSummaryByType'
import { getProductInfo } from '../../productInfo'
import { ClearProductDetails, clearInitTransactions, clearTransactions, loanRepaymentActivityClear } from '../../state'
import { ProductActionRow } from '../components/ProductActionRow'
import { ProductWithTransactions } from '../components/ProductWithTransactions'
import { useProductDetails } from '../useProductDetails'

type Props = {
  navigation: NavigationProp<ParamListBase>
  route: { params?: { productDetails?: { insuranceType?: string }; productType: ProductKind } }
}

const noProduct = {}

/** An account, a loan, a deposit or a policy: what it comes to, what can be done with it, and all about it. */
export default function ProductInfoView({ navigation, route }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { productDetails: product = noProduct, productType = ProductType.Account } = route.params ?? {}
  const { insuranceType: productSubType = '' } = product as { insuranceType?: string }
  const {
    name = '',
    apiIdentifier,
    apiIdentifierType,
    shortName,
    nickname,
    inActiveStatus,
    currentBalance,
  } = getProductInfo(productType, product, t)

  const { productLoading, productDetailsInfo, fetchProductDetails, clearProductDetails } =
    useProductDetails(productType)
  const selected = useSelector((state: RootState) => state.products.productDetails.selectedItem)
  // What was fetched is forgotten as soon as the customer leaves; the page keeps it until it is out of sight.
  const [known, setKnown] = useState(selected)
  if (selected && selected !== known) setKnown(selected)
  const details = known?.productDetails

  const open = useEffectEvent(() =>
    fetchProductDetails({
      identifier: apiIdentifier,
      identifierType: apiIdentifierType,
      shortName,
      nickname,
      title: name,
    }),
  )
  const forget = useEffectEvent(() => {
    clearProductDetails()
    dispatch(clearInitTransactions())
    dispatch(clearTransactions())
    dispatch(ClearProductDetails())
    dispatch(loanRepaymentActivityClear())
  })
  useEffect(() => {
    open()
    // Whichever way the customer leaves, the next product must not begin with this one's figures.
    return navigation.addListener('beforeRemove', () => forget())
  }, [navigation])

  const header = <AppTitledHeader hideRight title={details?.nickname || name} handleLeft={() => navigation.goBack()} />
  const homeButton = productDetailsInfo.error && (
    <Button {...testProps('backToDashboard')} primary transparent onPress={() => backToDashboard({ navigation })}>
      {t('global.backToDashBoard')}
    </Button>
  )
  if (productLoading || !details)
    return (
      <Layout.Scrollable header={header} footer={productLoading ? null : homeButton}>
        {productLoading ? <LogoLoader /> : productDetailsInfo.error && <ErrorBlock />}
      </Layout.Scrollable>
    )

  const page = { productType, productSubType, navigation }
  const summary = (
    <>
      <ProductSummaryByType {...page} product={details} isInActive={inActiveStatus} currentBalance={currentBalance} />
      <ProductActionRow {...page} productDetails={details} isInActive={inActiveStatus} />
      <Spacer size="lg" />
    </>
  )
  if (productType === ProductType.Account || productType === ProductType.Loan)
    return <ProductWithTransactions {...page} header={header} summary={summary} productDetails={details} />

  const isLifeInsurance = productSubType === ProductStatus.LIFE_INSURANCE
  return (
    <Layout.Scrollable header={header}>
      {summary}
      {isLifeInsurance ? (
        <ProductDetailTabs {...page} route={route} productDetails={details} />
      ) : (
        <ProductDetailSections {...page} route={route} productDetails={details} />
      )}
    </Layout.Scrollable>
  )
}
