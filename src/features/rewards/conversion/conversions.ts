import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import type { FullName, Partner } from '../shared/types'

export const RewardsJourneys = {
  ORVANA_GIFT_SKYWARDS: 'ORVANA_GIFT_SKYWARDS',
  CASHBACK_GIFT_SKYWARDS: 'CASHBACK_GIFT_SKYWARDS',
  ORVANA_GIFT_REDEEM: 'ORVANA_GIFT_REDEEM',
} as const
export type RewardsJourneys = (typeof RewardsJourneys)[keyof typeof RewardsJourneys]

/** Without `journeyType`, the points go to the customer's own membership. */
type Destination = { journeyType?: RewardsJourneys; beneDetails?: FullName }

export type SkywardsMember = Destination & { skywardNumber: string }
export type SkywardsConversion = SkywardsMember & { redeemAmount: number; convertedSkywardMiles: number }

export type MerchantMember = Destination & { merchantData: Partner; merchantNumber: string }
export type MerchantConversion = MerchantMember & { redeemAmount: number; convertedMerchantPoints: number }

export const isGift = ({ journeyType }: Destination) => journeyType !== undefined && journeyType in RewardsJourneys

export const withoutBlanks = (number: string) => number.replace(/\s/g, '')

// The bank knows the customer's own number, so only a gift sends one.

export function skywardsRequest(conversion: SkywardsConversion) {
  const own = { loyaltyType: 'ORVANA', pointsToRedeem: conversion.redeemAmount }
  return isGift(conversion)
    ? post(Endpoints.REWARD_POST_SKYWARD_GIFTING_REDEEM_ENDPOINT, {
        ...own,
        ...conversion.beneDetails,
        skywardsNumber: withoutBlanks(conversion.skywardNumber),
      })
    : post(Endpoints.REWARD_SKYWARDS_REDEEM_ENDPOINT, own)
}

export function merchantRequest(conversion: MerchantConversion) {
  const own = { conversionType: conversion.merchantData.conversionType, pointsToRedeem: conversion.redeemAmount }
  return isGift(conversion)
    ? post(Endpoints.REWARD_POST_MERCHANT_GIFTING_REDEEM_ENDPOINT, {
        ...own,
        ...conversion.beneDetails,
        merchantNumber: withoutBlanks(conversion.merchantNumber),
      })
    : post(Endpoints.REWARD_MERCHANT_OWN_REDEEM_ENDPOINT, own)
}

export const failureErrorCode = { cl1003: 'CL-1003', cl1010: 'CL-1010', cl1002: 'CL-1002' }
