import { daysUntil } from '@/core/utils/dates'
import type { CrsDeclaration } from '../declarations/state'
import {
  CUSTOMER_IDENTIFIER_MAPPING,
  EMPLOYMENT_STATUS,
  type EmploymentStatus,
  LEVEL2_VISA_PROFESSIONS,
  RESIDENT_TYPE,
  RISK_LEVEL,
  SEGMENT,
  STATUS_TRACKER_STEPS,
} from './constants'
import { checkForHighRiskCountries, checkIfHighRiskG3Country, GCC_COUNTRIES } from './riskCountries'
import type { SowDetails } from './wealth/state'

type KycAddress = { addressLine1?: string; addressLine2?: string; addressLine3?: string; country?: string }

/** The bank's record of one account holder. Countries are two-letter codes. */
export type BankProfile = {
  id: string
  name?: string
  riskLevel?: string
  customerIdentifier?: string
  customerSegment?: string
  nationality?: string
  gcc?: boolean
  employerName?: string
  company?: string
  designation?: string
  organizationAddress?: { organization?: string; department?: string; poBox?: string; city?: string }
  visaSponsorName?: string
  salary?: number
  annualIncome?: number
  uaeResident?: string
  declaredNR?: boolean
  efrStatus?: string
  nationalIdExpiry?: string
  passportExpiryDate?: string
  kycNextReviewDate?: string
  addressDetails?: KycAddress
  crsDetails?: Partial<CrsDeclaration>
  isSanctionsProvided?: boolean
  /** The status of the last update: a word, or a record that contains it. */
  statusTracker?: string | Record<string, unknown>
  jointProfiles?: BankProfile[]
}

/**
 * The fields read from an identity document. `nationality` is a country code and set once the customer has confirmed
 * it.
 */
export type KycReading = Partial<
  Record<
    | 'name_front'
    | 'identity_number'
    | 'expiry_date'
    | 'issue_date'
    | 'birth_date'
    | 'gender'
    | 'nationalityCode'
    | 'nationality'
    | 'sponsor'
    | 'profession'
    | 'place_of_issue',
    string
  >
>

/** The customer's answers during the update. */
export type KycAnswers = {
  newStatus?: EmploymentStatus
  newemployerName?: string
  newCompany?: string
  newCompanyCode?: string
  l2VisaProfession?: boolean
  addressProofRequired?: boolean
  newSalary?: number
  newAnnualIncome?: number
  /** About the customer's own business, or else about the sponsor's. */
  listOfHighRiskCompanies?: string[]
  sow?: SowDetails
  crsDetailsFinal?: CrsDeclaration
  eidDetails?: KycReading
  visaDetails?: KycReading
  passportDetails?: KycReading
  sponsorEid?: KycReading
  sponsorVisa?: KycReading
  sponsorEmploymentType?: EmploymentStatus
  addressFormDetails?: KycAddress
  addressProof?: boolean
  addressProofType?: string
  /** The answered steps, each with its subject at that time (`subjectOf`). */
  answered?: Record<string, string>
}

const { EMPLOYED, SELF_EMPLOYED, NOT_EMPLOYED, UNKNOWN } = EMPLOYMENT_STATUS

function currentStatusOf({ customerIdentifier: kind = '', employerName, company }: BankProfile): EmploymentStatus {
  if (!CUSTOMER_IDENTIFIER_MAPPING[kind]) return UNKNOWN
  if (['IND_OTH_MINR', 'IND_EMP_UEMP', 'IND_UMP_LVL3'].includes(kind)) return NOT_EMPLOYED
  if (kind === 'IND_OTH_HWFE') return employerName ? EMPLOYED : NOT_EMPLOYED
  if (kind.startsWith('IND_SAL')) return employerName ? EMPLOYED : UNKNOWN
  return company ? SELF_EMPLOYED : UNKNOWN
}

/** Returns the step of an update. Any other status means that there is no update. */
function stepOf(tracker: BankProfile['statusTracker']) {
  const words = typeof tracker === 'object' ? Object.values(tracker) : [tracker]
  return STATUS_TRACKER_STEPS.find((step) => words.includes(step))
}

const profileOf = (holder: BankProfile, primary: BankProfile) => ({
  ...holder,
  primaryProfile: holder === primary,
  jointAccount: Boolean(primary.jointProfiles),
  defaultRiskLevel: CUSTOMER_IDENTIFIER_MAPPING[holder.customerIdentifier ?? ''] ?? RISK_LEVEL.L1,
  currentStatus: currentStatusOf(holder),
  customerSegment: ['CUSTGOLD', 'CUSTPVT'].includes(holder.customerSegment ?? '') ? SEGMENT.WEALTH : SEGMENT.RETAIL,
  customerSegmentType: holder.customerSegment,
  nationalIdExpiryDays: daysUntil(holder.nationalIdExpiry),
  kycExpiredDays: daysUntil(holder.kycNextReviewDate),
  passportRequired: !(daysUntil(holder.passportExpiryDate) >= 15),
  isSanctionsProvided: primary.isSanctionsProvided ?? false,
  statusTracker: stepOf(holder.statusTracker),
})

export type Profile = ReturnType<typeof profileOf> & KycAnswers

/** The profiles of the customer and then of the joint holders. */
export const transformData = (primary: BankProfile): Profile[] =>
  [primary, ...(primary.jointProfiles ?? [])].map((holder) => profileOf(holder, primary))

export const statusOf = ({ newStatus, currentStatus }: Profile) => newStatus ?? currentStatus
export const isNonResident = ({ uaeResident, declaredNR }: Profile) =>
  Boolean(declaredNR) || uaeResident === RESIDENT_TYPE.NON_RESIDENT
export const isNonResidentOnRecord = ({ customerIdentifier, declaredNR }: Profile) =>
  Boolean(declaredNR || customerIdentifier?.endsWith('NRNR'))

/** The fields that only the newer Emirates ID has. For an older one they are read from the visa. */
export const residenceFields: (keyof KycReading)[] = ['sponsor', 'profession', 'place_of_issue', 'issue_date']
export const isNewEmiratesId = (card: KycReading = {}) => residenceFields.some((field) => card[field])
export const isGccCard = (card: KycReading = {}) => GCC_COUNTRIES.includes(card.nationality ?? '')

export const needsSponsor = (profile: Profile) =>
  !profile.gcc && !isNonResident(profile) && !profile.l2VisaProfession && statusOf(profile) === NOT_EMPLOYED

/** The risk level that results from the answers. Only bank staff can lower a high one. */
export function riskLevelOf(profile: Profile) {
  const isHigh =
    profile.defaultRiskLevel === RISK_LEVEL.L3 ||
    Boolean(profile.listOfHighRiskCompanies?.length) ||
    checkIfHighRiskG3Country(profile.crsDetailsFinal?.countryOfBirth) ||
    checkForHighRiskCountries(profile.sponsorEid?.nationality)
  if (isHigh) return RISK_LEVEL.L3
  return statusOf(profile) === EMPLOYED && !profile.l2VisaProfession ? RISK_LEVEL.L1 : RISK_LEVEL.L2
}

export const needsAddressProof = (profile: Profile) =>
  Boolean(profile.addressProofRequired) || isNonResident(profile) || riskLevelOf(profile) === RISK_LEVEL.L3

/** Compares the bank's record with the identity authority's data. */
export function employmentFacts(
  profile: Profile,
  { efrDesignation, efrVisaSponsor }: Record<'efrDesignation' | 'efrVisaSponsor', string>,
) {
  const isLevel2 = [efrDesignation, profile.designation ?? ''].some((job) =>
    LEVEL2_VISA_PROFESSIONS.includes(job.toLowerCase()),
  )
  return {
    // Based on the status on record, so that confirming twice gives the same result.
    l2VisaProfession: isLevel2 && profile.currentStatus !== SELF_EMPLOYED,
    isSelfEmployed: isLevel2 || profile.currentStatus === SELF_EMPLOYED,
    isSponsorMismatch:
      Boolean(efrVisaSponsor) && efrVisaSponsor.toLowerCase() !== profile.visaSponsorName?.toLowerCase(),
  }
}
