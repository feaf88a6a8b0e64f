import { ScrollView, View } from 'react-native'
import { Button, type ButtonProps } from '@/core/components/buttons/Button'
import { AppHeader } from '@/core/components/headers/AppHeader'
import { Base } from '@/core/components/layouts/Base'
import { Spacer } from '@/core/components/spacing/Spacer'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ErrorBlock } from './SomethingWentWrong'

export type RouteErrorParams = {
  marginHorizontal?: number
  marginVertical?: number
  errorMessage?: string
  errorDetails?: string
  header?: { goBack?: () => void; middle?: string; onExit?: () => void }
  button?: { text?: string; onPress?: () => void; style?: ButtonProps }
}

/** A failure as a page of its own; its words and its way on come with the route. */
export default function RouteErrorScreen({ route }: ScreenProps<RouteErrorParams>) {
  const { marginHorizontal = 0, marginVertical = 0, header = {}, button = {}, ...texts } = route.params ?? {}
  return (
    <Base header={<AppHeader handleLeft={header.goBack} headerText={header.middle} onExitConfirm={header.onExit} />}>
      <ScrollView contentContainerStyle={{ marginHorizontal, marginVertical }} alwaysBounceVertical={false}>
        <Spacer size="lg" />
        <View>
          <ErrorBlock {...texts} />
        </View>
      </ScrollView>
      <Spacer size="md" />
      <Button primary onPress={button.onPress} {...button.style}>
        {button.text}
      </Button>
    </Base>
  )
}
