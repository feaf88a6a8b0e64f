import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import type { PageProps } from '@/core/components/layouts/Page'
import { backToDashboard } from '@/core/navigation/navigationService'
import { type StepName, steps } from '../steps'

type Props = PageProps & { step: StepName; onContinue?: () => void; loading?: boolean }

/** The page of a step. `onContinue` adds the default button. */
export function KycQuestionLayout({ step, onContinue, loading, ...page }: Props) {
  const { t } = useTranslation()
  return (
    <Page
      title={t('codes.kyc.title')}
      progress={steps[step].progress}
      onExit={backToDashboard}
      action={onContinue && { label: t('codes.kyc.buttonText.continue'), onPress: onContinue, loading }}
      {...page}
    />
  )
}
