import { Endpoints } from '../../../src/core/network/endpoints'
import type { BondsAnswer, LocalTradingAnswer } from '../../../src/features/wealth/investments/securities/holdings'
import { answers, customers } from '../../answering'
import { exchange } from '../../bank/currencies'
import type { Customer, Investment } from '../../bank/model'
import { cents } from '../../bank/numbers'
import { asFund, asShare } from './holdingRecords'
import { openSecuritiesAccount } from './localEquitiesAccount'

/** Customers' holdings with the securities arm. */

function heldOf({ investments }: Customer, wanted: Investment['kind']) {
  const held = investments.filter(({ kind, quantity }) => kind === wanted && quantity > 0)
  const worth = (to: string) => cents(held.reduce((sum, { value, currency }) => sum + exchange(value, currency, to), 0))
  return { held, dollars: worth('USD'), dirhams: worth('AED') }
}

answers.on('GET', Endpoints.INVESTMENT_BOND_ENDPOINT, [], ({ bank, customer }): BondsAnswer => {
  const [bonds, equities] = [heldOf(customer, 'BONDS'), heldOf(customer, 'EQUITIES')]
  const [funds, structured] = [heldOf(customer, 'FUNDS'), heldOf(customer, 'STRUCTURED')]
  const fund = asFund(bank.clock())
  return {
    bondsResponseList: bonds.held.map(fund),
    bondsValueUSD: bonds.dollars,
    bondsValueAED: bonds.dirhams,
    equityList: equities.held.map(asShare),
    equityValueUSD: equities.dollars,
    equityValueAED: equities.dirhams,
    mutualFundsList: funds.held.map(fund),
    mutualValueUSD: funds.dollars,
    mutualValueAED: funds.dirhams,
    structuredList: structured.held.map(fund),
    structuredValueUSD: structured.dollars,
    structuredValueAED: structured.dirhams,
  }
})

answers.on('GET', Endpoints.INVESTMENT_LOCAL_TRADING_ENDPOINT, [], ({ customer }): LocalTradingAnswer => {
  const { held, dollars, dirhams } = heldOf(customer, 'LOCAL_TRADING')
  return { responseList: held.map(asShare), tradeValueUSD: dollars, tradeValueAED: dirhams }
})

customers.add(
  {
    userName: 'jawahir',
    name: 'Jawahir Nasser',
    arabicName: 'جواهر ناصر',
    salary: 60_000,
    wealth: 2,
    note: 'Investments of every kind: buy, sell and close gold and silver, fund global stocks and trade at the broker’s; bonds, funds and shares under More → Other investments.',
  },
  (customer) => {
    customer.accounts[0]!.post({ description: 'Bonus', amount: 60_000 })
    const addHolding = (kind: Investment['kind'], name: string, currency: string, quantity: number, value: number) => {
      const number = `40${customer.facts.cif}${customer.nextOrder('investments')}`
      customer.investments.push({ number, kind, name, currency, quantity, value, cash: 0 })
    }
    addHolding('FUNDS', 'Oasis Income Fund', 'USD', 1250, 13_125)
    addHolding('EQUITIES', 'NRTHWND', 'USD', 140, 9170)
    addHolding('STRUCTURED', 'Protected Note 2029', 'USD', 25, 25_600)
    openSecuritiesAccount(customer)
    addHolding('LOCAL_TRADING', 'MARSA', 'AED', 5000, 18_400)
    addHolding('LOCAL_TRADING', 'SIDRA', 'AED', 1200, 9420)
  },
)

customers.add({
  userName: 'badriya',
  name: 'Badriya Hamdan',
  arabicName: 'بدرية حمدان',
  note: 'Has no investments: the home’s tile offers global stocks and gold.',
})
