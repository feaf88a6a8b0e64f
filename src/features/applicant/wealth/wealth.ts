import type { Translate } from '@/core/i18n/textKeys'
import { bankNow } from '@/core/utils/dates'
import '../texts'

export const WealthInfoType = {
  REAL_ESTATE: 'REAL_ESTATE',
  BUSINESS_VALUE: 'BUSINESS_VALUE',
  LIQUID_INVESTMENT: 'LIQUID_INVESTMENT',
  OTHERS: 'OTHERS',
} as const
export type WealthInfoType = keyof typeof WealthInfoType

export const SourceOfIncomeTypes = { EMPLOYMENT: '0', BUSINESS: '1', PROPERTY: '2', INVEST_INCOME: '3' } as const
export const PropertyType = {
  APARTMENT_CONDO_FLAT: '1',
  DETACHED_VILLA: '2',
  LAND: '3',
  COMMERCIAL_PROPERTY: '4',
} as const

export type Choice = { key: string; title: string }
export type Property = { type: string; typeTitle: string; value: number; location: string; locationCode: string }
export type NetWealth = {
  description: string
  sourceOfIncome: string
  sourceOfIncomeTitle: string
  value: number
  from: string
  to: string
  comments: string
}

export const getSourceOfIncomeTypes = (t: Translate): Choice[] => [
  { key: SourceOfIncomeTypes.EMPLOYMENT, title: t('codes.casa.onboarding.netWealth.sourceOfIncomeTypes.employment') },
  { key: SourceOfIncomeTypes.BUSINESS, title: t('codes.casa.onboarding.netWealth.sourceOfIncomeTypes.business') },
  { key: SourceOfIncomeTypes.PROPERTY, title: t('codes.casa.onboarding.netWealth.sourceOfIncomeTypes.property') },
  {
    key: SourceOfIncomeTypes.INVEST_INCOME,
    title: t('codes.casa.onboarding.netWealth.sourceOfIncomeTypes.investIncome'),
  },
]

export const getPropertyData = (t: Translate): Choice[] =>
  Object.values(PropertyType).map((key) => ({
    key,
    title: t(`codes.casa.onboarding.realEstatePropertyBreakup.typeOfProperty.type${key}`),
  }))

export const getOtherPropertyData = (t: Translate): Choice[] => [
  { key: '1', title: t('codes.casa.onboarding.sourceOfWealth.others.inheritance') },
  { key: '2', title: t('codes.casa.onboarding.sourceOfWealth.others.gift') },
  { key: '3', title: t('codes.casa.onboarding.sourceOfWealth.others.others') },
]

export const titleIn = (choices: Choice[], key = '') => choices.find((choice) => choice.key === key)?.title ?? ''
export const getSourceOfIncomeTitle = (t: Translate, key?: string) => titleIn(getSourceOfIncomeTypes(t), key)
export const getPropertyDataTitle = (t: Translate, key?: string) => titleIn(getPropertyData(t), key)

/**
 * The name of the next item. Continues from the last item's number, so that deleting an earlier one creates no
 * duplicate.
 */
export function getItemName(items: readonly { name?: string }[] = [], label = '') {
  const last = Number(/\d+/.exec(items.at(-1)?.name ?? '')?.[0] ?? 0)
  return `${label} ${last + 1}`
}

/** The error of one year of a period. Undefined while it isn't a number. */
export function periodError(t: Translate, year: string, { from, to }: Pick<NetWealth, 'from' | 'to'>) {
  const currentYear = bankNow().year()
  const number = Number.parseInt(year, 10)
  if (number < 1800 || number > currentYear)
    return t('codes.casa.onboarding.netWealth.validationErrors.fromPeriodBelow1800', { currentYear })
  const isReversed = Number.parseInt(from, 10) > Number.parseInt(to, 10)
  return isReversed ? t('codes.casa.onboarding.netWealth.validationErrors.toPeriodMustBeThanGreaterThanToYear') : ''
}
