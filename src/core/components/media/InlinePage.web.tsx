import { useEffect, useEffectEvent, useRef } from 'react'
import { View } from 'react-native'
import type { InlinePageProps } from './InlinePage'

/** A frame that can run its scripts and nothing else. It has no access to the app's page or storage. */
export default function InlinePage({ html, onMessage, onError, style }: InlinePageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const receive = useEffectEvent((event: MessageEvent) => {
    if (event.source === frame.current?.contentWindow) onMessage(String(event.data))
  })
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event)
    addEventListener('message', listener)
    return () => removeEventListener('message', listener)
  }, [])
  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        title="reCAPTCHA"
        srcDoc={html}
        sandbox="allow-scripts"
        onError={onError}
        style={{ flex: 1, border: 0, background: 'transparent', colorScheme: 'normal' }}
      />
    </View>
  )
}
