import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { bankWord } from '../shared/bankWord'
import { PRODUCT_INFO_OPTIONS, type ProductDataSection } from '../shared/productActions'
import type { PolicyDetails } from '../shared/types'

/** An insurance policy as its details show it: what it covers, and for how long. */
export function getPolicyDetailsData(policy: PolicyDetails, t: Translate): ProductDataSection[] {
  const { premiumCurrency: currency } = policy
  const text = (key: KeyIn<'products.insuranceDetails'>) => t(`products.insuranceDetails.${key}`)
  return [
    {
      title: text('policy'),
      data: [
        {
          key: PRODUCT_INFO_OPTIONS.POLICY_NUMBER,
          info: text('policyNumber'),
          detail: policy.policyNumber ?? '',
          copyable: true,
        },
        {
          key: PRODUCT_INFO_OPTIONS.PRODUCT_NAME,
          info: text('product'),
          detail: bankWord(t, policy.product, policy.product),
        },
        { key: PRODUCT_INFO_OPTIONS.INSURER, info: text('insurer'), detail: policy.insurer ?? '' },
      ],
    },
    {
      title: text('coverAndPremium'),
      data: [
        {
          key: PRODUCT_INFO_OPTIONS.COVER,
          info: text('cover'),
          detail: getCurrencyFormattedString(policy.insuranceCover, currency),
        },
        {
          key: PRODUCT_INFO_OPTIONS.PREMIUM,
          info: text('premium'),
          detail: getCurrencyFormattedString(policy.premium, currency),
        },
        {
          key: PRODUCT_INFO_OPTIONS.OPENING_DATE,
          info: text('effectiveDate'),
          detail: getFormattedDate(policy.policyEffectiveDate),
        },
        {
          key: PRODUCT_INFO_OPTIONS.MATURITY_DATE,
          info: text('expiryDate'),
          detail: getFormattedDate(policy.policyExpiryDate),
        },
      ],
    },
  ]
}
