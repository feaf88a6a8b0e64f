import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { AnalyticsTabView } from '@/core/components'
import { GUTTER } from '@/core/components/scales'
import { Tab } from '@/core/components/tabs/AnalyticsTabView'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { makeStyles } from '@/core/theme/theme'
import { getProductDetailsData } from '../../shared/productActionOptions'
import { ProductDataItemList } from './ProductDataItemList'
import type { ProductDetailProps } from './ProductDetailSections'

/** A product's details, with a tab for each section. */
export function ProductDetailTabs({ productDetails, productType, ...screen }: ProductDetailProps) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  const styles = useStyles()
  const sections = getProductDetailsData(productType, productDetails, segmentText, t)
  return (
    <View style={styles.view}>
      <AnalyticsTabView>
        {sections.map(({ title = '', data }) => (
          <Tab key={title} title={title}>
            <View style={styles.page}>
              <ProductDataItemList {...screen} productDataItems={data} productDetails={productDetails} />
            </View>
          </Tab>
        ))}
      </AnalyticsTabView>
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    view: { marginHorizontal: -GUTTER, backgroundColor: theme.get('background') },
    page: { paddingHorizontal: GUTTER, paddingVertical: 8 },
  }),
)
