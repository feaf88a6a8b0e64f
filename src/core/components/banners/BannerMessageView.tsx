import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, PanResponder, Platform, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useIsBackArrowInFront } from '@/core/components/headers/backArrow'
import { prefersReducedMotion } from '@/core/components/motion/reducedMotion'
import { motion, shadow } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Announcement, liveRegion } from '@/core/components/typography/Announcement'
import { isScreenReaderOn } from '@/core/platform/screenReader'
import { MessageStrip, type MessageStripProps } from './MessageStrip'
import { Overlay } from './Overlay'
import { useGoneWithScreen } from './useGoneWithScreen'

type Props = MessageStripProps & {
  /** Seconds until it goes by itself; 0 leaves it until it is closed. */
  duration?: number
  dismissable?: boolean
  onClose: () => void
}

/** How far above its place the message comes from and goes to. */
const AWAY = -64

/**
 * A message over the page's header, where it covers nothing that is being read, nor the way back. It goes after its time,
 * with its screen, by its close control or pushed up with a finger; its owner then stops drawing it.
 */
export function BannerMessageView({ message = 'Message', duration = 5, dismissable = true, onClose, ...strip }: Props) {
  const { top } = useSafeAreaInsets()
  const isBesideArrow = useIsBackArrowInFront()
  const [place] = useState(() => new Animated.Value(AWAY))
  const close = useEffectEvent(() => onClose())

  useGoneWithScreen(message, onClose)

  // Another message gets its own full time. Whoever hears it closes it, as reading out takes as long as it takes.
  useEffect(() => {
    if (!duration || (dismissable && isScreenReaderOn())) return
    const timer = setTimeout(() => close(), duration * 1000)
    return () => clearTimeout(timer)
  }, [duration, dismissable, message])

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dy }) => dismissable && Math.abs(dy) > 8,
    onPanResponderMove: (_event, { dy }) => place.setValue(Math.min(dy, dy * 0.15)),
    onPanResponderRelease: (_event, { dy, vy }) => {
      if (dy < -24 || vy < -0.5) glide(place, AWAY, onClose)
      else glide(place, 0)
    },
  })

  const banner = (
    <Overlay>
      <Arrival place={place} />
      <View
        style={[styles.place, isBesideArrow && styles.besideArrow, { top: top + spacing.xs }]}
        pointerEvents="box-none"
      >
        <Animated.View
          {...panHandlers}
          style={{
            opacity: place.interpolate({ inputRange: [AWAY, 0], outputRange: [0, 1], extrapolate: 'clamp' }),
            transform: [{ translateY: place }],
          }}
          role="alert"
          {...liveRegion}
        >
          <MessageStrip {...strip} message={message} style={styles.strip} onClose={dismissable ? onClose : undefined} />
        </Animated.View>
      </View>
    </Overlay>
  )
  // The overlay may draw it anew, in another sheet, and then it has been read out.
  return (
    <>
      {banner}
      <Announcement isNews>{[strip.title, message, strip.endText]}</Announcement>
    </>
  )
}

/** Brings the message in wherever it is drawn: a sheet that goes at once takes the movement along, and not the message. */
function Arrival({ place }: { place: Animated.Value }) {
  useEffect(() => glide(place, 0), [place])
  return null
}

function glide(place: Animated.Value, toValue: number, then?: () => void) {
  const duration = prefersReducedMotion() ? 0 : motion.normal
  Animated.timing(place, { toValue, duration, useNativeDriver: Platform.OS !== 'web' }).start(then)
}

const styles = StyleSheet.create({
  place: { position: 'absolute', start: spacing.sm, end: spacing.sm, alignItems: 'stretch' },
  besideArrow: { start: 60 },
  strip: { boxShadow: shadow.mid },
})
