import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { FadeInUp, FadeOutUp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { motion, radius, shadow } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { MessageStrip, type MessageStripProps } from './MessageStrip'
import { Overlay } from './Overlay'

type Props = MessageStripProps & {
  /** Seconds until it goes by itself; 0 leaves it until it is closed. */
  duration?: number
  dismissable?: boolean
  onClose: () => void
}

/**
 * A message over the top of the page, under its header. It goes after its time, by its close control or pushed up
 * with a finger; its owner then stops drawing it.
 */
export function BannerMessageView({ message = 'Message', duration = 5, dismissable = true, onClose, ...strip }: Props) {
  const { top } = useSafeAreaInsets()
  const pushed = useSharedValue(0)
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: pushed.get() }] }))
  const close = useEffectEvent(() => onClose())

  // Another message gets its own full time.
  useEffect(() => {
    if (!duration) return
    const timer = setTimeout(() => close(), duration * 1000)
    return () => clearTimeout(timer)
  }, [duration, message])

  const push = Gesture.Pan()
    .enabled(dismissable)
    .activeOffsetY([-8, 8])
    .onUpdate(({ translationY }) => pushed.set(Math.min(translationY, translationY * 0.15)))
    .onEnd(({ translationY, velocityY }) => {
      if (translationY < -24 || velocityY < -500) scheduleOnRN(onClose)
      else pushed.set(withTiming(0, { duration: motion.normal }))
    })

  return (
    <Overlay>
      <View style={[styles.place, { top: top + spacing.xxxl + spacing.sm }]} pointerEvents="box-none">
        <Animated.View entering={FadeInUp.duration(250)} exiting={FadeOutUp.duration(motion.normal)}>
          <GestureDetector gesture={push}>
            <Animated.View style={moved} role="alert" aria-live="polite">
              <MessageStrip
                {...strip}
                message={message}
                style={styles.strip}
                onClose={dismissable ? onClose : undefined}
              />
            </Animated.View>
          </GestureDetector>
        </Animated.View>
      </View>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', start: spacing.md, end: spacing.md, alignItems: 'stretch' },
  strip: { borderRadius: radius.md, boxShadow: shadow.mid },
})
