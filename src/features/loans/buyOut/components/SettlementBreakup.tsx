import { InfoMessageRow } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import { aed } from '@/core/utils/amounts'
import { largestLoan } from '../../offer/calculateLoan'
import type { Debt, Offer } from '../../offer/types'
import { type LoanKey, useLoanTranslation } from '../../shared/useLoanTranslation'
import { calculateBasicBuyOut, offerWith } from '../buyOut'

/** What remains of the largest possible loan after the debts are settled. */
export function SettlementBreakup({ offer, debts }: { offer: Offer; debts: Debt[] }) {
  const lt = useLoanTranslation()
  const settled = offerWith(offer, debts)
  const totalLoanAmount = largestLoan(settled)
  const primary = calculateBasicBuyOut(debts).debtBeingSettled
  const otherDebts = settled.debtBeingSettled - primary
  const { currentLoanOutstanding = 0 } = offer
  const balance = totalLoanAmount - settled.debtBeingSettled - currentLoanOutstanding
  const less = (key: LoanKey, amount: number) => amount > 0 && { label: lt(key), value: `(-) ${aed(amount)}` }
  return (
    <>
      <ReviewList
        rows={[
          { label: lt('buyOut.chooseSettlement.loanOffer'), value: aed(totalLoanAmount) },
          less('configureLoanOffer.currentLoan', currentLoanOutstanding),
          less('buyOut.chooseSettlement.primaryDebt', primary),
          less('buyOut.chooseSettlement.otherDebts', otherDebts),
          { label: lt('buyOut.chooseSettlement.balance'), value: aed(balance), strong: true },
        ]}
      />
      {balance < 0 && <InfoMessageRow infoMessage={lt('buyOut.tooMuch')} />}
    </>
  )
}
