import { useEffect, useEffectEvent, useId, useImperativeHandle, useRef } from 'react'
import { isAllowed, originOf } from './origins'
import type { WebFrameProps } from './WebFrame'

/**
 * A frame reports nothing about a page of another site. So a request checks whether the site responds at all, and the
 * frame's history, which is part of the browser's, is counted here.
 */
export function WebFrame({ ref, url, title, form, origins, message, isVideoCall, ...events }: WebFrameProps) {
  const name = useId()
  const frame = useRef<HTMLIFrameElement>(null)
  const sender = useRef<HTMLFormElement>(null)
  /** `first` is the length of the browser's history at the first page, `step` the requested move. */
  const visits = useRef({ first: 0, at: 0, last: 0, step: 0 })

  const go = (step: number) => {
    visits.current.step = step
    history.go(step)
  }
  useImperativeHandle(ref, () => ({ goBack: () => go(-1), goForward: () => go(1) }))

  const count = () => {
    const { first, at, last, step } = visits.current
    if (!first) return { first: history.length, at, last, step: 0 }
    if (!step && history.length === first + at + 1) return { first, at: at + 1, last: at + 1, step: 0 }
    // Neither a new page nor our own move: the browser's back button.
    return { first, at: Math.max(0, at + (step || -1)), last, step: 0 }
  }

  const captured = ['geolocation', 'camera', 'microphone'].map((feature) => `${feature} ${originOf(url)}`)

  const handleLoad = () => {
    // The frame's initial empty page.
    if (frame.current?.contentDocument?.URL === 'about:blank') return
    visits.current = count()
    const { at, last } = visits.current
    events.onLoad()
    events.onHistory({ canGoBack: at > 0, canGoForward: at < last })
    for (const origin of new Set(origins.flatMap((allowed) => originOf(allowed) ?? [])))
      if (message) frame.current?.contentWindow?.postMessage(message, origin)
  }

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && isAllowed(origin, origins))
      events.onMessage?.(typeof data === 'string' ? data : JSON.stringify(data))
  })
  const fail = useEffectEvent(events.onError)

  useEffect(() => {
    const leaving = new AbortController()
    const { signal } = leaving
    addEventListener('message', (event) => receive(event), { signal })
    sender.current?.submit()
    // Not the URL itself, which may be valid for one visit only.
    fetch(`${originOf(url)}/`, { method: 'HEAD', mode: 'no-cors', signal }).catch(() => signal.aborted || fail())
    return () => leaving.abort()
  }, [url])

  return (
    <>
      <iframe
        ref={frame}
        name={name}
        src={form ? undefined : url}
        title={title}
        sandbox="allow-scripts allow-same-origin allow-forms"
        allow={['autoplay', 'fullscreen', ...(isVideoCall ? captured : [])].join('; ')}
        onLoad={handleLoad}
        style={{ flex: 1, border: 0 }}
      />
      {form && (
        <form ref={sender} hidden method="POST" action={url} target={name}>
          {Object.entries(form).map(([field, value]) => (
            <input key={field} type="hidden" name={field} value={value} />
          ))}
        </form>
      )}
    </>
  )
}
