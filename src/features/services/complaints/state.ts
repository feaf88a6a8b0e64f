import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { bareTypes } from '@/core/state/requestState'

export const ComplaintType = {
  ACCOUNT: 'ACCOUNT',
  CARDS: 'CARDS',
  ATM: 'ATM',
  ACCOUNT_CHARGES: 'ACCOUNT_CHARGES',
  CREDIT_CARD_CHARGES: 'CREDIT_CARD_CHARGES',
} as const

type SubCase = { caseTypeCode?: string; subCaseTypeCode: string; description?: string }

/** A kind of case; its sub-types come as records, or as their codes alone. */
export type CaseType = {
  caseTypeCode: string
  description?: string
  crmSubCaseTypes?: SubCase[]
  subCaseTypeCodes?: string[]
}

/** A kind whose sub-types aren't known has one without a code. */
export const subCasesOf = ({ caseTypeCode, crmSubCaseTypes, subCaseTypeCodes = [''] }: CaseType) =>
  (crmSubCaseTypes ?? subCaseTypeCodes.map((subCaseTypeCode): SubCase => ({ subCaseTypeCode }))).map((one) => ({
    ...one,
    caseTypeCode: one.caseTypeCode || caseTypeCode,
  }))

export type ComplaintRequestData = {
  caseType: string
  caseSubType: string
  /** What it is about: an account's number, a card's encrypted number or an ATM's id. */
  compliantContext: string | null
  description: string
}

/** A complaint, or a request for a service. */
export type Case = Partial<Omit<ComplaintRequestData, 'compliantContext'>> & {
  referenceNo?: string
  status?: string
  createdOn?: string
  /** What the bank has answered. */
  resolution?: string
  canEscalate?: boolean
}

/** Whether a complaint can be escalated is the bank's to say; only one that was escalated has no second time. */
export const canBeEscalated = ({ canEscalate, status, referenceNo }: Case) =>
  canEscalate !== false && status !== 'ESCALATED' && Boolean(referenceNo)

/** What the customer has to choose before describing the complaint. */
export function subjectOf({ caseType, caseSubType }: Pick<ComplaintRequestData, 'caseType' | 'caseSubType'>) {
  if (caseType === ComplaintType.ACCOUNT || caseSubType === ComplaintType.ACCOUNT_CHARGES) return 'account'
  if (caseType === ComplaintType.CARDS || caseSubType === ComplaintType.CREDIT_CARD_CHARGES) return 'card'
  return caseType === ComplaintType.ATM ? 'atm' : undefined
}

export const contactCategories = defineRead<void, CaseType[]>(
  'REQUST_CONTACT_CATEGORIES',
  () => get(Endpoints.COMPLAINT_CATEGORY),
  {
    types: bareTypes('REQUST_CONTACT_CATEGORIES', 'CLEAR_CONTACT_FORM'),
  },
)

export const trackComplaint = defineRead<void, Case[]>('REQUEST_FETCH_COMPLAINTS', () => get(Endpoints.FETCH_REFRE), {
  types: bareTypes('REQUEST_FETCH_COMPLAINTS', 'CLEAR_FETCH_COMPLAINT'),
})

export const requestComplaint = defineOrder<ComplaintRequestData, { referenceNo?: string }>(
  'REQUEST_POST_COMPLAINT',
  (complaint) => post(Endpoints.SEND_COMPLAINT, complaint),
  { types: bareTypes('REQUEST_POST_COMPLAINT', 'CLEAR_COMPLIANT_REQUEST'), refreshes: [trackComplaint] },
)

export const escalateComplaint = defineOrder<{ referenceNo: string; reason: string }>(
  'REQUEST_ESCALATE_COMPLAINT',
  (escalation) => post(Endpoints.ESCALATION_COMPLAINT, escalation),
  { types: bareTypes('REQUEST_ESCALATE_COMPLAINT', 'CLEAR_ESCALATE_COMPLAINT'), refreshes: [trackComplaint] },
)
