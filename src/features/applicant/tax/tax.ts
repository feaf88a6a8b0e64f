import type { Translate } from '@/core/i18n/textKeys'
import '../texts'

/** The criteria for a US person, in the order of the questions. */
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

/** Converts the ticked questions to the record that the back ends expect. */
export const fatcaOf = (ticked: readonly UsQuestion[] = [], asked: readonly UsQuestion[] = US_QUESTIONS): Fatca =>
  Object.fromEntries(asked.map((question) => [question, ticked.includes(question)]))

export const tickedIn = (fatca: Fatca = {}) => US_QUESTIONS.filter((question) => fatca[question])

/** A country where a person pays tax, with the tax number or the reason for having none. */
export type TaxResidency = { code: string; taxNumber: string; noTaxReason: string; details?: string }

/** The UAE needs no declaration, and the US has its own questions. */
export const NOT_TAX_COUNTRIES = ['AE', 'US']

export const getHaveNoTINReason = (t: Translate) =>
  (['REAS_A', 'REAS_B', 'REAS_C'] as const).map((value) => ({ value, title: t(`applicant.tax.reasons.${value}`) }))

export const describeTaxNumber = (t: Translate, { taxNumber, noTaxReason }: Omit<TaxResidency, 'code'>) =>
  taxNumber
    ? `${t('codes.casa.onboarding.taxResident.taxIdLabel')}: ${taxNumber}`
    : getHaveNoTINReason(t).find(({ value }) => value === noTaxReason)?.title
