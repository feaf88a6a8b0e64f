import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { AppTitledHeader, LogoLoader } from '@/core/components'
import type { AppHeaderProps } from '@/core/components/headers/AppHeader'
import WebPage from '@/core/components/media/WebPage'
import { buildConfig } from '@/core/config/buildConfig'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Env } from '@/core/state/appActions'

type Props = ScreenProps<{ url?: string; title?: string; headerProps?: AppHeaderProps }>

/** Only the sandbox's pages come without encryption. */
const isSafe = (url: string) => url.startsWith('https://') || buildConfig.ENV_NAME === Env.DEV

/** Shows a page of the web that another journey leads to. */
export default function RewardsWebView({ route }: Props) {
  const { url = '', title = '', headerProps } = route.params ?? {}
  const canShow = url !== '' && isSafe(url)
  const [isLoading, setLoading] = useState(canShow)
  return (
    <SafeAreaView style={styles.page}>
      <AppTitledHeader title={title} hideRight {...headerProps} />
      <View style={styles.body}>
        {canShow && <WebPage url={url} title={title} onFirstLoad={() => setLoading(false)} />}
        <LogoLoader display={isLoading} />
      </View>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#ffffff' }, body: { flex: 1 } })
