import type { WealthCriteria } from '@/features/products/holdings/types'

export type Currency = { code: string; name: string }

export type RiskResult = {
  /** From 1 to 5, with or without the prefix "R". */
  riskRating?: string | number
  completionDate?: number
  nextRenewalDate?: number
  /** The recommended allocation for the rating, in per cent. */
  assetAllocation?: { assetClass: string; share: number }[]
}

/** The customer's progress as an investor. */
export type OnboardingStatus = {
  accounts?: { accountNumber: string; currency: string }[]
  riskProfile?: RiskResult
}
/** The same with the criteria for the home page's offers. */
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

/** The data for a journey's result screen, because the journey's state is cleared by then. */
export type WealthOutcome = {
  journey: WealthJourney
  postCpraData?: RiskResult
  account?: OpenedAccounts
  currencies?: Currency[]
}
