import { type StyleProp, View, type ViewStyle } from 'react-native'
import { WebView } from 'react-native-webview'
import { agentOf } from './webAgent'

export type InlinePageProps = {
  html: string
  /** The address that the page believes to stand at. */
  baseUrl: string
  /** Where it may go. */
  origins: string[]
  onMessage: (message: string) => void
  onError: (failure: unknown) => void
  style?: StyleProp<ViewStyle>
}

/** A page made in the app, on a transparent ground. Load it when there is one to show: few customers ever need it. */
const InlinePage = ({ html, baseUrl, origins, onMessage, onError, style }: InlinePageProps) => (
  <WebView
    source={{ html, baseUrl }}
    // All addresses come to the check below; one that is missing here would open in the phone's browser.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url }) =>
      url.startsWith('about:') || origins.some((origin) => url === origin || url.startsWith(`${origin}/`))
    }
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    onError={onError}
    renderError={() => <View />}
    {...agentOf()}
    mixedContentMode="never"
    bounces={false}
    style={[{ flex: 1, backgroundColor: 'transparent' }, style]}
  />
)

export default InlinePage
