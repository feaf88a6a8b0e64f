import { Platform } from 'react-native'

/** The line to the watch that is paired with an iPhone. Other phones have none. */

const library = () => import('react-native-watch-connectivity')

export const isWatchPaired = async () => Platform.OS === 'ios' && (await library()).getIsPaired()
export const isWatchAppInstalled = async () => (await library()).getIsWatchAppInstalled()

/** Tells when a watch is paired or unpaired and when its app comes or goes. Returns how to stop listening. */
export function subscribeToWatch(listener: () => void) {
  if (Platform.OS !== 'ios') return () => undefined
  const stops = library().then(
    ({ watchEvents }) => [watchEvents.on('paired', listener), watchEvents.on('installed', listener)],
    () => [],
  )
  return () => void stops.then((all) => all.forEach((stop) => stop()))
}

/** Leaves a record for the watch app. A simulator shares no context, so there it travels as a message. */
export async function sendToWatch(record: Record<string, string>) {
  const [watch, { isEmulator }] = await Promise.all([library(), import('react-native-device-info')])
  if (await isEmulator()) await watch.sendMessageData(JSON.stringify(record))
  else watch.updateApplicationContext(record)
}
