import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { BackHandler } from 'react-native'

/** Answers the phone's back key while the screen is in front; without a handler the key does what it usually does. */
export function useBackKey(onBack?: () => void) {
  const navigation = useContext(NavigationContext)
  useEffect(() => {
    if (!onBack) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      if (navigation && !navigation.isFocused()) return false
      onBack()
      return true
    })
    return () => listener.remove()
  }, [navigation, onBack])
}
