import WebView from 'react-native-webview'
import { buildConfig } from '@/core/config/buildConfig'

export type WebPageProps = {
  url: string
  title: string
  /** The first page is there, or could not be loaded. */
  onFirstLoad: () => void
}

const originOf = (url: string) => /^(https?:\/\/[^/?#]+)/.exec(url)?.[1]

/** A page of the web inside the app. Links that lead to another site are not followed. */
const WebPage = ({ url, title, onFirstLoad }: WebPageProps) => (
  <WebView
    aria-label={title}
    source={{ uri: url }}
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={(request) =>
      request.isTopFrame === false || request.url.startsWith('about:') || originOf(request.url) === originOf(url)
    }
    onLoadEnd={onFirstLoad}
    applicationNameForUserAgent={`APP_${buildConfig.APP_ID}`}
    mixedContentMode="never"
    mediaPlaybackRequiresUserAction={false}
    allowsInlineMediaPlayback
    bounces={false}
    showsVerticalScrollIndicator={false}
    style={{ flex: 1 }}
  />
)

export default WebPage
