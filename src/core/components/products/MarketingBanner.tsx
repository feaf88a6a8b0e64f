import { useDeferredValue } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import { createAnimatedComponent, Easing, useAnimatedStyle } from 'react-native-reanimated'
import { Carousel } from '@/core/components/carousels/Carousel'
import { readMarkup } from '@/core/components/info/markup'
import { Skeleton } from '@/core/components/loaders/Skeleton'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import { initWhenIdle } from '@/core/utils/initWhenIdle'
import { type Banner, BANNER_HEIGHT, BannerItem } from './BannerItem'

/** Loads the code that animates the slides and parses their texts. */
const useSlidesStarted = initWhenIdle(
  () => Easing,
  () => createAnimatedComponent,
  () => useAnimatedStyle,
  () => GestureDetector,
  () => readMarkup('<t>…</t>'),
)

/** A carousel of offers, with a card for each. */
export function MarketingBanner({ items = [], loading }: { items?: readonly Banner[]; loading?: boolean }) {
  if (loading) return <Loading />
  return items.length > 0 && <Offers items={items} />
}

const Loading = () => <Skeleton layout={bones} containerStyle={styles.loading} />

function Offers({ items }: { items: readonly Banner[] }) {
  const color = useTheme().get('primary')
  if (!useSlidesStarted()) return <Loading />
  return (
    <View style={styles.band}>
      <Carousel data={items} renderItem={Offer} slideStyle={styles.slides} dotsStyle={styles.dots} dotColor={color} />
    </View>
  )
}

/** Renders the content of a slide after the empty slide itself. */
const Offer = ({ item }: { item: Banner }) =>
  useDeferredValue(true, false) ? <BannerItem item={item} /> : <View style={styles.place} />

const bones: ViewStyle[] = [
  { width: '40%', height: 24, marginBottom: 12 },
  { width: '100%', height: 64, marginBottom: spacing.md },
  { width: '60%', height: 24 },
]

const styles = StyleSheet.create({
  // The height of the offers with their dots.
  loading: { height: BANNER_HEIGHT + 31, marginBottom: spacing.md, justifyContent: 'center' },
  band: { marginBottom: spacing.md },
  slides: { borderRadius: radius.lg, backgroundColor: '#ffffff' },
  place: { height: BANNER_HEIGHT },
  dots: { justifyContent: 'center', marginTop: spacing.md },
})
