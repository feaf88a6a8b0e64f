import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { recordFailure } from '@/core/analytics/providers/firebase'
import { MessagePage } from '@/core/components/messages/MessagePage'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import type { Variant } from '@/core/components/messages/variants'
import { restartApp } from '@/core/platform/restart'
import { CoverPage } from './CoverPage'

export type RenderFailure = { errorMessage: string; componentStack?: string | null; cause?: unknown }

type Props = { variant?: Variant; error?: RenderFailure }

/** Shown after a render error. Reports the error and offers to restart the app. */
export function GlobalErrorView({ variant = 'warning', error }: Props) {
  const { t } = useTranslation()
  const { errorMessage, cause = errorMessage } = error ?? {}
  useEffect(() => {
    if (cause) recordFailure(cause).catch(() => undefined)
  }, [cause])
  return (
    <CoverPage>
      <MessagePage
        mark={<StatusPicture variant={variant} />}
        title={t('globalError.title')}
        text={t('globalError.desc')}
        actions={[{ label: t('globalError.btnRest'), onPress: restartApp }]}
      />
    </CoverPage>
  )
}
