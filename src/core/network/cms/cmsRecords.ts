import { isRecord } from '@/core/utils/records'

/** The section types of cards and rewards partners, by the id of their template in the content system. */
const featureTypes = {
  '{B4A8F0E8-DBFB-489B-B787-BD2904154D92}': 'benefits',
  '{09AC8A03-20DE-4871-912C-DC8426D530DA}': 'setOffaqs',
  '{B0522B35-891D-4BB7-8604-73EA52EB9CD8}': 'feesNcharges',
  '{17D70325-39E1-423A-B114-2631770DB4D5}': 'keyBenefits',
  '{0370046C-108C-46A8-80FB-6B0DA7F0CB8B}': 'highlights',
  '{B4888672-0E79-42AE-8F94-4B1BF1ECDF88}': 'welcomeOffers',
  '{774DDF81-1B8B-4728-8492-BA1FE78C7530}': 'eligibility',
  '{CE6A14FB-F301-4E69-95EF-70AE33A96D9A}': 'cashbackOffer',
  '{EB77198F-D277-4CC8-BB2B-93411ECF9B79}': 'benefits',
  '{C65DD385-8735-416C-8AAA-E00114CC1140}': 'terms',
  '{9FC78375-1AF4-4793-959D-F357CBB27B9B}': 'faq',
  '{1B177300-40C0-4837-930D-4BB481C6D213}': 'successImpKeys',
} as const

export type CardProductFeatureTypes = (typeof featureTypes)[keyof typeof featureTypes]
export type CmsChild = { name: string; id: string; featureType?: CardProductFeatureTypes }

type Template = Partial<Record<'Templateid' | 'templateId', keyof typeof featureTypes>>
type RawChild = { name: string; id: string; template?: Template | null }

function childOf({ name, id, template }: RawChild): CmsChild {
  const templateId = template?.Templateid ?? template?.templateId
  return { name, id, featureType: templateId && featureTypes[templateId] }
}

/** Converts an item of the content system to a plain record of its field values, without missing fields. */
export function refactorCmsData<Fields = Record<string, string>>(item: unknown) {
  const fields = Object.entries(isRecord(item) ? item : {}).flatMap(([name, field]) => {
    if (field === null || field === undefined) return []
    if (name === 'children' && Array.isArray(field)) return [[name, field.filter(Boolean).map(childOf)]]
    if (name === 'template' && isRecord(field)) return [[name, field.Templateid]]
    if (name === 'segment' && isRecord(field) && Array.isArray(field.value))
      return [[name, refactorCmsMultiList(field.value)]]
    // Properties of the item itself, such as its id, aren't wrapped in an object.
    return [[name, isRecord(field) && !Array.isArray(field) ? field.value : field]]
  })
  return Object.fromEntries(fields) as Partial<Fields> & { children?: CmsChild[] }
}

/** The id of an item's section of this type. Empty if it has none. */
export const getCMSidByFeature = (children: readonly CmsChild[] | undefined, featureType: CardProductFeatureTypes) =>
  children?.find((child) => child.featureType === featureType)?.id ?? ''

export const refactorCmsMultiList = (list: readonly { name: string }[] | undefined) =>
  (list ?? []).map(({ name }) => name)
