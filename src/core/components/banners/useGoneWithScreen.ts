import { NavigationContainerRefContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent } from 'react'

/** A screen that opens this soon after a message, in milliseconds, is the one that the message was meant for. */
const SAME_MOMENT = 1000

/** Closes a message when the customer leaves the screen that it was about. */
export function useGoneWithScreen(message: unknown, onGone: () => void) {
  const navigation = useContext(NavigationContainerRefContext)
  const gone = useEffectEvent(onGone)
  useEffect(() => {
    if (!navigation?.isReady()) return
    const shownAt = Date.now()
    let screen = navigation.getCurrentRoute()?.key
    return navigation.addListener('state', () => {
      const now = navigation.getCurrentRoute()?.key
      if (Date.now() - shownAt < SAME_MOMENT) screen = now
      else if (now !== screen) gone()
    })
  }, [navigation, message])
}
