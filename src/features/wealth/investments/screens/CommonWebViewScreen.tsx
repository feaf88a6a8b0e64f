/*
 * Opens the broker's platform in a web page, passing the sign-on token as the form field
 * `SAMLResponse`. The address and token come from the route, the list of origins from the build
 * configuration.
 */
import { useTranslation } from 'react-i18next'
import WebPage from '@/core/components/media/WebPage'
import { buildConfig } from '@/core/config/buildConfig'
import type { ROUTE_COMMON_WEBVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { WebScreen } from '@/features/rewards/webPages/components/WebScreen'

/**
 * Commas, spaces and line breaks all separate origins. The filter drops the empty piece that a
 * trailing comma leaves.
 */
const brokerOrigins = [buildConfig.SAML_REDIRECTION_URL, ...buildConfig.BROKER_ORIGINS.split(/[\s,]+/).filter(Boolean)]

/** The broker's platform. The bank signs the customer in. */
export default function CommonWebViewScreen({ route }: ScreenProps<typeof ROUTE_COMMON_WEBVIEW>) {
  const { t } = useTranslation()
  // Missing parameters become empty strings, so the page still gets a value for each.
  const { action = '', token = '' } = route.params?.postJsonData ?? {}
  return (
    <WebScreen title="">
      <WebPage
        url={action}
        origins={brokerOrigins}
        title={t('products.investmentDetails.globalStock.platform')}
        form={{ SAMLResponse: token }}
        message={JSON.stringify({ action, token })}
      />
    </WebScreen>
  )
}
