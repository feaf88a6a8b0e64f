import { useTranslation } from 'react-i18next'
import type { KeyIn } from '@/core/i18n/textKeys'
import { aed } from '@/core/utils/amounts'
import { IncomeQuestion } from '../components/IncomeQuestion'
import { EMPLOYMENT_STATUS } from '../constants'
import { hasOtherWork } from '../submission'
import { useKycProfile } from '../useKycStep'

export default function SelfEmploymentIncome() {
  const { t } = useTranslation()
  const profile = useKycProfile()
  const { annualIncome, newAnnualIncome, currentStatus } = profile
  const text = (name: KeyIn<'codes.kyc.employment.income'>) =>
    t(`codes.kyc.employment.income.${name}`, { annualIncome: aed(annualIncome) })
  const question = hasOtherWork(profile)
    ? {
        heading: text('whatIsAnnualIncome'),
        answer: t(
          currentStatus === EMPLOYMENT_STATUS.SELF_EMPLOYED
            ? 'codes.kyc.employment.unknown.unknownNewCompany'
            : 'codes.kyc.employment.unknown.unknownCompany',
        ),
      }
    : {
        heading: text('updateAnnualIncome'),
        intro: text(annualIncome ? 'existingAnnualIncome' : 'noIncomeInSystemSelfEmployment'),
      }
  return (
    <IncomeQuestion
      {...question}
      label="codes.kyc.employment.labels.incomePerYear"
      tooLow="codes.kyc.message.validIncome"
      most={999_999_999}
      initial={newAnnualIncome}
      answersOf={(amount) => ({ newAnnualIncome: amount })}
    />
  )
}
