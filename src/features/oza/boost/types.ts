import type { Source } from '@/core/journey/sources'

/** Both limits are inclusive. `progress` is the length of the progress bar at this rate, from 0 to 1. */
export type InterestSlab = {
  id: number
  interestRate: number
  lowerLimit: number
  upperLimit: number
  progress?: number
}

export type BoostLimits = {
  membersInGroup: number
  membersInGroupWithFunds: number
  minMemberInGroup: number
  groupExpiryInDays: number
  amountAllowedPerMember: number
  amountAllowedPerGroup: number
  minAmountTransferFirstTime: number
  minDepositNextTime: number
}

export type BoostConfig = Partial<BoostLimits> & {
  slabs?: { name: string; latest?: boolean; slabLimits?: InterestSlab[] }[]
}

export type Group = {
  groupCode: string
  groupName: string
  /** A URL, or a path on the bank's picture server. */
  avatarLink?: string
  /** The rate table from the group's creation, which stays the same. */
  slabName?: string
  status?: string
  memberCount?: number
  totalAmount?: number
  interestRate?: number
  /** The last day for joining and for deposits. */
  expiryDate?: string
  maturityDate?: string
  isMember?: boolean
  memberContribution?: number
  /** The date of the customer's first deposit. */
  depositStartDate?: string
  link?: string
}

export const OzaBoostGroupActionTypes = {
  CREATED: 'CREATED',
  JOINED: 'JOINED',
  MONEY_ADDED: 'MONEY_ADDED',
  LEFT: 'LEFT',
  INTEREST_RATE_CHANGE: 'INTEREST_RATE_CHANGE',
} as const

export type HistoryEntry = {
  action: keyof typeof OzaBoostGroupActionTypes
  date: string
  isYou?: boolean
  /** Undefined for a member who hides the name. */
  memberName?: string
  amount?: number
  interestRate?: number
  prevInterestRate?: number
}

/** Only members get the history, oldest first. */
export type GroupDetails = Group & { history?: HistoryEntry[] }

export type GroupIcon = { image: string; name: string }
export type ChosenIcon = { image: string; index: number }

export type BoostDeposit = {
  groupCode?: string
  groupName?: string
  avatarLink?: string
  dealReferenceNumber?: string
  accountNo?: string
  branch?: string
  nickname?: string
  availableBalance?: number
  actualRate?: number
  currency?: string
}

/** A deposit before its amount is chosen. */
export type ReviewParams = Pick<Group, 'groupCode' | 'groupName' | 'slabName' | 'maturityDate'> & {
  source: Source
  accountNo: string
  /** Undefined if the bank doesn't send the group's total. */
  currentGroupAmount?: number
  financialTxnNumber: string
}

export type DepositOrder = ReviewParams & { depositAmount: number; interestRate: string; interestAmount: number }
