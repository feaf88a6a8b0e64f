import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { type IssuedPolicy, type LifeKey, type Premiums, purchaseReads } from '../shared/state'
import type { getSubmitParams } from './application'

export type PolicyData = {
  productKey: LifeKey
  product: string
  termLife: number
  criticalIllness: number
  term: number
  isMonthly: boolean
  isCover: boolean
  premium: number
}
export type PolicyBeneficiary = { name: string; relation: string; age: string; share: string }

export const termLifePremium = defineRead<{ products: object[] }, { products?: Premiums[] }>(
  'TI_PREMIUM',
  (request) => post(Endpoints.GET_INSURANCE_PREMIUM, request),
  {
    types: { failure: 'TI_PREMIUM_ERROR' },
    throttle: 500,
    // A response without a premium fails, so that the customer can retry: a cover can't be bought without its price.
    needsData: true,
    response: ({ data }: { data?: { products?: Partial<Premiums>[] } }) => {
      const { products = [] } = data ?? {}
      const priced = products.filter((one): one is Premiums => Boolean(one.monthlyPremium && one.yearlyPremium))
      return priced.length && priced.length === products.length ? { products: priced } : undefined
    },
  },
)

export const submitRequest = defineOrder<ReturnType<typeof getSubmitParams>, IssuedPolicy>(
  'SUBMIT',
  (application) => post(Endpoints.SUBMIT_INSURANCE, application),
  { types: { failure: 'SUBMIT_ERROR' }, refreshes: purchaseReads },
)

/** These notify the insurance team when a customer starts an application, and when they leave one. */
export const triggerInitialLeadLifeInsurance = defineOrder<{ key: LifeKey }>(
  'LIFE_INSURANCE_TRIGGER_INITIAL_LEAD',
  (lead) => post(Endpoints.INSURANCE_TRIGGER_INITIAL_LEAD_EMAIL, lead),
)
export const triggerLeadLifeInsurance = defineOrder<{ key: LifeKey }>('LIFE_INSURANCE_TRIGGER_LEAD', (lead) =>
  post(Endpoints.INSURANCE_TRIGGER_MAIL, lead),
)
