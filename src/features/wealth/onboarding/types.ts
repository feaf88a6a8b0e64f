import type { WealthCriteria } from '@/features/products/holdings/types'

export type Currency = { code: string; name: string }

export type RiskResult = {
  /** From 1 to 5, with or without an "R" before it. */
  riskRating?: string | number
  completionDate?: number
  nextRenewalDate?: number
  /** What suits the rating, in per cent. */
  assetAllocation?: { assetClass: string; share: number }[]
}

/** How far somebody has come as an investor. */
export type OnboardingStatus = {
  accounts?: { accountNumber: string; currency: string }[]
  riskProfile?: RiskResult
}
/** The same with what the home's offers go by. */
export type Investor = OnboardingStatus & WealthCriteria

export type MasterAgreement = {
  bankName: string
  clientName?: string
  /** Their content is Markdown. */
  sections: { id: number; title: string; content: string }[]
  riskDisclosure?: string
  /** The rows of the tables for equities, fixed income and alternatives. */
  fees?: string[][][]
}

export type OpenedAccounts = { txnReference?: string }

export type WealthJourney = 'opening' | 'renewal' | 'addCurrency' | 'newToBank'

/** What a journey hands to its result, whose state is gone by then. */
export type WealthOutcome = {
  journey: WealthJourney
  postCpraData?: RiskResult
  account?: OpenedAccounts
  currencies?: Currency[]
}
