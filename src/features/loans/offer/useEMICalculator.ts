import { useState } from 'react'
import { calculateLoan, largestLoan, limitsOf } from './calculateLoan'
import type { Offer, Promotion } from './types'

const SLIDER_STEP = 1000

/** A round amount in the middle of the offer that covers what the loan has to settle. */
function suggestedAmount(offer: Offer) {
  const { currentLoanOutstanding = 0, debtBeingSettled = 0 } = offer
  const most = largestLoan(offer)
  const wanted = Math.max(most / 2, limitsOf(offer).minEligibility, (currentLoanOutstanding + debtBeingSettled) * 1.1)
  return Math.min(most, Math.ceil(wanted / SLIDER_STEP) * SLIDER_STEP)
}

/** What the customer sets, and the loan that comes of it beside the same loan without a promotion. */
export function useEMICalculator(offer: Offer) {
  const { maxTenor, leastTenor } = limitsOf(offer)
  const [amount, setTotalLoanAmountIncludingFees] = useState(() => suggestedAmount(offer))
  const [tenor, setTenor] = useState(maxTenor)
  const [startDate, setStartDate] = useState(offer.firstSelectedDueDate)
  // An offer that was made under a promotion carries its terms.
  const [promotion, setPromotion] = useState<Promotion | undefined>(offer.promoCode ? offer : undefined)

  // Other debts to settle call for another amount; the term, the date and the promotion stay.
  const [settled, setSettled] = useState(offer.debtBeingSettled)
  if (settled !== offer.debtBeingSettled) {
    setSettled(offer.debtBeingSettled)
    setTotalLoanAmountIncludingFees(suggestedAmount(offer))
  }

  // While a term is being typed, the figures are those of the nearest one that exists.
  const choice = { amount, tenor: Math.max(leastTenor, Math.min(tenor, maxTenor)), startDate, promotion }
  const loan = calculateLoan(offer, choice)
  const standard = calculateLoan(offer, { ...choice, promotion: undefined })
  const totalSaving = standard.totalAmountPayable + standard.totalFee - (loan.totalAmountPayable + loan.totalFee)
  return {
    choice,
    tenor,
    loan,
    standard,
    totalSaving,
    setTotalLoanAmountIncludingFees,
    setTenor,
    setStartDate,
    setPromotion,
  }
}
