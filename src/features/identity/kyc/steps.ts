import {
  ROUTE_HIGH_RISK_BUSINESS,
  ROUTE_KYC_ADDRESS_PAGE,
  ROUTE_KYC_CRS,
  ROUTE_KYC_EID_UPLOAD,
  ROUTE_KYC_EMPLOYMENT_SALARY,
  ROUTE_KYC_NO_EMPLOYMENT,
  ROUTE_KYC_NO_EMPLOYMENT_INCOME,
  ROUTE_KYC_PASSPORT_UPLOAD,
  ROUTE_KYC_SALARIED,
  ROUTE_KYC_SELF_EMPLOYED,
  ROUTE_KYC_SELF_EMPLOYED_INCOME,
  ROUTE_KYC_SPONSOR_EID_UPLOAD,
  ROUTE_KYC_SPONSOR_EMPLOYMENT,
  ROUTE_KYC_SPONSOR_UPLOAD,
  ROUTE_KYC_SUMMARY_PAGE,
  ROUTE_KYC_UNKNOWN_EMPLOYMENT,
  ROUTE_KYC_VISA_UPLOAD,
  ROUTE_RESIDENCY_STATUS,
  ROUTE_SOW_SOURCE_OF_WEALTH,
  ROUTE_SPONSOR_HIGH_RISK_BUSINESS,
} from '@/core/navigation/routeNames'
import type { FreeRoute, Target } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { EMPLOYMENT_STATUS, type EmploymentStatus, RISK_LEVEL, SEGMENT } from './constants'
import {
  isGccCard,
  isNewEmiratesId,
  isNonResident,
  isNonResidentOnRecord,
  type KycAnswers,
  type KycReading,
  needsAddressProof,
  needsSponsor,
  type Profile,
  statusOf,
} from './profile'

const { EMPLOYED, SELF_EMPLOYED, NOT_EMPLOYED, UNKNOWN } = EMPLOYMENT_STATUS

/** The screen of the step, which may depend on the customer's employment. */
type Opening = Target | { byStatus: (profile: Profile) => FreeRoute }

type Step = Opening & {
  progress: number
  /** Defaults to always. */
  when?: (profile: Profile) => boolean
  /** The answers that the step collects. They are valid only while the step is needed and its subject is unchanged. */
  answers?: (keyof KycAnswers)[]
  /** The subject of the step's questions. If it changes, the step has to be answered again. */
  about: (profile: Profile) => unknown[]
}

/** For steps about the account holder. */
const holder = () => []
const sponsor = ({ sponsorEid }: Profile) => [sponsorEid?.identity_number]
const work = ({ newemployerName, newCompany }: Profile) => [newemployerName, newCompany]

const choose =
  (routes: Record<EmploymentStatus, FreeRoute>, status: (profile: Profile) => EmploymentStatus) => (profile: Profile) =>
    routes[status(profile)]

const needsEmiratesId = (profile: Profile) =>
  !isNonResident(profile) && (!(profile.nationalIdExpiryDays > 0) || isNonResidentOnRecord(profile))
const needsVisa = (card?: KycReading) => !isGccCard(card) && !isNewEmiratesId(card)

/** All steps of the update, in order. */
export const steps = {
  employment: {
    progress: 0.1,
    byStatus: choose(
      {
        [EMPLOYED]: ROUTE_KYC_SALARIED,
        [SELF_EMPLOYED]: ROUTE_KYC_SELF_EMPLOYED,
        [NOT_EMPLOYED]: ROUTE_KYC_NO_EMPLOYMENT,
        [UNKNOWN]: ROUTE_KYC_UNKNOWN_EMPLOYMENT,
      },
      ({ currentStatus }) => currentStatus,
    ),
    about: holder,
  },
  income: {
    progress: 0.2,
    byStatus: choose(
      {
        [EMPLOYED]: ROUTE_KYC_EMPLOYMENT_SALARY,
        [SELF_EMPLOYED]: ROUTE_KYC_SELF_EMPLOYED_INCOME,
        [NOT_EMPLOYED]: ROUTE_KYC_NO_EMPLOYMENT_INCOME,
        [UNKNOWN]: ROUTE_KYC_UNKNOWN_EMPLOYMENT,
      },
      statusOf,
    ),
    answers: ['newSalary', 'newAnnualIncome'],
    about: work,
  },
  business: {
    progress: 0.3,
    route: ROUTE_HIGH_RISK_BUSINESS,
    when: (profile) => statusOf(profile) === SELF_EMPLOYED,
    answers: ['listOfHighRiskCompanies'],
    about: work,
  },
  wealth: {
    progress: 0.4,
    route: ROUTE_SOW_SOURCE_OF_WEALTH,
    when: (profile) =>
      profile.customerSegment === SEGMENT.WEALTH ||
      profile.defaultRiskLevel === RISK_LEVEL.L3 ||
      (statusOf(profile) === SELF_EMPLOYED && Boolean(profile.listOfHighRiskCompanies?.length)),
    answers: ['sow'],
    about: holder,
  },
  tax: { progress: 0.6, route: ROUTE_KYC_CRS, about: holder },
  residence: { progress: 0.8, route: ROUTE_RESIDENCY_STATUS, when: ({ declaredNR }) => !declaredNR, about: holder },
  EIDA: {
    progress: 0.8,
    ...linkTo(ROUTE_KYC_EID_UPLOAD, { kind: 'EIDA' }),
    when: needsEmiratesId,
    answers: ['eidDetails'],
    about: holder,
  },
  VISA: {
    progress: 0.8,
    ...linkTo(ROUTE_KYC_VISA_UPLOAD, { kind: 'VISA' }),
    when: (profile) => needsEmiratesId(profile) && needsVisa(profile.eidDetails),
    answers: ['visaDetails'],
    about: ({ eidDetails }) => [eidDetails?.identity_number],
  },
  PASSPORT: {
    progress: 0.8,
    ...linkTo(ROUTE_KYC_PASSPORT_UPLOAD, { kind: 'PASSPORT' }),
    when: isNonResident,
    answers: ['passportDetails'],
    about: holder,
  },
  SPONSOREID: {
    progress: 0.8,
    ...linkTo(ROUTE_KYC_SPONSOR_EID_UPLOAD, { kind: 'SPONSOREID' }),
    when: needsSponsor,
    answers: ['sponsorEid'],
    about: holder,
  },
  SPONSORVISA: {
    progress: 0.8,
    ...linkTo(ROUTE_KYC_SPONSOR_UPLOAD, { kind: 'SPONSORVISA' }),
    when: (profile) => needsSponsor(profile) && needsVisa(profile.sponsorEid),
    answers: ['sponsorVisa'],
    about: sponsor,
  },
  sponsorEmployment: {
    progress: 0.8,
    route: ROUTE_KYC_SPONSOR_EMPLOYMENT,
    when: needsSponsor,
    answers: ['sponsorEmploymentType'],
    about: sponsor,
  },
  sponsorBusiness: {
    progress: 0.8,
    route: ROUTE_SPONSOR_HIGH_RISK_BUSINESS,
    when: (profile) => needsSponsor(profile) && profile.sponsorEmploymentType === SELF_EMPLOYED,
    answers: ['listOfHighRiskCompanies'],
    about: sponsor,
  },
  address: {
    progress: 0.8,
    route: ROUTE_KYC_ADDRESS_PAGE,
    about: (profile) => [isNonResident(profile), needsAddressProof(withoutStaleAnswers(profile))],
  },
  summary: { progress: 0.9, route: ROUTE_KYC_SUMMARY_PAGE, about: holder },
} satisfies Record<string, Step>

export type StepName = keyof typeof steps
const table: Record<StepName, Step> = steps
const names = Object.keys(table) as StepName[]

export const stepsOf = (profile: Profile) => names.filter((name) => table[name].when?.(profile) ?? true)

export function targetOf(name: StepName, profile: Profile): Target {
  const step = table[name]
  return 'byStatus' in step ? { route: step.byStatus(profile) } : step
}

/** Identifies the subject of a step's answers, e.g. as the key for `useKept`. */
export const subjectOf = (name: StepName, profile: Profile) =>
  [profile.id, targetOf(name, profile).route, ...table[name].about(profile)].join()

export const isAnswered = (name: StepName, profile: Profile) => profile.answered?.[name] === subjectOf(name, profile)

/** Marks a step as answered, and other steps that collect the same answers as open. */
export function noteAnswered(done: StepName, profile: Profile): Profile {
  const collectsSame = (name: string) =>
    table[name as StepName].answers?.some((one) => table[done].answers?.includes(one))
  const others = Object.entries(profile.answered ?? {}).filter(([name]) => !collectsSame(name))
  return { ...profile, answered: { ...Object.fromEntries(others), [done]: subjectOf(done, profile) } }
}

/** The next step. Once the last one is answered, a correction opens only the steps that it affects, then the summary. */
export const stepAfter = (done: StepName, profile: Profile) =>
  stepsOf(profile).find(
    (name) => names.indexOf(name) > names.indexOf(done) && !(profile.answered?.address && isAnswered(name, profile)),
  ) ?? 'summary'

/** The first unanswered step. An unfinished correction may have left one. */
export const openStepOf = (profile: Profile) =>
  stepsOf(profile).find((name) => name !== 'summary' && !isAnswered(name, profile))

/** Removes answers of steps that are no longer needed, or about a previous company or sponsor. */
export function withoutStaleAnswers(profile: Profile): Profile {
  const valid = stepsOf(profile).flatMap((name) => {
    const { answers } = table[name]
    return answers && isAnswered(name, profile) ? answers : []
  })
  const stale = names.flatMap((name) => table[name].answers ?? []).filter((answer) => !valid.includes(answer))
  return { ...profile, ...Object.fromEntries(stale.map((answer) => [answer, undefined])) }
}
