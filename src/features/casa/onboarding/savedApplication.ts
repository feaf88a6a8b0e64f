// The steps of an application as they are sent to the bank, and returned when the customer resumes.
import type { Fatca } from '@/features/applicant/tax/tax'
import type { WealthInfoType } from '@/features/applicant/wealth/wealth'
import type { Appointment } from './appointment/state'
import type { AccountCreated, Reading } from './customerRecord'

/** A flag for each type of income, their total, and in `otherIncome` the description of an unlisted one. */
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
  /** The amount and the description of the other income, if they aren't in `otherIncomeSource`. */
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
  /** Set once the Emirates ID is confirmed. The tax step has a copy. */
  countryOfBirth?: string
  wealthInfo?: WealthInfo
  taxDetailsDto?: TaxDetailsDto
  /** Set if the customer left after the account was opened, but before they created a login. */
  accountCreated?: AccountCreated
  appointment?: Appointment
}
