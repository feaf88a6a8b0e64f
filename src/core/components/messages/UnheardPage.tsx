import { useTranslation } from 'react-i18next'
import { goBackToPreviousRoute } from '@/core/navigation/navigationService'
import { ResultPage } from './ResultPage'

/** In place of a step whose question the connection has swallowed: the same is sent again, with nothing to fill in anew. */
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
