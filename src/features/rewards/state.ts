import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead, type Read } from '@/core/state/defineRequest'
import { isRecord } from '@/core/utils/records'
import { rewards as pointsWidget } from '@/features/products/holdings/relationship'
import { cards, orvan } from '@/features/products/holdings/state'
import {
  failureErrorCode,
  type MerchantConversion,
  merchantRequest,
  type SkywardsConversion,
  skywardsRequest,
} from './conversion/conversions'
import type {
  ConversionRate,
  Membership,
  MembershipCheck,
  RecentReceiver,
  Redemption,
  Statement,
  Voucher,
  VoucherRate,
} from './shared/types'

export const SKYWARDS_CONVERSION = 'ORV_SKYWARDS'
export const CASH_CONVERSION = 'ORV_CASH'

type OfConversion = { conversionType: string }

const posted = <Payload, Response>(name: string, endpoint: string) =>
  defineRead<Payload, Response>(name, (body) => post(endpoint, body), { needsData: true })

export const fetchOrvanaStatement = posted<{ fromDate: string; toDate: string }, Statement>(
  'FETCH_ORVANA_STATEMENT',
  Endpoints.REWARD_FETCH_ORVANA_STATEMENT,
)

type TermsWanted = OfConversion & {
  /** The merchant's terms from the content system, used for values that the bank doesn't return. */
  known?: Partial<ConversionRate>
}

/** A response without a rate or a minimum fails, because nothing can be calculated without them. */
const termsRead = (name: string) =>
  defineRead<TermsWanted, ConversionRate>(
    name,
    ({ conversionType }) => post(Endpoints.REWARD_POST_EXCHANGE_RATE_ENDPOINT, { conversionType }),
    {
      needsData: true,
      response: ({ data }: { data?: Partial<ConversionRate> }, { known }) => {
        const { exchangeRate, minimumValue, roundTo = 1, ...more } = { ...known, ...data }
        return data && exchangeRate && minimumValue !== undefined
          ? { ...more, exchangeRate, minimumValue, roundTo }
          : undefined
      },
    },
  )

/** The terms of the airline and of the merchants. */
export const rewardsExchangeRate = termsRead('POST_REWARD_EXCHANGE_RATE')
export const fetchOrvanaToCashRate = termsRead('FETCH_ORVANA_TO_CASH_RATE')
export const cashTerms: TermsWanted = { conversionType: CASH_CONVERSION, known: { currency: 'AED' } }

/** If no voucher is readable, the request fails. An empty list would be wrong. */
export const fetchVoucherRates = defineRead<OfConversion, VoucherRate[]>(
  'FETCH_VOUCHER_RATES',
  (body) => post(Endpoints.REWARD_POST_FETCH_VOUCHER_RATES_ENDPOINT, body),
  {
    needsData: true,
    response: ({ data }: { data?: Partial<VoucherRate>[] }) => {
      if (!Array.isArray(data)) return undefined
      const rates = data.filter((rate): rate is VoucherRate => rate.amount !== undefined && rate.points !== undefined)
      return rates.length || !data.length ? rates : undefined
    },
  },
)

/** The bank returns the stored membership number either directly or in a record. */
const numberRead = (name: string, endpoint: string) =>
  defineRead<OfConversion, string>(name, (body) => post(endpoint, body), {
    response: ({ data }: { data?: unknown }) => {
      const number = isRecord(data) ? data.membershipNumber : data
      return number ? String(number) : undefined
    },
  })

/** The reads for the members of a programme. The bank stores the customer's own number when it has been validated. */
export type MemberReads = {
  existing: Read<OfConversion, string>
  validate: Read<Membership, MembershipCheck>
  recent: Read<OfConversion, RecentReceiver[]>
  validateReceiver: Read<Membership, MembershipCheck>
}

export const skywardsReads: MemberReads = {
  existing: numberRead('FETCH_EXISTING_SKYWARD_NUMBER', Endpoints.REWARD_FETCH_EXISTING_SKYWARD_NUMBER_ENDPOINT),
  validate: posted('POST_VALIDATE_SKYWARD_NUMBER', Endpoints.REWARD_POST_VALIDATE_SKYWARD_NUMBER_ENDPOINT),
  recent: posted('FETCH_SKYWARDS_GIFT_RECIEVER', Endpoints.REWARD_FETCH_SKYWARD_GIFT_RECIEVER_ENDPOINT),
  validateReceiver: posted(
    'POST_VALIDATE_SKYWARD_GIFT_RECIEVER',
    Endpoints.REWARD_POST_VALIDATE_SKYWARD_GIFT_RECIEVER_ENDPOINT,
  ),
}

export const merchantReads: MemberReads = {
  existing: numberRead('FETCH_EXISTING_MERCHANT_NUMBER', Endpoints.REWARD_FETCH_EXISTING_MERCHANT_NUMBER_ENDPOINT),
  validate: posted('POST_VALIDATE_MERCHANT_NUMBER', Endpoints.REWARD_POST_VALIDATE_MERCHANT_NUMBER_ENDPOINT),
  recent: posted('FETCH_MERCHANT_GIFT_RECIEVER', Endpoints.REWARD_FETCH_MERCHANT_GIFT_RECIEVER_ENDPOINT),
  validateReceiver: posted(
    'POST_VALIDATE_MERCHANT_GIFTEE_ACCOUNT',
    Endpoints.REWARD_POST_VALIDATE_MERCHANT_GIFTEE_ACCOUNT_ENDPOINT,
  ),
}

const spendsPoints = { movesMoney: true, refreshes: [orvan, pointsWidget] }
const converts = { ...spendsPoints, codes: Object.values(failureErrorCode) }

export const skywardsRedemption = defineOrder<SkywardsConversion, Redemption>(
  'REDEEM_SKYWARDS',
  skywardsRequest,
  converts,
)
export const merchantRedemption = defineOrder<MerchantConversion, Redemption>(
  'REDEEM_MERCHANT',
  merchantRequest,
  converts,
)

export const voucherRedemption = defineOrder<OfConversion & { voucherId: string; pointsToRedeem: number }, Voucher>(
  'REDEEM_VOUCHER',
  (body) => post(Endpoints.REWARD_VOUCHER_OWN_REDEEM_ENDPOINT, body),
  {
    ...spendsPoints,
    codes: ['MW_TIMEOUT', 'NOT_ENOUGH_POINTS', 'VOUCHER_FINISHED', 'SYSTEM_ERROR_DEBITED'],
  },
)

export const postOrvanaToCashRedeem = defineOrder<
  OfConversion & { pointsToRedeem: number; cardNumber: string },
  Redemption
>('POST_ORVANA_TO_CASH_REDEEM', (body) => post(Endpoints.REWARD_POST_ORVANA_CASH_REDEEM_ENDPOINT, body), {
  needsData: true,
  refreshes: [...spendsPoints.refreshes, cards],
})

export const rewardsReducer = combineReducers({
  skywardsRedeem: combineReducers({
    fetchExistingSkywardNumber: skywardsReads.existing.reducer,
    validateExistingSkywardNumber: skywardsReads.validate.reducer,
    rewardsExchangeRate: rewardsExchangeRate.reducer,
    fetchSkywardsGiftReciever: skywardsReads.recent.reducer,
    validateGiftRecieverSkywardNumber: skywardsReads.validateReceiver.reducer,
  }),
  orvanaSummary: combineReducers({ fetchOrvanaStatement: fetchOrvanaStatement.reducer }),
  merchantRedeem: combineReducers({
    validateExistingMerchantNumber: merchantReads.validate.reducer,
    validateMerchantGifteeAccount: merchantReads.validateReceiver.reducer,
    fetchExistingMerchantNumber: merchantReads.existing.reducer,
    fetchMerchantGiftReciever: merchantReads.recent.reducer,
  }),
  payToCard: combineReducers({
    fetchOrvanaToCashRate: fetchOrvanaToCashRate.reducer,
    postOrvanaToCashRedeem: postOrvanaToCashRedeem.reducer,
  }),
  voucherRedeem: combineReducers({ fetchVoucherRates: fetchVoucherRates.reducer }),
})
