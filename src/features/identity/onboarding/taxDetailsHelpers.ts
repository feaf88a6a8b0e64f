/*
 * Prepares the tax step: which sources of funds are offered, which one is preselected, what an
 * unanswered form looks like, and how the answers become the request. The employment type steers
 * the first two, so the preselected source must be among those offered.
 */
import type { Translate } from '@/core/i18n/textKeys'
import { entriesOf } from '@/core/utils/records'
import { fatcaOf, type TaxResidency, US_QUESTIONS, type UsQuestion } from '@/features/applicant/tax/tax'
import { EmploymentTypes } from './onboardingEmploymentHelpers'

/**
 * The names pick the translations, while the values serve as keys in the list and go into the
 * request in upper case.
 */
export const SourceOfFunds = {
  salary: 'Salary',
  business: 'Business',
  rental: 'Rental',
  investment: 'Investment',
  overseas: 'Overseas',
  professionalBusiness: 'Professional Business',
  others: 'Others',
}

/** Employees can't choose business as their source of funds, and others can't choose a salary. */
export const getSourceOfFunds = (t: Translate, type: string) =>
  entriesOf(SourceOfFunds)
    .filter(([name]) => name !== (type === EmploymentTypes.SALARIED ? 'business' : 'salary'))
    .map(([name, key]) => ({ key, title: t(`codes.oza.efrOnboarding.taxDetails.sourceOfFundValues.${name}`) }))

/**
 * Each default has to survive the filter above: `Salary` is offered to employees only, and
 * `Business` to everyone else.
 */
const defaults: Record<string, string> = {
  [EmploymentTypes.SALARIED]: SourceOfFunds.salary,
  [EmploymentTypes.SELF_EMPLOYED]: SourceOfFunds.business,
  [EmploymentTypes.STUDENT]: SourceOfFunds.others,
  [EmploymentTypes.HOMEMAKER]: SourceOfFunds.others,
}
/**
 * A type without a default gives an empty string, so nothing is preselected.
 */
export const getDefaultSourceOfFunds = (type: string) => defaults[type] ?? ''

/**
 * The questions offered and the ones passed to `fatcaOf` come from this one list.
 */
export const usQuestions = US_QUESTIONS.filter((question) => question !== 'inCareOfOrHoldMail')

/** `us` is an empty list for "none of these", and `undefined` until it is answered. */
export type FatcaAndCrs = { us?: UsQuestion[]; countriesWithTaxNumber: TaxResidency[]; inwardRemittance: string[] }
export const noTaxAnswers: FatcaAndCrs = { us: undefined, countriesWithTaxNumber: [], inwardRemittance: [] }

type TaxForm = FatcaAndCrs & { sourceOfFunds: string; placeOfBirth: string; countryOfBirth: string }

/**
 * Without a place of birth the country stands in for it. The tax flag follows from the list: no
 * countries give `false`, one or more `true`. A `us` with one answer gives `noneOfTheAbove:
 * false`, an empty one `true`. `Professional Business` is sent as `PROFESSIONAL BUSINESS`.
 */
export const formatTaxDetailsRequest = ({
  us,
  countriesWithTaxNumber,
  inwardRemittance,
  sourceOfFunds,
  placeOfBirth,
  countryOfBirth,
}: TaxForm) => ({
  crsDetailsDto: {
    placeOfBirth: placeOfBirth || countryOfBirth,
    countryOfBirth,
    taxPayerOtherThanUsAndUae: countriesWithTaxNumber.length > 0,
    countriesWithTaxNumber: countriesWithTaxNumber.map(({ code, taxNumber, noTaxReason }) => ({
      taxCountry: code,
      taxNumber,
      noTaxReason,
    })),
  },
  fatcaDetailsDto: { ...fatcaOf(us, usQuestions), noneOfTheAbove: !us?.length },
  remittanceCountryList: inwardRemittance,
  sourceOfFunds: sourceOfFunds.toUpperCase(),
})
