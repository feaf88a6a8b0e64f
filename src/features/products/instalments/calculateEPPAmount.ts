import type { InstalmentPlan } from './state'
import { calculateDealAmount } from './dealAmounts'

/** The fee in per cent of the total. Both fields are percentages, and `feeRate` takes precedence. */
const feeOf = ({ feeFlatAmount = '0', feeRate = '0' }: Partial<InstalmentPlan>) =>
  Number(String(feeRate) === '0' ? feeFlatAmount : feeRate)

/** What a purchase costs when it is repaid by a plan. Nothing is rounded here. */
export function calculateEPPAmount(amount: number | string, plan: InstalmentPlan) {
  const { maxInstallmentsNumber: tenure, interestRate } = plan
  return calculateDealAmount(amount, { tenure, interestRate, processingFee: feeOf(plan), processingFeeType: 'P' })
}
