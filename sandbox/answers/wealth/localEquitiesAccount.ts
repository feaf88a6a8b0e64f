import { remember } from '../../answering'
import type { Customer } from '../../bank/model'
import { randomFrom } from '../../bank/numbers'

export type Exchange = 'DFM' | 'ADX'

/** The customer's data at the exchanges and at the bank's securities arm. */
export const securitiesOf = remember(
  (
    _customer: Customer,
  ): {
    /** The national investor numbers (NIN), with ten digits. A customer may have one without an account here. */
    investorNumbers: Partial<Record<Exchange, string>>
    account?: { number: string; isActive: boolean; settlementAccount?: string }
  } => ({ investorNumbers: {} }),
)

/** Registers the customer with an exchange. An existing investor number is kept. */
export const giveInvestorNumber = (customer: Customer, exchange: Exchange = 'DFM') =>
  (securitiesOf(customer).investorNumbers[exchange] ??=
    `${exchange === 'DFM' ? 1 : 2}${randomFrom(`${exchange} ${customer.facts.cif}`).digits(9)}`)

/** Opens the trading account, with an investor number at both exchanges. */
export function openSecuritiesAccount(
  customer: Customer,
  { isActive = true, settlementAccount = customer.accounts[0]?.number } = {},
) {
  giveInvestorNumber(customer, 'DFM')
  giveInvestorNumber(customer, 'ADX')
  const number = `7${randomFrom(`trading ${customer.facts.cif}`).digits(7)}`
  return (securitiesOf(customer).account = { number, isActive, settlementAccount })
}
