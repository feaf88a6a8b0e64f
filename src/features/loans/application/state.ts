import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { OTHER_COMPANY } from '../shared/loansConstants'
import type { SegmentType } from '../shared/loansEnums'
import { client, dataOf, type LoansBody, withData } from '../shared/requests'

export type UaeBank = { name: string; uaeftsCode: string }
export type Company = typeof OTHER_COMPANY
export type Profession = { code: string; description: string }

export const fetchBankNames = defineRead<void, UaeBank[]>(
  'GET_BANK_NAMES',
  () => get(Endpoints.GET_BANK_NAMES),
  withData,
)
export const fetchApprovedCompanies = defineRead<void, Company[]>(
  'GET_APPROVED_COMPANIES',
  () => get(Endpoints.GET_APPROVED_COMPANIES),
  withData,
)
export const fetchProfessions = defineRead<void, Profession[]>(
  'GET_PROFESSIONS',
  () => get(Endpoints.GET_PROFESSIONS),
  withData,
)

export type CustomerDetail = {
  /** True if the salary is paid into another bank. */
  ibanRequired?: boolean
  existingLoanCustomer?: boolean
  segment?: SegmentType
  email?: string
  employerName?: string
  kycRequired?: boolean
  /** True if the customer must be in the country. */
  locationRequired?: boolean
}

export const fetchCustomerDetail = defineRead<{ uuid?: string }, CustomerDetail>(
  'GET_CUSTOMET_DETAIL',
  ({ uuid }) => get(uuid ? fillPath(Endpoints.GET_CUSTOMER_DETAILS_UUID, { uuid }) : Endpoints.GET_CUSTOMER_DETAILS),
  withData,
)
export const fetchPopulateCustomer = defineRead<
  void,
  { resume?: boolean; uaeftsAppStatus?: string; expiresOn?: string }
>('GET_POPULATE_CUSTOMER', () => get(Endpoints.GET_POPULATE_CUSTOMER), {
  client,
  needsData: false,
  response: dataOf,
  // Not refetched, because this request restarts the application at the bank.
  lasts: true,
})
export const getCustomerLocation = defineRead<
  { coords: { latitude: number; longitude: number } },
  { insideUae?: boolean }
>(
  'GET_CUSTOMER_LOCATION',
  ({ coords }) => get(fillPath(Endpoints.GET_CUSTOMER_LOCATION, { lng: coords.longitude, ltd: coords.latitude })),
  withData,
)

/** An order that posts its payload unchanged. */
export const defineSubmission = <Payload extends object, Response = unknown>(name: string, url: string) =>
  defineOrder<Payload, Response>(name, (body) => post(url, body), { client })

type EmploymentDetail = Partial<Company> & {
  employmentType: string
  /** Defaults to the salary that the bank has on record. */
  salary?: number
  monthlyPensionAmount?: number
  profession?: Profession
  probation?: boolean
  employerChanged?: boolean
}

/** Adds the code to the response: the offer contains the promotion's terms, but not always its code. */
export const submitPromoCode = defineOrder<{ promoCode: string }, { promoCode: string }>(
  'SUBMIT_PROMO_CODE',
  (body) => post(Endpoints.POST_CUSTOMER_PROMO_CODE, body),
  { client, response: (body: object | undefined, { promoCode }) => ({ ...body, promoCode }) },
)
export const submitPersonalDetail = defineSubmission<{
  email: string
  maritalStatus: string
  dependants: number
  dndCheck: boolean
}>('SUBMIT_PERSONAL_DETAIL', Endpoints.CAPTURE_PERSONAL_DETAIL)
/** Stores the accepted payload, because the offer may not repeat it. */
export const submitEmploymentDetail = defineOrder<EmploymentDetail, EmploymentDetail>(
  'SUBMIT_EMPLOYMENT_DETAIL',
  (detail) => post(Endpoints.CAPTURE_CUSTOMER_EMPLOYMENT, detail),
  { client, response: (_, detail) => detail },
)
export const submitAccountDetail = defineSubmission<{ uaeftsCode?: string; iban: string }>(
  'SUBMIT_ACCOUNT_DETAIL',
  Endpoints.LOANS_CUSTOMER_INCOME,
)
export const submitCustomerReference = defineSubmission<{ name: string; mobileNumber: string; relationship: string }>(
  'CAPTURE_CUSTOMER_REFERENCE',
  Endpoints.CAPTURE_CUSTOMER_REFERENCE,
)
type Reference = { referenceName?: string }
/** If the response has no reference person, the customer has to name one. */
export const checkCustomerReference = defineRead<void, Reference>(
  'GET_CUSTOMER_REFERENCE_STATUS',
  () => get(Endpoints.GET_CUSTOMER_REFERENCE_STATUS),
  {
    client,
    needsData: false,
    response: (body: LoansBody<Reference | Reference[]>) => [dataOf(body) ?? []].flat()[0],
  },
)
