import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Carousel, type RenderSlide } from '@/core/components/carousels/Carousel'
import { Skeleton } from '@/core/components/loaders/Skeleton'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import { type Banner, BannerItem } from './BannerItem'

type Props<Item> = {
  items?: readonly Item[]
  renderItem?: RenderSlide<Item>
  loading?: boolean
}

/** Offers side by side over the whole width of the screen. */
export function MarketingBanner<Item extends Banner>({ items = [], renderItem = BannerItem, loading }: Props<Item>) {
  const color = useTheme().get('primary')
  if (loading) return <Skeleton layout={bones} containerStyle={styles.loading} />
  if (!items.length) return null
  return (
    <View style={styles.band}>
      <Carousel
        data={items}
        renderItem={renderItem}
        slideStyle={styles.slides}
        dotsStyle={styles.dots}
        dotColor={color}
      />
    </View>
  )
}

const bones: ViewStyle[] = [
  { width: '40%', height: 24, marginBottom: 12 },
  { width: '100%', height: 64, marginBottom: spacing.md },
  { width: '60%', height: 24, marginBottom: spacing.md },
]

const styles = StyleSheet.create({
  loading: { width: '100%', marginVertical: spacing.xs },
  band: { marginHorizontal: -GUTTER, marginBottom: spacing.md },
  slides: { backgroundColor: '#ffffff', boxShadow: '0 20px 15px rgba(0, 0, 0, 0.05)' },
  dots: { justifyContent: 'center', marginTop: spacing.md },
})
