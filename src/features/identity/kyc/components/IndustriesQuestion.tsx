import { useTranslation } from 'react-i18next'
import { reportClick } from '@/core/analytics/reportClick'
import { useForm } from '@/core/components'
import type { TextKey } from '@/core/i18n/textKeys'
import { BusinessIndustriesChecklist } from '@/features/applicant/employment/BusinessIndustriesChecklist'
import { KYCEventCodes } from '../constants'
import type { StepName } from '../steps'
import { useKycStep } from '../useKycStep'
import { KycQuestionLayout } from './KycQuestionLayout'

export function IndustriesQuestion({ step, heading }: { step: StepName; heading: TextKey }) {
  const { t } = useTranslation()
  const { profile, about, next } = useKycStep(step)
  const form = useForm(
    { list: profile.listOfHighRiskCompanies },
    { list: (list) => !list && t('kit.required') },
    { keeps: about },
  )
  const submit = form.submit(({ list }) => {
    reportClick(list?.length ? KYCEventCodes.HIGH_RISK : KYCEventCodes.LOW_RISK)
    next({ listOfHighRiskCompanies: list })
  })
  return (
    <KycQuestionLayout step={step} heading={t(heading)} onContinue={submit}>
      <BusinessIndustriesChecklist {...form.choice('list')} />
    </KycQuestionLayout>
  )
}
