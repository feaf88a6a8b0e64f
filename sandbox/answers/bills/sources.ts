/*
 * Lists the accounts and cards that a customer can pay from, for bills and for credit cards. Both
 * requests share one function, which filters the sources and picks a suggestion; card payments
 * leave out cards as a source and add each account's branch.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { PaymentSource, PaymentSources } from '../../../src/core/state/paymentSource'
import { answers, assumed } from '../../answering'
import type { Customer } from '../../bank/model'
import { sourcesOf } from '../../bank/sources'

const withoutGuesses = <Listed extends { status: string }>({ status, ...source }: Listed) => ({
  ...source,
  ...assumed({ status }),
})

/** Bills and cards are paid in dirhams. The first active account and card with enough money are suggested. */
function sourcesFor(customer: Customer, withCards: boolean, least: number): PaymentSources {
  const { accounts, cards } = sourcesOf(customer, { accounts: ({ currency }) => currency === 'AED', withCards })
  // A suggestion is an empty object if nothing qualifies. A minimum that is not numeric becomes
  // NaN, which fails each comparison and so gives no suggestion.
  return {
    source: {
      accounts: accounts.map(withoutGuesses),
      cards: cards.map(withoutGuesses),
      suggestedAccount: accounts.find((one) => one.status === 'ACTIVE' && one.availableBalance >= least) ?? {},
      suggestedCard: cards.find(({ availableCreditLimit }) => availableCreditLimit >= least) ?? {},
    },
  }
}

answers.on(
  'GET',
  Endpoints.BILL_PAYMENT_SOURCE_ACCOUNTS_ENDPOINT,
  ['minAmount'],
  ({ customer, params }): PaymentSources => sourcesFor(customer, true, Number(params.minAmount)),
)
answers.on('GET', Endpoints.CC_PAYMENT_SOURCE_ACCOUNTS_ENDPOINT, [], ({ customer }): PaymentSources => {
  const { source = {} } = sourcesFor(customer, false, 1)
  // The listed sources carry no branch of their own here, so it is looked up in the customer's
  // accounts by number.
  const withBranch = (account: PaymentSource) => ({
    ...account,
    branch: customer.accounts.find(({ number }) => number === account.accountNumber)?.branch,
  })
  return { source: { ...source, accounts: source.accounts?.map(withBranch) } }
})
