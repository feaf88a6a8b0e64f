import { useState } from 'react'
import { useAppSelector } from '@/core/state/useAppSelector'
import { calculateLoan, largestLoan, limitsOf, promotionIn, acceptedTermOf } from './calculateLoan'
import type { AcceptedLoan, Offer, Promotion } from './types'

const SLIDER_STEP = 1000

/** A round amount in the middle of the offer that covers what the loan has to settle. */
function suggestedAmount(offer: Offer) {
  const { currentLoanOutstanding = 0, debtBeingSettled = 0 } = offer
  const most = largestLoan(offer)
  const wanted = Math.max(most / 2, limitsOf(offer).minEligibility, (currentLoanOutstanding + debtBeingSettled) * 1.1)
  return Math.min(most, Math.ceil(wanted / SLIDER_STEP) * SLIDER_STEP)
}

/** What the customer sets, and the loan that comes of it beside the same loan without a promotion. */
export function useEMICalculator(offer: Offer, accepted: AcceptedLoan = {}) {
  const { maxTenor, leastTenor } = limitsOf(offer)
  const [acceptedTerm] = useState(() => acceptedTermOf(offer, accepted))
  const [amount, setTotalLoanAmountIncludingFees] = useState(
    () => (acceptedTerm && accepted.amount) || suggestedAmount(offer),
  )
  const [tenor, setTenor] = useState(acceptedTerm ?? maxTenor)
  const [startDate, setStartDate] = useState(offer.firstSelectedDueDate)
  const { submitPromoCode } = useAppSelector((state) => state.loans.personalLoanJourney.onBoarding)
  const [promotion, setPromotion] = useState<Promotion | undefined>(() => {
    const terms = promotionIn(offer)
    return terms && { ...terms, promoCode: offer.promoCode ?? submitPromoCode.response?.promoCode }
  })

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
    /** The amount and the term are those that were accepted before. */
    isAccepted: Boolean(acceptedTerm),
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
