import type { ClientClassification } from '../classification/state'

export type Currency = { code: string; name: string }

export type RiskResult = {
  riskRating: 'R1' | 'R2' | 'R3' | 'R4' | 'R5'
  completionDate?: number
  nextRenewalDate?: number
  isExpired?: boolean
  /** What suits the rating, in per cent. */
  assetAllocation?: { assetClass: 'cash' | 'fixedIncome' | 'equities' | 'alternatives'; share: number }[]
}

/** How far somebody has come as an investor. */
export type OnboardingStatus = {
  accounts?: { accountNumber: string; currency: string }[]
  onboardable: boolean
  riskProfile?: RiskResult
  clientClassification?: ClientClassification
  isCoolingOff?: boolean
}

export type MasterAgreement = {
  bankName: string
  clientName?: string
  isIslamic: boolean
  isPrivate: boolean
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
