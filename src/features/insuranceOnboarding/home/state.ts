import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { type Code, insurer, type IssuedPolicy, purchaseReads } from '../common/state'

export type HomeCover = 'Structure' | 'HomeContent' | 'PersonalBelonging'
export type HomeItem = { description: string; value: string }

/** What the customer has answered so far. */
export type HomeAnswers = {
  ownerShipId?: string
  mortgageBank?: string
  redidentId?: string
  propertyId?: string
  covers?: HomeCover[]
  /** Comes with the saved property. */
  quoteId?: string
  structBuildVal?: number
  tenantLiability?: boolean
  valOfHomeContent?: number
  homeContentsList?: HomeItem[]
  perBelongValue?: number
  personalBelongingsList?: HomeItem[]
}

export type HomePremium = {
  premiumId: string
  premium: number
  vat: number
  total: number
  totalBeforeDiscount?: number
}

export type HomeQuote = {
  quoteId: string
  quoteRefNo: string
  createdDate: string
  propertyType: string
  ownershipType: string
  buildingValue?: number
  homeContentValue?: number
  personalBelongingsValue?: number
  domesticHelpers?: number
  quotePremiums?: HomePremium[]
}

export type SavedProperty = { id?: string; ownershipType?: string; covers?: HomeCover[] }

export const setHomeAnswers = defineAction<HomeAnswers>('SET_HOME_INSURANCE_JOURNEY')
export const clearHomeAnswers = defineAction('CLEAR_HOME_INSURANCE_JOURNEY')

export const getMortgageBankName = defineRead<void, Code[]>(
  'HOME_GET_BANK_DETAILS',
  () => get(`${Endpoints.HOME_INSURANCE_GET_BANKNAME}?dropdownCategory=MORTGAGE_BANK`),
  { whole: true },
)

export const retriveQuoteId = defineRead<void, HomeQuote[]>(
  'GET_RETRIVE_QUOTE_ID',
  () => get(Endpoints.HOME_INSURANCE_GET_RETRIVE_QUOTE),
  insurer('GET_RETRIVE_QUOTE_ID'),
)

export const whereYouLeft = defineRead<void, SavedProperty>(
  'GET_RETRIVE_QUOTE_WHERE_LEFT',
  () => get(Endpoints.HOME_INSURANCE_RETRIVE_QUOTE_LEFT),
  insurer('GET_RETRIVE_QUOTE_WHERE_LEFT'),
)

export const getQuote = defineRead<string, HomeQuote>(
  'HOME_GET_QUOTE',
  (quoteId) => get(`${Endpoints.HOME_INSURANCE_GET_QUOTE}?quoteId=${encodeURIComponent(quoteId)}`),
  { whole: true },
)

export const savePropertyDetails = defineOrder<object, SavedProperty>(
  'SAVE_PROPERTY_DETAILS',
  (property) => post(Endpoints.HOME_INSURANCE_SAVE_PROPERTY_DETAILS, property),
  { ...insurer('SAVE_PROPERTY_DETAILS'), refreshes: [whereYouLeft] },
)

export const generateQuote = defineOrder<object>(
  'GENERATE_QUOTE',
  (values) => post(Endpoints.HOME_INSURANCE_GET_QUOTE, values),
  { ...insurer('GENERATE_QUOTE'), refreshes: [whereYouLeft] },
)

export const domesticHelpers = defineOrder<{ quoteId: string; count: number }>(
  'DOMESTIC_HELPERS',
  (helpers) => post(Endpoints.HOME_INSURANCE_UPDATE_DOMESTIC_HELPERS, helpers),
  { ...insurer('DOMESTIC_HELPERS'), refreshes: [getQuote] },
)

export const saveCustomerDetails = defineOrder<object>('HOME_SAVE_CUSTOMER_DETAILS', (details) =>
  post(Endpoints.HOME_INSURANCE_SAVE_CUSTOMER_DETAILS, details),
)

export const emailLead = defineOrder<{ id: string }>('ONCLICK_LEAD_EMAIL', ({ id }) =>
  get(`${Endpoints.HOME_INSURANCE_ONCLOSE_LEAD_EMAIL}/${encodeURIComponent(id)}/lead-email`),
)

export const issuePolicy = defineOrder<object, IssuedPolicy>(
  'ISSUE_POLICY',
  (payment) => post(Endpoints.HOME_INSURANCE_ISSUE_POLICY, payment),
  { needsData: true, refreshes: purchaseReads },
)
