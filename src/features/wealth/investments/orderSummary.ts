/*
 * Turns a priced order into what a review shows: the amount, the two sides of the transfer and the
 * detail rows. The summary includes the price rows, which can also be used alone while the amount
 * is still being typed. The order must already hold its converted amount, as nothing is calculated
 * here.
 */
import { describeSource } from '@/core/journey/sources'
import { indicative, type ReviewRows, type Summary } from '@/core/journey/summary'
import { getCurrencyFormattedString, rateText } from '@/core/utils/amounts'
import type { Translate } from '@/core/i18n/textKeys'
import { isSell, textsOf } from './investmentHelpers'
import type { InvestmentOrder } from './types'

/**
 * The amount on the bank account, first so that it is visible on a small phone, and the rate. `total` replaces the
 * amount's label.
 */
export function priceRows(t: Translate, order: InvestmentOrder, total?: string): ReviewRows {
  const { type, investmentAccount, selectedAccount, convertedAmount } = order
  const { currency, liveRate } = selectedAccount
  // If both currencies are the same, such as a dollar account for a dollar investment, nothing is
  // converted: the amount isn't marked as indicative and the second entry is `false` instead of a
  // rate row.
  return [
    {
      label:
        total ??
        t(
          isSell(type)
            ? 'products.investmentDetails.globalStock.Withdraw.debitAmount'
            : 'products.investmentDetails.globalStock.depositCash.debitAmount',
        ),
      value: getCurrencyFormattedString(convertedAmount, currency),
      ...(currency !== investmentAccount.currency && indicative(t)),
      strong: true,
    },
    currency !== investmentAccount.currency && {
      label: t('products.investmentDetails.gold.buy.liveRate'),
      value: rateText(investmentAccount.currency, liveRate, currency),
    },
  ]
}

/**
 * `total` is passed on to the price rows unchanged.
 */
export function summaryOf(t: Translate, order: InvestmentOrder, total?: string): Summary {
  const { id, type, amount, investmentAccount, selectedAccount } = order
  const investment = { name: t(`lable.${id}`), identifier: investmentAccount.identifier }
  const account = describeSource(selectedAccount)
  // A sale or withdrawal runs from the investment to the bank account, the others the opposite
  // way. The headline amount is in the investment's currency, while the first row has the bank
  // account's. An order without an `amountTitle` text gets an empty caption instead of the raw
  // key.
  return {
    caption: t(`${textsOf(order)}.amountTitle`, { defaultValue: '' }),
    amount,
    currency: investmentAccount.currency,
    from: isSell(type) ? investment : account,
    to: isSell(type) ? account : investment,
    rows: priceRows(t, order, total),
  }
}
