import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { usePrice } from '@/core/journey/usePrice'
import type { Read } from '@/core/state/defineRequest'
import { type DealOption, offeredNow } from '@/features/products/instalments/dealAmounts'
import './texts'

/** For a review: the chosen plan on the terms of now, and what speaks against it when it is no longer offered. */
export function useOfferedPlan<Question, Answer extends { deals?: DealOption[] | null }>(
  read: Read<Question, Answer>,
  question: NoInfer<Question>,
  chosen: DealOption,
) {
  const text = useSegmentTexts('productCreditCard.creditCards.bepp')
  const planIn = ({ deals }: Answer) => offeredNow(deals ?? [], chosen)
  const known = { deals: [chosen] } as Answer
  const { response, check, checking, notice } = usePrice(read, question, planIn, { known })
  const plan = planIn(response ?? known)
  return { plan: plan ?? chosen, problem: !plan && text('planGone'), check, checking, notice }
}
