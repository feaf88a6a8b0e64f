import { StyleSheet, View } from 'react-native'
import { SkeletonRows, Skeleton } from '@/core/components'
import { ACCOUNT_ROW_HEIGHT } from '@/core/components/products/AccountRow'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ProductTile, type ProductTileProps } from './ProductTile'

type Props = ProductTileProps & {
  loading?: boolean
  /** How many products most customers have; their place is held while nothing is known. */
  expected?: number
}

/** A family of the customer's products: its place is held until the bank has first told about them. */
export default function ProductTileContainer({ loading = false, expected, ...tile }: Props) {
  // What was known before stays in sight while the bank is asked again.
  const isAwaited = loading && tile.productInfo.summary.count === undefined
  return (
    <View style={styles.container}>
      {isAwaited ? <ProductLoading rows={expected} /> : <ProductTile {...tile} startsOpen={Boolean(expected)} />}
    </View>
  )
}

/** As large as a tile that shows so many products. */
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
