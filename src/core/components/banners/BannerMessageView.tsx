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
import { useCloseOnNavigate } from './useCloseOnNavigate'

type Props = MessageStripProps & {
  /** Identifies the message. A repeated one may have the same text, and is shown for its full duration, too. */
  notice?: unknown
  /** Seconds until it closes automatically. With 0 it stays until it is closed. */
  duration?: number
  dismissable?: boolean
  onClose: () => void
}

/** The message slides in from this far above its place, and out again. */
const HIDDEN_AT = -64

/**
 * A message over the page's header, where it covers neither the content nor the back arrow. It closes after its
 * duration, with its screen, by its close control or by a swipe up. `onClose` must then unmount it.
 */
export function BannerMessageView({
  notice,
  message = 'Message',
  duration = 5,
  dismissable = true,
  onClose,
  ...strip
}: Props) {
  const { top } = useSafeAreaInsets()
  const isBesideArrow = useIsBackArrowInFront()
  const [place] = useState(() => new Animated.Value(HIDDEN_AT))
  const close = useEffectEvent(() => onClose())

  useCloseOnNavigate(notice ?? message, onClose)

  // Restarts for each new message. With a screen reader, a message that can be closed stays open until then, because
  // reading it may take longer.
  useEffect(() => {
    if (!duration || (dismissable && isScreenReaderOn())) return
    const timer = setTimeout(() => close(), duration * 1000)
    return () => clearTimeout(timer)
  }, [duration, dismissable, message, notice])

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dy }) => dismissable && Math.abs(dy) > 8,
    onPanResponderMove: (_event, { dy }) => place.setValue(Math.min(dy, dy * 0.15)),
    onPanResponderRelease: (_event, { dy, vy }) => {
      if (dy < -24 || vy < -0.5) glide(place, HIDDEN_AT, onClose)
      else glide(place, 0)
    },
  })

  const banner = (
    <Overlay>
      <SlideIn place={place} />
      <View
        style={[styles.place, isBesideArrow && styles.besideArrow, { top: top + spacing.xs }]}
        pointerEvents="box-none"
      >
        <Animated.View
          {...panHandlers}
          style={{
            opacity: place.interpolate({ inputRange: [HIDDEN_AT, 0], outputRange: [0, 1], extrapolate: 'clamp' }),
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
  // Outside the overlay, which may render the message again in another sheet after it has been read out.
  return (
    <>
      {banner}
      <Announcement isNews>{[strip.title, message, strip.endText]}</Announcement>
    </>
  )
}

/**
 * Within the overlay, so that the message slides in wherever it is rendered. Otherwise a sheet that closes at once
 * would stop the animation, and leave the message out of view.
 */
function SlideIn({ place }: { place: Animated.Value }) {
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
