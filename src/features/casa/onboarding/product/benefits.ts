import type { TextKey, Translate } from '@/core/i18n/textKeys'
import { AccountTypes } from '../../shared/casaConstants'
import { type AccountChoice, labelOf } from './productSelectionHelpers'

/** The text section of an account's page. */
type Page = `codes.casa.onboarding.velmoraProducts.${string}`

/** The keys "benefit1", "benefit2" … */
export const numbered = <Key extends string>(key: Key, count: number) =>
  Array.from({ length: count }, (_, at) => `${key}${at + 1}` as const)

function section(texts: Page, name: 'offer' | 'highlight' | 'benefit', rows: number, hasFooter = true) {
  return {
    kind: name,
    heading: `${texts}.heading` as const,
    benefits: numbered(`${texts}.${name}`, rows).map((text) => ({
      text: text as TextKey,
      details: text.endsWith('offer1') ? (`${text}Details` as TextKey) : undefined,
    })),
    footer: hasFooter ? (`${texts}.footer` as const) : undefined,
  }
}
export type BenefitSection = ReturnType<typeof section>

const dataSet = (page: Page, allBenefits: BenefitSection[]) => ({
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

/** Shared by the Gold accounts. */
const goldSections = [
  section('codes.casa.onboarding.velmoraProducts.goldIslamicCurrent.allBenefits.offers', 'offer', 3, false),
  section('codes.casa.onboarding.velmoraProducts.goldIslamicCurrent.allBenefits.highlights', 'highlight', 3, false),
  section('codes.casa.onboarding.velmoraProducts.goldIslamicCurrent.allBenefits.benefits', 'benefit', 3, false),
]
const dataSets: Record<string, ProductBenefitData> = {
  conventionalCurrent: dataSet('codes.casa.onboarding.velmoraProducts.conventionalCurrent', [
    section('codes.casa.onboarding.velmoraProducts.conventionalCurrent.allBenefits.offers', 'offer', 1),
    section('codes.casa.onboarding.velmoraProducts.conventionalCurrent.allBenefits.highlights', 'highlight', 3),
    section('codes.casa.onboarding.velmoraProducts.conventionalCurrent.allBenefits.benefits', 'benefit', 4),
  ]),
  conventionalSavings: dataSet('codes.casa.onboarding.velmoraProducts.conventionalSavings', [
    section('codes.casa.onboarding.velmoraProducts.conventionalSavings.allBenefits.offers', 'offer', 1),
    section('codes.casa.onboarding.velmoraProducts.conventionalSavings.allBenefits.highlights', 'highlight', 3, false),
    section('codes.casa.onboarding.velmoraProducts.conventionalSavings.allBenefits.benefits', 'benefit', 4),
  ]),
  islamicCurrent: dataSet('codes.casa.onboarding.velmoraProducts.islamicCurrent', [
    section('codes.casa.onboarding.velmoraProducts.islamicCurrent.allBenefits.offers', 'offer', 1),
    section('codes.casa.onboarding.velmoraProducts.islamicCurrent.allBenefits.highlights', 'highlight', 4),
    section('codes.casa.onboarding.velmoraProducts.islamicCurrent.allBenefits.benefits', 'benefit', 4),
  ]),
  islamicSavings: dataSet('codes.casa.onboarding.velmoraProducts.islamicSavings', [
    section('codes.casa.onboarding.velmoraProducts.islamicSavings.allBenefits.offers', 'offer', 1),
    section('codes.casa.onboarding.velmoraProducts.islamicSavings.allBenefits.highlights', 'highlight', 3),
    section('codes.casa.onboarding.velmoraProducts.islamicSavings.allBenefits.benefits', 'benefit', 4),
  ]),
  conventionalGoldCurrent: dataSet('codes.casa.onboarding.velmoraProducts.goldConventionalCurrent', goldSections),
  conventionalGoldSavings: dataSet('codes.casa.onboarding.velmoraProducts.goldConventionalSavings', goldSections),
  islamicGoldCurrent: dataSet('codes.casa.onboarding.velmoraProducts.goldIslamicCurrent', goldSections),
  islamicGoldSavings: dataSet('codes.casa.onboarding.velmoraProducts.goldIslamicSavings', goldSections),
}

/** The text keys of an account's page. */
export const getProductBenefitData = (choice: AccountChoice) => dataSets[labelOf(choice)]

const conventionalRows = (count: number) =>
  numbered('benefit', count).flatMap((key) => (key === 'benefit2' ? ([key, 'benefit21'] as const) : key))

/** By product: the text section of its summary, and the rows. */
const shortLists: Record<
  string,
  [`codes.casa.onboarding.productSelection.${string}Benefits`, rows: `benefit${number}`[]]
> = {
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

/** The summary of an account. */
export function getBenefitList(t: Translate, choice: AccountChoice) {
  const label = labelOf(choice)
  const [section, rows] = shortLists[label]!
  const text = (key: 'heading' | 'subHeading' | 'subHeading2' | `benefit${number}`) => t(`${section}.${key}`)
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
