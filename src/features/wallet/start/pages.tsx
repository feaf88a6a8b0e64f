import { useTranslation } from 'react-i18next'
import { Loaded, Page, ResultPage } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'

export function Starting() {
  const { t } = useTranslation()
  return (
    <Page title={t('vevo.dashboard.headerTitle')} onBack={false}>
      <Loaded state={{ loading: true }}>{() => null}</Loaded>
    </Page>
  )
}

export function StartUpError({ onRetry, text }: { onRetry: () => void; text?: string }) {
  const { t } = useTranslation()
  return (
    <ResultPage
      variant="warning"
      title={t('vevo.errors.initError.title')}
      text={text ?? t('vevo.errors.initError.message')}
      secondary={{ label: t('global.backToDashBoard'), onPress: backToDashboard }}
      action={{ label: t('common.tryAgain'), onPress: onRetry }}
    />
  )
}
