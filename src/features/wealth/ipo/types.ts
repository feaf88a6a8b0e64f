import type { Source } from '@/core/journey/sources'

/** The editors' description of the offer. */
export type IpoDetails = { about?: string; facts?: { icon?: number; text: string }[] }

export type Eligibility = {
  /** The investment management agreement needn't be confirmed again. */
  imaUpdated?: boolean
  /** The investor number that the bank knows. */
  nin?: string
  errorDetails?: { errorCode: string }[]
}

export type Tranche = { category: number; minAmount: number; multiple: number }

export type Prospectus = { minPrice: number; maxPrice: number; closingDate: string; listingDate?: string }

export type JourneyDetails = {
  tranches: Tranche[]
  /** Without it the bank doesn't finance this customer. `ratio`: how many times the contribution it lends at most. */
  leverage?: { ratio: number; limit: number; minAmount: number; feePercent: number }
  /** The most that one account can pay. */
  availableFunds?: number
}

export type Broker = { brokerCode?: string; brokerName: string; brokerAccountNumber: string }
export type Investor = { firstName?: string; lastName?: string; brokersDetail?: (Broker & { displayName: string })[] }

export type IpoAccount = Source & { accountNumber: string }

export type DocumentItem = { id: string | number; title: string; content: string }
export type IpoDocument = { sections?: DocumentItem[][] }

/** What is validated, and then submitted. */
export type Subscription = {
  nin: string
  /** Without one the shares are held at the exchange's depository. */
  brokerAccountNumber?: string
  trancheCategory: number
  contributionAmount: number
  leverageAmount: number
  accountNumber: string
}

export type Validation = { fee?: number }
export type Submission = { referenceNumber?: string }

/** What the customer has chosen so far. */
export type IpoSelection = {
  isLeverage?: boolean
  nin?: string
  investorName?: string
  broker?: Broker & { displayName: string }
  tranche?: Tranche
  contributionAmount?: number
  leverageAmount?: number
  account?: IpoAccount
}
