import { requestRecordingPermissionsAsync, useAudioStream } from 'expo-audio'
import { useEffect } from 'react'
import { AppState } from 'react-native'

/**
 * Passes on the microphone's sound while mounted and the app is active. Nothing is recorded. Without permission, it does
 * nothing.
 */
export function useMicrophone(onFrame: (samples: Int16Array) => void) {
  const { stream } = useAudioStream({ encoding: 'int16', onBuffer: ({ data }) => onFrame(new Int16Array(data)) })
  useEffect(() => {
    let isMounted = true
    const isWanted = () => isMounted && AppState.currentState === 'active'
    const update = async () => {
      try {
        if (isWanted()) await stream.start()
        if (!isWanted()) stream.stop()
      } catch {
        // There is no permission, or the phone has already released the stream.
      }
    }
    const listener = AppState.addEventListener('change', update)
    requestRecordingPermissionsAsync().then(update, () => undefined)
    return () => {
      isMounted = false
      listener.remove()
      update()
    }
  }, [stream])
}
