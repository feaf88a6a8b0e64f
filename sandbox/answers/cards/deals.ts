/*
 * Sells two kinds of credit card plan: money drawn on unused credit, and card debt repaid in
 * instalments. The enquiry handlers work out the largest amounts and hand out the plans of
 * plansOf; the booking handlers match the requested terms against those same plans, check the
 * amount and then call book. That function charges the fee and adds the deal to the list that
 * dealsOf keeps for the card. The list is the source for the answer about existing deals, and it
 * lowers what convertible still offers, so the same debt isn't converted twice.
 */
import { isDeepStrictEqual } from 'node:util'
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { beppBooking, BeppEnquiryAnswer } from '../../../src/features/cards/bepp/state'
import type {
  DealAmountResponse,
  ExistingDeal,
  getExistingDeals,
  postBookDeal,
} from '../../../src/features/cards/deals/state'
import type { DealOption } from '../../../src/features/products/instalments/dealAmounts'
import { answers, assumed, refuse, remember, whole, type Whole } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Card } from '../../bank/model'
import { cents, DAY, isIban } from '../../bank/numbers'
import { customers } from '../../bank/population'
import { cardAccountOf, cardProducts, issueCard, leftOn } from '../../bank/products'
import { readSecrets } from '../../crypto/keys'
import { dealsOf, primaryCardIn } from './holding'

/** Cash that customers borrow on their cards' available credit, and balances that they repay in instalments. */

const plan = (
  dealType: string,
  tenure: number,
  interestRate: number,
  processingFee = 1,
  processingFeeType = 'P',
): DealOption => ({
  dealType,
  tenure,
  interestRate,
  processingFee,
  processingFeeType,
})

/** The plans available today, for cash and for card balances. An order with other terms is refused. */
export const plansOf = remember((_bank: Bank) => ({
  cash: [
    plan('REC', 6, 1.49, 99, 'F'),
    plan('IEC', 6, 0.89),
    plan('IEC', 12, 0.99),
    plan('IEC', 24, 1.09),
    plan('RBT', 6, 0, 2),
    plan('IBT', 12, 0.49),
    plan('IBT', 24, 0.69),
  ],
  conversion: [6, 12, 24, 36].map((tenure) => plan('BEPP', tenure, 0.89)),
}))

/**
 * Rounds down to a full hundred and turns a negative amount into 0. The amounts offered and the
 * bounds checked at booking both come through here, so they agree.
 */
const hundreds = (amount: number) => Math.floor(Math.max(0, amount) / 100) * 100
const money = (amount: number) => `AED ${amount.toLocaleString('en-US')}`
/**
 * Leaves a fifth of the available credit undrawn: 25,800 gives 20,640, which is rounded down to
 * 20,600.
 */
const mostOf = (credit: number) => hundreds(credit * 0.8)
/**
 * A balance is negative while money is owed, hence the minus sign. Deals of every type count
 * against the debt, so a balance of -4,200 with a deal of 1,500 leaves 2,700 to convert.
 */
const convertible = (card: Card) => hundreds(-card.balance - dealsOf(card).reduce((sum, { amount }) => sum + amount, 0))

answers.on(
  'POST',
  Endpoints.CARD_MAINTAINENCE_BOOK_DEAL_TENURES_ENDPOINT,
  [],
  ({ bank, customer, body, headers }): Whole<DealAmountResponse> => {
    const id = body.text('cardNumber', '')
    // Without a card number, the offer considers all the customer's active primary credit cards.
    // With one, it considers that card, or none if the card doesn't qualify.
    const usable = customer.cards.filter(
      (card) => card.kind === 'CREDIT' && !card.primary && card.status === 'ACTIVE' && (!id || card.id === id),
    )
    // The maximum is that of the best single card, not a sum, because a booking draws on one card.
    // The leading 0 is the answer when no card qualifies, where Math.max without arguments would
    // give -Infinity.
    const most = Math.max(0, ...usable.map((card) => mostOf(leftOn(card))))
    const owed = Math.max(0, ...usable.map(convertible))
    const isArabic = headers['x-language'] === 'ar'
    const offer = (english: string[], arabic: string[]) => {
      const [strong, plain] = isArabic ? arabic : english
      return `<t1>${strong}</t1><t>${plain}</t>`
    }
    return whole({
      maximumEligibleAmount: most,
      deals: plansOf(bank).cash,
      ecOfferText:
        most >= 1000
          ? offer([`Up to ${money(most)}`, 'in your account today'], [`حتى ${money(most)}`, 'في حسابك اليوم'])
          : '',
      btOfferText:
        most >= 1000
          ? offer(
              ['From 0.49% a month', 'for what you owe on other cards'],
              ['من \u20660.49%\u2069 شهرياً', 'على مستحقات بطاقاتك الأخرى'],
            )
          : '',
      beppOfferText:
        owed >= 1000
          ? offer(
              [`Pay ${money(owed)} in instalments`, 'over up to 36 months'],
              [`قسّط ${money(owed)}`, 'على مدة تصل إلى 36 شهراً'],
            )
          : '',
    })
  },
)

/** Charges the fee with VAT, and records the deal. */
function book(card: Card, type: string, amount: number, option: DealOption, now: number) {
  const { tenure, interestRate, processingFee = 0, processingFeeType } = option
  // Interest is flat: the monthly rate applies to the whole amount for each month of the tenure.
  // 10,000 over 12 months at 0.99% becomes 11,188.
  const total = amount * (1 + (interestRate * tenure) / 100)
  // A percentage fee is taken from the total with interest, so 1% of that deal is 111.88 and not
  // 100. A fixed fee is charged as it stands: 99 with 5% VAT posts -103.95 to the card.
  const fee = processingFeeType === 'P' ? (total * processingFee) / 100 : processingFee
  // New deals go to the front of the list, so the latest booking is shown first.
  dealsOf(card).unshift({ type, amount, tenure, total: cents(total), booked: now })
  return card.post({ description: 'Plan fee with VAT', amount: -(cents(fee) + cents(fee * 0.05)), category: 'BILLS' })
}

/**
 * Every field of the plan must match exactly, so a request can't change a rate or a fee. Callers
 * build the requested terms with plan, which gives both sides the same keys.
 */
const offered = (plans: DealOption[], requested: DealOption) =>
  plans.find((one) => isDeepStrictEqual(one, requested)) ?? refuse('CM-4006', 'There is no such plan.')

/** The fields that identify the receiver, by payment method; cash needs none. */
const receivers: Record<string, string[]> = {
  A: ['accountNo'],
  U: ['accountNo', 'bicCode', 'instName', 'benAddr2'],
  B: [
    ...['accountNo', 'bicCode?', 'instName', 'benAddr2', 'expiryMonth', 'expiryYear'],
    ...['dpPublicKeyIndex?', 'dpRandomNumber?'],
  ],
}

answers.on('POST', Endpoints.CARD_MAINTAINENCE_BOOK_DEAL_ENDPOINT, [], (request): ResponseOf<typeof postBookDeal> => {
  const { bank, customer, body, confirm } = request
  body.only(
    ...['cardNumber', 'originalAmount', 'dealType', 'paymentMode', 'tenor', 'authFlag', 'processingFee'],
    ...['interestAmount', 'transferTo', 'otp', 'challengeToken'],
  )
  confirm()
  const card = primaryCardIn(request)
  const amount = body.number('originalAmount')
  const mode = body.text('paymentMode')
  const to = body.record('transferTo')
  to.only('amount', 'benName', ...(receivers[mode] ?? []))
  const fee = body.number('processingFee')
  // The order states the fee as one signed number: -1 means 1 percent, and 99 means a fixed 99.
  // This splits it into the two fields that the plans use.
  const terms = [Math.abs(fee), fee < 0 ? 'P' : 'F'] as const
  const option = offered(
    plansOf(bank).cash,
    plan(body.text('dealType'), body.number('tenor'), body.number('interestAmount'), ...terms),
  )
  // Plans whose type contains BT go with mode B only, and mode B goes with no other plans.
  if ((mode === 'B') !== option.dealType?.includes('BT')) refuse('CM-4006', 'This plan is of another kind.')
  // Mode C has tighter bounds than the rest: at most 20,000, in multiples of 100.
  if (amount <= 0 || amount > mostOf(leftOn(card)) || (mode === 'C' && (amount > 20_000 || amount % 100)))
    refuse('CM-4007', 'This amount cannot be drawn.')
  if (mode === 'U' && !isIban(to.text('accountNo'))) refuse('BN-1001', 'This is no IBAN.')
  if (mode === 'B' && !readSecrets(to.text('dpRandomNumber'), to.text('accountNo')))
    refuse('INVALID_REQUEST', 'The card number cannot be read.')

  const description = mode === 'B' ? `Balance transfer to ${to.text('instName')}` : 'Easy cash'
  // Money moves only after the checks above, and the deal is booked last. Mode A credits one of
  // the customer's own accounts, while the other modes go through bank.pay.
  const paid =
    mode === 'A'
      ? bank.transfer(card, customer.account(to.text('accountNo')), amount, description)
      : bank.pay(card, amount, description)
  book(card, mode === 'B' ? 'BALANCE_TRANSFER' : 'EASY_CASH', amount, option, bank.clock())
  return assumed({ referenceNo: paid.reference })
})

/**
 * An average month, so instalments are evenly spaced and don't follow the calendar.
 */
const MONTH = 30.44 * DAY
const shown = (moment: number) => new Date(moment).toLocaleDateString('en-GB', { timeZone: 'Asia/Dubai' })

answers.on(
  'GET',
  Endpoints.GET_EXISTING_DEALS_ENDPOINT,
  ['cardAccountNumber'],
  ({ bank, customer, params }): ResponseOf<typeof getExistingDeals> => {
    const card =
      customer.cards.find((one) => !one.primary && cardAccountOf(one) === params.cardAccountNumber) ??
      refuse('INVALID_REQUEST', 'There is no such account.')
    const deals = dealsOf(card).map(({ type, amount, tenure, total, booked }): ExistingDeal => {
      // Counts the full months since booking as paid instalments, up to the tenure. For a total of
      // 11,188 over 12 months, 100 days make 3 instalments: 2,797 repaid and 8,391 outstanding.
      // The field amountRepaid below holds a single instalment, not this sum.
      const repymtTotal = cents((total / tenure) * Math.min(tenure, Math.floor((bank.clock() - booked) / MONTH)))
      return {
        cardNo: card.number.slice(-4),
        dealFinalType: type,
        purchaseAmt: amount,
        dealTerm: tenure,
        amountRepaid: cents(total / tenure),
        repymtTotal,
        outstandingAmt: cents(total - repymtTotal),
        dealEffectiveDate: shown(booked),
        dealExpiryDate: shown(booked + tenure * MONTH),
      }
    })
    return { deals }
  },
)

// The value of beppMinEmi is the instalment for 1,000 over 36 months at 0.89%: 1,320.40 / 36 is
// about 36.68, rounded up to 37. It repeats the rate and the longest tenure of the conversion
// plans, so a change to those must be made here too.
answers.on(
  'POST',
  Endpoints.GET_CARD_BEPP_ENQUIRY_ENDPOINT,
  [],
  ({ bank, customer, body }): Whole<BeppEnquiryAnswer> =>
    whole({
      maximumEligibleAmount: convertible(customer.card(body.text('cardNumber'))),
      deals: plansOf(bank).conversion,
      beppMinEmi: Math.ceil((1000 * (1 + 0.0089 * 36)) / 36),
    }),
)

answers.on('POST', Endpoints.CARD_BEPP_BOOK_ENDPOINT, [], (request): ResponseOf<typeof beppBooking> => {
  const { bank, body } = request
  body.assumed('cardNumber', 'amount', 'dealType', 'tenure', 'interestRate', 'processingFee', 'processingFeeType')
  const card = primaryCardIn(request)
  const amount = body.number('amount')
  const terms = [body.number('processingFee'), body.text('processingFeeType')] as const
  const option = offered(
    plansOf(bank).conversion,
    plan(body.text('dealType'), body.number('tenure'), body.number('interestRate'), ...terms),
  )
  if (amount <= 0 || amount > convertible(card)) refuse('CM-4007', 'This amount cannot be repaid in instalments.')
  // Nothing is paid out, since the debt is already on the card. The booking only charges the fee
  // and records the deal, which convertible subtracts from then on.
  return assumed({ referenceNo: book(card, 'BALANCE_CONVERSION', amount, option, bank.clock()).reference })
})

customers.give('yousef', 'Has two active credit cards to draw instant cash on.', (customer, { clock }) =>
  issueCard(customer, cardProducts.dune, clock, { limit: 30_000, owed: 4200, status: 'ACTIVE' }),
)
