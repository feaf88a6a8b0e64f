import { useTranslation } from 'react-i18next'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { rules, useForm } from '@/core/components'
import { aed, customToFixed } from '@/core/utils/amounts'
import { DirhamField } from '@/features/applicant/fields'
import { KycQuestionLayout } from '../KycQuestionLayout'
import type { KycAnswers } from '../profile'
import { useKycProfile, useKycStep } from '../useKycStep'
import '../texts'

const LEAST = 1000

type Props = {
  heading: string
  intro?: string
  label: string
  tooLow: string
  most: number
  initial?: number
  answersOf: (amount: number) => KycAnswers
}

function Income({ heading, intro, label, tooLow, most, initial, answersOf }: Props) {
  const { t } = useTranslation()
  const { addEventParam } = useJourneyAnalytics()
  const { next } = useKycStep('income')
  const form = useForm(
    { amount: initial ? String(initial) : '' },
    {
      amount: [
        rules.required(),
        (amount) => Number(amount) < LEAST && t(tooLow, { amount: aed(LEAST) }),
        (amount) => Number(amount) > most && t('codes.kyc.message.tooHigh', { amount: aed(most) }),
      ],
    },
  )
  const submit = form.submit(({ amount }) => {
    addEventParam(ExtraEventParams.SALARY, amount)
    next(answersOf(Number(amount)))
  })
  return (
    <KycQuestionLayout
      step="income"
      title={t('codes.kyc.employment.title')}
      heading={t(heading)}
      intro={intro}
      onContinue={submit}
    >
      <DirhamField label={t(label)} {...form.text('amount')} />
    </KycQuestionLayout>
  )
}

export function EmploymentIncome() {
  const { t } = useTranslation()
  const { salary, newSalary } = useKycProfile()
  const intro = salary
    ? t('codes.kyc.employment.income.incomeQuestion', { salary: aed(salary) })
    : t('codes.kyc.employment.income.noIncomeInSystem')
  return (
    <Income
      heading="codes.kyc.employment.income.whatIsMonthlySalary"
      intro={intro}
      label="codes.kyc.employment.income.salaryPerMonth"
      tooLow="codes.kyc.message.validSalary"
      most={999_999}
      initial={newSalary}
      answersOf={(amount) => ({ newSalary: amount })}
    />
  )
}

export function SelfEmploymentIncome() {
  const { t } = useTranslation()
  const { annualIncome, newAnnualIncome } = useKycProfile()
  const intro = annualIncome
    ? t('codes.kyc.employment.income.existingAnnualIncome', { annualIncome: aed(annualIncome) })
    : t('codes.kyc.employment.income.noIncomeInSystemSelfEmployment')
  return (
    <Income
      heading="codes.kyc.employment.income.whatIsAnnualIncome"
      intro={intro}
      label="codes.kyc.employment.labels.incomePerYear"
      tooLow="codes.kyc.message.validIncome"
      most={999_999_999}
      initial={newAnnualIncome}
      answersOf={(amount) => ({ newAnnualIncome: amount })}
    />
  )
}

export const NoEmploymentIncome = () => (
  <Income
    heading="codes.kyc.employment.income.unemployedIncome"
    label="codes.kyc.employment.income.amountPerMonth"
    tooLow="codes.kyc.message.validIncome"
    most={999_999}
    answersOf={(amount) => ({ newAnnualIncome: Number(customToFixed(12 * amount)) })}
  />
)
