import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { AppTitledHeader } from '@/core/components'
import WebPage from '@/core/components/media/WebPage'
import { ROUTE_WEBVIEW_LOAED } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

type Props = ScreenProps<typeof ROUTE_WEBVIEW_LOAED>

/** Shows a page of the web that another journey leads to. */
export default function RewardsWebView({ route }: Props) {
  const { url = '', title = '', headerProps } = route.params ?? {}
  return (
    <SafeAreaView style={styles.page}>
      <AppTitledHeader title={title} hideRight {...headerProps} />
      <WebPage url={url} title={title} />
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#ffffff' } })
