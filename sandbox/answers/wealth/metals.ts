/*
 * Deals in metal by moving an amount between a metal account and an account in dirhams. The side
 * on which the metal account stands decides whether it is a sale or a purchase. The money side is
 * settled first, then the metal is posted, and the transaction number is spent last.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { fundTransfer } from '../../../src/features/wealth/investments/state'
import { answers, refuse } from '../../answering'
import type { Customer } from '../../bank/model'
import { checkTransactionNumber } from '../../bank/sources'
import { settle } from './settlement'

/** Gold and silver, traded against the customer's own account. */

const metalOf = ({ investments }: Customer, number: string) =>
  investments.find((one) => one.number === number && one.account)

answers.on(
  'POST',
  Endpoints.PRODUCT_INVESTMENT_GOLD_FUND_TRANSFER,
  [],
  ({ bank, customer, body }): ResponseOf<typeof fundTransfer> => {
    // The amount has another field name in each direction, so the direction must be known before
    // the fields are checked.
    body.only(
      'fromAccount',
      'toAccount',
      metalOf(customer, body.text('fromAccount')) ? 'srcAmount' : 'amount',
      'serviceType',
      'purposeCode',
      'purposeDesc',
      'chargeBearer',
      'finTxnNo',
      'currency',
      'convertedAmount',
    )
    // This only checks the number and returns the function that spends it. A refusal further down
    // therefore leaves it unspent.
    const spendNumber = checkTransactionNumber(customer, body.text('finTxnNo'))
    const [from, to] = [body.text('fromAccount'), body.text('toAccount')]
    const isSale = Boolean(metalOf(customer, from))
    const metal = metalOf(customer, isSale ? from : to) ?? refuse('TN-5100', 'There is no such metal account.')
    const account = customer.account(isSale ? to : from)
    if (account.currency !== 'AED' || body.text('currency') !== metal.currency)
      refuse('TN-5001', 'Metal is dealt against dirhams.')

    const ounces = body.number(isSale ? 'srcAmount' : 'amount')
    const description = `${metal.name} ${isSale ? 'sold' : 'bought'}`
    const { reference } = settle(bank, account, {
      amount: ounces,
      currency: metal.currency,
      outOf: isSale ? metal.quantity : undefined,
      description,
    })
    // Selling 2 posts -2 to the metal account, buying 2 posts +2.
    customer.account(metal.number).post({ description, amount: isSale ? -ounces : ounces })
    spendNumber()
    return { transactionRefNo: reference }
  },
)
