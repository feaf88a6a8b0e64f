import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { fundTransfer } from '../../../src/features/wealth/investments/state'
import { answers, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { exchange } from '../../bank/currencies'
import { Ledger, type Past } from '../../bank/ledger'
import type { Account, Customer, Investment } from '../../bank/model'
import { DAY, ibanOf } from '../../bank/numbers'
import { checkTransactionNumber } from '../../bank/sources'
import { settle } from './settlement'

/** Gold and silver, bought and sold against the customer's own account. */

const products: Partial<Record<Investment['kind'], Account['product']>> = {
  GOLD: { code: 'XAUINV', name: 'Gold Account', arabicName: 'حساب الذهب' },
  SILVER: { code: 'XAGINV', name: 'Silver Account', arabicName: 'حساب الفضة' },
}

const kept = remember((_metal: Investment): { account?: Account } => ({}))

const metalOf = ({ investments }: Customer, number: string) =>
  investments.find((one) => one.number === number && products[one.kind])

/** What a customer held when the sandbox opened was bought in one go. */
const firstPurchase =
  ({ name, number }: Investment, at: number): Past =>
  (balance) =>
    balance
      ? [
          {
            reference: `VM${number}`,
            at,
            description: `${name} bought`,
            amount: balance,
            balance,
            category: 'TRANSFER',
          },
        ]
      : []

function accountOf(bank: Bank, metal: Investment): Account {
  const { number, kind, quantity, currency } = metal
  const opened = bank.clock() - (quantity ? 40 * DAY : 0)
  return (kept(metal).account ??= Object.assign(
    new Ledger(quantity, currency, bank.clock, firstPurchase(metal, opened)),
    {
      number,
      iban: ibanOf(number),
      kind: 'CURRENT' as const,
      product: products[kind]!,
      status: 'ACTIVE' as const,
      opened,
      branch: 'Al Safa',
      nickname: '',
      hasChequeBook: false,
    },
  ))
}

/** The account in which the ounces of an investment are booked, if the number is that of one. */
export function metalAccountOf(bank: Bank, customer: Customer, number: string) {
  const metal = metalOf(customer, number)
  return metal && accountOf(bank, metal)
}

answers.on(
  'POST',
  Endpoints.PRODUCT_INVESTMENT_GOLD_FUND_TRANSFER,
  [],
  ({ bank, customer, body }): ResponseOf<typeof fundTransfer> => {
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
      shown: body.number('convertedAmount'),
      outOf: isSale ? metal.quantity : undefined,
      description,
    })
    metal.quantity = accountOf(bank, metal).post({ description, amount: isSale ? -ounces : ounces }).balance
    metal.value = exchange(metal.quantity, metal.currency, 'AED')
    spendNumber()
    return { transactionRefNo: reference }
  },
)
