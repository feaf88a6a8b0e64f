import { useTranslation } from 'react-i18next'
import WebPage from '@/core/components/media/WebPage'
import { buildConfig } from '@/core/config/buildConfig'
import { WebScreen } from '../components/WebScreen'

/** Tells the web page that it is open in the app. */
const REFER_AND_EARN_AGENT = 'VELMORA_APP_REFER_AGENT'

export default function ReferAndEarnWebView() {
  const { t } = useTranslation()
  const title = t('referAndEarn.title')
  return (
    <WebScreen title={title}>
      <WebPage historyBar url={buildConfig.REFER_EARN_URL} title={title} userAgent={REFER_AND_EARN_AGENT} />
    </WebScreen>
  )
}
