import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { bareTypes } from '@/core/state/requestState'
import { accLoanDep } from '@/features/products/holdings/state'
import { type CaseType, trackComplaint } from '../complaints/state'

export const LETTERS_SUBTYPE = {
  LIABILITY_LETTER_HOME: 'LIABILITY_LETTER_HOME',
  NO_LETTER_LIABIL: 'NO_LETTER_LIABIL',
  LIABILITY_LETTER_OTHER: 'LIABILITY_LETTER_OTHER',
  MORE: 'MORE',
} as const
export const SERVICE_REQUEST = { CREDIT_LIMIT_INCREASE: 'CREDIT_LIMIT_INCREASE' } as const

export type ServiceOption = {
  description: string
  caseTypeCode: string
  subCaseTypeCode: string
  crmSubCaseTypes?: ServiceOption[]
}

/** The values are text keys. */
export type Consent = Partial<Record<'title' | 'description' | 'infoTitle' | 'infoDescription', string>>
export type ServiceCard = { id: string; cardNo: string; plasticTypeDescription: string; creditLimit?: number }

export type ServiceEvaluation = {
  tnc?: { title?: string; consents?: Consent[] }
  /** Set if the customer has to choose one of these first. The service is then evaluated for it. */
  productSelection?: { cards?: ServiceCard[] }
  details?: { card?: ServiceCard; minLimit?: number; maxLimit?: number }
}

type ServiceCodes = Pick<ServiceOption, 'caseTypeCode' | 'subCaseTypeCode'> & { productId?: string }
type LetterRequest = { caseType: string; caseSubType: string; description: string }
export type LimitRequest = ServiceCodes & { creditLimitIncrease: number; iban: string }
type CaseReference = { crmCaseReference?: { caseRefNo?: string }; slaValue?: number | null }

export const requestServiceOptions = defineRead<void, CaseType[]>(
  'REQUEST_SERVICE_OPTIONS',
  () => get(Endpoints.REQUEST_SERVICE),
  {
    types: bareTypes('REQUEST_SERVICE_OPTIONS', 'CLEAR_SERVICE_OPTIONS'),
  },
)

export const requestServiceDetails = defineRead<ServiceCodes, ServiceEvaluation>(
  'REQUST_SERVICE_DETAILS',
  (service) => post(Endpoints.REQUEST_SERVICE_DETAILS, service),
  // A service may have neither terms nor products, so the response may be empty.
  { types: bareTypes('REQUST_SERVICE_DETAILS', 'CLEAR_SERVICE_DETAILS'), needsData: false },
)

/** Orders a letter, which is paid for immediately. */
export const requestAuthenticateService = defineOrder<LetterRequest, { status?: string; data?: CaseReference }>(
  'REQUEST_AUTHENTICATE_SERVICE',
  (letter) => post(Endpoints.REQUEST_SERVICE, letter),
  {
    types: bareTypes('REQUEST_AUTHENTICATE_SERVICE', 'CLEAR_AUTHENTICATE_SERVICE'),
    whole: true,
    needsStatus: true,
    refreshes: [trackComplaint, accLoanDep],
  },
)

export const submitServiceRequest = defineOrder<LimitRequest, CaseReference>(
  'REQUST_SUBMIT_SERVICE_REQUEST',
  (request) => post(Endpoints.SUBMIT_SERVICE_REQUEST, request),
  { types: bareTypes('REQUST_SUBMIT_SERVICE_REQUEST', 'CLEAR_SUBMIT_SERVICE_REQUEST'), refreshes: [trackComplaint] },
)
