import type { InstalmentPlan } from './state'

/** A plan that a deal, or part of a card's balance, is repaid by. */
export type DealOption = {
  /** months */
  tenure: number
  /** per cent a month */
  interestRate: number
  /** "F" for an amount, "P" for per cents of the total */
  processingFeeType?: string
  processingFee?: number
  /** Contains "EC" for easy cash or "BT" for a balance transfer. Starts with "R" for a revolving deal. */
  dealType?: string
}

type AnyPlan = Partial<DealOption & InstalmentPlan>

const lengthOf = ({ dealType, tenure, maxInstallmentsNumber }: AnyPlan = {}) =>
  [dealType, tenure, maxInstallmentsNumber].join()

/** The chosen plan, or the one of the same length that has replaced it. */
export const offeredNow = <Plan extends AnyPlan>(plans: readonly Plan[], chosen?: Plan) =>
  plans.find((plan) => JSON.stringify(plan) === JSON.stringify(chosen)) ??
  plans.find((plan) => lengthOf(plan) === lengthOf(chosen))

/** VAT on the fee, in per cent. */
const VAT_RATE = 5

/** What an amount costs when it is repaid by a plan. Nothing is rounded here. */
export function calculateDealAmount(amount: number | string, option?: Partial<DealOption>) {
  const { tenure = 0, interestRate = 0, processingFee = 0, processingFeeType = 'F' } = option ?? {}
  const drawn = Number.parseFloat(String(amount))
  // The monthly rate applies to the full amount every month.
  const totalInterest = (interestRate * tenure * drawn) / 100
  const totalDealAmount = totalInterest + drawn
  const finalProccessingFee = processingFeeType === 'P' ? (totalDealAmount * processingFee) / 100 : processingFee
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

export const isRevolving = (option?: DealOption) => option?.dealType?.startsWith('R') ?? false
