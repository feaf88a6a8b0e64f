import { Loaded, Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { offer } from '../components/IpoDocumentView'
import { NumberedPoints } from '../components/NumberedPoints'
import { ipoTnc } from '../state'

export default function IpoDeclarationScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.wealthOnboarding.ipoSubscription')
  const terms = useRead(ipoTnc, offer)
  return (
    <Page
      title={w('declaration.title')}
      heading={w('declaration.subtitle')}
      action={{ label: w('cta.gotIt'), onPress: () => navigation.goBack() }}
    >
      <Loaded state={terms} isEmpty={({ declarations }) => !declarations?.length}>
        {({ declarations }) => <NumberedPoints points={declarations} />}
      </Loaded>
    </Page>
  )
}
