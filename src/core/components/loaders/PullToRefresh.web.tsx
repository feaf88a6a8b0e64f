import { useEffect, useRef, useState } from 'react'
import { ActivityIndicator, type GestureResponderEvent, StyleSheet, View, type ViewInstance } from 'react-native'
import { shadow } from '@/core/components/scales'
import { useTheme } from '@/core/theme/theme'
import type { PullToRefreshProps } from './PullToRefresh'

/** How far a finger has to pull, and where the spinner stays during the refetch. */
const REFRESH_AT = 72
const SIZE = 40

/** Browsers have no such control. This one wraps the scroll view, and follows a finger that pulls at its top. */
export function PullToRefresh({ refreshing, onRefresh, style, children }: PullToRefreshProps) {
  const color = useTheme().get('action')
  const [pulled, setPulled] = useState(0)
  const frame = useRef<ViewInstance>(null)
  const start = useRef<number>(undefined)
  const scroller = () => (frame.current as unknown as HTMLElement | null)?.lastElementChild as HTMLElement | null

  // Otherwise the browser uses the gesture to reload the whole app.
  useEffect(() => {
    const element = scroller()
    if (element) element.style.overscrollBehaviorY = 'contain'
  }, [])

  const yOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0]?.pageY ?? 0
  const begin = (event: GestureResponderEvent) => {
    start.current = !refreshing && scroller()?.scrollTop === 0 ? yOf(event) : undefined
  }
  const move = (event: GestureResponderEvent) => {
    if (start.current === undefined) return
    // The spinner moves half as far as the finger, as if held by a spring.
    const distance = Math.max(0, (yOf(event) - start.current) / 2)
    if (distance || pulled) setPulled(Math.min(distance, REFRESH_AT * 1.5))
  }
  const end = () => {
    if (pulled >= REFRESH_AT) onRefresh?.()
    start.current = undefined
    setPulled(0)
  }

  const place = refreshing ? REFRESH_AT : pulled
  return (
    <View
      ref={frame}
      style={[style, styles.frame]}
      onTouchStart={begin}
      onTouchMove={move}
      onTouchEnd={end}
      onTouchCancel={end}
    >
      {place > 0 && (
        <View
          pointerEvents="none"
          style={[styles.sign, { opacity: place / REFRESH_AT, transform: [{ translateY: place - SIZE }] }]}
        >
          <ActivityIndicator color={color} animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  sign: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    zIndex: 1,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffffff',
    boxShadow: shadow.mid,
  },
})
