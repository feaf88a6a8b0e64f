import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Skeleton } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ProductTile, type ProductTileProps } from './ProductTile'

type Props = ProductTileProps & { loading?: boolean }

/** A family of the customer's products: its place is held until the bank has first told about them. */
export default function ProductTileContainer({ loading = false, ...tile }: Props) {
  // What was known before stays in sight while the bank is asked again.
  const isUnknown = loading && tile.productInfo.products.length === 0
  return <View style={styles.container}>{isUnknown ? <ProductLoading /> : <ProductTile {...tile} />}</View>
}

/** As large as a closed tile. */
export const ProductLoading = () => (
  <View style={styles.loading}>
    <Skeleton layout={bones} />
  </View>
)

const bones: ViewStyle[] = [
  { width: '32%', height: 16, marginBottom: spacing.sm },
  { width: '100%', height: 44 },
]

const styles = StyleSheet.create({
  container: { flexGrow: 0 },
  loading: { padding: spacing.md, marginBottom: spacing.md, borderRadius: radius.lg, backgroundColor: '#ffffff' },
})
