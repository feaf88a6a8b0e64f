/*
 * Turns a quotation into labelled rows and a price. `useHomeQuote` reads the quotation through
 * `usePrice`, lays the response over the `insured` data that it was given, and passes the result
 * to `useHomeQuoteRows`. Until there is a response, the rows show what `insured` contains.
 */
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import type { ReviewRow } from '@/core/journey/summary'
import { usePrice } from '@/core/journey/usePrice'
import { numberFormat } from '../shared/formats'
import { coverData, OWNERSHIP_DATA, PROPERTY_DATA } from './covers'
import type { Quoted } from './routes'
import { getQuote, type HomeCover, type HomeQuote, type InsuredHome } from './state'

/**
 * Every code other than `TOWN_HOUSE` gets the apartment text, including an unknown one.
 */
export const propertyTypeFormatter = (w: TextsOf<'codes.insuranceOnboarding.quote.homeInsurance'>, code: string) =>
  w(code === PROPERTY_DATA.TOWN_HOUSE ? 'propertyType.townhouse' : 'propertyType.apartment')

const { MYSELF, SPOUSE, CO_OWNED } = OWNERSHIP_DATA
/**
 * A code that isn't among the three keys falls through to the tenant text.
 */
const ownerTypeFormatter = (w: TextsOf<'codes.insuranceOnboarding.quote.homeInsurance'>, code: string) =>
  w(`ownerType.${({ [MYSELF]: 'self', [SPOUSE]: 'spouse', [CO_OWNED]: 'coOwned' } as const)[code] ?? 'imTenant'}`)

/** What a quotation insures. */
export function useHomeQuoteRows(quote: InsuredHome = {}): ReviewRow[] {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance')
  const { propertyType, ownershipType } = quote
  // The order of these keys is the order of the rows.
  const sums = {
    Structure: quote.buildingValue,
    HomeContent: quote.homeContentValue,
    PersonalBelonging: quote.personalBelongingsValue,
  }
  // The number of rows is the same for every quotation; one that doesn't apply has an undefined
  // value. A sum, item count or helper count of 0 also becomes undefined, so no row shows a zero.
  return [
    { label: w('propertyType.label'), value: propertyType && propertyTypeFormatter(w, propertyType) },
    { label: w('ownerType.label'), value: ownershipType && ownerTypeFormatter(w, ownershipType) },
    ...Object.entries(sums).map(([cover, sum]) => ({
      label: w(coverData[cover as HomeCover].descriptionHead),
      value: sum ? numberFormat(sum) : undefined,
    })),
    { label: w('itemsHeading'), value: quote.propertyItemDetails?.length || undefined },
    { label: w('landlordProperty'), value: quote.addTenantLiability ? w('covered') : undefined },
    { label: w('helpers.name'), value: quote.domesticHelpers || undefined },
  ]
}

/** Leaves out the premium's id, because it may differ in every response. */
const pricesIn = ({ quotePremiums }: HomeQuote) => {
  // A missing or empty premium list gives three undefined values instead of an error.
  const { premium, vat, total } = quotePremiums?.[0] ?? {}
  return [premium, vat, total]
}

/** A quotation with its price. `price` is undefined if the response has no total. */
export function useHomeQuote({ quoteId, insured }: Quoted) {
  const state = usePrice(getQuote, quoteId, pricesIn, { isPrice: true })
  // The response is spread last, so its fields replace those of `insured`: with 1 helper in
  // `insured` and 2 in the response, the result is 2.
  const home: InsuredHome = { ...insured, ...state.response }
  const [premium] = state.response?.quotePremiums ?? []
  // A total of 0 counts as no total. Repeating `total` narrows its type, so users of `price` get a
  // number.
  const price = premium?.total ? { ...premium, total: premium.total } : undefined
  return { state, price, rows: useHomeQuoteRows(home), helpers: home.domesticHelpers ?? 0 }
}
