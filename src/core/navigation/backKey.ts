import { BackHandler } from 'react-native'

/** Calls `press` for the phone's back key. It returns whether it has handled the press. */
export function listenToBackKey(press: () => boolean) {
  const listener = BackHandler.addEventListener('hardwareBackPress', press)
  return () => listener.remove()
}
