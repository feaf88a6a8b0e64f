import type { Amount } from '@/core/utils/amounts'

/** A redemption partner in the content system: a merchant, or the issuer of a voucher. All values are strings. */
export type Partner = Record<
  | 'id'
  | 'template'
  | 'title'
  | 'description'
  | 'image'
  | 'conversionType'
  | 'exchangeRate'
  | 'minimumRequired'
  | 'chooseJourneyPageTitle'
  | 'minimumNotAvailableError'
  | 'orvvMinOrvanaRequiredMessage'
  | 'orvPromotionalDashboardText'
  | 'orvvGiftCardbackgroundImageLink'
  | 'orvvGiftCardMainTextColor'
  | 'conversionMerchantCurrency',
  string
>

/** The bank's terms for one way of spending points. */
export type ConversionRate = {
  minimumValue: number
  /** The maximum for one redemption. The customer's balance is a separate limit. */
  maximumValue?: number
  /** Points can only be spent in multiples of this. */
  roundTo: number
  /** The number of points for one mile, one merchant's point or one dirham. */
  exchangeRate: number
  /** The bonus of a promotion. */
  bonusPercent?: number
  currency?: string
}

/** `transactionComplete` is false if the bank has accepted the order but not carried it out yet. */
export type Redemption = { referenceNo?: string; transactionComplete?: boolean }

export type FullName = { firstName: string; lastName: string }
export type RecentReceiver = FullName & { skywardsNumber?: string; merchantNumber?: string }
export type Membership = Partial<FullName> & { conversionType: string; membershipNumber: string }
/** Only `valid: false` means "no". */
export type MembershipCheck = { valid?: boolean; errorCode?: string; errorId?: string }

export type VoucherRate = { voucherId: string; amount: number; currency?: string; points: number; inStock?: boolean }
export type Voucher = Redemption & { voucherCode?: string; expiryDate?: string }

/** Dates have the format "05/03/2026". */
export type Statement = {
  openingBalance?: number
  closingBalance?: number
  totalPointsEarned?: {
    relationshipPoints?: { relationshipDetails?: { relProduct: string; relPointsEarned: number }[] }
    specialOffers?: { offerDetails?: { earnedDate: string; offerName: string; totalEarned: number }[] }
    cardSpendPoints?: {
      cardSpendDetails?: { txnDate: string; txnDescription: string; pointsEarned: number; amountSpend: Amount }[]
    }
  }
  pointsRedeemed?: { redeemDetails?: { redeemDate: string; redeemSource: string; redeemPoints: number }[] }
  pointsAdjustments?: { adjustmentDetails?: { adjDate: string; adjReason: string; adjPoints: number }[] }
}
