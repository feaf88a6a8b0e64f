/*
 * Keeps the state of loan applications between requests, both for customers and for newcomers
 * without a customer record. A customer's current application hangs on the customer, while a
 * newcomer's sits in a list per bank and is reached through the visit that proved a mobile number.
 * Request handlers get one of the two from applicationOf and change it in place, so a later
 * request sees what an earlier one stored.
 */
import type { Debt, OfferDecision } from '../../../src/features/loans/offer/types'
import type { ListedSlot } from '../../../src/features/loans/newToBank/slotDays'
import type { LoanProductType } from '../../../src/features/loans/shared/loansEnums'
import { type OpenRequest, refuse, remember } from '../../answering'
import type { Applicant, Bank } from '../../bank/Bank'
import type { Customer, Facts } from '../../bank/model'
import type { ShownDocument } from '../../bank/specimens'

/** Data about a customer from other institutions, and the bank's coming decision. */
type CreditFile = {
  journeyType?: string
  salaryElsewhere?: boolean
  locationRequired?: boolean
  decision?: OfferDecision
  debts?: Debt[]
  uaeftsAppStatus?: string
}
export const creditFileOf = remember((_customer: Customer): CreditFile => ({}))

/**
 * A journey type set on the credit file wins. The segment decides only without one, so 'OZA' gives
 * 'OZA' and 'CONV' gives 'PBST'.
 */
export const journeyTypeOf = (customer: Customer) =>
  creditFileOf(customer).journeyType ?? (customer.facts.segment.startsWith('OZA') ? 'OZA' : 'PBST')

/** The terms of a loan that has passed the bank's checks. */
export type Terms = {
  amount: number
  tenor: number
  instalment: number
  rate: number
  firstDue: number
  total: number
  /**
   * What issue credits to the account; at 0 it posts nothing.
   */
  net: number
  closes?: string
  documents: string[]
}

/** Data that only new customers have to provide. */
export type Newcomer = {
  uuid: string
  mobile: string
  /**
   * Created with the application and separate from the applicant of the visit; this is the one
   * that becomes the customer at the end.
   */
  applicant: Applicant
  shown?: ShownDocument
  sellerId?: string
  offerStatus: 'PENDING' | 'IN_PROGRESS' | 'REVISED' | 'COMPLETED'
  account?: { debitCardNeeded: boolean; appointment?: ListedSlot }
  files: Map<string, { fileName: string; fileSize: number }>
}

export type Application = {
  productType: LoanProductType
  person?: Pick<Facts, 'name' | 'born' | 'gender' | 'nationality' | 'emiratesId'>
  email?: string
  employment?: { employer: string; income: number; probation: boolean; employerChanged: boolean }
  reference?: string
  /** As selected and corrected by the applicant. */
  debts?: Debt[]
  promoCode?: string
  /**
   * Time on the bank's clock until which the application can be resumed; unset counts as 0, and so
   * as expired.
   */
  savedUntil?: number
  terms?: Terms
  customer?: Customer
  newcomer?: Newcomer
}

const newApplicationFor = (customer: Customer): Application => ({
  customer,
  person: customer.facts,
  productType: customer.facts.segment.startsWith('ISLAMIC') ? 'ISLAMIC' : 'CONVENTIONAL',
})
const ofCustomer = remember((customer: Customer) => ({ current: newApplicationFor(customer) }))

export function startAnew(customer: Customer) {
  // The whole object is replaced, so terms, debts, promo code and saved date go, and only the
  // reference is carried over.
  ofCustomer(customer).current = { ...newApplicationFor(customer), reference: ofCustomer(customer).current.reference }
}

export type NewApplication = Application & { newcomer: Newcomer }
export const newApplications = remember((_bank: Bank): NewApplication[] => [])
type Visit = {
  code?: { mobile: string; challengeToken: string }
  application?: NewApplication
  /** A saved application with the same Emirates ID and another mobile number. */
  earlier?: NewApplication
}
/** A token gives access to an application only after the one-time password. */
export const visitOf = remember((_applicant: Applicant): Visit => ({}))

export const newApplicationOf = ({ applicant }: Pick<OpenRequest, 'applicant'>) =>
  visitOf(applicant).application ?? refuse('NO_APPLICATION', 'The mobile number must be proved first.')

export const applicationOf = (request: Pick<OpenRequest, 'applicant' | 'customer'>): Application =>
  request.customer ? ofCustomer(request.customer).current : newApplicationOf(request)

export const personalLoanOf = (customer?: Customer) => customer?.loans.find(({ kind }) => kind === 'PERSONAL')
