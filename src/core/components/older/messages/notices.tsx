import type { ReactElement } from 'react'
import { useTranslation } from 'react-i18next'
import type { Action } from '@/core/components/buttons/Footer'
import { EmptyState } from '@/core/components/lists/Loaded'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { StatusPicture } from '@/core/components/messages/StatusPicture'

type ErrorProps = { errorMessage?: string; errorDetails?: string; onRetry?: () => void }

/** Shown in place of a part of a page that has failed. */
export function InlineErrorState({ errorMessage, errorDetails, onRetry }: ErrorProps) {
  const { t } = useTranslation()
  return (
    <EmptyState
      picture={<StatusPicture small variant="warning" />}
      title={errorMessage ?? t('errors.somethingSeemsWrong')}
      text={errorDetails ?? t('errors.thisCouldBeBecause')}
      action={onRetry && { label: t('common.tryAgain'), onPress: onRetry }}
    />
  )
}

type MessageProps = { title: string; subtitle?: string; illustration?: ReactElement; action?: Action }

/** A centred picture with a short text. */
export const IllustratedMessage = ({ title, subtitle, illustration, action }: MessageProps) => (
  <EmptyState picture={illustration} title={title} text={subtitle} action={action} />
)

/** The top of a `ResultPage`, for pages with a layout of their own. */
export const SuccessHeader = ({
  successHeader,
  successSubHeader,
}: {
  successHeader: string
  successSubHeader?: string
}) => <MessageBlock centered mark={<StatusPicture variant="success" />} title={successHeader} text={successSubHeader} />
