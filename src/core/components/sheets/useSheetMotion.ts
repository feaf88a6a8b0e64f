import { useEffect, useEffectEvent } from 'react'
import { useWindowDimensions } from 'react-native'
import { Gesture } from 'react-native-gesture-handler'
import { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { ignoreClickAfterDrag } from '@/core/components/carousels/dragGuard'
import { motion } from '@/core/components/scales'

/** The height of the area at the top by which every sheet can be dragged, whatever its content. */
const GRIP = 48

export type SheetAnimation = 'slide' | 'fade' | 'none'

type Options = {
  visible: boolean
  animation: SheetAnimation
  /** Called when the sheet was pulled down far or fast enough. Without it the sheet only moves a little. */
  onPullDown?: () => void
  /** Whether the sheet can be dragged anywhere, or only by its top, because its content scrolls. */
  pullAnywhere: boolean
  /** Called when the sheet has left the screen. */
  onGone: () => void
}

/** Animates a sheet in and out, and lets it follow the finger. */
export function useSheetMotion({ visible, animation, onPullDown, pullAnywhere, onGone }: Options) {
  const screen = useWindowDimensions().height
  const shown = useSharedValue(0)
  const height = useSharedValue(screen)
  const pulled = useSharedValue(0)

  const notifyGone = useEffectEvent(onGone)
  useEffect(() => {
    if (visible) pulled.set(0)
    const duration = animation === 'none' ? 0 : visible ? motion.slow : motion.normal
    const easing = visible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad)
    shown.set(
      withTiming(visible ? 1 : 0, { duration, easing }, (finished) => {
        if (finished && !visible) scheduleOnRN(notifyGone)
      }),
    )
  }, [visible, animation, shown, pulled])

  const pull = Gesture.Pan()
    .activeOffsetY([-12, 12])
    .failOffsetX([-24, 24])
    .hitSlop(pullAnywhere ? 0 : { top: 0, height: GRIP })
    .onStart(() => scheduleOnRN(ignoreClickAfterDrag))
    .onUpdate(({ translationY }) => {
      const gives = onPullDown && translationY > 0 ? 1 : 0.15
      pulled.set(translationY * gives)
    })
    .onEnd(({ translationY, velocityY }) => {
      const away = onPullDown && (translationY > height.get() / 3 || (translationY > 24 && velocityY > 800))
      const home = withTiming(0, { duration: motion.normal })
      // The caller decides whether the sheet closes. If it stays open, it moves back up.
      pulled.set(away ? withDelay(motion.slow, home) : home)
      if (away) scheduleOnRN(onPullDown)
    })

  const dimStyle = useAnimatedStyle(() => ({ opacity: shown.get() * (1 - Math.max(0, pulled.get()) / height.get()) }))
  const sheetStyle = useAnimatedStyle(() => {
    const fades = animation === 'fade'
    const below = (1 - shown.get()) * (fades ? GRIP : height.get())
    return { opacity: fades ? shown.get() : 1, transform: [{ translateY: below + pulled.get() }] }
  })

  return {
    pull,
    dimStyle,
    sheetStyle,
    measure: (measured: number) => height.set(measured),
  }
}
