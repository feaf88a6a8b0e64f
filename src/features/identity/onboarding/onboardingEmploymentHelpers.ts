import { EfrAdjustEventNames } from '@/core/analytics/attribution'
import { EfrMoengageEvents } from '@/core/analytics/onboardingEvents'
import type { TextKey } from '@/core/i18n/textKeys'
import type { Outcome } from '@/core/state/defineRequest'
import type { ApiFailure } from '@/core/state/requestState'
import { RegEx } from '@/core/utils/validators'
import { EmploymentTypeValues } from '@/features/applicant/employment/employmentTypes'
import { EFRGeneralCodes, errorTexts } from '../shared/errorCodes'
import type { EmploymentData, JobCheck } from './state'

export const EmploymentTypes = EmploymentTypeValues
const { SALARIED, SELF_EMPLOYED, STUDENT, HOMEMAKER } = EmploymentTypes

export const HighRiskSelfEmployedIndustriesList = [
  'gambling',
  'military',
  'moneyExchange',
  'charityOrganizations',
  'luxury',
  'lawFirms',
  'accounting',
  'taxAdvisors',
  'trustProviders',
  'realEstate',
  'realAuctionHouses',
  'auditors',
  'privateBankingRelationship',
  'socialMediaInfluencersActorsAndCelebrities',
]

/** Sent as the salary of applicants without one. */
export const DEFAULT_SALARY = '100'
export const SALARY_LIMITS = { tadbeer: 500, least: 5000, most: 1_000_000 }

const INVALID_EID_DATA_VALUES = [
  '-!-',
  'UNKNOWN OCCUPATION',
  'NONE',
  'NO',
  'UNEMPLOYED',
  'NOT EMPLOYED',
  'NOTEMPLOYED',
  'UNSPECIFIED',
  'UNKNOWN',
  'NULL',
  'STUDENT',
  'HOUSEWIFE',
  'HOUSE WIFE',
  'SPONSOR OF INVESTORS,ENTERPRENEURS,SPECIALIZED',
  'SPONSOR OF INVESTORS,ENTREPRENEURS,SPECIALIZED',
]
export const HOUSE_WIFE_KEYWORDS = ['HOUSEWIFE', 'HOUSE WIFE', 'HOME MAKER', 'HOMEMAKER']

const containsArabicChars = (text: string) => new RegExp(RegEx.ARABIC_CHARS).test(text)

/** Whether the identity authority's employer or profession is meaningless, so that the applicant has to enter it. */
export const isInvalidEidData = (text: string) =>
  text.length < 5 || INVALID_EID_DATA_VALUES.includes(text.toUpperCase()) || containsArabicChars(text)

type Kind = {
  status: string
  fields: (keyof EmploymentData)[]
  heading: TextKey
  subTitle: TextKey
  loadEvent: string
  nextButtonEvent: string
  moengageEvent: string
}

const sponsored = {
  fields: ['approxBalToMaintain', 'sponsorName', 'sponsorNationality', 'sponsorEmploymentType'],
  heading: 'codes.oza.efrOnboarding.employmentInfo.fewMoreDetails',
  subTitle: 'codes.oza.efrOnboarding.employmentInfo.detailsUnemployedTitle',
  loadEvent: EfrAdjustEventNames.WSavings_balance_screen,
  nextButtonEvent: EfrAdjustEventNames.WSavings_balance_complete,
} satisfies Partial<Kind>

/** The questions for each kind of applicant, with the names for requests and analytics. */
export const employmentKinds: Record<string, Kind | undefined> = {
  [SALARIED]: {
    status: 'EMPLOYED',
    fields: ['companyName', 'designation', 'salary', 'workAddress', 'workEmirate', 'workArea', 'isSalaryTransferred'],
    heading: 'codes.oza.efrOnboarding.employmentInfo.workDetails',
    subTitle: 'codes.oza.efrOnboarding.employmentInfo.detailsTitle',
    loadEvent: EfrAdjustEventNames.Wwork_details_salaried,
    nextButtonEvent: EfrAdjustEventNames.Wwork_details_salaried_complete,
    moengageEvent: EfrMoengageEvents.Oza_EFROnboarding_Employment_Salaried,
  },
  [SELF_EMPLOYED]: {
    status: 'SELFEMPLOYED',
    fields: [
      'companyName',
      'annualIncome',
      'designation',
      'workAddress',
      'workEmirate',
      'workArea',
      'approxBalToMaintain',
    ],
    heading: 'codes.oza.efrOnboarding.employmentInfo.workDetails',
    subTitle: 'codes.oza.efrOnboarding.employmentInfo.detailsSelfEmployedTitle',
    loadEvent: EfrAdjustEventNames.Wwork_details_selfemployed,
    nextButtonEvent: EfrAdjustEventNames.Wwork_details_selfemployed_complete,
    moengageEvent: EfrMoengageEvents.Oza_EFROnboarding_Employment_SelfEmployed,
  },
  [HOMEMAKER]: {
    ...sponsored,
    status: 'HOME_MAKER',
    moengageEvent: EfrMoengageEvents.Oza_EFROnboarding_Employment_HouseWife,
  },
  [STUDENT]: { ...sponsored, status: 'STUDENT', moengageEvent: EfrMoengageEvents.Oza_EFROnboarding_Employment_Student },
}

const isUnemployedCustomer = (type: string) => type === HOMEMAKER || type === STUDENT

/** Whether a check has refused the job, as opposed to a technical failure or another refusal. */
export const refusesJob = ({ errorCode }: ApiFailure) =>
  Boolean(errorCode && !(errorCode in EFRGeneralCodes) && !(errorCode in errorTexts))

/** False only if the bank refuses the job. Undefined if the check fails for another reason. */
export function passesCheck(outcome: Outcome<JobCheck>) {
  if (outcome.ok) return outcome.response.isEligible !== false && outcome.response.isValid !== false
  return outcome.error && refusesJob(outcome.error) ? false : undefined
}

export const getEmploymentStatus = (type: string) => employmentKinds[type]?.status ?? ''

export function employmentRequestOf(work: EmploymentData) {
  const {
    companyName,
    designation,
    salary,
    employmentType,
    annualIncome,
    businessIndustriesList,
    sponsorName,
    sponsorNationality,
    workEmirate,
  } = work
  const fullAddress = isUnemployedCustomer(employmentType) ? '' : `${work.workAddress}  ${work.workArea}`
  return {
    employmentData: {
      companyName,
      designation,
      salary,
      salaryTransferred: employmentType === SALARIED && work.isSalaryTransferred,
      source: '',
      approxBalanceToMaintain: work.approxBalToMaintain,
      employmentType,
      annualIncome,
      purposeOfAccountOpening: '',
      businessIndustriesList,
      sponsorName,
      sponsorNationality,
      sponsorOccupation: getEmploymentStatus(work.sponsorEmploymentType),
    },
    employmentAddressData: { addressDetailsDtoList: [{ addressType: 'EMPLOYER', emirate: workEmirate, fullAddress }] },
    callAddressApi: Boolean(workEmirate || fullAddress),
  }
}
