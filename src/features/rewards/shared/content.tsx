import type { ReactNode } from 'react'
import { Loaded, Page } from '@/core/components'
import { buildConfig } from '@/core/config/buildConfig'
import { currentLanguage } from '@/core/i18n/texts'
import { type CmsChild, refactorCmsData } from '@/core/network/cms/cmsRecords'
import { gql, GqlQuery, type TypedDocumentNode, useCmsQuery } from '@/core/network/cms/graphQLFacade'
import type { Partner } from './types'

export const RewardFeatureTypes = {
  benefits: 'benefits',
  terms: 'terms',
  faq: 'faq',
  successImpKeys: 'successImpKeys',
} as const

export const rewardsTemplates = { voucher: buildConfig.REWARDS_VOUCHER_TEMPLATE }

type Query<Field extends string> = { document: TypedDocumentNode; fields: readonly Field[] }
type Item<Field extends string> = Record<Field | 'id' | 'template', string> & { children?: CmsChild[] }

/** Fields with other names in the content system. */
const storedAs: Record<string, string> = { question: 'rfaqQues', answer: 'rfaqAns' }

const selection = (fields: readonly string[]) =>
  fields.map((field) => `${field}: field(name: "${storedAs[field] ?? field}") { value }`).join(' ')

const byId = (name: string, selected: string) =>
  gql(`query ${name}($lang: String!, $id: String!) { item(path: $id, language: $lang) { id ${selected} } }`)

const itemQuery = <const Field extends string>(name: string, ...fields: Field[]): Query<Field> => ({
  document: byId(name, `${selection(fields)} children { id name template { templateId } }`),
  fields,
})

const childrenQuery = <const Field extends string>(name: string, ...fields: Field[]): Query<Field> => ({
  document: byId(name, `children { id ${selection(fields)} }`),
  fields,
})

export const searchQuery = <const Field extends string>(
  name: string,
  root: string,
  ...fields: Field[]
): Query<Field> => ({
  document: gql(`query Search${name}($lang: String!) {
    search(rootItem: "${root}", language: $lang) {
      results { items { item { id name template { Templateid } ${selection(fields)} } } }
    }
  }`),
  fields,
})

export const FETCH_REWARD_MERCHANT_LIST = searchQuery(
  'RewardsPartners',
  buildConfig.REWARDS_PARTNERS_ITEM,
  'title',
  'description',
  'image',
  'conversionType',
  'exchangeRate',
  'minimumRequired',
  'chooseJourneyPageTitle',
  'minimumNotAvailableError',
  'orvvMinOrvanaRequiredMessage',
  'orvPromotionalDashboardText',
  'orvvGiftCardbackgroundImageLink',
  'orvvGiftCardMainTextColor',
  'conversionMerchantCurrency',
)

const membership = ['linkInputPlaceholder', 'linkInputPrefix'] as const
const journeyTitles = ['ownTransferJourneyTitle', 'giftTransferJourneyTitle'] as const
const promotion = ['isPromoApplicable', 'promoTitle', 'promoDescription'] as const

export const FETCH_REWARDS_CHOOSE_JOURNEY = itemQuery(
  'GetRewardsChooseJourney',
  ...journeyTitles,
  ...promotion,
  'aboutPageHeaderImage',
)
export const FETCH_REWARDS_LINK_ACCOUNT = itemQuery('GetRewardsLinkAccount', ...membership, 'linkInvalidMember')
export const FETCH_REWARDS_GIFTEE_DATA = itemQuery('GetRewardsGifteeData', ...membership, 'gifteeInvalidMember')
export const FETCH_REWARDS_CONVERT_DETAIL = itemQuery(
  'GetRewardsConvertDetail',
  ...membership,
  ...promotion,
  'conversionMerchantLogo',
  'conversionMerchantBgColor',
  'conversionMerchantBoxBorderColor',
  'conversionMerchantCurrencyTextColor',
  'conversionMerchantValueColor',
  'conversionRoundOffMessage',
)
export const FETCH_REWARDS_MERCHANT_REVIEW = itemQuery(
  'GetRewardsMerchantReview',
  ...membership,
  ...journeyTitles,
  ...promotion,
  'promoReviewInfoText',
  'reviewMerchantIcon',
  'reviewOwnTransferingTo',
  'waitingLoaderTitle',
  'waitingLoaderDescription',
  'waitingLoaderAnimation',
  'merchantTermsCMSKey',
  'notEnoughPointsErrorDesc',
)
export const FETCH_REWARDS_MERCHANT_REDEEM_SUCCESS = itemQuery('GetRewardsMerchantSuccess', 'successDescription')
export const FETCH_REWARDS_ABOUT_MERCHANT = itemQuery(
  'GetRewardsAboutMerchant',
  'aboutPageTitle',
  'aboutPageHeaderImage',
  'aboutPageHeaderTitle',
  'aboutPageHeaderDesc',
  'aboutPageBenefitsTitle',
  'aboutPageHowConvertTitle',
  'aboutPageHowConvertDesc',
  'exchangeRate',
  'merchantCurrency',
)
export const FETCH_REWARDS_BENEFITS = childrenQuery('GetRewardsBenefits', 'title', 'description', 'icon')
export const FETCH_REWARDS_CHILDREN_TERMS = childrenQuery('GetRewardsChildrenTerms', 'title', 'termsCmsKey')

export const FETCH_REWARDS_CHOOSE_VOUCHER_CONTENT = itemQuery(
  'GetRewardsChooseVoucher',
  'voucherIntro',
  'voucherTermsCmsKey',
)
export const FETCH_REWARDS_ABOUT_VOUCHER_CONTENT = itemQuery(
  'GetRewardsAboutVoucher',
  'redeemPageTitle',
  'redeemPageImage',
  'howToBoxTitle',
  'howToBoxContent',
  'redeemPageFaqTitle',
)
export const FETCH_REWARDS_VOUCHER_REVIEW = itemQuery(
  'GetRewardsVoucherReview',
  'reviewInfoText',
  'voucherTermsCmsKey',
  'notEnoughPointsErrorDesc',
)
export const FETCH_REWARDS_VOUCHERS_FAQ_LIST = childrenQuery('GetRewardsVoucherFaqList', 'question', 'answer')
export const FETCH_REWARDS_VOUCHER_SUCCESS_CONTENT = itemQuery(
  'GetRewardsVoucherSuccess',
  'successDescription',
  'successImpKeysTitle',
)
export const FETCH_REWARDS_VOUCHERS_SUCCESS_IMP_KEYS_LIST = childrenQuery('GetRewardsVoucherImpKeys', 'title')

/** Missing fields become ''. */
const shaped = <Field extends string>({ fields }: Query<Field>, item: unknown) =>
  ({ ...Object.fromEntries(fields.map((field) => [field, ''])), ...refactorCmsData(item) }) as Item<Field>

function useContentQuery<Answer>({ document }: Query<string>, kind: GqlQuery, id?: string) {
  const { data, loading, error, retry } = useCmsQuery<Answer>(
    document,
    { variables: { id, lang: currentLanguage() }, skip: id === '' },
    kind,
  )
  return { response: data, loading, error, retry }
}

/** An item of the content system. The result can be passed to `Loaded`. */
export function useContent<Field extends string>(query: Query<Field>, id: string) {
  const result = useContentQuery<object>(query, GqlQuery.GetById, id)
  return { ...result, response: result.response && shaped(query, result.response) }
}

/** The children of an item. Empty while they are loading, and after a failure. */
export function useChildren<Field extends string>(query: Query<Field>, id: string) {
  const { response, loading } = useContentQuery<{ children?: object[] }>(query, GqlQuery.GetById, id)
  return { loading, items: (response?.children ?? []).map((child) => shaped(query, child)) }
}

export type SearchResult = { item?: object }

export const useSearch = (query: Query<string>) => useContentQuery<SearchResult[]>(query, GqlQuery.Search)

export function usePartners() {
  const search = useSearch(FETCH_REWARD_MERCHANT_LIST)
  return { ...search, response: search.response?.map(({ item }): Partner => shaped(FETCH_REWARD_MERCHANT_LIST, item)) }
}

type Props<Field extends string> = { query: Query<Field>; of: Partner; children: (content: Item<Field>) => ReactNode }

/** A page with a partner's texts. While they are loading, it is empty except for the partner's title. */
export function WithContent<Field extends string>({ query, of: partner, children }: Props<Field>) {
  const content = useContent(query, partner.id)
  if (content.response) return children(content.response)
  return (
    <Page title={partner.chooseJourneyPageTitle}>
      <Loaded state={content}>{() => null}</Loaded>
    </Page>
  )
}
