/*
 * Shows a sheet whose height is a percentage of its container and follows the finger. During a
 * drag only `share` changes; on release the sheet settles at the nearest of the given heights.
 * These values are shared with the UI thread, so dragging needs no React render.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Flex } from '@/core/components/containers/Flex'
import { motion, radius, shadow } from '@/core/components/scales'
import { HBar } from '@/core/components/sheets/HBar'

type Props = {
  renderContent?: ReactNode
  /** Heights in percent of the screen, in any order. */
  snapPoints?: `${number}%`[]
  /** The index of the initial height. */
  initialSnap?: number
  /** Called with the index of the height that the sheet has moved to. */
  onDismiss?: (snap: number) => void
}

/** A sheet over the page that can be dragged to one of several heights. */
export function BottomSheet({ renderContent, snapPoints = ['78%', '40%'], initialSnap = 1, onDismiss }: Props) {
  const shares = snapPoints.map((point) => Number.parseFloat(point))
  // Starts at 1, not 0, so that a division before the first layout stays finite.
  const room = useSharedValue(1)
  const snap = useSharedValue(initialSnap)
  const share = useSharedValue(shares[initialSnap] ?? 0)
  const pull = Gesture.Pan()
    .onUpdate(({ translationY }) => {
      // Upward movement is negative and so adds height. From 40% in a room of 800, a pull of -200
      // gives 40 + 25 = 65.
      const pulled = (shares[snap.get()] ?? 0) - (translationY / room.get()) * 100
      // Stops the sheet at the largest height, wherever that stands in the array.
      share.set(Math.min(pulled, Math.max(...shares)))
    })
    .onEnd(() => {
      const distances = shares.map((one) => Math.abs(one - share.get()))
      // At 65%, the distances to 78 and 40 are 13 and 25, so index 0 wins. In a tie, `indexOf`
      // takes the earlier one.
      const nearest = distances.indexOf(Math.min(...distances))
      share.set(withTiming(shares[nearest] ?? 0, { duration: motion.normal }))
      // Compares with the old index, so it must run before `snap` is updated. The callback is a
      // JavaScript function and has to be scheduled from the UI thread.
      if (nearest !== snap.get() && onDismiss) scheduleOnRN(onDismiss, nearest)
      snap.set(nearest)
    })
  const height = useAnimatedStyle(() => ({ height: `${share.get()}%` }))
  return (
    <Flex onLayout={({ nativeEvent }) => room.set(nativeEvent.layout.height)}>
      <GestureDetector gesture={pull}>
        <Animated.View style={[styles.sheet, height]}>
          <HBar />
          {renderContent}
        </Animated.View>
      </GestureDetector>
    </Flex>
  )
}

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
    backgroundColor: '#fff',
    boxShadow: shadow.high,
    overflow: 'hidden',
  },
})
