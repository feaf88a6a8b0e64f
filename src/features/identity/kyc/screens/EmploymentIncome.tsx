import { useTranslation } from 'react-i18next'
import type { KeyIn } from '@/core/i18n/textKeys'
import { aed } from '@/core/utils/amounts'
import { IncomeQuestion } from '../components/IncomeQuestion'
import { EMPLOYMENT_STATUS } from '../constants'
import { hasOtherWork } from '../submission'
import { useKycProfile } from '../useKycStep'

export default function EmploymentIncome() {
  const { t } = useTranslation()
  const profile = useKycProfile()
  const { salary, newSalary, currentStatus } = profile
  const text = (name: KeyIn<'codes.kyc.employment.income'>) =>
    t(`codes.kyc.employment.income.${name}`, { salary: aed(salary) })
  const question = hasOtherWork(profile)
    ? {
        heading: text('whatIsMonthlySalary'),
        answer: text(currentStatus === EMPLOYMENT_STATUS.UNKNOWN ? 'iWorkForACompany' : 'iWorkForANewCompany'),
      }
    : { heading: text('updateSalary'), intro: text(salary ? 'incomeQuestion' : 'noIncomeInSystem') }
  return (
    <IncomeQuestion
      {...question}
      label="codes.kyc.employment.income.salaryPerMonth"
      tooLow="codes.kyc.message.validSalary"
      most={999_999}
      initial={newSalary}
      answersOf={(amount) => ({ newSalary: amount })}
    />
  )
}
