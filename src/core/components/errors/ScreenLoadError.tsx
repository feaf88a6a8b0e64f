import { useTranslation } from 'react-i18next'
import { OfflineIllustration } from '@/core/components/messages/illustrations'
import { MessagePage } from '@/core/components/messages/MessagePage'
import { canGoBack, goBackToPreviousRoute } from '@/core/navigation/navigationService'

/** Shown in place of a screen whose code couldn't be loaded, with a retry button. */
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
