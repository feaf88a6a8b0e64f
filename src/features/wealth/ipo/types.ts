import type { Source } from '@/core/journey/sources'

/** The offer's description from the content system. */
export type IpoDetails = { about?: string; facts?: { icon?: number; text: string }[] }

export type Eligibility = {
  /** The investment management agreement is up to date and needs no confirmation. */
  imaUpdated?: boolean
  /** The investor number on record at the bank. */
  nin?: string
  errorDetails?: { errorCode: string }[]
}

export type Tranche = { category: number; minAmount: number; multiple: number }

export type Prospectus = { minPrice: number; maxPrice: number; closingDate: string; listingDate?: string }

export type JourneyDetails = {
  tranches: Tranche[]
  /**
   * Undefined if the bank offers this customer no financing. `ratio` is the maximum loan as a multiple of the
   * contribution.
   */
  leverage?: { ratio: number; limit: number; minAmount: number; feePercent: number }
  /** The highest balance of a single account. */
  availableFunds?: number
}

export type Broker = { brokerCode?: string; brokerName: string; brokerAccountNumber: string }
export type Investor = { firstName?: string; lastName?: string; brokersDetail?: (Broker & { displayName: string })[] }

export type IpoAccount = Source & { accountNumber: string }

export type DocumentItem = { id: string | number; title: string; content: string }
export type IpoDocument = { sections?: (DocumentItem[] | { items: DocumentItem[] })[] }

/** The payload that is first validated and then submitted. */
export type Subscription = {
  nin: string
  /** Without a broker account the shares are held at the exchange's depository. */
  brokerAccountNumber?: string
  trancheCategory: number
  contributionAmount: number
  leverageAmount: number
  accountNumber: string
}

export type Validation = { fee?: number }
export type Submission = { referenceNumber?: string }

/** The customer's choices so far. */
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
