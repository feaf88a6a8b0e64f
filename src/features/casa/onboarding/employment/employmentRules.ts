import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import { Endpoints } from '@/core/network/endpoints'
import { formatNumber } from '@/core/utils/amounts'
import { isOzaApp } from '@/core/utils/segments'
import { EmploymentTypeValues } from '@/features/applicant/employment/employmentTypes'
import type { EmploymentDetailsDto, OtherIncomeSource } from '../savedApplication'
import type { SaveEnvelope } from '../state'
import type { EmploymentInfo } from './state'

const { SALARIED, SELF_EMPLOYED, STUDENT, HOMEMAKER } = EmploymentTypeValues

export const MIN_SALARY_OZA = 5000
export const MAX_SALARY_OZA = 10_000
const BALANCE_CHECK_SALARY = 40_000
const GOLD_SALARY = 50_000
const GOLD_BALANCE = 500_000

type IncomeKey = KeyIn<'codes.casa.onboarding.employmentInfo.monthlyIncome'>
export const MonthlyIncomeList: { id: IncomeKey; subTitle?: IncomeKey }[] = [
  { id: 'salaryIncome', subTitle: 'salaryIncome_desc' },
  { id: 'rentalIncome' },
  { id: 'investmentIncome', subTitle: 'investmentIncome_desc' },
  { id: 'businessIncome', subTitle: 'businessIncome_desc' },
  { id: 'professionalBusinessIncome', subTitle: 'professionalBusinessIncome_desc' },
  { id: 'overseasPropertyIncome', subTitle: 'overseasPropertyIncome_desc' },
  { id: 'parentIncome' },
  { id: 'prizeMoneyIncome' },
  { id: 'agriculturalIncome' },
  { id: 'alimonyIncome' },
  { id: 'otherIncome' },
]
const flaggedIncomes: string[] = MonthlyIncomeList.map(({ id }) => id).filter((id) => id !== 'otherIncome')

export type EmploymentForm = Pick<
  EmploymentInfo,
  | 'companyName'
  | 'designation'
  | 'salary'
  | 'isSalaryTransferred'
  | 'annualIncome'
  | 'approxBalToMaintain'
  | 'otherMonthlyIncome'
  | 'otherIncome'
  | 'otherIncomeDesc'
>

export const getActualValue = (amount = '') => Number(amount.replaceAll(',', '')) || 0
export const isEmployed = (type: string) => type === SALARIED || type === SELF_EMPLOYED
export const isSupported = (type: string) => type === STUDENT || type === HOMEMAKER

/** Whether the applicant qualifies for Gold, and whether that depends on the balance. `skip`: the app has no Gold. */
export function validateInputs(type: string, form: Partial<EmploymentForm>, skip = false) {
  const salary = getActualValue(form.salary)
  const hasGoldBalance = !skip && getActualValue(form.approxBalToMaintain) >= GOLD_BALANCE
  if (type !== SALARIED)
    return { isGoldEligible: (isEmployed(type) || isSupported(type)) && hasGoldBalance, validateBalance: false }
  const hasGoldSalary = !skip && salary >= GOLD_SALARY && Boolean(form.isSalaryTransferred)
  const validateBalance = !skip && salary >= BALANCE_CHECK_SALARY && !hasGoldSalary
  return { isGoldEligible: hasGoldSalary || (validateBalance && hasGoldBalance), validateBalance }
}

/** Which parts of the form this applicant has to fill in. */
export const askedOf = (type: string, form: Partial<EmploymentForm>, skip: boolean) => ({
  job: isEmployed(type),
  salary: type === SALARIED,
  annualIncome: type === SELF_EMPLOYED,
  balance: type !== SALARIED || validateInputs(type, form, skip).validateBalance,
  otherIncome: isSupported(type) || (type === SALARIED && !skip),
})

function rangeError(
  t: Translate,
  text: string,
  key: 'minimumSalary' | 'minimumAnnualIncome',
  least: number,
  most: number,
) {
  const amount = getActualValue(text)
  if (amount < least)
    return t(`codes.casa.onboarding.employmentInfo.validBalances.${key}${isOzaApp() ? 'Oza' : ''}`, {
      amount: formatNumber(least),
    })
  return amount > most
    ? t('codes.casa.onboarding.employmentInfo.validBalances.maximum', { amount: formatNumber(most) })
    : ''
}

export const getSalaryErrorText = (t: Translate, salary: string) =>
  rangeError(t, salary, 'minimumSalary', 5000, 1_000_000)
export const getAnnualIncomeErrorText = (t: Translate, income: string) =>
  rangeError(t, income, 'minimumAnnualIncome', 60_000, 100_000_000)

export function getTitles(type: string, t: Translate) {
  const titles = (heading: KeyIn<'codes.casa.onboarding.employmentInfo'>, subTitle: typeof heading) => ({
    heading: t(`codes.casa.onboarding.employmentInfo.${heading}`),
    subTitle: t(`codes.casa.onboarding.employmentInfo.${subTitle}`),
  })
  if (isSupported(type)) return titles('fewMoreDetails', 'detailsUnemployedTitle')
  if (!isEmployed(type)) return { heading: '', subTitle: '' }
  return titles('workDetails', type === SALARIED ? 'detailsTitle' : 'detailsSelfEmployedTitle')
}

export const buildOtherIncomeSource = (ids: string[] = [], amount = '', description = ''): OtherIncomeSource => ({
  ...Object.fromEntries(flaggedIncomes.map((id) => [id, ids.includes(id)])),
  otherIncomeAmount: amount ? Math.trunc(getActualValue(amount)) : null,
  otherIncome: description,
})

/** Leaves out input for another employment type, and for fields that are hidden now. */
export function getDataToSave(info: EmploymentInfo, skip: boolean): SaveEnvelope & EmploymentDetailsDto {
  const { businessType, otherMonthlyIncomeList: incomes } = info
  const asked = askedOf(businessType, info, skip)
  const otherMonthlyIncome = asked.otherIncome && info.otherMonthlyIncome
  return {
    url: Endpoints.CASA_EMPLOYMENT_DETAILS_ENDPOINT,
    businessType,
    companyName: asked.job ? info.companyName.trim() : '',
    designation: asked.job ? info.designation.trim() : '',
    salary: asked.salary ? getActualValue(info.salary) : 0,
    isSalaryTransferred: info.isSalaryTransferred,
    annualIncome: asked.annualIncome ? getActualValue(info.annualIncome) : 0,
    approxBalToMaintain: asked.balance ? getActualValue(info.approxBalToMaintain) : 0,
    businessIndustriesList: businessType === SELF_EMPLOYED ? info.businessIndustriesList : [],
    otherMonthlyIncome,
    otherIncomeSource: otherMonthlyIncome
      ? buildOtherIncomeSource(incomes, info.otherIncome, incomes.includes('otherIncome') ? info.otherIncomeDesc : '')
      : buildOtherIncomeSource(),
  }
}

/** Maps the saved step to the form's values. */
export function employmentOf({ otherIncomeSource: source = {}, ...saved }: EmploymentDetailsDto = {}) {
  const text = (amount?: number | string | null) => (amount ? String(amount) : '')
  const otherIncomeDesc = source.otherIncome ?? saved.otherIncomeDesc ?? ''
  const kinds: OtherIncomeSource = { ...source, otherIncome: otherIncomeDesc }
  return {
    ...saved,
    businessType: saved.businessType ?? '',
    salary: text(saved.salary),
    annualIncome: text(saved.annualIncome),
    approxBalToMaintain: text(saved.approxBalToMaintain),
    otherIncome: text(source.otherIncomeAmount ?? saved.otherIncome),
    otherIncomeDesc,
    otherMonthlyIncomeList: MonthlyIncomeList.map(({ id }) => id).filter((id) => kinds[id]),
  }
}

export function getInfoAdjustEvent(type: string) {
  if (type === SALARIED) return 'Step_5_1_Product_Salaried'
  return type === SELF_EMPLOYED ? 'Step_5_2_Product_Self_Employed' : 'Step_5_3_Product_Others'
}

/** The attribution events for opening and completing the details screen. */
export const detailsEventsOf = (type: string) =>
  isSupported(type)
    ? ({ start: 'ZSavings_balance_screen', end: 'ZSavings_balance_complete' } as const)
    : ({ start: 'Zwork_details_salaried', end: 'Zwork_details_salaried_complete' } as const)
