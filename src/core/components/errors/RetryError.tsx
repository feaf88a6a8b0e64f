import { useTranslation } from 'react-i18next'
import { MessagePage } from '@/core/components/messages/MessagePage'
import { StatusPicture } from '@/core/components/messages/StatusPicture'

type Props = { title?: string; description?: string; retryLabel?: string; handleRetry: () => void }

/** Shown in place of content that couldn't be loaded, with a retry button. */
export function RetryError({ title, description, retryLabel, handleRetry }: Props) {
  const { t } = useTranslation()
  return (
    <MessagePage
      mark={title || description ? <StatusPicture variant="warning" /> : undefined}
      title={title}
      text={description}
      actions={[{ label: retryLabel ?? t('errors.tryAgain'), onPress: handleRetry }]}
    />
  )
}
