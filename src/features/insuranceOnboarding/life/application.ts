/*
 * Describes the two life products and does the calculations for an application. `productKey` names
 * the product that the journey began with, and `isCover` adds the other one. `keysOf` turns these
 * into an ordered list, which `buildTermProducts` and then `getSubmitParams` follow when they
 * build the request. The functions keep no state and don't change their arguments.
 */
import {
  ROUTE_INSURANCE_ONBOARDING_CI_BENEFICIARY,
  ROUTE_INSURANCE_ONBOARDING_CI_KFS,
  ROUTE_INSURANCE_ONBOARDING_CI_POLICY,
  ROUTE_INSURANCE_ONBOARDING_CI_POLICY_SUMMARY,
  ROUTE_INSURANCE_ONBOARDING_CONFIRM_CI,
  ROUTE_INSURANCE_ONBOARDING_CONFIRM_TI,
  ROUTE_INSURANCE_ONBOARDING_TI_BENEFICIARY,
  ROUTE_INSURANCE_ONBOARDING_TI_KFS,
  ROUTE_INSURANCE_ONBOARDING_TI_POLICY,
  ROUTE_INSURANCE_ONBOARDING_TI_POLICY_SUMMARY,
  ROUTE_IO_CI_HEALTH_DECLARATION,
  ROUTE_IO_TI_HEALTH_DECLARATION,
} from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { sumAmounts } from '@/core/utils/amounts'
import type { LifeKey, PaymentSource, Premiums } from '../shared/state'
import type { PolicyBeneficiary, PolicyData } from './state'

/** All differences between term life and critical illness. */
export const lifeProducts = {
  TI: {
    name: 'term life insurance',
    needs: ActionKeys.INSURANCE_ONBOARDING_TI,
    cover: 'termLife',
    other: 'CI',
    title: 'term_life_heading',
    landing: 'codes.insuranceOnboarding.landingPage.termInsurance',
    folder: 'termInsurance',
    terms: 'termLife',
    range: { minVal: 100_000, maxVal: 1_000_000, stepValue: 50_000 },
    declarations: ['termLife.declaration1', 'termLife.declaration2'],
    routes: {
      kfs: ROUTE_INSURANCE_ONBOARDING_TI_KFS,
      policy: ROUTE_INSURANCE_ONBOARDING_TI_POLICY,
      beneficiary: ROUTE_INSURANCE_ONBOARDING_TI_BENEFICIARY,
      declaration: ROUTE_IO_TI_HEALTH_DECLARATION,
      summary: ROUTE_INSURANCE_ONBOARDING_TI_POLICY_SUMMARY,
      confirmation: ROUTE_INSURANCE_ONBOARDING_CONFIRM_TI,
    },
  },
  CI: {
    name: 'critical illness insurance',
    needs: ActionKeys.INSURANCE_ONBOARDING_CI,
    cover: 'criticalIllness',
    other: 'TI',
    title: 'critical_illness_heading',
    landing: 'codes.insuranceOnboarding.landingPage.criticalIllness',
    folder: 'criticalIllness',
    terms: 'critical-illness',
    range: { minVal: 50_000, maxVal: 500_000, stepValue: 25_000 },
    declarations: ['criticalIllness.declaration1'],
    routes: {
      kfs: ROUTE_INSURANCE_ONBOARDING_CI_KFS,
      policy: ROUTE_INSURANCE_ONBOARDING_CI_POLICY,
      beneficiary: ROUTE_INSURANCE_ONBOARDING_CI_BENEFICIARY,
      declaration: ROUTE_IO_CI_HEALTH_DECLARATION,
      summary: ROUTE_INSURANCE_ONBOARDING_CI_POLICY_SUMMARY,
      confirmation: ROUTE_INSURANCE_ONBOARDING_CONFIRM_CI,
    },
  },
} as const

export const beneficiaryRelations = ['father', 'mother', 'spouse', 'son', 'daughter'] as const

/**
 * Just the fields that are needed to list the products, so callers don't have to supply a complete
 * `PolicyData`.
 */
export type Covers = Pick<PolicyData, 'productKey' | 'termLife' | 'criticalIllness' | 'isCover' | 'term'>

/** The product of the journey, followed by the one that was added. */
export const keysOf = ({ productKey, isCover }: Covers): LifeKey[] =>
  isCover ? [productKey, lifeProducts[productKey].other] : [productKey]

/**
 * With `productKey` 'CI', `isCover` true, `criticalIllness` 100000, `termLife` 300000 and `term`
 * 20, the result is CI with 100000 followed by TI with 300000, both with a term of 20.
 */
export const buildTermProducts = (covers: Covers) =>
  keysOf(covers).map((key) => ({ key, lifeCover: covers[lifeProducts[key].cover], maxPolicyTerm: covers.term }))

/**
 * Both agreements are sent as true without a check, so call this only after the customer has
 * accepted them. An account number takes precedence over a card; without one, the card branch is
 * used. `parseInt` turns the age '35' into 35, but an empty age into NaN, so ages have to be
 * validated beforehand.
 */
export const getSubmitParams = (policyData: PolicyData, beneficiaries: PolicyBeneficiary[], source: PaymentSource) => ({
  isKFSReadAndAgreed: true,
  isSharePersonalDetailsAgreed: true,
  products: buildTermProducts(policyData).map((product) => ({
    ...product,
    premiumFrequency: policyData.isMonthly ? 'Monthly' : 'Yearly',
  })),
  beneficiaries: beneficiaries.map(({ name, relation, age, share }) => ({
    beneficiaryName: name,
    relation,
    age: Number.parseInt(age, 10),
    share,
  })),
  ...(source.accountNumber
    ? { account: { number: source.accountNumber, currency: source.currency } }
    : { card: { cardAccountNumber: source.encryptedCardNumber, currency: source.currency } }),
})

/** The total premiums of all products. If the bank returns their sum as a third entry, that is used. */
export function getPremiumValues([first, second, sum]: Premiums[] = [], count = 1): Premiums | undefined {
  // A third entry wins whatever `count` is. Without it, monthly premiums of 40 and 25 give 65 when
  // `count` is 2, but 40 when it is 1, since only the first product is then counted. An empty list
  // gives undefined.
  if (sum || !first || !second || count < 2) return sum ?? first
  return {
    monthlyPremium: sumAmounts([first.monthlyPremium, second.monthlyPremium]),
    yearlyPremium: sumAmounts([first.yearlyPremium, second.yearlyPremium]),
  }
}

/** The text key of the error in one share. If the total isn't 100, only the `edited` share shows that. */
export function shareProblem(shares: string[], at: number, edited = at) {
  // An index beyond the list is treated like an empty share.
  const share = shares[at] ?? ''
  if (!share) return 'validation.cannotBeEmpty'
  // Only whole numbers from 1 pass: '12.5', '-5' and '0' are all rejected here.
  if (!/^\d+$/.test(share) || Number(share) < 1) return 'validation.invalid_number'
  // The total is judged only once every share is filled in, so the customer isn't warned halfway.
  // For '60' and '30' with `edited` 1, the sum is 90: the second share gets the error and the
  // first gets none.
  const isTotalWrong =
    at === edited && shares.every(Boolean) && shares.reduce((sum, one) => sum + Number(one), 0) !== 100
  // A single share above 100 is reported even if another one was edited or some are still empty.
  return Number(share) > 100 || isTotalWrong ? 'validation.share_percentage' : undefined
}
