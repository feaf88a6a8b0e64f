// The steps of an application as they travel to the bank, and come back from it for whoever resumes.
import type { Fatca } from '@/features/applicant/tax/tax'
import type { WealthInfoType } from '@/features/applicant/wealth/wealth'
import type { Appointment } from './appointment/state'
import type { AccountCreated, Reading } from './customerRecord'

/** A flag for each type of income, the amount of them all, and in `otherIncome` the words for what has no type. */
export type OtherIncomeSource = { otherIncomeAmount?: number | null; otherIncome?: string; [type: string]: unknown }

export type EmploymentDetailsDto = {
  businessType?: string
  companyName?: string
  designation?: string
  salary?: number
  annualIncome?: number
  approxBalToMaintain?: number
  isSalaryTransferred?: boolean
  otherMonthlyIncome?: boolean
  otherIncomeSource?: OtherIncomeSource
  /** The amount and the words of the other income, where they don't come in its record. */
  otherIncome?: number | string
  otherIncomeDesc?: string
  businessIndustriesList?: string[]
}

type SavedWealthItem = { name?: string; type?: string; value: number; locationCode?: string }
type SavedWealthKind = { assetValue?: number; assetType?: string; properties?: SavedWealthItem[] }
type SavedNetWealth = Record<'name' | 'description' | 'sourceOfIncome' | 'from' | 'to' | 'comments', string> & {
  value: number
}
export type WealthInfo = Partial<Record<WealthInfoType, SavedWealthKind>> & { netWealthList?: SavedNetWealth[] }

export type SavedTaxCountry = { taxCountry: string; taxNumber?: string; noTaxReason?: string }
export type TaxDetailsDto = {
  fatcaDetailsDto?: Fatca
  remittanceCountryList?: string[]
  crsDetailsDto?: {
    placeOfBirth?: string
    countryOfBirth?: string
    taxPayerOtherThanUsAndUae?: boolean
    countriesWithTaxNumber?: (SavedTaxCountry | string)[]
  }
  sourceBranchId?: string
  purposeOfAccountOpening?: string
  sourceOfFunds?: string
}

export type SavedApplication = {
  employmentDetailsDto?: EmploymentDetailsDto
  selectedProdCode?: string
  ocrPropertiesDto?: Reading
  /** There once the reading of the Emirates ID is confirmed; the tax step holds it too. */
  countryOfBirth?: string
  wealthInfo?: WealthInfo
  taxDetailsDto?: TaxDetailsDto
  /** For whoever stopped between the new account and its credentials. */
  accountCreated?: AccountCreated
  appointment?: Appointment
}
