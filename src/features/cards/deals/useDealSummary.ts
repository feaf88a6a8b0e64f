import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { describeSource } from '@/core/journey/sources'
import type { Summary } from '@/core/journey/summary'
import { usePlanRows } from '../plans/components/PlanPieces'
import type { BookADealParams } from './booking'
import { useDestinationParty } from './components/ChooseTransferTypeSheet'

export function useDealSummary(deal: BookADealParams): Summary {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.bookDeal')
  const partyOf = useDestinationParty()
  return {
    amount: deal.dealAmount,
    currency: 'AED',
    caption: text(
      deal.transferType === 'CASH_WITHDRAWAL' ? 'review.youAreWithdrawingLabel' : 'review.youAreSendingLabel',
    ),
    from: describeSource(deal.creditCard),
    to: partyOf(deal),
    rows: usePlanRows(deal.dealAmount, deal.repaymentPeriod, true),
  }
}
