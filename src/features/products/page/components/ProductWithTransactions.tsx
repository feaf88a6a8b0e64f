import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSharedValue, withTiming } from 'react-native-reanimated'
import { reportClick } from '@/core/analytics/reportClick'
import { Layout, ProductType } from '@/core/components'
import type { ProductKind } from '@/core/components/products/productTypes'
import { GUTTER, motion } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { CustomTab } from '@/core/components/tabs/CustomTab'
import type { Navigation } from '@/core/navigation/screenProps'
import { UncollectedChargesTile } from '../../charges/components/UncollectedChargesTile'
import type { ProductDetails } from '../../shared/types'
import { ProductDetailSections } from '../../summary/components/ProductDetailSections'
import { TransactionHistoryList, type TransactionListProps } from '../../transactions/components/TransactionHistoryList'

type Tab = { label: string; eventName?: string }

type Props = Pick<TransactionListProps, 'filters' | 'renderExtra' | 'refreshList' | 'isAwaited'> & {
  header: ReactNode
  /** Shown above the tabs. */
  summary: ReactNode
  productDetails: ProductDetails
  productType: ProductKind
  productSubType?: string
  navigation: Navigation
  /** The names of both tabs, each with its analytics event. */
  tabs?: readonly [Tab, Tab]
  /** Replaces the product's details on the second tab. */
  details?: ReactNode
}

/** A product's transactions, and its details behind the second tab. */
export function ProductWithTransactions({ header, summary, tabs, details, ...product }: Props) {
  const { t } = useTranslation()
  const shownTabs = tabs ?? [{ label: t('products.view.transactions') }, { label: t('products.view.details') }]
  const [tab, setTab] = useState(0)
  const place = useSharedValue(0)

  const open = (index: number) => {
    const eventName = shownTabs[index]?.eventName
    if (eventName) reportClick(eventName)
    setTab(index)
    place.set(withTiming(index, { duration: motion.normal }))
  }

  const charges = product.productType === ProductType.Account && (
    <UncollectedChargesTile
      navigation={product.navigation}
      product={product.isAwaited ? undefined : product.productDetails}
    />
  )
  // At the foot, so that nothing moves when the charges arrive. On a short screen they would cover the actions.
  const { height, fontScale } = useWindowDimensions()
  const isAtFoot = height / fontScale > 640

  return (
    <Layout.Base
      header={header}
      appbody={false}
      footer={isAtFoot && charges && <View style={styles.foot}>{charges}</View>}
    >
      <TransactionHistoryList
        {...product}
        renderHeader={() => (
          <>
            {summary}
            {!isAtFoot && charges}
            <CustomTab tabs={shownTabs} activeTab={tab} goToPage={open} scrollValue={place} style={styles.tabs} />
          </>
        )}
      >
        {tab === 1 &&
          ((answer) => {
            if (details) return details
            // A loan's interest rate comes with its transactions.
            const interestRate = answer?.interestRate ?? product.productDetails.interestRate
            return <ProductDetailSections {...product} productDetails={{ ...product.productDetails, interestRate }} />
          })}
      </TransactionHistoryList>
    </Layout.Base>
  )
}

const styles = StyleSheet.create({
  tabs: { marginBottom: spacing.md },
  foot: { paddingHorizontal: GUTTER },
})
