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
  /** The origins that the page may open, and whose messages are accepted. */
  origins: readonly string[]
  /** Sent to each page after it has loaded. */
  message?: string
  /** Runs in each page after it has loaded. Browsers don't allow scripts in another site. */
  script?: string
  /** Replaces the phone's user agent, to which the app otherwise adds its name. */
  userAgent?: string
  /** The page may request the customer's location, camera and microphone. All other pages are denied them. */
  isVideoCall?: boolean
  /** Pages send with `ReactNativeWebView.postMessage`, in a browser with `parent.postMessage`. */
  onMessage?: (data: string) => void
  onLoad: () => void
  onError: () => void
  onHistory: (history: PageHistory) => void
}

/** The limit for a page that always fails. */
const MAX_RELOADS = 2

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
  // Frames of other sites, e.g. with a video, are allowed unless the page can send messages to the app: the frames
  // could, too.
  const allowsOtherFrames = !events.onMessage
  // Mounts a new view: an old one stays white after a crash, and would reload a posted form without its fields.
  const reload = () => (reloads < MAX_RELOADS ? setReloads(reloads + 1) : events.onError())

  return (
    <WebView<object>
      key={reloads}
      ref={view}
      aria-label={title}
      source={sourceOf(url, form)}
      // Passes every URL to the check below. One that isn't listed here would open in the phone's browser.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) =>
        request.url.startsWith('about:') ||
        isAllowed(request.url, request.isTopFrame === false && allowsOtherFrames ? [request.url] : origins)
      }
      setSupportMultipleWindows={false}
      onLoad={({ nativeEvent }) => {
        if (nativeEvent.url.startsWith('about:')) return
        // Android doesn't call the check above for a posted form.
        if (!isAllowed(nativeEvent.url, origins)) return events.onError()
        events.onLoad()
        if (script) view.current?.injectJavaScript(script)
        if (message) view.current?.postMessage(message)
      }}
      onError={({ nativeEvent }) =>
        // Android sometimes drops a first request for no reason.
        nativeEvent.description === 'net::ERR_FAILED' ? reload() : events.onError()
      }
      // The caller shows the failure. The package's own error page is in English.
      renderError={() => <View />}
      // A phone that is low on memory ends the pages of apps in the background.
      onContentProcessDidTerminate={reload}
      onRenderProcessGone={reload}
      onMessage={
        events.onMessage &&
        (({ nativeEvent }) => isAllowed(nativeEvent.url, origins) && events.onMessage?.(nativeEvent.data))
      }
      onNavigationStateChange={({ canGoBack, canGoForward }) => events.onHistory({ canGoBack, canGoForward })}
      // For Android, whose own messages are in English.
      downloadingMessage={translate('media.downloading')}
      lackPermissionToDownloadMessage={translate('media.noDownload')}
      {...agentOf(userAgent)}
      // Leaves no data of a customer's visit for the next customer.
      incognito
      // On Android this also applies to location, camera and microphone.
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
