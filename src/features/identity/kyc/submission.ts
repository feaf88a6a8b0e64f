import { EMPLOYMENT_STATUS, RESIDENT_TYPE, RISK_LEVEL_MAPPING } from './constants'
import { isGccCard, isNonResident, type KycReading, needsSponsor, type Profile, riskLevelOf, statusOf } from './profile'
import { G3_COUNTRIES, sanctionsRuleByHighRiskCountry } from './riskCountries'

const { EMPLOYED, SELF_EMPLOYED } = EMPLOYMENT_STATUS
/** The code for a company that isn't in the bank's list. */
const OTHER_COMPANY = '18'

const highRiskList = ({ listOfHighRiskCompanies: list }: Profile) => (list?.length ? JSON.stringify(list) : null)

/** The residence data from the visa, or from an Emirates ID that includes it. */
function visaFields(card: KycReading = {}, visa: KycReading = card) {
  return {
    visaNumber: visa === card ? null : visa.identity_number,
    visaExpiryDate: visa.expiry_date,
    visaIssueDate: visa.issue_date,
    visaIssuePlace: visa.place_of_issue,
    visaSponsor: visa.sponsor,
    visaProfession: visa.profession,
  }
}

export function buildSponsorDetailsPayload(profile: Profile) {
  if (!needsSponsor(profile)) return undefined
  const { sponsorEid: card = {}, sponsorVisa, sponsorEmploymentType } = profile
  const sponsor = {
    employmentType: sponsorEmploymentType,
    highRiskBusinesses: highRiskList(profile),
    nationality: card.nationality,
  }
  if (isGccCard(card)) return sponsor
  return {
    ...sponsor,
    ...visaFields(card, sponsorVisa),
    emiratesId: card.identity_number,
    emiratesIdExpiryDate: card.expiry_date,
    emiratesIdIssueDate: card.issue_date,
  }
}

function identityFields(profile: Profile) {
  const { passportDetails: passport = {}, eidDetails: card, visaDetails } = profile
  if (isNonResident(profile))
    return {
      passportId: passport.identity_number,
      passportIdExpiry: passport.expiry_date,
      passportIdIssueDate: passport.issue_date,
      passportIssueCountry: passport.nationality,
    }
  return (
    card && {
      emiratesId: card.identity_number,
      emiratesIdExpiry: card.expiry_date,
      ...visaFields(isGccCard(card) ? {} : card, visaDetails),
    }
  )
}

function companyNameOf(profile: Profile) {
  if (statusOf(profile) === EMPLOYED) return profile.newemployerName ?? profile.employerName
  return statusOf(profile) === SELF_EMPLOYED ? (profile.newCompany ?? profile.company) : undefined
}

/** Whether this is the employer or company on record. */
const isOnRecord = ({ employerName, company }: Profile, name?: string) =>
  Boolean(name) && [employerName, company].includes(name)

/** Whether the employment differs from the bank's record. */
export function hasOtherWork(profile: Profile) {
  const company = companyNameOf(profile)
  return Boolean(company && !isOnRecord(profile, company)) || statusOf(profile) !== profile.currentStatus
}

/** The rule uses other codes than the profile for two nationalities. */
const ruleCodes: Record<string, string> = { AE: 'UAE', US: 'USA' }

export const needsUndertaking = ({ isSanctionsProvided, crsDetailsFinal, nationality = '' }: Profile) =>
  !isSanctionsProvided &&
  sanctionsRuleByHighRiskCountry({
    birthCountry: crsDetailsFinal?.countryOfBirth,
    nationality: ruleCodes[nationality] ?? nationality,
    g3Countries: G3_COUNTRIES,
    restrictedCountries: G3_COUNTRIES,
  })

export function buildKycSubmitPayload(profile: Profile, isSanctionsProvided: boolean) {
  const isEmployed = statusOf(profile) === EMPLOYED
  return {
    riskLevel: RISK_LEVEL_MAPPING[riskLevelOf(profile)],
    salary: isEmployed ? (profile.newSalary ?? profile.salary) : '0',
    annualIncome: isEmployed ? '0' : (profile.newAnnualIncome ?? profile.annualIncome),
    employmentStatusCode: statusOf(profile),
    sourceOfWealth: profile.sow ?? null,
    highRiskBusiness: profile.listOfHighRiskCompanies ? profile.listOfHighRiskCompanies.length > 0 : null,
    listOfHighRiskCompanies: highRiskList(profile),
    uaeResident: isNonResident(profile) ? RESIDENT_TYPE.NON_RESIDENT : profile.uaeResident,
    hasAddressProof: Boolean(profile.addressProof),
    pendingRequiredDocs: profile.passportRequired && !profile.passportDetails,
    companyName: companyNameOf(profile),
    companyCode: (isEmployed && profile.newCompanyCode) || OTHER_COMPANY,
    ...identityFields(profile),
    addressForm: profile.addressFormDetails,
    crsForm: profile.crsDetailsFinal,
    sponsorDetails: buildSponsorDetailsPayload(profile),
    isSanctionsProvided,
    // Sent only if the customer has corrected it (the bank's own record has no `organization`), and not for a former
    // employer.
    organizationAddress:
      profile.organizationAddress?.organization && isOnRecord(profile, companyNameOf(profile))
        ? profile.organizationAddress
        : undefined,
  }
}
