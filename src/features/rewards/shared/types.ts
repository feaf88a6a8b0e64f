import type { Amount } from '@/core/utils/amounts'

/** A redemption partner as the editors describe it: a merchant, or the issuer of a voucher. All values are texts. */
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
  /** The most that one redemption may take. The customer's balance is a limit of its own. */
  maximumValue?: number
  /** Points go in multiples of this. */
  roundTo: number
  /** Points for one mile, one of the merchant's points or one dirham. */
  exchangeRate: number
  /** What a promotion adds. */
  bonusPercent?: number
  currency?: string
}

/** `transactionComplete` is false while the bank has taken the order and not carried it out yet. */
export type Redemption = { referenceNo?: string; transactionComplete?: boolean }

export type FullName = { firstName: string; lastName: string }
export type RecentReceiver = FullName & { skywardsNumber?: string; merchantNumber?: string }
export type Membership = Partial<FullName> & { conversionType: string; membershipNumber: string }
/** No more than a plain no is looked for. */
export type MembershipCheck = { valid?: boolean; errorCode?: string; errorId?: string }

export type VoucherRate = { voucherId: string; amount: number; currency?: string; points: number; inStock?: boolean }
export type Voucher = Redemption & { voucherCode?: string; expiryDate?: string }

/** Its days are written "05/03/2026". */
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
