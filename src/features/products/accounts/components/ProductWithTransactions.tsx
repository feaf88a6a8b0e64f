/*
 * Shows a product's transactions in one list whose header holds the summary, the tiles and the tab
 * bar. The page keeps two records of the open tab: an index that decides what is rendered, and an
 * animated value that moves the tab bar. Both change together in a single handler. The details are
 * passed to the list as its children, so the header stays in place when the tab changes.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { useSharedValue, withTiming } from 'react-native-reanimated'
import { Layout, ProductType } from '@/core/components'
import type { ProductKind } from '@/core/components/products/productTypes'
import { motion } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { TabBar } from '@/core/components/tabs/TabBar'
import { UncollectedChargesTile } from '../../charges/UncollectedChargesTile'
import { ProductDetailSections } from '../../summary/ProductDetailSections'
import { TransactionHistoryList } from '../../transactions/TransactionHistoryList'
import type { ProductDetails } from '../../types'

type Props = {
  header: ReactNode
  /** Stands above the tabs. */
  summary: ReactNode
  /**
   * This and the fields after it are collected into `product` and handed on unchanged to the list
   * and the detail sections.
   */
  productDetails: ProductDetails
  productType: ProductKind
  productSubType?: string
  navigation: NavigationProp<ParamListBase>
}

/** An account or a loan: its transactions, and its details behind the second tab. */
export function ProductWithTransactions({ header, summary, ...product }: Props) {
  const { t } = useTranslation()
  // 0 is the transactions, 1 the details, in the order of the labels given to the tab bar.
  const [tab, setTab] = useState(0)
  const place = useSharedValue(0)

  // Switches the content at once, while the animated value glides there: from 0 to 1 over the
  // normal motion time.
  const open = (index: number) => {
    setTab(index)
    place.set(withTiming(index, { duration: motion.normal }))
  }

  return (
    <Layout.Base header={header} appbody={false}>
      <TransactionHistoryList
        {...product}
        renderHeader={() => (
          <>
            {summary}
            {product.productType === ProductType.Account && (
              <UncollectedChargesTile navigation={product.navigation} product={product.productDetails} />
            )}
            <TabBar
              tabs={[{ label: t('products.view.transactions') }, { label: t('products.view.details') }]}
              activeTab={tab}
              goToPage={open}
              scrollValue={place}
              style={styles.tabs}
            />
          </>
        )}
      >
        {tab === 1 && <ProductDetailSections {...product} />}
      </TransactionHistoryList>
    </Layout.Base>
  )
}

const styles = StyleSheet.create({ tabs: { marginBottom: spacing.md } })
