import { useTranslation } from 'react-i18next'
import { Layout } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import WebPage from '@/core/components/media/WebPage'
import { buildConfig } from '@/core/config/buildConfig'

export default function ComplaintWebViewScreen() {
  const { t } = useTranslation()
  const title = t('profileSection.supportSettings.complainTitle')
  return (
    <Layout.Base appbody={false} header={<PageHeader title={title} />}>
      <WebPage url={buildConfig.COMPLAIN_URL} title={title} historyBar />
    </Layout.Base>
  )
}
