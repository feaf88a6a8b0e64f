/*
 * Builds the employment details form from the stored answers and validates only what askedOf asks
 * of this applicant. Each rule is wrapped by when, which consults askedOf with the form values at
 * hand, so one answer can switch the check of another on or off. The hook also returns askedOf's
 * result for the current values, so the screen can show the same fields that are validated.
 */
import { useTranslation } from 'react-i18next'
import { rules, useForm } from '@/core/components'
import type { Rule } from '@/core/components/forms/rules'
import {
  type EmploymentForm,
  askedOf,
  getActualValue,
  getAnnualIncomeErrorText,
  getSalaryErrorText,
} from './employmentRules'
import type { EmploymentInfo } from './state'

/** The form of the details screen. It only validates the fields that this applicant has to fill in. */
export function useEmploymentForm(stored: EmploymentInfo, skip: boolean) {
  const { t } = useTranslation()
  const { companyName, designation, salary, isSalaryTransferred, annualIncome, approxBalToMaintain } = stored
  const { otherMonthlyIncome, otherIncome, otherIncomeDesc, otherMonthlyIncomeList: incomes } = stored

  type Check = (text: string, form: EmploymentForm) => ReturnType<Rule<string>>
  // A part that isn't asked for yields a falsy result, which counts as no error. Otherwise the
  // outcome of the inner check is passed through.
  const when =
    (part: keyof ReturnType<typeof askedOf>, check: Check): Check =>
    (text, form) =>
      askedOf(stored.businessType, form, skip)[part] && check(text, form)
  // Needs at least two characters after trimming, the first a letter or digit: '3M' passes, while
  // 'A', '-Co' and '' fail.
  const words: Check = (text) =>
    !/^[A-Za-z0-9][A-Za-z0-9 &'().,/-]+$/.test(text.trim()) && t('codes.casa.onboarding.employmentInfo.textError')
  const amount: Check = (text) => getActualValue(text) < 1 && t('applicant.wealth.enterAmount')

  // The other income fields are checked only while otherMonthlyIncome is on. The description also
  // needs 'otherIncome' among the ticked sources, which come from the store because they aren't a
  // field of this form.
  const form = useForm<EmploymentForm>(
    {
      companyName,
      designation,
      salary,
      isSalaryTransferred,
      annualIncome,
      approxBalToMaintain,
      otherMonthlyIncome,
      otherIncome,
      otherIncomeDesc,
    },
    {
      companyName: when('job', words),
      designation: when('job', words),
      salary: when('salary', (text) => getSalaryErrorText(t, text)),
      annualIncome: when('annualIncome', (text) => getAnnualIncomeErrorText(t, text)),
      approxBalToMaintain: when('balance', amount),
      otherIncome: when('otherIncome', (text, values) => values.otherMonthlyIncome && amount(text, values)),
      otherIncomeDesc: when(
        'otherIncome',
        (text, values) =>
          values.otherMonthlyIncome && incomes.includes('otherIncome') && rules.required()(text, values),
      ),
    },
    { keeps: stored.businessType },
  )
  return { form, asked: askedOf(stored.businessType, form.values, skip) }
}
