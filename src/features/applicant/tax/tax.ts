import type { Translate } from '@/core/i18n/textKeys'
import '../texts'

/** What may make somebody a US person, in the order in which it is asked. */
export const US_QUESTIONS = [
  'dualNationality',
  'usTaxpayer',
  'usGreenCard',
  'usResident',
  'bornUs',
  'usTelephoneNumber',
  'transferFundsInUSAccount',
  'poaSignWithUsAddress',
  'inCareOfOrHoldMail',
  'propertyInUs',
] as const
export type UsQuestion = (typeof US_QUESTIONS)[number]
export type Fatca = Partial<Record<UsQuestion, boolean>>

/** The record that the back ends take, from the questions that were ticked. */
export const fatcaOf = (ticked: readonly UsQuestion[] = [], asked: readonly UsQuestion[] = US_QUESTIONS): Fatca =>
  Object.fromEntries(asked.map((question) => [question, ticked.includes(question)]))

export const tickedIn = (fatca: Fatca = {}) => US_QUESTIONS.filter((question) => fatca[question])

/** A country where somebody pays tax, with the number there or the reason for having none. */
export type TaxResidency = { code: string; taxNumber: string; noTaxReason: string; details?: string }

/** The UAE needs no declaring, and the US has questions of its own. */
export const NOT_TAX_COUNTRIES = ['AE', 'US']

export const getHaveNoTINReason = (t: Translate) =>
  (['REAS_A', 'REAS_B', 'REAS_C'] as const).map((value) => ({ value, title: t(`applicant.tax.reasons.${value}`) }))

export const describeTaxNumber = (t: Translate, { taxNumber, noTaxReason }: Omit<TaxResidency, 'code'>) =>
  taxNumber
    ? `${t('codes.casa.onboarding.taxResident.taxIdLabel')}: ${taxNumber}`
    : getHaveNoTINReason(t).find(({ value }) => value === noTaxReason)?.title
