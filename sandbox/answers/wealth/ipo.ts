/*
 * Answers the requests of an IPO subscription: eligibility, prospectus, journey details,
 * documents, broker lookup, validation and submission. Validation and submission both go through
 * `checked`, so the fee that is quoted is worked out in the same way as the one that is charged.
 * Submission then takes the money and records the subscription in `subscriptionsOf`, and that list
 * lowers the leverage left for the next one. Test controls force objections or a higher fee, while
 * the management agreement is kept with the investor data.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { ipoTnc } from '../../../src/features/wealth/ipo/state'
import type {
  Broker,
  Eligibility,
  Investor,
  IpoAccount,
  IpoDocument,
  JourneyDetails,
  Prospectus,
  Submission,
  Subscription,
  Tranche,
  Validation,
} from '../../../src/features/wealth/ipo/types'
import { answers, assumed, type CustomerRequest, controls, customers, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { cents } from '../../bank/numbers'
import { freezeOf, sourcesOf } from '../../bank/sources'
import { inDays } from '../identity/records'
import { hasExpiredId, investorOf } from './investor'
import { clausesIn, declarations, leverageTerms, managementAgreement } from './ipoDocuments'
import { giveInvestorNumber, openSecuritiesAccount, securitiesOf } from './localEquitiesAccount'
import { wordsFor } from './onboardingQuestions'

/**
 * An entry is added only after its payments. The list gives both the leverage already used and the
 * next reference number.
 */
export const subscriptionsOf = remember((_customer: Customer): (Subscription & Submission)[] => [])

const tranches: Tranche[] = [
  { category: 1, minAmount: 5000, multiple: 1000 },
  { category: 2, minAmount: 500_000, multiple: 10_000 },
  { category: 3, minAmount: 2000, multiple: 1000 },
]
const LEVERAGE = { ratio: 4, limit: 1_000_000, minAmount: 5000 }
const leverageFee = controls.choice('Leverage fee', ['As usual', 'Raised'])
/**
 * Read on each call, so changing the control between validation and submission changes the fee.
 */
const feePercentOf = (bank: Bank) => (leverageFee(bank) === 'Raised' ? 0.5 : 0.25)

const objections: Record<string, string> = {
  'Holds joint accounts': 'WIPOS_5010',
  'Is blacklisted': 'WIPOS_5027',
  'Has a restricted nationality': 'WIPOS_6004',
}
/**
 * 'Passes' and 'Lacks details' have no entry in `objections`, so neither shows up as an
 * eligibility error. `checked` handles 'Lacks details' by itself.
 */
const subscriber = controls.choice('Subscriber to the IPO', ['Passes', ...Object.keys(objections), 'Lacks details'])

const accountsOf = (customer: Customer) =>
  sourcesOf(customer, { accounts: ({ currency }) => currency === 'AED' }).accounts

/**
 * The order matters: the eligibility answer lists all the codes, but `checked` refuses with the
 * first one.
 */
function reasonsAgainst(bank: Bank, customer: Customer) {
  const codes = [
    objections[subscriber(bank)],
    hasExpiredId(bank, customer) && 'WIPOS_5011',
    !accountsOf(customer).length && 'WIPOS_5012',
  ]
  return codes.flatMap((errorCode) => (errorCode ? [{ errorCode }] : []))
}

/** Not for Islamic banking, which can't charge interest or fees on it. Amounts already financed reduce the limit. */
function leverageOf(bank: Bank, customer: Customer) {
  // Starts from 1,000,000 and takes off what earlier subscriptions financed: after 400,000 there
  // is 600,000 left. Once less than 5,000 remains, no leverage is offered at all.
  const limit = subscriptionsOf(customer).reduce((left, { leverageAmount }) => left - leverageAmount, LEVERAGE.limit)
  return customer.facts.segment.startsWith('ISLAMIC') || limit < LEVERAGE.minAmount
    ? undefined
    : { ...LEVERAGE, limit, feePercent: feePercentOf(bank) }
}

/** Everybody with an investor number also has an account with an external broker. */
function brokersOf(customer: Customer): Broker[] {
  // The bank's own broker appears only with an active securities account. `checked` grants
  // leverage through that broker alone.
  const { account } = securitiesOf(customer)
  return [
    ...(account?.isActive
      ? [{ brokerCode: 'VLMQ', brokerName: 'Velmora Securities', brokerAccountNumber: account.number }]
      : []),
    { brokerCode: 'MRSB', brokerName: 'Marsa Brokerage', brokerAccountNumber: `3${customer.facts.cif}` },
  ]
}

const asRecord = ({ brokerCode, ...broker }: Broker): Broker => ({ ...broker, ...assumed({ brokerCode }) })

answers.on('POST', Endpoints.IPO_SUBSCRIPTION_ELIGIBILITY, [], ({ bank, customer, body }): Eligibility => {
  body.assumed('issuer')
  return {
    errorDetails: reasonsAgainst(bank, customer),
    imaUpdated: Boolean(investorOf(customer).agreed),
    ...assumed({ nin: securitiesOf(customer).investorNumbers.DFM }),
  }
})

answers.on(
  'GET',
  Endpoints.IPO_PROSPECTUS,
  ['issuerVal'],
  ({ bank }): Prospectus =>
    assumed({ minPrice: 1.8, maxPrice: 1.95, closingDate: inDays(bank, 7), listingDate: inDays(bank, 15) }),
)

// Tranche 2 is listed for professional investors only. The available funds are the highest balance
// of a single active account, not a sum, because a subscription is paid from one account. The
// leading 0 covers a customer without accounts, for whom `Math.max` would give -Infinity, and
// hides overdrawn balances.
answers.on(
  'GET',
  Endpoints.IPO_JOURNEY_DETAILS_REQUEST,
  ['issuerVal'],
  ({ bank, customer }): JourneyDetails =>
    assumed({
      tranches: tranches.filter(
        ({ category }) => category !== 2 || investorOf(customer).classification === 'PROFESSIONAL',
      ),
      leverage: leverageOf(bank, customer),
      availableFunds: Math.max(
        0,
        ...accountsOf(customer).map((account) => (account.status === 'ACTIVE' ? account.availableBalance : 0)),
      ),
    }),
)

answers.on('GET', Endpoints.IPO_ACCOUNT_DETAILS, ['issuerVal'], ({ customer }): IpoAccount[] => accountsOf(customer))

answers.on(
  'GET',
  Endpoints.IPO_TNC,
  ['issuerVal'],
  ({ headers }): ResponseOf<typeof ipoTnc> =>
    assumed({
      declarations: declarations.en.map((text, at) => wordsFor(headers)(text, declarations.ar[at]!)),
    }),
)
answers.on(
  'GET',
  Endpoints.IPO_IMA_REQUEST,
  ['issuerVal'],
  ({ headers }): IpoDocument => assumed({ sections: [clausesIn(headers, managementAgreement)] }),
)
answers.on(
  'GET',
  Endpoints.IPO_LEVERAGE_REQUEST,
  ['issuerVal'],
  ({ headers }): IpoDocument => assumed({ sections: [clausesIn(headers, leverageTerms)] }),
)
answers.on('POST', Endpoints.IPO_IMA_CONFIRM, ['issuerVal'], ({ bank, customer, body }): void => {
  body.only()
  // Confirming again keeps the first signing time, as does confirming after onboarding has set it.
  investorOf(customer).agreed ??= bank.clock()
})

// Returns nothing about another person's investor number.
answers.on(
  'POST',
  Endpoints.IPO_QUERY_BROKER,
  ['issuerVal'],
  ({ customer, body }): Omit<Investor, 'brokersDetail'> & { brokersDetail?: Broker[] } => {
    body.assumed('nin')
    if (body.text('nin') !== securitiesOf(customer).investorNumbers.DFM) return {}
    const names = customer.facts.name.split(' ')
    return { firstName: names[0], lastName: names.slice(1).join(' '), brokersDetail: brokersOf(customer).map(asRecord) }
  },
)

/**
 * Reads and checks a subscription without changing anything, so that validation can run it as
 * often as it likes. Eligibility comes first, then the investor number, then the amounts.
 */
function checked({ bank, customer, body }: CustomerRequest) {
  body.assumed(
    'nin',
    'brokerAccountNumber?',
    'trancheCategory',
    'contributionAmount',
    'leverageAmount',
    'accountNumber',
  )
  const subscription: Subscription = {
    nin: body.text('nin'),
    brokerAccountNumber: body.text('brokerAccountNumber', ''),
    trancheCategory: body.number('trancheCategory'),
    contributionAmount: body.number('contributionAmount'),
    leverageAmount: body.number('leverageAmount'),
    accountNumber: body.text('accountNumber'),
  }
  const { contributionAmount: own, leverageAmount: financed } = subscription
  const [reason] = reasonsAgainst(bank, customer)
  if (reason) refuse(reason.errorCode)
  if (subscriber(bank) === 'Lacks details' || subscription.nin !== securitiesOf(customer).investorNumbers.DFM)
    refuse('WIPOS_5047')

  const tranche = tranches.find(({ category }) => category === subscription.trancheCategory)
  const broker = brokersOf(customer).find(
    ({ brokerAccountNumber }) => brokerAccountNumber === subscription.brokerAccountNumber,
  )
  // The financed part may be four times the customer's own, within the limit left. With the full
  // 1,000,000 left, 10,000 allows 40,000, while 300,000 allows 1,000,000 instead of 1,200,000.
  // With another broker, or an account number that matches none, it has to be 0.
  const mostFinanced =
    broker?.brokerCode === 'VLMQ' ? Math.min(leverageOf(bank, customer)?.limit ?? 0, own * LEVERAGE.ratio) : 0
  // The customer's own money must reach the minimum alone, but the multiple applies to the total.
  // In tranche 1, 5,500 with 6,500 financed passes, as 12,000 is a multiple of 1,000. The tranche
  // is tested first because the next conditions read from it.
  if (
    !tranche ||
    own < tranche.minAmount ||
    (own + financed) % tranche.multiple ||
    financed < 0 ||
    financed > mostFinanced
  )
    refuse('WIPOS_5041')
  // The fee is a percentage of the financed part only: 40,000 at 0.25 percent costs 100.
  return {
    subscription,
    account: customer.account(subscription.accountNumber),
    fee: cents((financed * feePercentOf(bank)) / 100),
  }
}

answers.on(
  'POST',
  Endpoints.IPO_VALIDATE_DATA,
  ['issuerVal'],
  (request): Validation => assumed({ fee: checked(request).fee }),
)

answers.on('POST', Endpoints.IPO_SUBMIT_DATA, ['issuerVal'], (request): Submission => {
  const { bank, customer, params } = request
  const { subscription, account, fee } = checked(request)
  // Without leverage, no signed agreement is needed.
  if (subscription.leverageAmount && !investorOf(customer).agreed)
    refuse('INVALID_REQUEST', 'The agreement must come first.')
  // The account pays the contribution and the fee, not the financed amount: 10,000 with a fee of
  // 100 needs 10,100. This has to be settled before the first payment, so that a refusal leaves
  // nothing half paid.
  if (freezeOf(account).debits || account.balance < subscription.contributionAmount + fee) refuse('WIPOS_5042')

  bank.pay(account, subscription.contributionAmount, `IPO subscription ${params.issuerVal}`)
  if (fee) bank.pay(account, fee, 'IPO leverage fee')
  // Counted before the push, so a customer's first subscription ends in 1.
  const referenceNumber = `IPO${customer.facts.cif}${subscriptionsOf(customer).length + 1}`
  subscriptionsOf(customer).push({ ...subscription, referenceNumber })
  return assumed({ referenceNumber })
})

customers.add(
  {
    userName: 'ibtisam',
    name: 'Ibtisam Rashid Al Marri',
    arabicName: 'ابتسام راشد المري',
    salary: 45_000,
    note: 'May subscribe to the IPO, with leverage too.',
  },
  (customer) => {
    openSecuritiesAccount(customer)
    customer.accounts[0]!.post({ description: 'Bonus', amount: 100_000 })
  },
)
// With a number but no securities account, `brokersOf` lists just the external broker, which
// brings the financing allowed down to 0.
customers.add(
  {
    userName: 'ilyas',
    name: 'Ilyas Samir Qasem',
    gender: 'M',
    salary: 35_000,
    note: 'Has an investor number with another broker: may subscribe to the IPO without leverage.',
  },
  (customer) => giveInvestorNumber(customer),
)
