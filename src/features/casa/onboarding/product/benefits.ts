import type { Translate } from '@/core/i18n/textKeys'
import { AccountTypes } from '../../shared/casaConstants'
import { type AccountChoice, labelOf } from './productSelectionHelpers'

/** The keys "benefit1", "benefit2" … */
export const numbered = (key: string, count: number) => Array.from({ length: count }, (_, at) => `${key}${at + 1}`)

function section(set: string, name: 'offer' | 'highlight' | 'benefit', rows: number, hasFooter = true) {
  const at = `${set}.allBenefits.${name}s`
  return {
    kind: name,
    heading: `${at}.heading`,
    benefits: numbered(`${at}.${name}`, rows).map((text) => ({
      text,
      details: text.endsWith('offer1') ? `${text}Details` : undefined,
    })),
    footer: hasFooter ? `${at}.footer` : undefined,
  }
}
export type BenefitSection = ReturnType<typeof section>

const sections = (set: string, highlights = 3, hasHighlightsFooter = true) => [
  section(set, 'offer', 1),
  section(set, 'highlight', highlights, hasHighlightsFooter),
  section(set, 'benefit', 4),
]
const goldSections = (['offer', 'highlight', 'benefit'] as const).map((name) =>
  section('goldIslamicCurrent', name, 3, false),
)

const dataSet = (set: string, allBenefits: BenefitSection[]) => ({
  title: `${set}.title`,
  heading: `${set}.heading`,
  subHeading: `${set}.subHeading`,
  allBenefits,
  infoList: ['terms', 'faqs'].map((name, linkType) => ({
    info: `${set}.infoList.${name}`,
    details: `${set}.infoList.${name}Details`,
    linkType,
  })),
  otherProduct: { productType: `${set}.otherProduct.productType`, knowBenefits: `${set}.otherProduct.knowBenefits` },
  nextLabel: `${set}.nextLabel`,
})
type ProductBenefitData = ReturnType<typeof dataSet>

const dataSets: Record<string, ProductBenefitData> = {
  conventionalCurrent: dataSet('conventionalCurrent', sections('conventionalCurrent')),
  conventionalSavings: dataSet('conventionalSavings', sections('conventionalSavings', 3, false)),
  islamicCurrent: dataSet('islamicCurrent', sections('islamicCurrent', 4)),
  islamicSavings: dataSet('islamicSavings', sections('islamicSavings')),
  conventionalGoldCurrent: dataSet('goldConventionalCurrent', goldSections),
  conventionalGoldSavings: dataSet('goldConventionalSavings', goldSections),
  islamicGoldCurrent: dataSet('goldIslamicCurrent', goldSections),
  islamicGoldSavings: dataSet('goldIslamicSavings', goldSections),
}

/** The page of an account, as the ends of text keys. */
export const getProductBenefitData = (choice: AccountChoice) => dataSets[labelOf(choice)]

const conventionalRows = (count: number) =>
  numbered('benefit', count).flatMap((key) => (key === 'benefit2' ? [key, 'benefit21'] : key))

const shortLists: Record<string, string[]> = {
  conventionalCurrent: conventionalRows(6),
  conventionalSavings: conventionalRows(7),
  islamicCurrent: numbered('benefit', 7),
  islamicSavings: numbered('benefit', 8),
  conventionalGoldCurrent: numbered('benefit', 9),
  conventionalGoldSavings: numbered('benefit', 8),
  islamicGoldCurrent: numbered('benefit', 5),
  islamicGoldSavings: numbered('benefit', 5),
}

/** An account at a glance. */
export function getBenefitList(t: Translate, choice: AccountChoice) {
  const label = labelOf(choice)
  const text = (key: string) => t(`codes.casa.onboarding.productSelection.${label}Benefits.${key}`)
  return {
    heading: text('heading'),
    subHeading: label === 'islamicSavings' ? `${text('subHeading')} ${text('subHeading2')}` : text('subHeading'),
    rows: (shortLists[label] ?? []).map(text),
    submitLabel:
      choice.accountType === AccountTypes.CURRENT_ACCOUNT
        ? t('codes.casa.onboarding.productSelection.selectCurrentbuttonLabel')
        : t('codes.casa.onboarding.productSelection.selectSavingsbuttonLabel'),
  }
}
