import { Loaded, Page } from '@/core/components'
import { PdfPage } from '@/core/documents/PdfPage'
import {
  ROUTE_IPO_SUBSCRIPTION_LEVERAGEDOCUMENT,
  ROUTE_IPO_SUBSCRIPTION_REVIEW,
  type ROUTE_IPO_SUBSCRIPTION_VIEW_PDF,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { DocumentToAccept } from '../../shared/DocumentToAccept'
import { NumberedPoints } from '../components/NumberedPoints'
import { CURRENT_IPO } from '../ipoConstants'
import { ipoImaDetails, ipoLeveragePdfDetails, ipoTnc, submitIpoIma } from '../state'
import { useIpoStep, useIpoWords } from '../useIpoStep'

const offer = { issuer: CURRENT_IPO }

type DocumentProps = { isIma?: boolean; handleNext: () => void; waiting?: boolean }

function IpoDocumentView({ isIma, handleNext, waiting }: DocumentProps) {
  const { t, w, page, giveUp } = useIpoStep('documents')
  const name = isIma ? 'imaDocuments' : 'leveragePdf'
  const state = useRead(isIma ? ipoImaDetails : ipoLeveragePdfDetails, offer, { onError: () => giveUp() })
  return (
    <DocumentToAccept
      {...page}
      title={w(`appHeader.${name}`)}
      heading={w(`${name}.title`)}
      intro={w(`${name}.subtitle`)}
      state={state}
      sectionsOf={({ sections }) => sections?.flat()}
      confirmText={w(`${name}.onConfirm`)}
      action={{ label: t('kit.continue'), onPress: handleNext, loading: waiting }}
    />
  )
}

export function IpoImaDocumentScreen({ navigation }: ScreenProps) {
  const { t, giveUp } = useIpoStep('documents')
  // No money hangs on it, and it may be confirmed twice: what was typed before stays.
  const comeBack = () => giveUp({ closing: false, navTo: undefined, btnText: t('common.back') })
  const { send, waiting } = useOrder(submitIpoIma, {
    onSuccess: () => navigation.replace(ROUTE_IPO_SUBSCRIPTION_LEVERAGEDOCUMENT),
    onError: comeBack,
    onLost: comeBack,
  })
  return <IpoDocumentView isIma handleNext={() => send(offer)} waiting={waiting} />
}

export const IpoLeverageDocumentScreen = ({ navigation }: ScreenProps) => (
  <IpoDocumentView handleNext={() => navigation.navigate(ROUTE_IPO_SUBSCRIPTION_REVIEW)} />
)

export function IpoPdfViewScreen({ navigation, route }: ScreenProps<typeof ROUTE_IPO_SUBSCRIPTION_VIEW_PDF>) {
  const w = useIpoWords()
  const { filePath, pageTitle } = route.params
  return (
    <PdfPage title={pageTitle} url={filePath} action={{ label: w('cta.gotIt'), onPress: () => navigation.goBack() }} />
  )
}

export function IpoDeclarationScreen({ navigation }: ScreenProps) {
  const w = useIpoWords()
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
