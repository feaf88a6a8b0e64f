import { useEffect, useEffectEvent } from 'react'

const FRAME = 80

async function listen(onFrame: (samples: Int16Array) => void) {
  // Otherwise the browser removes the breath as noise.
  const stream = await navigator.mediaDevices.getUserMedia({
    audio: { noiseSuppression: false, autoGainControl: false },
  })
  const context = new AudioContext()
  const analyser = context.createAnalyser()
  context.createMediaStreamSource(stream).connect(analyser)
  const wave = new Float32Array(analyser.fftSize)
  const timer = setInterval(() => {
    analyser.getFloatTimeDomainData(wave)
    onFrame(Int16Array.from(wave, (sample) => Math.max(-1, Math.min(1, sample)) * 32_767))
  }, FRAME)
  return () => {
    clearInterval(timer)
    for (const track of stream.getTracks()) track.stop()
    context.close()
  }
}

export function useMicrophone(onFrame: (samples: Int16Array) => void) {
  const handleFrame = useEffectEvent(onFrame)
  useEffect(() => {
    const listening = listen((samples) => handleFrame(samples)).catch(() => undefined)
    return () => void listening.then((stop) => stop?.())
  }, [])
}
