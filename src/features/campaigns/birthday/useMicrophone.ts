import { requestRecordingPermissionsAsync, useAudioStream } from 'expo-audio'
import { useEffect } from 'react'

/** Hands over what the microphone hears while its component is there. Nothing is recorded; a refusal passes in silence. */
export function useMicrophone(onFrame: (samples: Int16Array) => void) {
  const { stream } = useAudioStream({ encoding: 'int16', onBuffer: ({ data }) => onFrame(new Int16Array(data)) })
  useEffect(() => {
    let isWanted = true
    const stop = () => {
      try {
        stream.stop()
      } catch {
        // The phone has released the stream already.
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
