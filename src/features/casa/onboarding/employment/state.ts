/*
 * Holds the employment and income answers of the onboarding application, and defines the request
 * that checks a salary. Screens dispatch the actions, the reducer folds them into one flat record,
 * and employmentInfoSelector reads that record back. Answers that depend on another one are reset
 * with it: the job details with the employment type, and the industries with the company.
 */
import type { UnknownAction } from 'redux'
import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import type { RootState } from '@/core/app/rootReducer'

/**
 * Serves as the starting state, as the source of the EmploymentInfo type and as the list of fields
 * that knownIn lets through. A field added here is therefore accepted by setEmploymentDetails at
 * once.
 */
const initial = {
  isGoldEligible: false,
  companyName: '',
  designation: '',
  salary: '',
  source: '',
  businessType: '',
  isSalaryTransferred: true,
  otherMonthlyIncome: false,
  businessIndustriesList: [] as string[],
  otherMonthlyIncomeList: [] as string[],
  sponsorName: '',
  approxBalToMaintain: '',
  annualIncome: '',
  otherIncome: '',
  otherIncomeDesc: '',
}
export type EmploymentInfo = typeof initial

// The first four are also handled by the reducer of the digital onboarding.
export const setEmploymentType = defineAction<string>('SET_EMPLOYMENT_TYPE')
export const setEmploymentDetails = defineAction<Partial<EmploymentInfo>>('SET_EMPLOYMENT_DETAILS')
export const setEmploymentDetailsField = defineAction(
  'SET_EMPLOYMENT_DETAILS_FIELD',
  (field: string, value: unknown) => ({
    payload: { field, value },
  }),
)
export const clearEmploymentDetails = defineAction('CLEAR_EMPLOYMENT_DETAILS')
export const setGoldCustomer = defineAction<boolean>('SET_GOLD_ELIBILITY')
export const setEmploymentMonthlyIncome = defineAction<string[]>('SET_MONTHLY_INCOME_LIST')

/** Details of the job. They are reset when the employment type changes. */
const { companyName, designation, salary, annualIncome, isSalaryTransferred, businessIndustriesList } = initial
/**
 * Only these six fields go back to their defaults on a change of type. The sponsor, the balance
 * and the other income answers stay.
 */
const noWork = { companyName, designation, salary, annualIncome, isSalaryTransferred, businessIndustriesList }

/**
 * Drops undefined values so that they can't overwrite stored answers, while '', false and null
 * still pass. For example, { salary: undefined, designation: 'Clerk', other: 1 } becomes {
 * designation: 'Clerk' }.
 */
const knownIn = (details: object) =>
  Object.fromEntries(Object.entries(details).filter(([field, value]) => field in initial && value !== undefined))

export function employmentInfo(state = initial, action: UnknownAction): EmploymentInfo {
  // For an unchanged type the condition is false, and spreading false adds nothing, so the job
  // details survive.
  if (setEmploymentType.match(action))
    return { ...state, ...(action.payload !== state.businessType && noWork), businessType: action.payload }
  if (setEmploymentDetails.match(action)) {
    // A payload without companyName counts as the same company. With 'A' stored, { companyName:
    // 'B' } empties the industries, but { companyName: 'B', businessIndustriesList: ['x'] } ends
    // with ['x'], because the payload is spread after the reset.
    const { companyName = state.companyName } = action.payload
    // The industries belong to the company.
    const before = companyName === state.companyName ? state : { ...state, businessIndustriesList: [] }
    return { ...before, ...knownIn(action.payload) }
  }
  if (setEmploymentDetailsField.match(action)) return { ...state, [action.payload.field]: action.payload.value }
  if (setGoldCustomer.match(action)) return { ...state, isGoldEligible: action.payload }
  if (setEmploymentMonthlyIncome.match(action)) return { ...state, otherMonthlyIncomeList: action.payload }
  // An unrelated action gets the same state object back, so subscribers see no change.
  return clearEmploymentDetails.match(action) ? initial : state
}

export const employmentInfoSelector = (state: RootState): EmploymentInfo => state.casa.onboarding.employmentInfo

/** Checks whether the salary is plausible for the job. If not, it may be a typo. */
export const salaryCheck = defineRead<{ salary: number; designation: string }, { isValid?: boolean }>(
  'VALIDATE_SALARY',
  (job) => post(Endpoints.CASA_VALIDATE_SALARY, job),
  {
    client: ClientType.CASA,
    needsData: false,
    // Any status but 'success' throws, so an unchecked salary isn't mistaken for a verdict. Even
    // on success data may be absent, which leaves isValid unknown instead of false.
    response: ({ status, data }: { status?: string; data?: { isValid?: boolean } }) => {
      if (status !== 'success') throw new Error('The salary was not looked at.')
      return data
    },
  },
)
