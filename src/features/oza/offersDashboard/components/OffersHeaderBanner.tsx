import { Image, StyleSheet, View } from 'react-native'
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { isRightToLeft } from '@/core/i18n/texts'
import { useBrandColors } from '../useBrandColors'

type Props = {
  /** The page's scroll offset. */
  animatedValue: SharedValue<number>
  height?: number
  width?: number | `${number}%`
}

/** The distance that the picture moves up while the page scrolls by the picture's height. */
const RISE = 80

/** The picture at the top of a page. It fades out and scrolls more slowly than the page. */
export function OffersHeaderBanner({ animatedValue, height = 0, width = '100%' }: Props) {
  const { ground, shapes } = useBrandColors()
  const scrolled = useAnimatedStyle(() => {
    const offset = animatedValue.get()
    const end = Math.max(height, 1)
    return {
      opacity: interpolate(offset, [0, end / 12, end], [1, 0.9, 0], Extrapolation.CLAMP),
      transform: [{ translateY: interpolate(offset, [0, end], [0, -RISE], Extrapolation.CLAMP) }],
    }
  })
  return (
    <Animated.View pointerEvents="none" style={[styles.banner, { height, width }, scrolled]}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: ground }]} />
      <Image
        source={require('../images/header-banner.png')}
        resizeMode="cover"
        tintColor={shapes}
        style={[styles.picture, isRightToLeft() && styles.mirrored]}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  banner: { position: 'absolute', top: 0, start: 0, zIndex: 0, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  mirrored: { transform: [{ scaleX: -1 }] },
})
