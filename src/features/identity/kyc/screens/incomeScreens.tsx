import { useTranslation } from 'react-i18next'
import type { KeyIn, TextKey } from '@/core/i18n/textKeys'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { PageHeading, rules, useForm } from '@/core/components'
import { aed, customToFixed } from '@/core/utils/amounts'
import { DirhamField } from '@/features/applicant/fields'
import { KycQuestionLayout } from '../KycQuestionLayout'
import { SelectedAnswerCard } from '../SelectedAnswerCard'
import { EMPLOYMENT_STATUS } from '../constants'
import type { KycAnswers } from '../profile'
import { hasOtherWork } from '../submission'
import { useKycProfile, useKycStep } from '../useKycStep'
import '../texts'

const { SELF_EMPLOYED, UNKNOWN } = EMPLOYMENT_STATUS
const LEAST = 1000

type Props = {
  heading: string
  intro?: string
  /** What the customer has just said of their work. */
  answer?: string
  label: TextKey
  tooLow: TextKey
  most: number
  initial?: number
  answersOf: (amount: number) => KycAnswers
}

function Income({ heading, intro, answer, label, tooLow, most, initial, answersOf }: Props) {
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
    <KycQuestionLayout step="income" title={t('codes.kyc.employment.title')} onContinue={submit}>
      {!!answer && <SelectedAnswerCard text={answer} />}
      <PageHeading heading={heading} intro={intro} />
      <DirhamField label={t(label)} {...form.text('amount')} />
    </KycQuestionLayout>
  )
}

export function EmploymentIncome() {
  const { t } = useTranslation()
  const profile = useKycProfile()
  const { salary, newSalary, currentStatus } = profile
  const text = (name: KeyIn<'codes.kyc.employment.income'>) =>
    t(`codes.kyc.employment.income.${name}`, { salary: aed(salary) })
  const question = hasOtherWork(profile)
    ? {
        heading: text('whatIsMonthlySalary'),
        answer: text(currentStatus === UNKNOWN ? 'iWorkForACompany' : 'iWorkForANewCompany'),
      }
    : { heading: text('updateSalary'), intro: text(salary ? 'incomeQuestion' : 'noIncomeInSystem') }
  return (
    <Income
      {...question}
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
  const profile = useKycProfile()
  const { annualIncome, newAnnualIncome, currentStatus } = profile
  const text = (name: KeyIn<'codes.kyc.employment.income'>) =>
    t(`codes.kyc.employment.income.${name}`, { annualIncome: aed(annualIncome) })
  const question = hasOtherWork(profile)
    ? {
        heading: text('whatIsAnnualIncome'),
        answer: t(
          currentStatus === SELF_EMPLOYED
            ? 'codes.kyc.employment.unknown.unknownNewCompany'
            : 'codes.kyc.employment.unknown.unknownCompany',
        ),
      }
    : {
        heading: text('updateAnnualIncome'),
        intro: text(annualIncome ? 'existingAnnualIncome' : 'noIncomeInSystemSelfEmployment'),
      }
  return (
    <Income
      {...question}
      label="codes.kyc.employment.labels.incomePerYear"
      tooLow="codes.kyc.message.validIncome"
      most={999_999_999}
      initial={newAnnualIncome}
      answersOf={(amount) => ({ newAnnualIncome: amount })}
    />
  )
}

export function NoEmploymentIncome() {
  const { t } = useTranslation()
  const hasStopped = hasOtherWork(useKycProfile())
  return (
    <Income
      heading={t('codes.kyc.employment.income.unemployedIncome')}
      answer={hasStopped ? t('codes.kyc.employment.unknown.unknownNotWorking') : undefined}
      label="codes.kyc.employment.income.amountPerMonth"
      tooLow="codes.kyc.message.validIncome"
      most={999_999}
      answersOf={(amount) => ({ newAnnualIncome: Number(customToFixed(12 * amount)) })}
    />
  )
}
