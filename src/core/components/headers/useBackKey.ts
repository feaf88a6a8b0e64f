import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent } from 'react'
import { answerBackKey } from '@/core/navigation/backPresses'

/**
 * Answers the phone's back key while the screen is in front; without a handler the key does what it usually does.
 * What `holds` the key, a wait say, goes before the header and the page.
 */
export function useBackKey(onBack?: () => void, { holds = false } = {}) {
  const navigation = useContext(NavigationContext)
  const answer = useEffectEvent(() => onBack?.())
  const answers = Boolean(onBack)
  useEffect(() => {
    if (!answers) return
    return answerBackKey({ isInFront: () => navigation?.isFocused() ?? true, onBack: () => answer(), holds })
  }, [navigation, answers, holds])
}
