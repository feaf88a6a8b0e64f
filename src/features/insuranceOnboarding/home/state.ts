/*
 * Keeps the answers of the home insurance journey and defines its requests. Steps dispatch the
 * selection actions, the reducers in `homeSelections` store them in slices, and `useHomeStep`
 * merges the stored answers into one `HomeAnswers`, so all slices share one flat set of field
 * names. `clearAllData` is handed to each of those slices and also raises `homeCount`. The reads
 * come before the orders because `refreshes` refers to them while the module loads; an order
 * placed above a read that it refreshes would fail at import.
 */
import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import type { HomeQuoteRequest } from './covers'
import {
  asList,
  type Code,
  insurer,
  type IssuedPolicy,
  mergedSelection,
  type PaymentConsent,
  purchaseReads,
} from '../shared/state'

/**
 * These strings also serve as keys: `useHomeQuoteRows` looks up `coverData` by them through a
 * cast, so the compiler wouldn't report a name there that no longer matches this union.
 */
export type HomeCover = 'Structure' | 'HomeContent' | 'PersonalBelonging'
export type HomeItem = { description: string; value: string }

export type PropertyAddress = Record<'buildingName' | 'villaFlat' | 'noBedrooms' | 'makaniNumber' | 'emirate', string>

/** The answers so far. */
export type HomeAnswers = {
  ownerShipId?: string
  mortgaged?: string
  mortgageBank?: string
  redidentId?: string
  propertyId?: string
  covers?: HomeCover[]
  /** Returned by the bank when the property is saved. */
  quoteId?: string
  /** The number of domestic helpers that the customer has added to a quotation for this home. */
  domesticHelpers?: number
  structBuildVal?: number
  tenantLiability?: boolean
  valOfHomeContent?: number
  homeContentsList?: HomeItem[]
  perBelongValue?: number
  personalBelongingsList?: HomeItem[]
}

export type HomePremium = {
  premiumId: string
  premium?: number
  vat?: number
  total?: number
  totalBeforeDiscount?: number
}

/** What a quotation insures, with the field names of the saved quotations. Covers that weren't chosen have no value. */
export type InsuredHome = {
  propertyType?: string
  ownershipType?: string
  /**
   * Test these three sums for truthiness, as `useHomeQuoteRows` does. A comparison with undefined
   * alone would let the empty string through as if it were an amount.
   */
  buildingValue?: number | ''
  homeContentValue?: number | ''
  personalBelongingsValue?: number | ''
  addTenantLiability?: boolean
  /** The items that are listed individually. Their values are part of those above. */
  propertyItemDetails?: readonly unknown[]
  domesticHelpers?: number
}
export type HomeQuote = InsuredHome & {
  quoteId: string
  quoteRefNo?: string
  createdDate?: string
  /**
   * `useHomeQuote` takes the price from the first entry only, so the order of this list matters.
   */
  quotePremiums?: HomePremium[]
}

export type SavedProperty = { id?: string; ownershipType?: string; covers?: HomeCover[] }

/**
 * `Pick` keeps the question marks of `HomeAnswers`, so a payload can't contain a foreign field but
 * may leave out one of its own. For example, `selectHomeContents({ valOfHomeContent: 50000 })`
 * compiles without a `homeContentsList`.
 */
const selection = <Field extends keyof HomeAnswers>(type: string) => defineAction<Pick<HomeAnswers, Field>>(type)

export const setHomeInJourney = selection<'quoteId' | 'domesticHelpers'>('SET_HOME_INSURANCE_JOURNEY')
export const selectOwnerShipDetail = selection<'ownerShipId'>('SELECT_OWNERSHIP_DETAIL')
export const setMortgageDetails = selection<'mortgaged' | 'mortgageBank'>('SET_MORTGAGE_DETAILS')
export const selectResidencyDetail = selection<'redidentId'>('SELECT_RESIDENCY_DETAIL')
export const selectPropertyDetail = selection<'propertyId'>('SELECT_PROPERTY_DETAIL')
export const setPropertyAddress = defineAction<PropertyAddress>('SET_PROPERTY_ADDRESS')
export const selectCoverDetail = selection<'covers'>('SELECT_COVER_DETAIL')
export const selectStructureBuildDetail = selection<'structBuildVal' | 'tenantLiability'>(
  'SELECT_STRUCTURE_BUILD_DETAIL',
)
export const selectHomeContents = selection<'valOfHomeContent' | 'homeContentsList'>('SELECT_VALUE_OF_HOME_CONTENT')
export const selectPersonalBelongings = selection<'perBelongValue' | 'personalBelongingsList'>(
  'SELECT_VALUE_OF_PERSONAL_BELONG',
)

/**
 * Replacements of quotations, by their earlier id. When the number of domestic helpers changes, the insurer creates
 * another quotation and the earlier id becomes invalid.
 */
export type ChangedQuotes = Record<string, { quoteId: string; domesticHelpers: number } | undefined>
/**
 * If two helpers turn quotation A into B, the payload is `{ A: { quoteId: 'B', domesticHelpers: 2
 * } }`. An id without a replacement gives undefined, and the type makes every lookup allow for
 * that.
 */
export const selectDomesticHelper = defineAction<ChangedQuotes>('SELECT_DOMESTIC_HELPER')

/** Dispatched at the start of every new or resumed quotation. */
export const clearAllData = defineAction('HOME_CLEAR_ALL_DATA_REQUEST')

/**
 * A slice added here needs `clearAllData` as well. Without it, the answers for one home would
 * still be there when the next quotation starts, and `useHomeStep` would merge them into the new
 * answers.
 */
export const homeSelections = {
  homeInsuranceJourney: mergedSelection<HomeAnswers>(setHomeInJourney, clearAllData),
  ownershipDetails: mergedSelection<HomeAnswers>(selectOwnerShipDetail, clearAllData),
  propertyDetail: mergedSelection<HomeAnswers>(selectPropertyDetail, clearAllData),
  mortgageDetails: mergedSelection<HomeAnswers>(setMortgageDetails, clearAllData),
  residentDetail: mergedSelection<HomeAnswers>(selectResidencyDetail, clearAllData),
  propertyAddress: mergedSelection<PropertyAddress>(setPropertyAddress, clearAllData),
  homeCoverDetail: mergedSelection<HomeAnswers>(selectCoverDetail, clearAllData),
  strutureBuildVal: mergedSelection<HomeAnswers>(selectStructureBuildDetail, clearAllData),
  homeContents: mergedSelection<HomeAnswers>(selectHomeContents, clearAllData),
  personalBelongings: mergedSelection<HomeAnswers>(selectPersonalBelongings, clearAllData),
}
/** The number of quotations started. Each one is for another home, so input is stored under this number. */
export const homeCount = (count = 0, action: UnknownAction) => (clearAllData.match(action) ? count + 1 : count)
/**
 * Unlike the slices above, this one isn't given `clearAllData`. Its entries are keyed by quotation
 * id, so those of different quotations stay apart.
 */
export const domesticHelperData = mergedSelection<ChangedQuotes>(selectDomesticHelper)

export const getBankDetails = defineRead<void, Code[]>(
  'HOME_GET_BANK_DETAILS',
  () => get(`${Endpoints.HOME_INSURANCE_GET_BANKNAME}?dropdownCategory=MORTGAGE_BANK`),
  asList,
)

/**
 * The action type is written twice, once for the request and once for `insurer`. The two strings
 * are equal wherever `insurer` is used in this file, so change them together.
 */
export const getRetriveQuoteId = defineRead<void, HomeQuote[]>(
  'GET_RETRIVE_QUOTE_ID',
  () => get(Endpoints.HOME_INSURANCE_GET_RETRIVE_QUOTE),
  insurer('GET_RETRIVE_QUOTE_ID'),
)

export const whereYouLeft = defineRead<void, SavedProperty>(
  'GET_RETRIVE_QUOTE_WHERE_LEFT',
  () => get(Endpoints.HOME_INSURANCE_RETRIVE_QUOTE_LEFT),
  insurer('GET_RETRIVE_QUOTE_WHERE_LEFT'),
)

/**
 * The id is encoded because it becomes part of a query string: an id such as `a&b` is sent as
 * `a%26b` instead of starting a second parameter.
 */
export const getQuote = defineRead<string, HomeQuote>(
  'GET_QUOTE',
  (quoteId) => get(`${Endpoints.HOME_INSURANCE_GET_QUOTE}?quoteId=${encodeURIComponent(quoteId)}`),
  { whole: true },
)

/**
 * The fields in the second `Record` may be undefined but not left out, so a caller has to decide
 * about each one, for example about `mortgageBank` when there is no mortgage.
 */
type PropertyDetails = PropertyAddress &
  Record<'ownershipType' | 'residency' | 'propertyType' | 'mortgageBank', string | undefined> & {
    covers: HomeCover[]
    coverOption: string
  }
/**
 * `insurer(...)` is spread first, so the `refreshes` written here wins over any option of the same
 * name. Saving changes what `whereYouLeft` reports, which is why that read is listed.
 */
export const savePropertyDetails = defineOrder<PropertyDetails, SavedProperty>(
  'SAVE_PROPERTY_DETAILS',
  (property) => post(Endpoints.HOME_INSURANCE_SAVE_PROPERTY_DETAILS, property),
  { ...insurer('SAVE_PROPERTY_DETAILS'), refreshes: [whereYouLeft] },
)

/**
 * Posts to the same endpoint that `getQuote` reads from; only the HTTP method differs. No response
 * type is declared, and `useGenerateHomeQuote` opens the quotation with the id that it already
 * had.
 */
export const generateQuote = defineOrder<HomeQuoteRequest>(
  'GENERATE_QUOTE',
  (values) => post(Endpoints.HOME_INSURANCE_GET_QUOTE, values),
  { ...insurer('GENERATE_QUOTE'), refreshes: [whereYouLeft] },
)

/**
 * The response may bring another `quoteId`, which is the case that `ChangedQuotes` records. The
 * single quotation, the list and the saved progress can all be outdated afterwards, so all three
 * reads are refreshed.
 */
export const updateDomesticHelpers = defineOrder<{ quoteId: string; count: number }, { quoteId?: string }>(
  'DOMESTIC_HELPERS',
  (helpers) => post(Endpoints.HOME_INSURANCE_UPDATE_DOMESTIC_HELPERS, helpers),
  { ...insurer('DOMESTIC_HELPERS'), refreshes: [getQuote, getRetriveQuoteId, whereYouLeft] },
)

type HolderDetails = Record<'quoteId' | 'fullName' | 'mobile' | 'email' | 'eid', string> &
  Record<'eidExpiry' | 'dob' | 'gender' | 'nationality', string | undefined>
export const saveCustomerDetails = defineOrder<HolderDetails>('SAVE_CUSTOMER_DETAILS', (details) =>
  post(Endpoints.HOME_INSURANCE_SAVE_CUSTOMER_DETAILS, details),
)

/**
 * Here the id is a path segment, so a slash in it has to be encoded or it would change the path.
 * `useHomeQuoteFrame` passes this order to the exit handler, which is then called with the
 * quotation's id.
 */
export const onCloseLeadEmail = defineOrder<{ id: string }>('ONCLICK_LEAD_EMAIL', ({ id }) =>
  get(`${Endpoints.HOME_INSURANCE_ONCLOSE_LEAD_EMAIL}/${encodeURIComponent(id)}/lead-email`),
)

/**
 * The account, branch and premium id have to be named even when they are undefined; `quoteId` must
 * be a string.
 */
type HomePayment = PaymentConsent &
  Record<'fromAccount' | 'fromAccountBranch' | 'premiumId', string | undefined> & { quoteId: string }
export const issuePolicy = defineOrder<HomePayment, IssuedPolicy>(
  'ISSUE_POLICY',
  (payment) => post(Endpoints.HOME_INSURANCE_ISSUE_POLICY, payment),
  { needsData: true, refreshes: purchaseReads },
)
