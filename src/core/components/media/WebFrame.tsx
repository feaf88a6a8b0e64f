import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import WebView from 'react-native-webview'
import { translate } from '@/core/i18n/texts'
import { isAllowed } from './origins'
import './texts'
import { agentOf } from './webAgent'

export type PageHistory = { canGoBack: boolean; canGoForward: boolean }
export type WebFrameRef = { goBack: () => void; goForward: () => void }

export type WebFrameProps = {
  ref?: Ref<WebFrameRef>
  url: string
  title: string
  /** The fields of a form that is posted to `url`. */
  form?: Record<string, string>
  /** Where the page may lead, and whose messages count. */
  origins: readonly string[]
  /** Sent to each page that has loaded. */
  message?: string
  /** Runs in each page that has loaded; a browser lets no script into another site. */
  script?: string
  /** In place of the phone's own, to which the app otherwise adds its name. */
  userAgent?: string
  /** The page may ask for the customer's place, camera and microphone; no other one gets them. */
  isVideoCall?: boolean
  /** A page sends with `ReactNativeWebView.postMessage`, in a browser with `parent.postMessage`. */
  onMessage?: (data: string) => void
  onLoad: () => void
  onError: () => void
  onHistory: (history: PageHistory) => void
}

/** A page that always fails must come to rest. */
const RELOADS = 2

const sourceOf = (uri: string, form?: Record<string, string>) =>
  form
    ? {
        uri,
        method: 'POST',
        headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
        body: new URLSearchParams(form).toString(),
      }
    : { uri }

export function WebFrame({
  ref,
  url,
  title,
  form,
  origins,
  message,
  script,
  userAgent,
  isVideoCall = false,
  ...events
}: WebFrameProps) {
  const view = useRef<WebView<object>>(null)
  const [reloads, setReloads] = useState(0)
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack(), goForward: () => view.current?.goForward() }))
  // A page may hold a video of another site, unless it can speak to the app: its frames could do that too.
  const takesOtherFrames = !events.onMessage
  // In a new view: an old one stays white after its end, and would ask for a form's page without the form.
  const startAnew = () => (reloads < RELOADS ? setReloads(reloads + 1) : events.onError())

  return (
    <WebView<object>
      key={reloads}
      ref={view}
      aria-label={title}
      source={sourceOf(url, form)}
      // All addresses come to the check below; one that is missing here would open in the phone's browser.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) =>
        request.url.startsWith('about:') ||
        isAllowed(request.url, request.isTopFrame === false && takesOtherFrames ? [request.url] : origins)
      }
      setSupportMultipleWindows={false}
      onLoad={({ nativeEvent }) => {
        if (nativeEvent.url.startsWith('about:')) return
        // Android doesn't ask before it follows a form.
        if (!isAllowed(nativeEvent.url, origins)) return events.onError()
        events.onLoad()
        if (script) view.current?.injectJavaScript(script)
        if (message) view.current?.postMessage(message)
      }}
      onError={({ nativeEvent }) =>
        // Android sometimes drops a first request for no reason.
        nativeEvent.description === 'net::ERR_FAILED' ? startAnew() : events.onError()
      }
      // The owner tells of a failure. The package would do so too, in English.
      renderError={() => <View />}
      // A phone that is short of memory ends the pages of an app that is not in front.
      onContentProcessDidTerminate={startAnew}
      onRenderProcessGone={startAnew}
      onMessage={
        events.onMessage &&
        (({ nativeEvent }) => isAllowed(nativeEvent.url, origins) && events.onMessage?.(nativeEvent.data))
      }
      onNavigationStateChange={({ canGoBack, canGoForward }) => events.onHistory({ canGoBack, canGoForward })}
      // On Android, which would tell of it in English.
      downloadingMessage={translate('media.downloading')}
      lackPermissionToDownloadMessage={translate('media.noDownload')}
      {...agentOf(userAgent)}
      // Nothing of a customer's visit is there for the next one.
      incognito
      // On Android this goes for place, camera and microphone too.
      allowsProtectedMedia={isVideoCall}
      mediaCapturePermissionGrantType={isVideoCall ? 'prompt' : 'deny'}
      mixedContentMode="never"
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={{ flex: 1 }}
    />
  )
}
