import { useIsFocused } from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import { Loaded, Page, ProductStatus, ProductType, Spacer } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import type { Navigation, ScreenProps } from '@/core/navigation/screenProps'
import { ProductWithTransactions } from '@/features/products/page/components/ProductWithTransactions'
import '@/features/products/page/texts'
import { useProductDetails } from '@/features/products/page/useProductDetails'
import { ProductSummaryByType } from '@/features/products/summary/components/ProductSummaryByType'
import '@/features/products/texts'
import { usePimChildAccountDetails } from '../../usePimChildAccountDetails'

/** The child's current account. Remounts on each visit, as a parent may have paid in since. */
export default function PimChildMyAccountScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.pim.child.myAccount')
  const header = <PageHeader title={text('title')} onBack={false} />
  const { primaryAccountNo, loading, error, fetchAccountDetails } = usePimChildAccountDetails()
  const visit = useVisitNumber()
  if (primaryAccountNo)
    return <Account key={visit} identifier={primaryAccountNo} header={header} navigation={navigation} />
  return (
    <Page header={header}>
      <Loaded state={{ loading, error }} onRetry={fetchAccountDetails}>
        {() => null}
      </Loaded>
    </Page>
  )
}

function useVisitNumber() {
  const isFocused = useIsFocused()
  const [visit, setVisit] = useState({ isFocused, number: 0 })
  if (visit.isFocused !== isFocused) setVisit({ isFocused, number: visit.number + Number(isFocused) })
  return visit.number
}

function Account({
  identifier,
  header,
  navigation,
}: {
  identifier: string
  header: ReactNode
  navigation: Navigation
}) {
  const productType = ProductType.Account
  const { productDetailsInfo } = useProductDetails(productType, { identifier })
  const product = productDetailsInfo.response
  if (!product)
    return (
      <Page header={header}>
        <Loaded state={productDetailsInfo}>{() => null}</Loaded>
      </Page>
    )

  const summary = (
    <>
      <ProductSummaryByType
        productType={productType}
        product={product}
        isInActive={product.status === ProductStatus.DORMANT}
        currentBalance={product.currentBalance}
      />
      <Spacer size="lg" />
    </>
  )
  return <ProductWithTransactions {...{ header, summary, productType, navigation }} productDetails={product} />
}
