import { Platform } from 'react-native'

/** The connection to a watch paired with an iPhone. Other phones have none. */

const library = () => import('react-native-watch-connectivity')

export const isWatchPaired = async () => Platform.OS === 'ios' && (await library()).getIsPaired()
export const isWatchAppInstalled = async () => (await library()).getIsWatchAppInstalled()

/** Calls the listener when the watch or its app is added or removed. Returns the unsubscribe function. */
export function subscribeToWatch(listener: () => void) {
  if (Platform.OS !== 'ios') return () => undefined
  const stops = library().then(
    ({ watchEvents }) => [watchEvents.on('paired', listener), watchEvents.on('installed', listener)],
    () => [],
  )
  return () => void stops.then((all) => all.forEach((stop) => stop()))
}

/** Sends a record to the watch app. Simulators don't support the application context, so they use a message. */
export async function sendToWatch(record: Record<string, string>) {
  const [watch, { isEmulator }] = await Promise.all([library(), import('react-native-device-info')])
  if (await isEmulator()) await watch.sendMessageData(JSON.stringify(record))
  else watch.updateApplicationContext(record)
}
