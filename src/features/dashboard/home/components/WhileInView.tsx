import { useIsFocused } from '@react-navigation/native'
import { Activity, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { useResumeCount } from '@/core/session/useResumeCount'

/** The time in which the next screen slides over this one, in milliseconds. */
const TRANSITION = 500

/**
 * Rests its children while another screen covers theirs: their effects end, and run again when the customer is back, on
 * the screen or in the app, or with a new `round`. The place that they take is kept, and with it how far the page was
 * scrolled.
 */
export function WhileInView({ round: given = 0, children }: { round?: number; children: ReactNode }) {
  const isFocused = useIsFocused()
  const round = given + useResumeCount()
  const height = useRef(0)
  const [room, setRoom] = useState<number>()
  const [lastRound, setLastRound] = useState(round)

  useEffect(() => {
    if (isFocused) return
    const timer = setTimeout(() => setRoom(height.current), TRANSITION)
    return () => {
      clearTimeout(timer)
      setRoom(undefined)
    }
  }, [isFocused])

  // The effects only run again after a moment of rest. It ends before the next picture, so nobody sees it.
  // oxlint-disable-next-line react/set-state-in-effect
  useLayoutEffect(() => setLastRound(round), [round])

  const rests = !isFocused && room !== undefined
  return (
    <View
      style={rests && { minHeight: room }}
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height
      }}
    >
      <Activity mode={rests || round !== lastRound ? 'hidden' : 'visible'}>{children}</Activity>
    </View>
  )
}
