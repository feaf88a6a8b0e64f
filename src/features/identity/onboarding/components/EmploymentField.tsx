import { useTranslation } from 'react-i18next'
import { CheckField, RadioField, rules, Section, TextField, useForm } from '@/core/components'
import type { TextKey } from '@/core/i18n/textKeys'
import { translate } from '@/core/i18n/texts'
import { aed } from '@/core/utils/amounts'
import { CountryCodeField, DirhamField } from '@/features/applicant/fields'
import { EmirateField, inLatinLetters } from '../../shared/fields'
import { EmploymentTypes, SALARY_LIMITS } from '../onboardingEmploymentHelpers'
import type { EmploymentData } from '../state'

type Name = keyof EmploymentData

const labels: Partial<Record<Name, TextKey>> = {
  companyName: 'codes.oza.efrOnboarding.employmentInfo.companyNameFieldLabel',
  designation: 'codes.oza.efrOnboarding.employmentInfo.designationFieldLabel',
  salary: 'codes.oza.efrOnboarding.employmentInfo.salaryFieldLabel',
  annualIncome: 'codes.oza.efrOnboarding.employmentInfo.annualIncomeFieldLabel',
  workAddress: 'codes.oza.efrOnboarding.employmentInfo.workAddressFieldLabel',
  workEmirate: 'codes.oza.efrOnboarding.employmentInfo.workEmirateFieldLabel',
  workArea: 'codes.oza.efrOnboarding.employmentInfo.workAreaFieldLabel',
  isSalaryTransferred: 'codes.oza.efrOnboarding.employmentInfo.isSalaryTransferredFieldLabel',
  approxBalToMaintain: 'codes.oza.efrOnboarding.employmentInfo.approxBalToMaintainFieldLabel',
  sponsorName: 'codes.oza.efrOnboarding.employmentInfo.sponsorNameFieldLabel',
  sponsorNationality: 'codes.oza.efrOnboarding.employmentInfo.sponsorNationalityFieldLabel',
  sponsorEmploymentType: 'codes.oza.efrOnboarding.employmentInfo.sponsorEmploymentTypeFieldLabel',
}

function salaryProblem(salary: string) {
  if (Number(salary) > SALARY_LIMITS.most)
    return translate('codes.oza.efrOnboarding.employmentInfo.salaryTooHigh', { amount: aed(SALARY_LIMITS.most) })
  return (
    Number(salary) < SALARY_LIMITS.tadbeer &&
    translate('codes.oza.efrOnboarding.employmentInfo.salaryTooLow', { amount: aed(SALARY_LIMITS.least) })
  )
}

export function useEmploymentDetailsForm(initial: EmploymentData, names: Name[]) {
  const required = rules.required()
  const words = [required, inLatinLetters()]
  const all = {
    companyName: words,
    designation: words,
    workAddress: words,
    workArea: words,
    sponsorName: words,
    salary: [required, salaryProblem],
    annualIncome: required,
    approxBalToMaintain: required,
    workEmirate: required,
    sponsorNationality: required,
    sponsorEmploymentType: required,
  }
  return useForm(initial, Object.fromEntries(Object.entries(all).filter(([name]) => names.includes(name as Name))), {
    keeps: initial.employmentType,
  })
}

type Props = { name: Name; form: ReturnType<typeof useEmploymentDetailsForm>; isFixed: boolean }

export function EmploymentField({ name, form, isFixed }: Props) {
  const { t } = useTranslation()
  const label = labels[name] ? t(labels[name]) : ''
  switch (name) {
    case 'salary':
    case 'annualIncome':
    case 'approxBalToMaintain':
      return <DirhamField label={label} maxLength={14} {...form.text(name)} />
    case 'workEmirate':
      return <EmirateField label={label} {...form.choice(name)} />
    case 'sponsorName':
      return (
        <Section title={t('codes.oza.efrOnboarding.employmentInfo.sponsorFieldsHeading')}>
          <TextField label={label} maxLength={70} {...form.text(name)} />
        </Section>
      )
    case 'sponsorNationality':
      return <CountryCodeField label={label} {...form.choice(name)} />
    case 'isSalaryTransferred':
      return <CheckField label={label} {...form.choice(name)} />
    case 'sponsorEmploymentType':
      return (
        <RadioField<string>
          label={label}
          options={[
            { value: EmploymentTypes.SALARIED, label: t('codes.oza.efrOnboarding.employmentInfo.sponsorSalaried') },
            {
              value: EmploymentTypes.SELF_EMPLOYED,
              label: t('codes.oza.efrOnboarding.employmentInfo.sponsorSelfEmployed'),
            },
          ]}
          {...form.choice(name)}
        />
      )
    case 'businessIndustriesList':
      return null
    default:
      return <TextField label={label} maxLength={70} disabled={isFixed} {...form.text(name)} />
  }
}
