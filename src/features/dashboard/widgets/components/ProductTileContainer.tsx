import { StyleSheet, View } from 'react-native'
import { SkeletonRows, Skeleton } from '@/core/components'
import { ACCOUNT_ROW_HEIGHT } from '@/core/components/products/AccountRow'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ProductTile, type ProductTileProps } from './ProductTile'

type Props = ProductTileProps & {
  loading?: boolean
  /** The usual number of products, for the size of the placeholder. */
  expected?: number
}

/** A product family's tile, with a placeholder until the first response. */
export default function ProductTileContainer({ loading = false, expected, ...tile }: Props) {
  // During a refetch, the last data stays visible.
  const { products, summary } = tile.productInfo
  const isAwaited = loading && !products.length && summary.count === undefined
  return (
    <View style={styles.container}>
      {isAwaited ? <ProductLoading rows={expected} /> : <ProductTile {...tile} startsOpen={Boolean(expected)} />}
    </View>
  )
}

/** A placeholder as high as a tile with this number of products. */
export const ProductLoading = ({ rows = 0 }: { rows?: number }) => (
  <View style={styles.loading}>
    <Skeleton
      layout={[
        { width: '32%', height: 20, marginBottom: spacing.sm },
        { width: '56%', height: 28, marginBottom: spacing.md },
      ]}
    />
    <SkeletonRows count={rows} rowHeight={ACCOUNT_ROW_HEIGHT} />
  </View>
)

const styles = StyleSheet.create({
  container: { flexGrow: 0 },
  loading: { padding: spacing.md, marginBottom: spacing.md, borderRadius: radius.lg, backgroundColor: '#ffffff' },
})
