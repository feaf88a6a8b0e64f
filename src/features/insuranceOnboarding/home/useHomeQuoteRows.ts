import type { ReviewRow } from '@/core/journey/summary'
import type { Translate } from '@/core/utils/errorTexts'
import { numberFormat } from '../common/formats'
import { useWords } from '../common/useWords'
import { coverData, OWNERSHIP_DATA, PROPERTY_DATA } from './covers'
import type { HomeCover, HomeQuote } from './state'
import './texts'

export const propertyTypeFormatter = (w: Translate, code: string) =>
  w(code === PROPERTY_DATA.TOWN_HOUSE ? 'propertyType.townhouse' : 'propertyType.apartment')

const { MYSELF, SPOUSE, CO_OWNED } = OWNERSHIP_DATA
const ownerTypeFormatter = (w: Translate, code: string) =>
  w(`ownerType.${{ [MYSELF]: 'self', [SPOUSE]: 'spouse', [CO_OWNED]: 'coOwned' }[code] ?? 'imTenant'}`)

/** What a quotation insures. */
export function useHomeQuoteRows(quote?: HomeQuote | null): ReviewRow[] {
  const w = useWords('quote.homeInsurance')
  if (!quote) return []
  const sums = {
    Structure: quote.buildingValue,
    HomeContent: quote.homeContentValue,
    PersonalBelonging: quote.personalBelongingsValue,
  }
  return [
    { label: w('propertyType.label'), value: propertyTypeFormatter(w, quote.propertyType) },
    { label: w('ownerType.label'), value: ownerTypeFormatter(w, quote.ownershipType) },
    ...Object.entries(sums).map(([cover, sum]) => ({
      label: w(coverData[cover as HomeCover].descriptionHead),
      value: sum ? numberFormat(sum) : undefined,
    })),
    { label: w('helpers.name'), value: quote.domesticHelpers || undefined },
  ]
}
