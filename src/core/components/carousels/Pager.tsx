import { Children, type ReactNode, useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets'
import { prefersReducedMotion } from '@/core/components/motion/reducedMotion'
import { motion } from '@/core/components/scales'
import { isRightToLeft } from '@/core/i18n/texts'
import { ignoreClickAfterDrag } from './dragGuard'
import { landingPage, pageOffset } from './pages'

export type PagerProps = {
  /** The pages, side by side in reading direction. */
  children: ReactNode
  index: number
  onIndexChange: (index: number) => void
  /** Follows the position of the pages: 0 at the first one, plus 1 for each further page. */
  position?: SharedValue<number>
  loop?: boolean
  swipeable?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * Pages to swipe by finger or mouse, one at a time. It is as high as the current page, or fills the space that its
 * style sets.
 */
export function Pager({
  children,
  index,
  onIndexChange,
  position: given,
  loop = false,
  swipeable = true,
  style,
}: PagerProps) {
  const pages = Children.toArray(children)
  const count = pages.length
  const [width, setWidth] = useState(useWindowDimensions().width)
  const ownPosition = useSharedValue(index)
  const position = given ?? ownPosition
  const start = useSharedValue(index)
  /** the position at rest, or at the end of the current animation */
  const target = useSharedValue(index)
  const forward = isRightToLeft() ? 1 : -1

  const settle = (page: number) => {
    const next = ((page % count) + count) % count
    if (next !== index) onIndexChange(next)
  }

  useEffect(() => {
    const duration = prefersReducedMotion() ? 0 : motion.slow
    // On the UI thread, because phones may still return the old value of `target` elsewhere.
    scheduleOnUI(() => {
      const way = pageOffset(index, target.get(), count, loop)
      if (!way) return
      const end = target.get() + way
      target.set(end)
      position.set(withTiming(end, { duration, easing: Easing.out(Easing.cubic) }))
    })
  }, [index, count, loop, position, target])

  const swipe = Gesture.Pan()
    .enabled(swipeable && count > 1)
    .activeOffsetX([-12, 12])
    .failOffsetY([-12, 12])
    .onStart(() => {
      scheduleOnRN(ignoreClickAfterDrag)
      start.set(Math.round(position.get()))
    })
    .onUpdate(({ translationX }) => {
      const wanted = start.get() + (forward * translationX) / width
      const beyond = loop ? 0 : Math.min(0, wanted) + Math.max(0, wanted - count + 1)
      // Adds resistance at both ends.
      position.set(wanted - beyond * 0.7)
    })
    .onEnd(({ velocityX }) => {
      const page = landingPage(start.get(), position.get(), (forward * velocityX) / width, count - 1, loop)
      target.set(page)
      position.set(withTiming(page, { duration: motion.normal, easing: Easing.out(Easing.cubic) }))
      scheduleOnRN(settle, page)
    })

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y" userSelect="auto">
      <Animated.View
        style={[styles.window, style]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
      >
        {pages.map((page, at) => (
          <Page
            key={(page as { key?: string }).key ?? at}
            at={at}
            count={count}
            loop={loop}
            position={position}
            width={width}
            forward={forward}
            active={at === index}
          >
            {page}
          </Page>
        ))}
      </Animated.View>
    </GestureDetector>
  )
}

type PageProps = {
  at: number
  count: number
  loop: boolean
  position: SharedValue<number>
  width: number
  forward: number
  active: boolean
  children: ReactNode
}

function Page({ at, count, loop, position, width, forward, active, children }: PageProps) {
  const place = useAnimatedStyle(() => {
    const offset = pageOffset(at, position.get(), count, loop)
    // Hides invisible pages from keyboards and screen readers, too.
    return {
      transform: [{ translateX: -forward * offset * width }],
      display: active || Math.abs(offset) < 1 ? 'flex' : 'none',
    }
  })
  return <Animated.View style={[active ? styles.active : styles.beside, place]}>{children}</Animated.View>
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden', width: '100%' },
  active: { flexGrow: 1, flexShrink: 1, width: '100%' },
  beside: { position: 'absolute', top: 0, bottom: 0, width: '100%' },
})
