import { useTranslation } from 'react-i18next'
import { Loader } from '@/core/components'
import WebPage from '@/core/components/media/WebPage'
import { buildConfig } from '@/core/config/buildConfig'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { ApiFailure } from '@/core/state/requestState'
import { showFailure } from '@/core/state/showFailure'
import { useRead } from '@/core/state/useRead'
import { smiles } from '@/features/products/state'
import { WebScreen } from '../components/WebScreen'

/** Opens the loyalty partner's page, with a session id that is only valid for this visit. */
export default function SmilesTransferWebView({ navigation }: ScreenProps) {
  const leave = (error: ApiFailure) => {
    navigation.goBack()
    showFailure(error)
  }
  const sessionId = useRead(smiles, undefined, {
    onSuccess: (answer) => answer.sessionId || leave({ errorCode: 'Invalid data' }),
    onError: leave,
    onUnheard: leave,
  }).response?.sessionId
  return (
    <WebScreen title="">
      {sessionId ? (
        <SamlPostWebView
          action={`${buildConfig.SMILES_URL}/fm/customer.html?action=transferUser&key=${encodeURIComponent(sessionId)}`}
        />
      ) : (
        <Loader />
      )}
    </WebScreen>
  )
}

function SamlPostWebView(transfer: { action: string }) {
  const { t } = useTranslation()
  return (
    <WebPage
      historyBar
      url={transfer.action}
      title={t('smilesTransfer.title')}
      form={{ SAMLResponse: '' }}
      message={JSON.stringify(transfer)}
    />
  )
}
