import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { TextField, YesNoField } from '@/core/components'
import { ChoicePageField } from '@/core/lists/ChoicePage'
import { useAppSelector } from '@/core/state/useAppSelector'
import { DirhamField } from '@/features/applicant/fields'
import { employmentInfoSelector, setEmploymentMonthlyIncome } from '../state'
import { useEmploymentForm } from '../useEmploymentForm'

type Props = ReturnType<typeof useEmploymentForm> & { goToMonthlyIncomeScreen: () => void }

export function BalanceAndOtherIncomeSection({ form, asked, goToMonthlyIncomeScreen }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { otherMonthlyIncomeList: incomes } = useAppSelector(employmentInfoSelector)

  const answer = (hasOther: boolean) => {
    form.set('otherMonthlyIncome', hasOther)
    if (hasOther) return
    dispatch(setEmploymentMonthlyIncome([]))
    form.set('otherIncome', '')
    form.set('otherIncomeDesc', '')
  }

  return (
    <>
      {asked.balance && (
        <DirhamField
          label={t('codes.casa.onboarding.employmentInfo.approxBalanceToMaintainFieldLabel')}
          // If the form also asks for the job, this field appears while the customer is typing the salary.
          autoFocus={!asked.job}
          maxLength={11}
          {...form.text('approxBalToMaintain')}
        />
      )}
      {asked.otherIncome && (
        <YesNoField
          label={t('codes.casa.onboarding.employmentInfo.otherMonthlyIncomeTitle')}
          value={form.values.otherMonthlyIncome}
          onChange={answer}
        />
      )}
      {asked.otherIncome && form.values.otherMonthlyIncome && (
        <>
          <ChoicePageField
            label={t('codes.casa.onboarding.employmentInfo.monthlyIncomeTypeHeader')}
            value={
              incomes.length
                ? `${incomes.length} ${t('codes.casa.onboarding.employmentInfo.monthlyIncomeDesc')}`
                : undefined
            }
            onPress={goToMonthlyIncomeScreen}
          />
          <DirhamField
            label={t('codes.casa.onboarding.employmentInfo.otherIncomeAmount')}
            maxLength={11}
            {...form.text('otherIncome')}
          />
          {incomes.includes('otherIncome') && (
            <TextField
              label={t('codes.casa.onboarding.employmentInfo.otherIncomeAmountDesc')}
              maxLength={100}
              {...form.text('otherIncomeDesc')}
            />
          )}
        </>
      )}
    </>
  )
}
