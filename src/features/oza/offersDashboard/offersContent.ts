import { buildConfig } from '@/core/config/buildConfig'
import { CMSApi } from '@/core/network/cms/cmsApi'
import { THEMES } from '@/themes/segments'
import type { Offer } from './offers'

type Field = { value?: unknown }
type Benefit = { value?: { value?: string } | null }
type OfferFields = Record<string, Field | Benefit[]>
type Hit = { id: string; item: OfferFields }

const textFields = [
  'ozaOfferType',
  'offerTitle',
  'offerDescription',
  'logo',
  'thumbnail',
  'deepURL',
  'internalURL',
  'externalURL',
]

const offerFields = `${textFields.map((name) => `${name}: field(name: "${name}") { value }`).join(' ')}
  benefits: list(name: "benefits") { value: field(name: "value") { value } }`

/** Quotes a text for the query, so that its content can't change the query. */
const literal = (text: string) => JSON.stringify(text)

const equals = (name: string, value: string) => `{ name: "${name}", value: ${literal(value)} }`

export const getOffersByTypeTemplate = (type: string, language: string, theme: string, country: string) => `{
  search(
    rootItem: "/offers"
    fieldsEqual: [${equals('ozaOfferType', type)}, ${equals('theme', theme)}, ${equals('country', country)}]
    language: ${literal(language)}
  ) { results { items { id item { ${offerFields} } } } }
}`

export const getOffersByOfferIdTemplate = (id: string, language: string) =>
  `{ item(path: ${literal(id)}, language: ${literal(language)}) { id ${offerFields} } }`

/** Fetches the offers of a kind. An empty list counts as a failure. */
export async function getOffersByType(
  type: string,
  language: string,
  theme: string = THEMES.OZA,
  country = buildConfig.COUNTRY_CODE,
): Promise<Hit[]> {
  const hits = await CMSApi.get<Hit>(getOffersByTypeTemplate(type, language, theme, country))
  if (!hits.length) throw new Error()
  return hits
}

export async function getOffersByOfferId(id: string, language: string) {
  const item = await CMSApi.getById<OfferFields & { id: string }>(getOffersByOfferIdTemplate(id, language))
  if (!item) throw new Error()
  return item
}

/** Ids may be in braces. */
export const getCmsId = (id: string) => (id.startsWith('{') ? id.slice(1, -1) : id)

export const refactorBenefitsData = (benefits: Benefit[]) => benefits.map(({ value }) => value?.value ?? '')

/** Converts the fields of an item to plain values. */
export const refactorCmsOffersData = (fields: OfferFields): Offer =>
  Object.fromEntries(
    Object.entries(fields).map(([name, field]) => [
      name,
      Array.isArray(field) ? refactorBenefitsData(field) : field.value,
    ]),
  )

export const offerOf = (id: string, fields: OfferFields): Offer => ({
  ...refactorCmsOffersData(fields),
  id: getCmsId(id),
})
