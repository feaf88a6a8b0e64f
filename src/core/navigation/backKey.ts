import { BackHandler } from 'react-native'

/** Lets `press` hear the phone's back key; it answers whether the key has done something. */
export function listenToBackKey(press: () => boolean) {
  const listener = BackHandler.addEventListener('hardwareBackPress', press)
  return () => listener.remove()
}
