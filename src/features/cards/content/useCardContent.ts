import type { KeyIn } from '@/core/i18n/textKeys'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  type CmsChild,
  type CardProductFeatureTypes,
  getCMSidByFeature,
  refactorCmsData,
  refactorCmsMultiList,
} from '@/core/network/cms/cmsRecords'
import { GqlQuery, useCmsQuery } from '@/core/network/cms/graphQLFacade'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { Faq } from '../shared/FaqPage'
import {
  CARDS_ROOT,
  FETCH_CARD_BENEFITS,
  FETCH_CARD_DETAILS,
  FETCH_CARD_DETAILS_BY_PRODUCT_CODE,
} from './cardCmsQueries'
import './texts'

export type CardCmsRecord = Partial<
  Record<'variantId' | 'productCode' | 'title' | 'category' | 'productDescLabel' | 'minSalaryRequired', string>
> & {
  /** The app only uses "DIGITAL_CARD" and "RODE_ID". */
  options?: string[]
  children?: CmsChild[]
}

type Entry<Field extends string = never> = { title: string } & Partial<Record<'icon' | 'subTitle' | Field, string>>
export type Highlight = Entry<'subPoints'>
export type Clause = Partial<Record<'type' | 'link' | 'markdownValue', string>>
export type Benefit = Entry & { clause?: Clause[] }
export type Fee = Entry<'type' | 'compactDescription' | 'link' | 'linkText'>
export type FaqSet = Entry & { faqs?: Faq[] }
export type WelcomeOffer = Entry<'description' | 'mainImageUrl' | 'secondaryImageUrl' | 'terms'>

const useLanguage = () => useAppSelector((state) => state.app.setup.lang)

/** A card's record in the content system, by its variant or its product code. */
export function useCardContent(name: 'variantId' | 'productCode', value: string | undefined) {
  const query = name === 'variantId' ? FETCH_CARD_DETAILS : FETCH_CARD_DETAILS_BY_PRODUCT_CODE
  const variables = { rootItem: CARDS_ROOT, lang: useLanguage(), name, [name]: value }
  const { data, loading, error, retry } = useCmsQuery<{ item?: unknown }[]>(query, { variables, skip: !value })
  const item = data?.[0]?.item
  const { options, ...record } = refactorCmsData<Omit<CardCmsRecord, 'options'> & { options: { name: string }[] }>(item)
  const response: CardCmsRecord | undefined = item ? { ...record, options: refactorCmsMultiList(options) } : undefined
  return { response, loading, error, retry }
}

/** Maps an entry, and the entries in its lists, to plain records. */
const flatten = (item: unknown): object =>
  Object.fromEntries(
    Object.entries(refactorCmsData<object>(item)).map(([name, value]) => [
      name,
      Array.isArray(value) ? value.map(flatten) : value,
    ]),
  )

/** The entries of a card's section. Empty if the card has no such section, or if it fails to load. */
export function useCardSection<Item>(
  query: typeof FETCH_CARD_BENEFITS,
  card: CardCmsRecord | undefined,
  featureType: CardProductFeatureTypes,
) {
  const id = getCMSidByFeature(card?.children, featureType)
  const { data, loading } = useCmsQuery<{ children?: unknown[] }>(
    query,
    { variables: { id, lang: useLanguage() }, skip: !id },
    GqlQuery.GetById,
  )
  return { entries: (data?.children ?? []).map(flatten) as Item[], loading }
}

/** Benefits of cards that are no longer sold or in the content system, as text keys with an icon. */
const LEGACY_CARDS: Record<
  string,
  [key: KeyIn<'productCreditCard.cardOnboarding.legacyBenefits'>, icon: string][] | undefined
> = {
  VMCLASSIC: [['purchaseProtection', 'shield']],
}

export function useCardBenefits(productCode = '') {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.legacyBenefits')
  const legacy = LEGACY_CARDS[productCode]
  const card = useCardContent('productCode', legacy ? undefined : productCode)
  const { entries, loading } = useCardSection<Benefit>(FETCH_CARD_BENEFITS, card.response, 'benefits')
  const cardBenefits: Benefit[] = legacy ? legacy.map(([key, icon]) => ({ icon, title: text(key) })) : entries
  return { cardBenefits, loading: card.loading || loading }
}
