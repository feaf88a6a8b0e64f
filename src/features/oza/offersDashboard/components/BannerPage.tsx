import type { ReactNode } from 'react'
import { type ScrollViewProps, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context'
import { LightStatusBar } from '@/core/components/layouts/LightStatusBar'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useIsInTab } from '@/core/navigation/useIsInTab'
import { OffersHeaderBanner } from './OffersHeaderBanner'
import { useBrandColors } from '../useBrandColors'

type Props = {
  /** The content on top of the picture, in white. */
  top: ReactNode
  /** The height of the picture. The caller stores it, so that the next visit starts with it. */
  height: number
  onHeight: (height: number) => void
  refreshControl?: ScrollViewProps['refreshControl']
  children: ReactNode
}

/** The height by which the first card overlaps the picture. */
const OVERLAP = 64

/** Replaces the first card, so that the content starts below the picture. */
export const BelowBanner = () => <View style={styles.overlap} />

/** A scrolling page with the brand's picture at the top. */
export function BannerPage({ top, height, onHeight, refreshControl, children }: Props) {
  const { ground } = useBrandColors()
  const { bottom } = useSafeAreaInsets()
  const isInTab = useIsInTab()
  const offset = useSharedValue(0)
  const handleScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // For a hidden page, a browser reports the scroll position 0.
    if (layoutMeasurement.height > 0) offset.set(contentOffset.y)
  })
  return (
    <SafeAreaView edges={['top']} style={[styles.fill, { backgroundColor: ground }]}>
      <LightStatusBar />
      <View style={styles.page}>
        <OffersHeaderBanner animatedValue={offset} height={height} />
        <Animated.ScrollView
          onScroll={handleScroll}
          scrollEventThrottle={16}
          refreshControl={refreshControl}
          contentContainerStyle={[styles.content, !isInTab && { paddingBottom: bottom }]}
        >
          <View
            onLayout={({ nativeEvent }) => onHeight(Math.round(nativeEvent.layout.height) + OVERLAP)}
            style={styles.top}
          >
            {top}
          </View>
          {children}
        </Animated.ScrollView>
      </View>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, overflow: 'hidden', backgroundColor: '#ffffff' },
  overlap: { height: OVERLAP },
  content: { flexGrow: 1 },
  top: { paddingHorizontal: GUTTER, paddingTop: spacing.lg, paddingBottom: spacing.lg },
})
