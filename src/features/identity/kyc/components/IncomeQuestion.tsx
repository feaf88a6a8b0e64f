import { useTranslation } from 'react-i18next'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { PageHeading, rules, useForm } from '@/core/components'
import type { TextKey } from '@/core/i18n/textKeys'
import { aed } from '@/core/utils/amounts'
import { DirhamField } from '@/features/applicant/fields'
import type { KycAnswers } from '../profile'
import { useKycStep } from '../useKycStep'
import { KycQuestionLayout } from './KycQuestionLayout'
import { SelectedAnswerCard } from './SelectedAnswerCard'

const LEAST = 1000

type Props = {
  heading: string
  intro?: string
  /** The customer's previous answer about their employment. */
  answer?: string
  label: TextKey
  tooLow: TextKey
  most: number
  initial?: number
  answersOf: (amount: number) => KycAnswers
}

export function IncomeQuestion({ heading, intro, answer, label, tooLow, most, initial, answersOf }: Props) {
  const { t } = useTranslation()
  const { addEventParam } = useJourneyAnalytics()
  const { about, next } = useKycStep('income')
  const form = useForm(
    { amount: initial ? String(initial) : '' },
    {
      amount: [
        rules.required(),
        (amount) => Number(amount) < LEAST && t(tooLow, { amount: aed(LEAST) }),
        (amount) => Number(amount) > most && t('codes.kyc.message.tooHigh', { amount: aed(most) }),
      ],
    },
    { keeps: about },
  )
  const submit = form.submit(({ amount }) => {
    addEventParam(ExtraEventParams.SALARY, amount)
    next(answersOf(Number(amount)))
  })
  return (
    <KycQuestionLayout step="income" title={t('codes.kyc.employment.title')} onContinue={submit}>
      {!!answer && <SelectedAnswerCard text={answer} />}
      <PageHeading heading={heading} intro={intro} />
      <DirhamField label={t(label)} {...form.text('amount')} />
    </KycQuestionLayout>
  )
}
