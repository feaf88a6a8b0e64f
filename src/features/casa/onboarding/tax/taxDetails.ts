import { buildConfig } from '@/core/config/buildConfig'
import type { Translate } from '@/core/i18n/textKeys'
import { currentLanguage } from '@/core/i18n/texts'
import { Endpoints } from '@/core/network/endpoints'
import { entriesOf } from '@/core/utils/records'
import { countryEntry } from '@/features/applicant/countries'
import { type Choice, titleIn } from '@/features/applicant/wealth/wealth'
import { EmploymentTypeValues } from '@/features/applicant/employment/employmentTypes'
import {
  setCustomerBranchDetails,
  setIsExpectingFundsOutsideUae,
  setIsTaxableOutSideUae,
  setPurposeOfAccountOpening,
  setSourceOfFunds,
} from '../customerRecord'
import { isEmployed, isSupported } from '../employment/employmentRules'
import type { SavedTaxCountry, TaxDetailsDto } from '../savedApplication'
import type { SaveEnvelope } from '../state'
import { type FatcaTaxInfo, type TaxEntry, setAllFatcaData, setInwardRemittanceData, setTaxResidentData } from './state'

export const SelectionContainerType = {
  PREFERRED_BRANCH: 'PREFERRED_BRANCH',
  SOURCE_OF_FUNDS: 'SOURCE_OF_FUNDS',
  PURPOSE_OF_ACCOUNT_OPENING: 'PURPOSE_OF_ACCOUNT_OPENING',
} as const
export type SelectionContainerType = keyof typeof SelectionContainerType
type Selections = Record<SelectionContainerType, Choice | null>

/** Maps each code to the last part of its text key. */
const SourceOfFundsKeys = {
  SALARY: 'salary',
  BUSINESS: 'business',
  RENTAL: 'rental',
  INVESTMENT: 'investment',
  OVERSEAS: 'overseas',
  PROFESSIONAL_BUSINESS: 'professionalBusiness',
  OTHERS: 'others',
} as const
const AccountOpeningPurposeKeys = {
  SALARY_TRANSFER: 'salaryTransfer',
  SAVINGS: 'savings',
  INVESTMENT: 'investment',
  LOAN_REPAYMENT: 'loanRepayment',
  TRANSACTIONAL: 'transactional',
  OTHERS: 'others',
} as const

/** The bank identifies a branch by its English name. */
const branchesIn = (language: 'en' | 'ar') =>
  buildConfig.BRANCHES.split('; ').map((branch): Choice => {
    const [key = '', english = '', arabic = ''] = branch.split(' | ')
    return { key, title: language === 'ar' ? arabic : english }
  })
const getBranchOptions = () => branchesIn(currentLanguage())
export const getBranchTitle = (key: string) => titleIn(getBranchOptions(), key)

/** The request fields of the chosen branch, independent of the app's language. */
export const branchOf = ({ PREFERRED_BRANCH: chosen }: Selections) => ({
  sourceBranchId: chosen?.key ?? '',
  sourceBranch: titleIn(branchesIn('en'), chosen?.key),
})

const getSourceOfFundsOptions = (t: Translate): Choice[] =>
  entriesOf(SourceOfFundsKeys).map(([key, text]) => ({
    key,
    title: t(`codes.casa.onboarding.sourceOfFundValues.${text}`),
  }))
const getAccountOpeningPurposeOptions = (t: Translate): Choice[] =>
  entriesOf(AccountOpeningPurposeKeys).map(([key, text]) => ({
    key,
    title: t(`codes.casa.onboarding.accountOpeningPurposeValues.${text}`),
  }))

export function getListData(t: Translate, employmentType: string, type: SelectionContainerType) {
  if (type === SelectionContainerType.PREFERRED_BRANCH) return getBranchOptions()
  if (type === SelectionContainerType.PURPOSE_OF_ACCOUNT_OPENING)
    return getAccountOpeningPurposeOptions(t).filter(
      ({ key }) => key !== 'SALARY_TRANSFER' || !isSupported(employmentType),
    )
  const notOffered = employmentType === EmploymentTypeValues.SALARIED ? 'BUSINESS' : 'SALARY'
  return getSourceOfFundsOptions(t).filter(({ key }) => key !== notOffered)
}

type Saved = { branch?: string; source?: string; purpose?: string }

/** The saved choices, or defaults that match the employment. The branch has no default. */
export function getInitStateOfSelection(
  t: Translate,
  employmentType: string,
  isSalaryTransferred: boolean,
  saved: Saved = {},
): Selections {
  const isSalaried = employmentType === EmploymentTypeValues.SALARIED
  const defaultSOFs = isSalaried ? 'SALARY' : isEmployed(employmentType) ? 'BUSINESS' : ''
  const defaultPurpose = isSalaried && isSalaryTransferred ? 'SALARY_TRANSFER' : 'SAVINGS'
  const find = (choices: Choice[], wanted?: string) => choices.find(({ key }) => key === wanted) ?? null
  return {
    PREFERRED_BRANCH: find(getBranchOptions(), saved.branch),
    SOURCE_OF_FUNDS: find(getSourceOfFundsOptions(t), saved.source || defaultSOFs),
    PURPOSE_OF_ACCOUNT_OPENING: find(getAccountOpeningPurposeOptions(t), saved.purpose || defaultPurpose),
  }
}

export const getGASelectionEvent = (type: SelectionContainerType) =>
  ({
    PREFERRED_BRANCH: 'CASA_MoreInfo_TaxDetails_Branch',
    SOURCE_OF_FUNDS: 'CASA_MoreInfo_TaxDetails_SourceOfFunds',
    PURPOSE_OF_ACCOUNT_OPENING: 'CASA_MoreInfo_TaxDetails_Purpose',
  })[type]

export function getAdjustSelectionEvent(type: SelectionContainerType, gold: boolean) {
  if (type !== SelectionContainerType.PREFERRED_BRANCH) return undefined
  return gold ? 'Step_18_1_Gold_Choose_Branch' : 'Step_18_Choose_Branch'
}

export const getOnlyCountriesFromTaxInfo = ({ countriesWithTaxNumber }: FatcaTaxInfo['taxResident']) =>
  countriesWithTaxNumber.map(({ country }) => country)

export function getTaxDataToSave(
  info: FatcaTaxInfo,
  countryOfBirth: string,
  chosen: Selections,
): SaveEnvelope & TaxDetailsDto {
  const entries = info.taxResident.countriesWithTaxNumber
  return {
    url: Endpoints.CASA_SAVE_TAX_DETAILS_ENDPOINT,
    fatcaDetailsDto: info.fatca,
    remittanceCountryList: info.inwardRemittance.remittanceCountryList.map(({ code }) => code),
    crsDetailsDto: {
      placeOfBirth: info.taxResident.placeOfBirth,
      countryOfBirth,
      taxPayerOtherThanUsAndUae: entries.length > 0,
      countriesWithTaxNumber: entries.map(({ country, ...number }) => ({ taxCountry: country.code, ...number })),
    },
    sourceBranchId: branchOf(chosen).sourceBranchId,
    purposeOfAccountOpening: chosen.PURPOSE_OF_ACCOUNT_OPENING?.key ?? '',
    sourceOfFunds: chosen.SOURCE_OF_FUNDS?.key ?? '',
  }
}

/**
 * Returns none if any country lacks both its tax number and a reason. The customer then enters all of them again: saving
 * the others alone would delete that country from the bank's record.
 */
function getTaxCountriesFromCodes(saved: (SavedTaxCountry | string)[]): TaxEntry[] {
  const entries = saved.map((one) => {
    const { taxCountry, taxNumber = '', noTaxReason = '' } = typeof one === 'string' ? { taxCountry: one } : one
    return { country: countryEntry(taxCountry), taxNumber, noTaxReason }
  })
  return entries.every(({ taxNumber, noTaxReason }) => taxNumber || noTaxReason) ? entries : []
}

/** The actions that restore a saved tax step. */
export function restoreTaxDetails(
  t: Translate,
  employmentType: string,
  { fatcaDetailsDto = {}, remittanceCountryList, crsDetailsDto = {}, ...chosen }: TaxDetailsDto,
) {
  // The employment may have changed since, and with it the valid options: a student has no salary.
  const source = getListData(t, employmentType, 'SOURCE_OF_FUNDS').find(({ key }) => key === chosen.sourceOfFunds)
  const { placeOfBirth = '', countryOfBirth = '', countriesWithTaxNumber } = crsDetailsDto
  // A missing list means that the question wasn't answered, not "no".
  const hasSome = (list?: unknown[]) => (list ? list.length > 0 : '')
  return [
    setCustomerBranchDetails({ sourceBranchId: chosen.sourceBranchId ?? '', sourceBranch: '' }),
    setSourceOfFunds(source?.key ?? ''),
    setPurposeOfAccountOpening(chosen.purposeOfAccountOpening ?? ''),
    setAllFatcaData(fatcaDetailsDto),
    setInwardRemittanceData({ remittanceCountryList: (remittanceCountryList ?? []).map(countryEntry) }),
    setTaxResidentData({
      placeOfBirth,
      countryOfBirth,
      taxPayerOtherThanUsAndUae: Boolean(countriesWithTaxNumber?.length),
      countriesWithTaxNumber: getTaxCountriesFromCodes(countriesWithTaxNumber ?? []),
    }),
    setIsExpectingFundsOutsideUae(hasSome(remittanceCountryList)),
    setIsTaxableOutSideUae(hasSome(countriesWithTaxNumber)),
  ]
}
