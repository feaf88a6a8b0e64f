import { useTranslation } from 'react-i18next'
import { goBackToPreviousRoute } from '@/core/navigation/navigationService'
import { ResultPage } from './ResultPage'

/**
 * Shown in place of a step whose request failed with the connection. The retry sends the same request, and nothing has
 * to be entered again.
 */
export function UnheardPage({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation()
  return (
    <ResultPage
      variant="warning"
      title={t('app.unheard.heading')}
      text={t('app.unheard.text')}
      action={{ label: t('common.tryAgain'), onPress: onRetry }}
      secondary={{ label: t('common.back'), onPress: goBackToPreviousRoute }}
    />
  )
}
