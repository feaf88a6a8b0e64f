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

/** A type of case. The bank returns its sub-types either as records or as codes. */
export type CaseType = {
  caseTypeCode: string
  description?: string
  crmSubCaseTypes?: SubCase[]
  subCaseTypeCodes?: string[]
}

/** If the sub-types are unknown, there is a single one without a code. */
export const subCasesOf = ({ caseTypeCode, crmSubCaseTypes, subCaseTypeCodes = [''] }: CaseType) =>
  (crmSubCaseTypes ?? subCaseTypeCodes.map((subCaseTypeCode): SubCase => ({ subCaseTypeCode }))).map((one) => ({
    ...one,
    caseTypeCode: one.caseTypeCode || caseTypeCode,
  }))

export type ComplaintRequestData = {
  caseType: string
  caseSubType: string
  /** The subject: an account number, a card's encrypted number or the id of an ATM. */
  compliantContext: string | null
  description: string
}

/** A complaint or a service request. */
export type Case = Partial<Omit<ComplaintRequestData, 'compliantContext'>> & {
  referenceNo?: string
  status?: string
  createdOn?: string
  /** The bank's reply. */
  resolution?: string
  canEscalate?: boolean
}

/** The bank decides whether a complaint can be escalated. The app only rules out a second escalation. */
export const canBeEscalated = ({ canEscalate, status, referenceNo }: Case) =>
  canEscalate !== false && status !== 'ESCALATED' && Boolean(referenceNo)

/** What the customer has to select before describing the complaint. */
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
