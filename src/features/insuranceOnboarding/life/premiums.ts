import { availableOf, unlessActive } from '@/core/journey/sources'
import { usePrice } from '@/core/journey/usePrice'
import { useRead } from '@/core/state/useRead'
import { canPay, usePaymentSource } from '../shared/components/PaymentStep'
import { insuranceEligibility, type LifeKey, type Premiums } from '../shared/state'
import { buildTermProducts, type Covers, getPremiumValues, lifeProducts } from './application'
import { termLifePremium } from './state'

export function usePolicyTermData(key: LifeKey) {
  const state = useRead(insuranceEligibility)
  const productOf = (name: LifeKey) => state.response?.products?.find((product) => product.key === name)
  const own = { defaultPolicyTerm: 10, minPolicyTerm: 1, maxPolicyTerm: 24, ...productOf(key) }
  // Without limits of its own, the other product doesn't restrict the term.
  const added = { ...own, ...productOf(lifeProducts[key].other) }
  return {
    state,
    defaultPolicyTerm: own.defaultPolicyTerm,
    alone: { minVal: own.minPolicyTerm, maxVal: own.maxPolicyTerm },
    /** With the other product added, which runs for the same term. */
    together: {
      minVal: Math.max(own.minPolicyTerm, added.minPolicyTerm),
      maxVal: Math.min(own.maxPolicyTerm, added.maxPolicyTerm),
    },
  }
}

/** The premiums for exactly these covers, or undefined while they are loading. */
export function usePremiumValues(covers: Covers, isSound = true) {
  const products = buildTermProducts(covers).map((product) => ({ ...product, defaultPolicyTerm: 10, minPolicyTerm: 1 }))
  const premiumsIn = (answer?: { products?: Premiums[] } | null) => getPremiumValues(answer?.products, products.length)
  const pricesIn = (answer: { products?: Premiums[] }) => {
    const { monthlyPremium, yearlyPremium } = premiumsIn(answer) ?? {}
    return [monthlyPremium, yearlyPremium]
  }
  const pricing = usePrice(termLifePremium, { products }, pricesIn, {
    skip: !isSound,
    isPrice: true,
    chargesCurrentPrice: true,
  })
  return { pricing, premiums: premiumsIn(pricing.response) }
}

/**
 * Whether a single account or card has enough for a premium. An unknown balance may be enough, and so may one in another
 * currency, unless it is zero.
 */
export function useCanAfford() {
  const { state, sources } = usePaymentSource()
  const funded = sources?.filter((source) => !unlessActive(source) && !(Number(availableOf(source)) <= 0))
  return { state, canAfford: (premium: number) => Boolean(funded?.some((source) => canPay(source, premium))) }
}
