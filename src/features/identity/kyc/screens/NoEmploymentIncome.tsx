import { useTranslation } from 'react-i18next'
import { customToFixed } from '@/core/utils/amounts'
import { IncomeQuestion } from '../components/IncomeQuestion'
import { hasOtherWork } from '../submission'
import { useKycProfile } from '../useKycStep'

export default function NoEmploymentIncome() {
  const { t } = useTranslation()
  const profile = useKycProfile()
  const hasStopped = hasOtherWork(profile)
  return (
    <IncomeQuestion
      heading={t('codes.kyc.employment.income.unemployedIncome')}
      answer={hasStopped ? t('codes.kyc.employment.unknown.unknownNotWorking') : undefined}
      label="codes.kyc.employment.income.amountPerMonth"
      tooLow="codes.kyc.message.validIncome"
      most={999_999}
      initial={Number(profile.newAnnualIncome) / 12}
      answersOf={(amount) => ({ newAnnualIncome: Number(customToFixed(12 * amount)) })}
    />
  )
}
