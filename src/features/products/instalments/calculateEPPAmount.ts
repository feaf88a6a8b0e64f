import type { InstalmentPlan } from './state'
import { calculateDealAmount } from './dealAmounts'

/** The fee in per cent of the total; the rate goes before the flat amount, and both are such shares. */
const feeOf = ({ feeFlatAmount = '0', feeRate = '0' }: Partial<InstalmentPlan>) =>
  Number(String(feeRate) === '0' ? feeFlatAmount : feeRate)

/** What a purchase costs when it is repaid by a plan. Nothing is rounded here. */
export function calculateEPPAmount(amount: number | string, plan: InstalmentPlan) {
  const { maxInstallmentsNumber: tenure, interestRate } = plan
  return calculateDealAmount(amount, { tenure, interestRate, processingFee: feeOf(plan), processingFeeType: 'P' })
}
