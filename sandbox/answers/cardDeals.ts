/*
 * Answers the request for loan offers on a card with the largest amount, a fixed list of deals and
 * three promotional texts. The amount comes from the credit that the app sends, while the text
 * about instalments depends on what the customer's own cards owe.
 */
import { Endpoints } from '../../src/core/network/endpoints'
import type { BeppEnquiryAnswer } from '../../src/features/cards/bepp/state'
import type { DealAmount } from '../../src/features/cards/deals/state'
import { answers, whole, type Whole } from '../answering'

/** What customers may borrow on the credit that is left on their cards. */

const money = (amount: number) => `AED ${(Math.floor(amount / 100) * 100).toLocaleString('en-US')}`

answers.on(
  'POST',
  Endpoints.CARD_MAINTAINENCE_BOOK_DEAL_TENURES_ENDPOINT,
  [],
  ({ customer, body }): Whole<DealAmount & BeppEnquiryAnswer> => {
    const credit = body.number('availableCredit', 0)
    // Debt is a negative balance, hence the sign: balances of -3,000 and -1,250 make 4,250 owed,
    // which the text rounds down to AED 4,200.
    const owed = -customer.cards.reduce((sum, { balance }) => sum + balance, 0)
    const deal = (dealType: string, tenure: number, interestRate: number) => ({
      dealType,
      tenure,
      interestRate,
      processingFee: 1,
      processingFeeType: 'P',
    })
    const offer = (strong: string, plain: string) => `<t1>${strong}</t1><t>${plain}</t>`
    // With a credit of 7,300, 80% is 5,840 and the text says AED 5,800. The first two texts need a
    // credit of 5,000, the third a debt of 1,000.
    return whole({
      maximumEligibleAmount: credit,
      deals: [deal('EC', 12, 0.99), deal('EC', 24, 1.09), deal('BT', 12, 0.49), deal('IBT', 24, 0.69)],
      ecOfferText: credit >= 5000 ? offer(`Up to ${money(credit * 0.8)}`, 'in your account today') : '',
      btOfferText: credit >= 5000 ? offer('From 0.49% a month', 'for what you owe on other cards') : '',
      beppOfferText: owed >= 1000 ? offer(`Pay ${money(owed)} in instalments`, 'over up to 36 months') : '',
    })
  },
)
