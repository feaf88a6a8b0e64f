import { NavigationContainerRefContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent } from 'react'

/** A screen that opens within this time after a message is the one that the message is for, in milliseconds. */
const OPENING_TIME = 1000

/** Closes a message when the customer leaves its screen. */
export function useCloseOnNavigate(message: unknown, onClose: () => void) {
  const navigation = useContext(NavigationContainerRefContext)
  const close = useEffectEvent(onClose)
  useEffect(() => {
    if (!navigation?.isReady()) return
    const shownAt = Date.now()
    let screen = navigation.getCurrentRoute()?.key
    return navigation.addListener('state', () => {
      const now = navigation.getCurrentRoute()?.key
      if (Date.now() - shownAt < OPENING_TIME) screen = now
      else if (now !== screen) close()
    })
  }, [navigation, message])
}
