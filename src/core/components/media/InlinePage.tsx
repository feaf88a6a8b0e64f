import { type StyleProp, View, type ViewStyle } from 'react-native'
import { WebView } from 'react-native-webview'
import { agentOf } from './webAgent'

export type InlinePageProps = {
  html: string
  /** The URL that the page has from its own point of view. */
  baseUrl: string
  /** The origins that it may open. */
  origins: string[]
  onMessage: (message: string) => void
  onError: (failure: unknown) => void
  style?: StyleProp<ViewStyle>
}

/** A page with HTML of our own and a transparent background. Load this module on demand: few customers ever need it. */
const InlinePage = ({ html, baseUrl, origins, onMessage, onError, style }: InlinePageProps) => (
  <WebView
    source={{ html, baseUrl }}
    // Passes every URL to the check below. One that isn't listed here would open in the phone's browser.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url }) =>
      url.startsWith('about:') || origins.some((origin) => url === origin || url.startsWith(`${origin}/`))
    }
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    onError={onError}
    renderError={() => <View />}
    {...agentOf()}
    // Without a value, Android uses that of the previous page, which may have been a video call.
    allowsProtectedMedia={false}
    mixedContentMode="never"
    bounces={false}
    style={[{ flex: 1, backgroundColor: 'transparent' }, style]}
  />
)

export default InlinePage
