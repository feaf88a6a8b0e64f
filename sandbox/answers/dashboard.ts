/*
 * Answers the home's requests by turning the customer's holdings into the records that the app
 * lists. Mappers such as accountOf and cardOf shape one holding each, while inDirhams, owed and
 * total reduce a list to one figure; the handlers combine the two into a snapshot of totals and
 * lists of products. The summaries of what the customer has and owes use the same mappers, so a
 * product looks the same in each. The only state kept here is the customer's choice of widgets,
 * which the PUT handler changes and the GET handler returns.
 */
import { Endpoints } from '../../src/core/network/endpoints'
import type { ResponseOf } from '../../src/core/state/requestState'
import type { InitialWidgets } from '../../src/features/dashboard/customise/state'
import type { relSummaryHave, relSummaryOwe, rewards } from '../../src/features/products/holdings/relationship'
import type {
  AccountProduct,
  AccountsAnswer,
  CardProduct,
  CardsAnswer,
  CertificateProduct,
  CertificatesAnswer,
  DepositProduct,
  InsuranceAnswer,
  InvestmentAnswer,
  InvestmentProduct,
  LoanOffer,
  LoanProduct,
  PointsAnswer,
  PolicyProduct,
} from '../../src/features/products/holdings/types'
import { answers, assumed, remember, whole, type Whole } from '../answering'
import { exchange } from '../bank/currencies'
import {
  type Account,
  type Card,
  type Certificate,
  countOf,
  type Customer,
  type Deposit,
  depositKinds,
  type Investment,
  type Loan,
  type Policy,
  referenceOf,
} from '../bank/model'
import { cents, DAY } from '../bank/numbers'
import { cardAccountOf, factsOfCard, leftOn } from '../bank/products'
import { journeyTypeOf, personalLoanOf } from './loans/applications'
import { holdingOf } from './wealth/holdingRecords'
import { isOnboarded } from './wealth/investor'

/** The home: the customer's products, and the widgets that the customer has chosen. */

const inDirhams = (amounts: { amount: number; currency: string }[]) =>
  cents(amounts.reduce((sum, { amount, currency }) => sum + exchange(amount, currency, 'AED'), 0))

/**
 * Both balances carry the same figure, so the app sees no difference between available and current
 * money.
 */
export const accountOf = ({ facts }: Customer, account: Account): AccountProduct => ({
  accountNo: account.number,
  accountNumber: account.number,
  branch: account.branch,
  assetCode: account.product.code,
  accountType: { accountType: account.product.code },
  currency: account.currency,
  status: account.status,
  availableBalance: account.balance,
  currentBalance: account.balance,
  customerCif: facts.cif,
  ...assumed({
    id: account.number,
    iban: account.iban,
    accountDescription: account.product.name,
    accountShortName: account.product.name,
    nickname: account.nickname,
  }),
})

/**
 * The available balance repeats the deposited amount; no interest is added to it.
 */
const depositOf = (deposit: Deposit): DepositProduct => ({
  dealReferenceNumber: referenceOf(deposit),
  assetCode: depositKinds[deposit.kind].assetCode,
  currency: deposit.currency,
  availableBalance: deposit.amount,
  depositAmount: deposit.amount,
  maturityDate: deposit.matures,
  ...assumed({
    accountNo: deposit.number,
    branch: deposit.branch,
    depositType: depositKinds[deposit.kind].depositType,
    depositDescription: depositKinds[deposit.kind].depositDescription,
    nickname: deposit.nickname,
  }),
})

/**
 * A loan's balance is negative while money is owed, so the sign is turned: -80,000 is sent as
 * 80,000 outstanding.
 */
const loanOf = (loan: Loan): LoanProduct => ({
  loanAccountNumber: loan.number,
  assetCode: loan.kind === 'PERSONAL' ? 'PLEX' : loan.kind,
  currency: loan.currency,
  totalOutstanding: -loan.balance,
  loanClosureDate: loan.ends,
  ...assumed({ loanType: `${loan.kind}_LOAN`, loanDesc: loan.name, nickname: loan.nickname }),
})

/** Gold, silver and global stocks are listed as accounts; other investments are totalled by kind. */
const holdingKinds: Partial<Record<Investment['kind'], string>> = {
  FUNDS: 'MATUAL_FUNDS',
  BONDS: 'BONDS',
  EQUITIES: 'EQUITIES',
  STRUCTURED: 'STRUCTRED_PRODUCTS',
  LOCAL_TRADING: 'LOCALTRADING',
}

/**
 * For global stocks the account value includes the free cash, which is also given separately: a
 * value of 900 with 100 in cash gives 1,000 and 100. For other kinds the balance is the quantity
 * held, and cash is left out.
 */
const investmentOf = ({ number, kind, currency, quantity, value, cash }: Investment): InvestmentProduct =>
  kind === 'GLOBAL_STOCKS'
    ? { accountNumber: number, currency, accountValue: cents(value + cash), availableFreeCash: cash }
    : { accountNo: number, currency, availableBalance: quantity, accountValue: value }

/**
 * Gives one record for each kind in holdingKinds, in the order listed there. Kinds of which the
 * customer holds nothing are skipped rather than sent with a count of zero.
 */
const holdingsOf = (investments: Investment[], now: number) =>
  Object.entries(holdingKinds).flatMap(([kind, status]): InvestmentProduct[] => {
    const held = investments.filter((one) => one.kind === kind)
    if (!held.length) return []
    // Converts each holding before adding, because holdings of one kind may be in different
    // currencies. total is declared further down, which works because this runs only when a
    // request is answered.
    const worth = (to: string) => total(held.map(({ value, currency }) => exchange(value, currency, to)))
    const entries = assumed({ investments: held.map((one) => holdingOf(one, now)) })
    const totals = { totalAmout: worth('USD'), totalAmoutInAed: worth('AED') }
    // The currency field carries the name of the kind here, such as BONDS, and not a currency
    // code. The amounts are in the two totals, one in dollars and one in dirhams.
    return [{ currency: status, status, count: held.length, ...entries, ...totals }]
  })

/** The value of an investment; that of metal is in dirhams. */
const worthOf = ({ kind, currency, value, cash }: Investment) => ({
  amount: value + cash,
  currency: kind === 'GOLD' || kind === 'SILVER' ? 'AED' : currency,
})

/**
 * The facts of the card are spread first, so a field set below wins over one of the same name.
 */
export const cardOf = (card: Card): CardProduct => ({
  ...factsOfCard(card),
  cardDeliveryStatus: 'Y',
  cardAccountNumber: cardAccountOf(card),
  ...assumed({ minimumPaymentDue: card.minimumDue, paymentDueDate: card.due, expiryDate: card.expires }),
})

const policyOf = (policy: Policy): PolicyProduct => ({
  policyNumber: policy.number,
  insuranceType: `${policy.kind}_INSURANCE`,
  assetCode: policy.kind,
  currency: 'AED',
  sumInsured: policy.cover,
  premium: policy.premium,
  startDate: policy.starts,
  expiryDate: policy.ends,
  ...assumed({ policyName: policy.name, insurer: policy.insurer }),
})

/**
 * A certificate is described as a range of numbers; here the range starts and ends with the same
 * one.
 */
const certificateOf = ({ number, amount, bought }: Certificate): CertificateProduct => ({
  certificateStartNum: number,
  certificateEndNum: number,
  assetCode: 'VTC',
  currency: 'AED',
  presentValue: amount,
  ...assumed({ purchaseDate: bought }),
})

const balances = (accounts: Account[]) => accounts.map(({ balance, currency }) => ({ amount: balance, currency }))
const amountsOf = (deposits: Deposit[]) => deposits.map(({ amount, currency }) => ({ amount, currency }))
/**
 * Debts have negative balances, so the sum is negated to give a positive amount owed. A card in
 * credit lowers it: 500 owed on one card and 100 in credit on another give 400.
 */
const owed = (debts: (Card | Loan)[]) => cents(-debts.reduce((sum, { balance }) => sum + balance, 0))
const total = (numbers: number[]) => cents(numbers.reduce((sum, number) => sum + number, 0))

/**
 * Totals and lists of credit cards both start from this, so an inactive card counts in neither. It
 * appears only among the cards that PRODUCT_CARD_ENDPOINT returns as disAllowedCard.
 */
const creditCards = ({ cards }: Customer) =>
  cards.filter(({ kind, status }) => kind === 'CREDIT' && status !== 'INACTIVE')

// Investments reach the list in two ways: kinds without an entry in holdingKinds are listed one by
// one, the others as one record per kind. The snapshot still counts single investments, so its
// count can exceed the length of the list. An account that is not active is in both acc and
// inactiveAcc, and its balance is part of the totals.
answers.on('GET', Endpoints.PRODUCT_SUMMARY_ACC_LOAN_DEP_ENDPOINT, [], ({ bank, customer }): AccountsAnswer => {
  const { accounts, deposits, loans, investments } = customer
  // The dollar total below is converted from this dirham figure instead of being summed
  // separately, so the two describe the same worth.
  const worth = inDirhams(investments.map(worthOf))
  const balance = inDirhams(balances(accounts))
  return {
    snapshot: {
      acc: { count: accounts.length, availableBalance: balance, currentBalance: balance, currency: 'AED' },
      dep: { count: deposits.length, availableBalance: inDirhams(amountsOf(deposits)), currency: 'AED' },
      lon: {
        count: loans.length,
        totalPrincipleOutstanding: owed(loans),
        totalLoanAmount: total(loans.map(({ amount }) => amount)),
        currency: 'AED',
      },
      inv: {
        count: investments.length,
        totalAccountValue: exchange(worth, 'AED', 'USD'),
        totalAccountAedValue: worth,
      },
    },
    products: {
      acc: accounts.map((account) => accountOf(customer, account)),
      dep: deposits.map(depositOf),
      lon: loans.map(loanOf),
      inv: [
        ...investments.filter(({ kind }) => !holdingKinds[kind]).map(investmentOf),
        ...holdingsOf(investments, bank.clock()),
      ],
      inactiveAcc: accounts.filter(({ status }) => status !== 'ACTIVE').map((account) => accountOf(customer, account)),
    },
    globalTrading: investments.some(({ kind }) => kind === 'GLOBAL_STOCKS'),
    localTrading: investments.some(({ kind }) => kind === 'LOCAL_TRADING'),
    wealthProducts: isOnboarded(customer) || investments.some(({ kind }) => kind === 'FUNDS' || kind === 'BONDS'),
  }
})

answers.on('GET', Endpoints.PRODUCT_CARD_ENDPOINT, [], ({ customer }): CardsAnswer => {
  const credit = creditCards(customer)
  // Only primary cards are counted and add to the available limit, so that a limit shared with
  // supplementary cards is not counted twice. What is owed on the supplementary cards is then
  // taken off: 8,000 left on the primary and 1,500 owed on its supplementary card give 6,500.
  const primary = credit.filter((card) => !card.primary)
  return {
    snapshot: {
      crd: {
        count: primary.length,
        combinedOutstandingBal: owed(credit),
        combinedAvailableLimit: cents(total(primary.map(leftOn)) - owed(credit.filter((card) => card.primary))),
        currency: 'AED',
      },
    },
    products: {
      crd: credit.map(cardOf),
      debitCard: customer.cards.filter(({ kind }) => kind === 'DEBIT').map(cardOf),
      disAllowedCard: customer.cards.filter((card) => card.kind === 'CREDIT' && !credit.includes(card)).map(cardOf),
    },
  }
})

answers.on(
  'GET',
  Endpoints.PRODUCT_INSURANCE_ENDPOINT,
  [],
  ({ customer: { policies } }): InsuranceAnswer => ({
    snapshot: { ins: { count: policies.length } },
    products: { ins: policies.map(policyOf) },
  }),
)

/** Two hundred points are worth a dirham. */
const pointsOf = ({ points }: Customer) => ({ orvanPoints: points, orvanPointsInAed: cents(points / 200) })

// The same points are sent twice, as the snapshot and as a list of one product.
answers.on(
  'GET',
  Endpoints.PRODUCT_ORVAN_ENDPOINT,
  [],
  ({ customer }): PointsAnswer => ({
    snapshot: { orv: pointsOf(customer) },
    products: { orv: [pointsOf(customer)] },
  }),
)

// The next draw is taken from the first certificate. A customer without certificates gets a date
// thirty days from now, so the field is filled either way.
answers.on(
  'GET',
  Endpoints.PRODUCT_VM_ENDPOINT,
  [],
  ({ bank, customer: { certificates } }): CertificatesAnswer => ({
    snapshot: {
      vml: {
        count: countOf(certificates),
        totalAmount: total(certificates.map(({ amount }) => amount)),
        currency: 'AED',
        nextDrawDate: certificates[0]?.nextDraw ?? bank.clock() + 30 * DAY,
      },
    },
    products: { vml: certificates.map(certificateOf) },
  }),
)

// These accounts also appear in the inv list of PRODUCT_SUMMARY_ACC_LOAN_DEP_ENDPOINT, shaped by
// the same mapper.
answers.on(
  'GET',
  Endpoints.PRODUCT_INVESTMENT_ENDPOINT,
  [],
  ({ customer: { investments } }): InvestmentAnswer =>
    assumed({ investments: investments.filter(({ kind }) => kind === 'GLOBAL_STOCKS').map(investmentOf) }),
)

// A salary of exactly 10,000 brings an offer, and 9,999 does not. The other two fields are filled
// in either case, so offerExists alone tells whether there is an offer.
answers.on(
  'GET',
  Endpoints.GET_CUSTOMER_ACTIVE_OFFER,
  [],
  ({ customer }): LoanOffer => ({
    offerExists: customer.facts.salary >= 10_000,
    journeyType: journeyTypeOf(customer),
    applicatonType: personalLoanOf(customer) ? 'TOP_UP' : 'FRESH',
  }),
)

// Totals and points

answers.on('GET', Endpoints.WIDGETS_SUMMARY_HAVE_ENDPOINT, [], ({ customer }): ResponseOf<typeof relSummaryHave> => {
  const { accounts, deposits, certificates } = customer
  // Certificates have no currency of their own here, so they are marked as dirhams to be added
  // with the accounts and deposits. Investments are not part of this total.
  const saved = certificates.map(({ amount }) => ({ amount, currency: 'AED' }))
  return {
    snapshot: {
      have: { amount: inDirhams([...balances(accounts), ...amountsOf(deposits), ...saved]), currency: 'AED' },
    },
    products: {
      acc: accounts.map((account) => accountOf(customer, account)),
      dep: deposits.map(depositOf),
      vml: certificates.map(certificateOf),
    },
  }
})

// Supplementary cards count with their own balances. The amount and the list use the same
// selection, so the listed debts add up to the total.
answers.on(
  'GET',
  Endpoints.WIDGETS_SUMMARY_OWE_ENDPOINT,
  [],
  ({ customer }): ResponseOf<typeof relSummaryOwe> => ({
    snapshot: { owe: { amount: owed([...creditCards(customer), ...customer.loans]), currency: 'AED' } },
    products: { crd: creditCards(customer).map(cardOf), lon: customer.loans.map(loanOf) },
  }),
)

answers.on(
  'GET',
  Endpoints.WIDGETS_SUMMARY_REWARDS_ENDPOINT,
  [],
  ({ customer }): ResponseOf<typeof rewards> => ({
    snapshot: { rewards: pointsOf(customer) },
  }),
)

// The widgets of the home

const FIXED = ['Accounts', 'Cards']
const AVAILABLE = ['Deposits', 'Loans', 'Investments', 'Insurance', 'Rewards', 'Prize certificates', 'Offers']
/**
 * Starts empty for each customer, so the app gets an empty list until a choice is saved.
 */
const personalized = remember((): string[] => [])

answers.on(
  'GET',
  Endpoints.CUSTOMIZE_DASHBOARD_INITIAL_ENDPOINT,
  [],
  (): Whole<InitialWidgets> => whole({ fixed: FIXED, available: AVAILABLE }),
)
answers.on(
  'GET',
  Endpoints.CUSTOMIZE_DASHBOARD_PERSONALIZED_ENDPOINT,
  [],
  ({ customer }): Whole<string[]> => whole(personalized(customer)),
)
answers.on('PUT', Endpoints.CUSTOMIZE_DASHBOARD_PERSONALIZED_ENDPOINT, [], ({ customer, body }): Whole<string[]> => {
  body.assumed('widgets?')
  const widgets = personalized(customer)
  // Empties and refills the remembered array in place; assigning a new array to the variable would
  // leave the stored choice as it was. The order sent is the order kept.
  widgets.splice(0, widgets.length, ...body.texts('widgets'))
  return whole(widgets)
})
