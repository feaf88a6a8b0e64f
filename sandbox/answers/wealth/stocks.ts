/*
 * Opens a customer's trading account, moves cash in and out of it, lists the price plans and
 * admits the customer to the broker. The trading account is an entry of kind `GLOBAL_STOCKS` among
 * the customer's investments, and the other steps find it there through `stocksOf`. It must be
 * opened first: moving cash or visiting the broker without it is refused with TN-5100. For a cash
 * movement, `settle` books the bank account before the cash here changes.
 */
import { randomUUID } from 'node:crypto'
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import { isCcyXauXag } from '../../../src/features/transfers/shared/vocabulary'
import type { PricePlansAnswer, survey } from '../../../src/features/wealth/investments/state'
import type { CashReferences, PricePlan } from '../../../src/features/wealth/investments/types'
import { answers, assumed, type CustomerRequest, refuse } from '../../answering'
import type { Customer, Investment } from '../../bank/model'
import { cents } from '../../bank/numbers'
import { checkTransactionNumber } from '../../bank/sources'
import { admitAtBroker } from '../../media/serveBroker'
import { settle } from './settlement'

/** The account with the broker: `value` is the value of the shares, `cash` the available money. */

const stocksOf = ({ investments }: Customer) => investments.find(({ kind }) => kind === 'GLOBAL_STOCKS')

/**
 * Refuses a second account because `stocksOf` returns the first match, so another one would never
 * be found.
 */
export function openStocksAccount(customer: Customer): Investment {
  if (stocksOf(customer)) refuse('INVALID_REQUEST', 'There is a trading account already.')
  // Joins the parts as text: a `cif` of 123 and an order number of 7 would give 401237.
  const number = `40${customer.facts.cif}${customer.nextOrder('investments')}`
  const empty = { quantity: 0, value: 0, cash: 0 }
  const stocks: Investment = { number, kind: 'GLOBAL_STOCKS', name: 'Global stocks', currency: 'USD', ...empty }
  customer.investments.push(stocks)
  return stocks
}

answers.on(
  'POST',
  Endpoints.PRODUCT_INVESTMENT_CREATE_TRADING_USER,
  [],
  ({ customer, body }): ResponseOf<typeof survey> => {
    body.assumed('answers')
    // Only the number of answers counts; what they say has no influence on the result.
    if (body.list('answers').length !== 3) refuse('INVALID_REQUEST', 'All three questions need an answer.')
    // The dirham account is a condition for opening only. Later deposits and withdrawals may name
    // another account of the customer.
    if (!customer.accounts.some(({ currency, status }) => currency === 'AED' && status === 'ACTIVE'))
      refuse('TN-4102', 'It takes an active account in dirhams.')
    return assumed({ accountNumber: openStocksAccount(customer).number })
  },
)

function moveCash({ bank, customer, body }: CustomerRequest, isWithdrawal: boolean): CashReferences {
  body.assumed('saxoAccountNumber', 'accountNumber', 'amount', 'debitedAmount', 'finTxnNo')
  // Checks the transaction number now but spends it only at the end, so an order refused in
  // between doesn't use it up.
  const spendNumber = checkTransactionNumber(customer, body.text('finTxnNo'))
  const stocks = stocksOf(customer)
  if (stocks?.number !== body.text('saxoAccountNumber')) return refuse('TN-5100', 'There is no such trading account.')
  const account = customer.account(body.text('accountNumber'))
  if (isCcyXauXag(account.currency)) refuse('TN-5001', 'The broker takes no metal.')
  const amount = body.number('amount')
  // `amount` is in the currency of the trading account, and `settle` converts it for the bank
  // account. Leaving `outOf` undefined is what marks a deposit. Cash of 0 still marks a
  // withdrawal, which is then refused with TN-4101 because any amount exceeds it.
  const { reference } = settle(bank, account, {
    amount,
    currency: stocks.currency,
    outOf: isWithdrawal ? stocks.cash : undefined,
    description: isWithdrawal ? 'Withdrawal from global stocks' : 'Deposit to global stocks',
  })
  // Reached only if `settle` didn't refuse, so both sides change or neither does. With cash of
  // 250.50, an amount of 100 leaves 350.50 after a deposit and 150.50 after a withdrawal.
  stocks.cash = cents(stocks.cash + (isWithdrawal ? -amount : amount))
  spendNumber()
  return { channelRefNo: reference, hostRefNo: randomUUID() }
}

answers.on(
  'POST',
  Endpoints.PRODUCT_INVESTMENT_DEPOSIT_AMOUNT,
  [],
  (request): CashReferences => moveCash(request, false),
)
answers.on(
  'POST',
  Endpoints.PRODUCT_INVESTMENT_WITHDRAW_AMOUNT,
  [],
  (request): CashReferences => moveCash(request, true),
)

const plan = (category: string, exchangeHouse: string, categoryValue: string, commission: string): PricePlan => ({
  category,
  exchangeHouse,
  categoryValue,
  commission,
})

answers.on(
  'GET',
  Endpoints.PRODUCT_INVESTMENT_TRADING_PRICE_PLANS,
  [],
  (): PricePlansAnswer => ({
    pricePlans: [
      {
        category: 'Currency',
        ...assumed({
          currency: 'USD',
          minimumDeposit: 'USD 0.00',
          conversionFee: '0.50%',
          custodyFee: '0.12%',
        }),
      },
      plan('Share', 'New York', 'USD 0.02', 'USD 10'),
      plan('Share', 'Toronto', 'CAD 0.03', 'CAD 15'),
      plan('Trade', 'London', '0.10%', 'GBP 8'),
      plan('Trade', 'Frankfurt', '0.10%', 'EUR 10'),
      plan('Trade', 'Tokyo', '0.15%', 'JPY 1,500'),
    ],
  }),
)

// `refuse` throws, so `admitAtBroker` is called only with an existing trading account.
answers.on('GET', Endpoints.FETCH_SAML_RESPONSE, [], ({ bank, customer }): string =>
  admitAtBroker(bank, stocksOf(customer) ?? refuse('TN-5100', 'There is no trading account.')),
)
