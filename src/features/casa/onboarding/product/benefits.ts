import type { Translate } from '@/core/i18n/textKeys'
import { AccountTypes } from '../../shared/casaConstants'
import { type AccountChoice, labelOf } from './productSelectionHelpers'

/** The section of an account's page. */
type Page = `codes.casa.onboarding.velmoraProducts.${string}`

/** The keys "benefit1", "benefit2" … */
export const numbered = <Key extends string>(key: Key, count: number) =>
  Array.from({ length: count }, (_, at) => `${key}${at + 1}` as const)

function section(page: Page, name: 'offer' | 'highlight' | 'benefit', rows: number, hasFooter = true) {
  const at = `${page}.allBenefits.${name}s` as const
  return {
    kind: name,
    heading: `${at}.heading` as const,
    benefits: numbered(`${at}.${name}`, rows).map((text) => ({
      text,
      details: text.endsWith('offer1') ? (`${text}Details` as const) : undefined,
    })),
    footer: hasFooter ? (`${at}.footer` as const) : undefined,
  }
}
export type BenefitSection = ReturnType<typeof section>

const sections = (page: Page, highlights = 3, hasHighlightsFooter = true) => [
  section(page, 'offer', 1),
  section(page, 'highlight', highlights, hasHighlightsFooter),
  section(page, 'benefit', 4),
]
const goldSections = (['offer', 'highlight', 'benefit'] as const).map((name) =>
  section('codes.casa.onboarding.velmoraProducts.goldIslamicCurrent', name, 3, false),
)

const dataSet = (page: Page, allBenefits = sections(page)) => ({
  title: `${page}.title` as const,
  heading: `${page}.heading` as const,
  subHeading: `${page}.subHeading` as const,
  allBenefits,
  infoList: (['terms', 'faqs'] as const).map((name, linkType) => ({
    info: `${page}.infoList.${name}` as const,
    details: `${page}.infoList.${name}Details` as const,
    linkType,
  })),
  otherProduct: {
    productType: `${page}.otherProduct.productType` as const,
    knowBenefits: `${page}.otherProduct.knowBenefits` as const,
  },
  nextLabel: `${page}.nextLabel` as const,
})
type ProductBenefitData = ReturnType<typeof dataSet>

const savings = 'codes.casa.onboarding.velmoraProducts.conventionalSavings'
const islamicCurrent = 'codes.casa.onboarding.velmoraProducts.islamicCurrent'
const dataSets: Record<string, ProductBenefitData> = {
  conventionalCurrent: dataSet('codes.casa.onboarding.velmoraProducts.conventionalCurrent'),
  conventionalSavings: dataSet(savings, sections(savings, 3, false)),
  islamicCurrent: dataSet(islamicCurrent, sections(islamicCurrent, 4)),
  islamicSavings: dataSet('codes.casa.onboarding.velmoraProducts.islamicSavings'),
  conventionalGoldCurrent: dataSet('codes.casa.onboarding.velmoraProducts.goldConventionalCurrent', goldSections),
  conventionalGoldSavings: dataSet('codes.casa.onboarding.velmoraProducts.goldConventionalSavings', goldSections),
  islamicGoldCurrent: dataSet('codes.casa.onboarding.velmoraProducts.goldIslamicCurrent', goldSections),
  islamicGoldSavings: dataSet('codes.casa.onboarding.velmoraProducts.goldIslamicSavings', goldSections),
}

/** The page of an account, as the keys of its texts. */
export const getProductBenefitData = (choice: AccountChoice) => dataSets[labelOf(choice)]

const conventionalRows = (count: number) =>
  numbered('benefit', count).flatMap((key) => (key === 'benefit2' ? [key, 'benefit21'] : key))

/** By product: the section of its short list, and the rows of it. */
const shortLists: Record<string, [`codes.casa.onboarding.productSelection.${string}Benefits`, rows: string[]]> = {
  conventionalCurrent: ['codes.casa.onboarding.productSelection.conventionalCurrentBenefits', conventionalRows(6)],
  conventionalSavings: ['codes.casa.onboarding.productSelection.conventionalSavingsBenefits', conventionalRows(7)],
  islamicCurrent: ['codes.casa.onboarding.productSelection.islamicCurrentBenefits', numbered('benefit', 7)],
  islamicSavings: ['codes.casa.onboarding.productSelection.islamicSavingsBenefits', numbered('benefit', 8)],
  conventionalGoldCurrent: [
    'codes.casa.onboarding.productSelection.conventionalGoldCurrentBenefits',
    numbered('benefit', 9),
  ],
  conventionalGoldSavings: [
    'codes.casa.onboarding.productSelection.conventionalGoldSavingsBenefits',
    numbered('benefit', 8),
  ],
  islamicGoldCurrent: ['codes.casa.onboarding.productSelection.islamicGoldCurrentBenefits', numbered('benefit', 5)],
  islamicGoldSavings: ['codes.casa.onboarding.productSelection.islamicGoldSavingsBenefits', numbered('benefit', 5)],
}

/** An account at a glance. */
export function getBenefitList(t: Translate, choice: AccountChoice) {
  const label = labelOf(choice)
  const [section, rows] = shortLists[label]!
  const text = (key: string) => t(`${section}.${key}`)
  return {
    heading: text('heading'),
    subHeading: label === 'islamicSavings' ? `${text('subHeading')} ${text('subHeading2')}` : text('subHeading'),
    rows: rows.map(text),
    submitLabel:
      choice.accountType === AccountTypes.CURRENT_ACCOUNT
        ? t('codes.casa.onboarding.productSelection.selectCurrentbuttonLabel')
        : t('codes.casa.onboarding.productSelection.selectSavingsbuttonLabel'),
  }
}
