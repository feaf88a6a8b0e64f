import { useTranslation } from 'react-i18next'
import WebPage from '@/core/components/media/WebPage'
import { buildConfig } from '@/core/config/buildConfig'
import { WebScreen } from '../components/WebScreen'

export default function VelmoraOffersWebView() {
  const { t } = useTranslation()
  const title = t('velmoraOffers.title')
  return (
    <WebScreen title={title}>
      <WebPage historyBar url={buildConfig.VELMORA_OFFERS_URL} title={title} />
    </WebScreen>
  )
}
