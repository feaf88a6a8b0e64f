import { useTranslation } from 'react-i18next'
import { Layout, LogoLoader } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import WebPage from '@/core/components/media/WebPage'
import { buildConfig } from '@/core/config/buildConfig'
import { ROUTE_NRI_DARIRUZ_VKYC_WEBVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { genericError } from '../errors'
import { partnerBridgeScript, useDariruzVKycMessages } from '../useDariruzVKycMessages'

/** The partner bank's page for the video call. */
export default function DariruzVKycWebView({ navigation, route }: ScreenProps<typeof ROUTE_NRI_DARIRUZ_VKYC_WEBVIEW>) {
  const { t } = useTranslation()
  const { handleMessageFromDariruz, navigateToDashboard, waiting } = useDariruzVKycMessages()
  const title = t('codes.oza.dariruzBankNRI.landingScreen.heading')
  return (
    <Layout.Base
      appbody={false}
      header={
        <PageHeader
          title={title}
          onBack={false}
          onExit={navigateToDashboard}
          exitText={t('codes.oza.nriBankPhase2.preKycScreen.exitText')}
        />
      }
    >
      <WebPage
        title={title}
        url={route.params?.redirect_url ?? ''}
        origins={[buildConfig.NRI_VKYC_ALLOWED_ORIGIN]}
        isVideoCall
        script={partnerBridgeScript}
        onMessage={handleMessageFromDariruz}
        onError={() => showMessage(navigation, genericError(t))}
      />
      {waiting && <LogoLoader />}
    </Layout.Base>
  )
}
