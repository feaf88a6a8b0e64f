import { gql } from '@/core/network/cms/graphQLFacade'

/** The folder of the content system that holds the cards. */
export const CARDS_ROOT = '{265F52D8-0989-46F9-8311-D64A05B72646}'

const fields = (names: string) =>
  names
    .split(' ')
    .map((name) => `${name}: field(name: "${name}") { value }`)
    .join(' ')

const list = (name: string, names: string) => `${name}: list(name: "${name}") { ${fields(names)} }`

const cardBy = (field: string) =>
  gql(`query GetCardBy_${field}($rootItem: String!, $lang: String!, $name: String!, $${field}: String!) {
    search(rootItem: $rootItem, language: $lang, fieldsEqual: [{ name: $name, value: $${field} }]) {
      results { items { item {
        ${fields('variantId productCode title category productDescLabel minSalaryRequired')}
        options: list(name: "options") { name }
        children { name id template { Templateid } }
      } } }
    }
  }`)

const section = (operation: string, selection: string) =>
  gql(
    `query ${operation}($lang: String!, $id: String!) { item(path: $id, language: $lang) { children { ${selection} } } }`,
  )

export const FETCH_CARD_DETAILS = cardBy('variantId')
export const FETCH_CARD_DETAILS_BY_PRODUCT_CODE = cardBy('productCode')
export const FETCH_CARD_HIGHLIGHTS = section('GetCardHighlights', fields('title icon subTitle'))
export const FETCH_CARD_CASHBACK_OFFERS = section('GetCardCashbackOffers', fields('title icon subTitle subPoints'))
export const FETCH_CARD_FEES_N_CHARGES = section(
  'GetCardFees',
  fields('title icon subTitle type compactDescription link linkText'),
)
export const FETCH_CARD_SET_OF_FAQS = section(
  'GetCardFaqs',
  `${fields('title subTitle')} ${list('faqs', 'question answer')}`,
)
export const FETCH_CARD_BENEFITS = section(
  'GetCardBenefits',
  `${fields('title subTitle icon')} ${list('clause', 'type link markdownValue')}`,
)
export const FETCH_CARD_WELCOME_OFFERS = section(
  'GetCardWelcomeOffers',
  fields('title icon description subTitle mainImageUrl secondaryImageUrl terms'),
)
export const FETCH_CARD_KEY_BENEFITS = section('GetCardFeesNCharges', fields('type compactDescription'))
export const FETCH_CARD_ELIGIBILITY = section('GetCardEligibilty', fields('title icon'))
