import { availableOf, unlessActive } from '@/core/journey/sources'
import { useRead } from '@/core/state/useRead'
import { usePaymentSource } from '../common/components/PaymentStep'
import { insuranceEligibility, type LifeKey, type Premiums } from '../common/state'
import { buildTermProducts, type Covers } from './application'
import { termLifePremium } from './state'

export function usePolicyTermData(key: LifeKey) {
  const state = useRead(insuranceEligibility)
  const {
    defaultPolicyTerm = 10,
    minPolicyTerm = 1,
    maxPolicyTerm = 24,
  } = state.response?.products?.find((product) => product.key === key) ?? {}
  return { state, defaultPolicyTerm, minPolicyTerm, maxPolicyTerm }
}

/** With two products the bank adds a third entry, their sum. */
const getPremiumValues = (products: Premiums[] = []) => products[2] ?? products[0]

/** The premiums of these very covers; none while they are being priced. */
export function usePremiumValues(covers: Covers, isSound: boolean) {
  const products = buildTermProducts(covers).map((product) => ({ ...product, defaultPolicyTerm: 10, minPolicyTerm: 1 }))
  const pricing = useRead(termLifePremium, { products }, { skip: !isSound })
  return { pricing, premiums: getPremiumValues(pricing.response?.products) }
}

/** The most that a single account or card could pay. */
export function useGetLargestBalance() {
  const { state, sources } = usePaymentSource()
  const balances = (sources ?? [])
    .filter((source) => !unlessActive(source))
    .map((source) => Number(availableOf(source)) || 0)
  return { state, largestBalance: Math.max(0, ...balances) }
}
