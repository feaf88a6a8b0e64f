import { useTranslation } from 'react-i18next'
import { OfflineIllustration } from '@/core/components/messages/illustrations'
import { MessagePage } from '@/core/components/messages/MessagePage'
import { canGoBack, goBackToPreviousRoute } from '@/core/navigation/navigationService'

/** Stands in place of a screen whose code could not be fetched, and fetches it again. */
export function ScreenLoadError({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation()
  const back = canGoBack() ? [{ label: t('errors.goBack'), onPress: goBackToPreviousRoute, secondary: true }] : []
  return (
    <MessagePage
      mark={<OfflineIllustration />}
      title={t('errors.pageNotLoaded')}
      text={t('errors.pageNotLoadedBecause')}
      actions={[...back, { label: t('errors.tryAgain'), onPress: onRetry }]}
    />
  )
}
