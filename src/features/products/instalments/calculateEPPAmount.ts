import type { InstalmentPlan } from '@/features/cards/epp/state'

/** VAT on the fee, in per cent. */
const VAT_RATE = 5

/** The fee in per cent of the total; the rate goes before the flat amount, and both are such shares. */
const feeOf = ({ feeFlatAmount = '0', feeRate = '0' }: Partial<InstalmentPlan>) =>
  Number(String(feeRate) === '0' ? feeFlatAmount : feeRate)

/** What a purchase costs when it is repaid by a plan. Nothing is rounded here. */
export function calculateEPPAmount(amount: number | string, plan: InstalmentPlan) {
  const { maxInstallmentsNumber: tenure, interestRate } = plan
  // The rate of a month applies to the whole purchase every month.
  const totalInterest = (Number(interestRate) * tenure * Number(amount)) / 100
  const totalDealAmount = totalInterest + Number(amount)
  const finalProccessingFee = (totalDealAmount * feeOf(plan)) / 100
  return {
    tenure,
    interestRate,
    totalInterest,
    totalDealAmount,
    EMI: totalDealAmount / tenure,
    finalProccessingFee,
    VAT: (VAT_RATE * finalProccessingFee) / 100,
  }
}
