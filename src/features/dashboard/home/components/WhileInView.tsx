import { useIsFocused } from '@react-navigation/native'
import { Activity, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { useResumeCount } from '@/core/session/useResumeCount'

/** The duration of the transition to the next screen, in milliseconds. */
const TRANSITION = 500

/**
 * Pauses its children while another screen covers them. Their effects are cleaned up, and run again when the screen is
 * focused, when the app resumes, or when `round` changes. Their height is kept, and with it the scroll position.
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

  // Effects run again only after the children were hidden once. A layout effect does that before the next frame, so
  // nothing flickers.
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
