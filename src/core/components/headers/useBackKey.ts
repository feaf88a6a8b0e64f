import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent } from 'react'
import { handleBackPress } from '@/core/navigation/backPresses'

/**
 * Handles the phone's back key while the screen is focused. Without a handler the key works as usual. A handler that
 * `holds` the key, e.g. during a wait, takes precedence over the header's and the page's.
 */
export function useBackKey(onBack?: () => void, { holds = false } = {}) {
  const navigation = useContext(NavigationContext)
  const handle = useEffectEvent(() => onBack?.())
  const isHandled = Boolean(onBack)
  useEffect(() => {
    if (!isHandled) return
    return handleBackPress({ isInFront: () => navigation?.isFocused() ?? true, onBack: () => handle(), holds })
  }, [navigation, isHandled, holds])
}
