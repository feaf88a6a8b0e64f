import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { validAmount } from '@/core/journey/amountRules'
import { usePrice } from '@/core/journey/usePrice'
import type { Read } from '@/core/state/defineRequest'
import { calculateDealAmount, type DealOption, offeredNow } from '@/features/products/instalments/dealAmounts'
import './texts'

type Offer = { deals?: DealOption[] | null; maximumEligibleAmount?: number }

/** For a review: the chosen plan with its current terms, and why it isn't available for this amount any more. */
export function useOfferedPlan<Payload, Answer extends Offer>(
  read: Read<Payload, Answer>,
  payload: NoInfer<Payload>,
  chosen: DealOption,
  amount: string,
) {
  const text = useSegmentTexts('productCreditCard.creditCards.bepp')
  const termsIn = ({ deals, maximumEligibleAmount: max }: Offer) => {
    const plan = offeredNow(deals ?? [], chosen)
    return { plan, problem: plan ? validAmount({ currency: 'AED', max })(amount) : text('planGone') }
  }
  const known: Offer = { deals: [chosen] }
  const priceIn = (offer: Offer) => {
    const { plan, problem } = termsIn(offer)
    return [plan && calculateDealAmount(amount, plan), problem]
  }
  const price = usePrice(read, payload, priceIn, { known: known as Answer })
  const { plan = chosen, problem } = termsIn(price.response ?? known)
  return { plan, problem, price }
}
