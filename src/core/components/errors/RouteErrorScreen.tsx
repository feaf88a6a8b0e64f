import { View } from 'react-native'
import type { ButtonProps } from '@/core/components/buttons/Button'
import { AppHeader } from '@/core/components/headers/AppHeader'
import { Page } from '@/core/components/layouts/Page'
import { ErrorBlock } from './SomethingWentWrong'

export type RouteErrorParams = {
  marginHorizontal?: number
  marginVertical?: number
  errorMessage?: string
  errorDetails?: string
  header?: { goBack?: () => void; middle?: string; onExit?: () => void }
  button?: { text?: string; onPress?: () => void; style?: ButtonProps }
}

/** A full-page error. Its texts and its button come from the route parameters. */
export default function RouteErrorScreen({ route }: { route: { params?: RouteErrorParams } }) {
  const { marginHorizontal = 0, marginVertical = 0, header = {}, button = {}, ...texts } = route.params ?? {}
  return (
    <Page
      header={<AppHeader handleLeft={header.goBack} headerText={header.middle} onExitConfirm={header.onExit} />}
      action={{ label: button.text ?? '', onPress: button.onPress, ...button.style }}
    >
      <View style={{ flexGrow: 1, justifyContent: 'center', marginHorizontal, marginVertical }}>
        <ErrorBlock {...texts} />
      </View>
    </Page>
  )
}
