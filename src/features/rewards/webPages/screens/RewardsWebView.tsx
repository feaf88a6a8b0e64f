import WebPage from '@/core/components/media/WebPage'
import { ROUTE_WEBVIEW_LOAED } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { WebScreen } from '../components/WebScreen'

/** Shows a web page that another journey links to. */
export default function RewardsWebView({ route }: ScreenProps<typeof ROUTE_WEBVIEW_LOAED>) {
  const { url = '', title = '', headerProps } = route.params ?? {}
  return (
    <WebScreen title={title} headerProps={headerProps}>
      <WebPage url={url} title={title} />
    </WebScreen>
  )
}
