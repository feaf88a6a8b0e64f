import { useState } from 'react'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { useAppSelector } from '@/core/state/useAppSelector'
import { bankDay } from '@/core/utils/dates'
import { calculateLoan, largestLoan, limitsOf, promotionIn, acceptedTermOf } from './calculateLoan'
import type { AcceptedLoan, LoanChoice, Offer, Promotion } from './types'

const SLIDER_STEP = 1000

/** A round amount in the middle of the offer that is enough for the debts to settle. */
function suggestedAmount(offer: Offer) {
  const { currentLoanOutstanding = 0, debtBeingSettled = 0 } = offer
  const most = largestLoan(offer)
  const wanted = Math.max(most / 2, limitsOf(offer).minEligibility, (currentLoanOutstanding + debtBeingSettled) * 1.1)
  return Math.min(most, Math.ceil(wanted / SLIDER_STEP) * SLIDER_STEP)
}

/** Whether the offer allows the amount, and the amount covers the debts to settle. */
function allows(offer: Offer, choice: LoanChoice) {
  const { minEligibility, balanceAmount } = calculateLoan(offer, choice)
  return choice.amount >= minEligibility && choice.amount <= largestLoan(offer, choice.promotion) && balanceAmount >= 0
}

/** The customer's choices, the resulting loan, and the same loan without a promotion for comparison. */
export function useEMICalculator(offer: Offer, accepted: AcceptedLoan = {}) {
  const { maxTenor, leastTenor } = limitsOf(offer)
  const [acceptedTerm] = useState(() => acceptedTermOf(offer, accepted))
  const [tenor, setTenor] = useKept(CUSTOMER, 'tenor', acceptedTerm ?? maxTenor)
  const [wantedDate, setStartDate] = useKept(CUSTOMER, 'startDate', '')
  // The possible dates change from day to day, so the chosen one may have expired.
  const first = bankDay(offer.firstSelectedDueDate)
  const last = bankDay(offer.latestDueDate) || first
  const startDate = wantedDate >= first && wantedDate <= last ? wantedDate : undefined
  const { response: entered } = useAppSelector((state) => state.loans.personalLoanJourney.onBoarding.submitPromoCode)
  const promoted = promotionIn(offer)
  const offered = promoted && { ...promoted, promoCode: offer.promoCode ?? entered?.promoCode }
  // Undefined until the customer adds or removes a promotion here. A code that they then enter on the welcome page wins.
  const [kept, keep] = useKept<{ promotion: Promotion | null; entered: typeof entered }>(CUSTOMER, 'promotion')
  const own = entered && entered !== kept?.entered ? undefined : kept?.promotion
  const setPromotion = (chosen: Promotion | null) => keep({ promotion: chosen, entered })
  const promotion = own === undefined ? offered : (own ?? undefined)

  // While the customer types a term, the figures are for the nearest valid one.
  const terms = { tenor: Math.max(leastTenor, Math.min(tenor, maxTenor)), startDate, promotion }

  // The customer's amount stays selected whenever the offer allows it, e.g. after they choose other debts to settle.
  const [wanted, setWanted] = useKept(CUSTOMER, 'amount', (acceptedTerm && accepted.amount) || undefined)
  const begin = () => ({
    settled: offer.debtBeingSettled,
    amount: wanted && allows(offer, { ...terms, amount: wanted }) ? wanted : suggestedAmount(offer),
  })
  const [{ settled, amount }, setAmount] = useState(begin)
  if (settled !== offer.debtBeingSettled) setAmount(begin())
  const setTotalLoanAmountIncludingFees = (typed: number) => {
    setWanted(typed || undefined)
    setAmount({ settled, amount: typed })
  }

  const choice = { ...terms, amount }
  const loan = calculateLoan(offer, choice)
  const standard = calculateLoan(offer, { ...choice, promotion: undefined })
  const totalSaving = standard.totalAmountPayable + standard.totalFee - (loan.totalAmountPayable + loan.totalFee)
  return {
    /** The amount and the term come from the accepted loan. */
    isAccepted: Boolean(acceptedTerm),
    choice,
    /** The customer's amount, if the offer doesn't allow it. */
    notAllowed: wanted === amount ? undefined : wanted,
    tenor,
    loan,
    standard,
    totalSaving,
    setTotalLoanAmountIncludingFees,
    setTenor,
    setStartDate,
    setPromotion,
    hasOwnPromotion: Boolean(own),
  }
}
