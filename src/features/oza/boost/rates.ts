import { type Amount, customToFixed, sumAmounts } from '@/core/utils/amounts'
import type { BoostConfig, BoostLimits, InterestSlab } from './types'

// Defaults while the bank's configuration is missing.
const MIN_DEPOSIT_FIRST_TIME = 5000
const MIN_DEPOSIT_NEXT_TIME = 1
const MAX_GROUP_AMOUNT = 150_000
const MAX_INDIVIDUAL_GROUP_AMOUNT = 100_000
const MAX_GROUP_MEMBERS = 50
const MEMBERS_IN_GROUP_WITH_FUNDS = 25
const GROUP_EXPIRY_IN_DAYS = 30
const MIN_MEMBERS_IN_GROUP = 30
const MAX_INTEREST_RATE_THRESHOLD = 100_000

const OZA_BOOST_RATES_DATA: InterestSlab[] = [
  { id: 1, interestRate: 2, lowerLimit: 5000, upperLimit: 9999, progress: 0 },
  { id: 2, interestRate: 2.25, lowerLimit: 10_000, upperLimit: 24_999, progress: 0.25 },
  { id: 3, interestRate: 2.5, lowerLimit: 25_000, upperLimit: 49_999, progress: 0.5 },
  { id: 4, interestRate: 3, lowerLimit: 50_000, upperLimit: 99_999, progress: 0.75 },
  { id: 5, interestRate: 3.75, lowerLimit: MAX_INTEREST_RATE_THRESHOLD, upperLimit: MAX_GROUP_AMOUNT, progress: 1 },
]

/** The bank sends some limits as text. */
export const limitsOf = (config: BoostConfig = {}): BoostLimits => ({
  membersInGroup: Number(config.membersInGroup ?? MAX_GROUP_MEMBERS),
  membersInGroupWithFunds: Number(config.membersInGroupWithFunds ?? MEMBERS_IN_GROUP_WITH_FUNDS),
  minMemberInGroup: Number(config.minMemberInGroup ?? MIN_MEMBERS_IN_GROUP),
  groupExpiryInDays: Number(config.groupExpiryInDays ?? GROUP_EXPIRY_IN_DAYS),
  amountAllowedPerMember: Number(config.amountAllowedPerMember ?? MAX_INDIVIDUAL_GROUP_AMOUNT),
  amountAllowedPerGroup: Number(config.amountAllowedPerGroup ?? MAX_GROUP_AMOUNT),
  minAmountTransferFirstTime: Number(config.minAmountTransferFirstTime ?? MIN_DEPOSIT_FIRST_TIME),
  minDepositNextTime: Number(config.minDepositNextTime ?? MIN_DEPOSIT_NEXT_TIME),
})

export const rateText = (rate: Amount = 0) => customToFixed(rate)

/** The rate table with this name, or by default the one for new groups. */
export function ratesOf({ slabs = [] }: BoostConfig = {}, slabKey?: string) {
  const table = slabs.find(({ name, latest }) => (slabKey ? name === slabKey : latest))
  const rows = table?.slabLimits ?? slabs[0]?.slabLimits ?? OZA_BOOST_RATES_DATA
  const rowOf = (amount: number) => rows.find(({ upperLimit }) => upperLimit >= amount)
  return {
    fdInterestRates: rows,
    minInterestRate: rateText(rows[0]?.interestRate),
    maxInterestRate: rateText(rows.at(-1)?.interestRate),
    maxInterestRateThreshold: rows.at(-1)?.lowerLimit,
    getInterestRate: (amount: number) => rateText((rowOf(amount) ?? rows[0])?.interestRate),
    getInterestRateProgress: (amount: number) => rowOf(amount)?.progress ?? 0,
    getNextInterestRateAndDeposit(amount: number) {
      // An amount between two rows, e.g. 9,999.50, belongs to the upper one.
      const row = rowOf(amount)
      const next = row && (amount < (rows[0]?.lowerLimit ?? 0) ? row : rows[rows.indexOf(row) + 1])
      return next
        ? { nextInterest: rateText(next.interestRate), deposit: sumAmounts([next.lowerLimit, -amount]) }
        : null
    },
  }
}
