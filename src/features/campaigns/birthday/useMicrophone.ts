import { requestRecordingPermissionsAsync, useAudioStream } from 'expo-audio'
import { useEffect } from 'react'

/** Passes on the microphone's sound while mounted. Nothing is recorded. Without permission, it does nothing. */
export function useMicrophone(onFrame: (samples: Int16Array) => void) {
  const { stream } = useAudioStream({ encoding: 'int16', onBuffer: ({ data }) => onFrame(new Int16Array(data)) })
  useEffect(() => {
    let isWanted = true
    const stop = () => {
      try {
        stream.stop()
      } catch {
        // The phone has already released the stream.
      }
    }
    requestRecordingPermissionsAsync()
      .then(({ granted }) => (granted && isWanted ? stream.start() : undefined))
      .then(() => isWanted || stop())
      .catch(() => undefined)
    return () => {
      isWanted = false
      stop()
    }
  }, [stream])
}
