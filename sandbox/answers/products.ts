import dayjs from 'dayjs'
import { randomUUID } from 'node:crypto'
import { Endpoints } from '../../src/core/network/endpoints'
import type { AccountSummary } from '../../src/core/state/commonState'
import type { ResponseOf } from '../../src/core/state/requestState'
import type {
  AccountDetails,
  DepositDetails,
  LoanDetails,
  LoanRepayments,
  PolicyDetails,
  RepaymentPlan,
  TransactionsPage,
  UncollectedCharges,
} from '../../src/features/products/shared/types'
import type { smiles } from '../../src/features/products/state'
import { answers, assumed, refuse, remember, type Unread } from '../answering'
import type { Bank } from '../bank/Bank'
import { type Account, type Customer, type Deposit, depositKinds, type Loan, type Policy } from '../bank/model'
import { cents, DAY } from '../bank/numbers'
import { dayOf, entriesOf, statementOf } from '../bank/statement'

/** The details of a single product: its transactions, charges and nickname. */

const YEAR = 365 * DAY

/** Finds an account of the customer or of a child, including goals that have ended. */
function accountFor(bank: Bank, customer: Customer, number: string) {
  const owners = [customer, ...bank.customers.filter(({ facts }) => facts.parent === customer.facts.cif)]
  for (const owner of owners) {
    const account = owner.closed.accounts.find((one) => one.kind === 'GOAL' && one.number === number)
    if (account) return { owner, account }
  }
  const owner = owners.find(({ accounts }) => accounts.some((account) => account.number === number)) ?? customer
  return { owner, account: owner.account(number) }
}

answers.on(
  'GET',
  Endpoints.ACCOUNT_DETAIL_ENDPOINT,
  ['accountNumber'],
  ({ bank, customer, params }): AccountDetails & AccountSummary => {
    const { owner, account } = accountFor(bank, customer, params.accountNumber)
    const { number, balance, currency, status, kind } = account
    const isMain = owner.accounts[0] === account
    return {
      accountNumber: number,
      iban: account.iban,
      branch: account.branch,
      branchName: account.branch,
      customerName: owner.facts.name,
      accountDescription: account.product.name,
      accountType: account.product.code,
      productType: kind === 'CURRENT' ? 'Current' : 'Savings',
      category: kind === 'GOAL' ? 'WISP_SAVER' : 'CASA',
      currency,
      status,
      nickname: account.nickname,
      creationDate: dayOf(account.opened),
      relationship: 'SOLE OWNER',
      isChequeBookPresent: account.hasChequeBook,
      isDebitCardExist: owner.cards.some(({ accountNumber }) => accountNumber === number),
      currentBalance: balance,
      unClearedBalance: 0,
      balanceAvailable: balance,
      availableBalance: balance,
      actionList: [...(isMain ? [] : ['CLOSE_ACCOUNT']), ...(currency === 'AED' ? ['CARDLESS_CASH'] : [])],
    }
  },
)

for (const endpoint of [
  Endpoints.ACCOUNT_TRANSACTION_STATEMENT_ENDPOINT,
  Endpoints.ACCOUNT_TRANSACTION_OZA_STATEMENT_ENDPOINT,
])
  answers.on(
    'POST',
    endpoint,
    [],
    ({ bank, customer, body }): TransactionsPage =>
      statementOf(accountFor(bank, customer, body.text('accountNumber')).account, body),
  )

/** Charges that the bank couldn't collect, as a dormant account can't be debited. */
const chargesOf = remember(({ status }: Account) =>
  status === 'DORMANT'
    ? [
        { productCode: 'Minimum balance fee', amount: 26.25 },
        { productCode: 'Dormant account fee', amount: 52.5 },
      ]
    : [],
)

answers.on('POST', Endpoints.UNCOLLECTED_CHARGES_ENDPOINT, [], ({ bank, customer, body }): UncollectedCharges => {
  const charges = chargesOf(accountFor(bank, customer, body.text('accountNumber')).account)
  return {
    receivableAmount: cents(charges.reduce((sum, { amount }) => sum + amount, 0)),
    dueTrackDetailsList: charges,
  }
})

const loanOf = ({ loans }: Customer, number: string): Loan =>
  loans.find((loan) => loan.number === number) ?? refuse('INVALID_REQUEST', 'This loan is not one of yours.')

const instalmentsOf = ({ opened, ends }: Loan) => Math.round((ends - opened) / (YEAR / 12))

answers.on('GET', Endpoints.LOAN_DETAILS_ENDPOINT, ['loanAccountNumber'], ({ customer, params }): LoanDetails => {
  const loan = loanOf(customer, params.loanAccountNumber)
  const { transactions, amount, balance, instalment, opened, ends } = loan
  const [first, last] = [transactions.at(-1), transactions[0]]
  return {
    loanAccNo: loan.number,
    customerId: customer.facts.cif,
    branchId: customer.accounts[0]!.branch,
    loanDesc: loan.name,
    assetCode: loan.kind === 'PERSONAL' ? 'PLEX' : loan.kind,
    loanCurrency: loan.currency,
    interestRate: loan.rate,
    nickname: loan.nickname,
    bookDate: dayOf(opened),
    firstPaymentDate: first && dayOf(first.at),
    lastPaymentReceivedDate: last && dayOf(last.at),
    nextDuedate: dayOf(loan.nextDue),
    loanClosureDate: dayOf(ends),
    noOfInstallments: instalmentsOf(loan),
    noOfInstRecd: transactions.length,
    installmentAmount: instalment,
    totalLoanAmount: amount,
    totalLoanAmountPaid: cents(transactions.reduce((sum, one) => sum + one.amount, 0)),
    totalPrincipalPaid: cents(amount + balance),
    remainingPrincipalBalance: -balance,
    principalOutstanding: -balance,
    totalOutstanding: -balance,
  }
})

answers.on('POST', Endpoints.LOAN_REPAYMENT_PLAN, [], ({ customer, body }): RepaymentPlan => {
  const loan = loanOf(customer, body.text('accountNumber'))
  const { currency, transactions, instalment, nextDue } = loan
  const [tenure, paid] = [instalmentsOf(loan), transactions.length]
  const schedule: RepaymentPlan['schedule'] = []
  for (let owed = -loan.balance; owed > 0; ) {
    const installmentNumber = paid + schedule.length + 1
    // With a flat rate, every remaining instalment repays the same share.
    const principal = cents(owed / Math.max(1, tenure - installmentNumber + 1))
    const interestAmount = Math.max(0, cents(instalment - principal))
    const dueDate = dayjs(dayOf(nextDue)).add(schedule.length, 'month').format('YYYY-MM-DD')
    schedule.push({
      currency,
      installmentNumber,
      dueDate,
      principal,
      interestAmount,
      emiAmount: cents(principal + interestAmount),
    })
    owed = cents(owed - principal)
  }
  return {
    currency,
    loanTenure: String(tenure),
    noOfInstallmentsPaid: String(paid),
    remainingInstallments: String(schedule.length),
    totalDisbursedAmount: loan.amount,
    schedule,
  }
})

/** Serves the list of a loan's transactions and the request for its repayments. */
answers.on(
  'POST',
  Endpoints.LOAN_TRANSACTIONS_ENDPOINT,
  [],
  ({ customer, body }): TransactionsPage | LoanRepayments => {
    const loan = loanOf(customer, body.text('accountNumber'))
    if (!body.text('loanType', '')) return { ...statementOf(loan, body), interestRate: loan.rate }
    return {
      transactions: entriesOf(loan, body).map(({ at, amount }) => ({
        transactionDate: dayOf(at),
        summedAmount: amount.toFixed(2),
        currency: loan.currency,
      })),
    }
  },
)

answers.on(
  'GET',
  Endpoints.DEPOSIT_DETAILS_ENDPOINT('depositNumber', 'branchName'),
  ['depositNumber', 'branchName'],
  ({ customer, params }): DepositDetails => {
    const deposit =
      customer.deposits.find(({ number }) => number === params.depositNumber) ??
      refuse('INVALID_REQUEST', 'This deposit is not one of yours.')
    const { amount, rate, opened, matures } = deposit
    return {
      depositAcctNo: deposit.number,
      branch: deposit.branch,
      ...depositKinds[deposit.kind],
      depositCurrency: deposit.currency,
      balance: amount.toFixed(2),
      interestRate: rate,
      nickname: deposit.nickname,
      depositDate: dayOf(opened),
      maturityDate: dayOf(matures),
      maturityAmount: cents(amount * (1 + ((rate / 100) * (matures - opened)) / YEAR)),
      ...assumed({ creditAccount: deposit.accountNumber }),
    }
  },
)

const policyNames: Partial<Record<Policy['kind'], string>> = { LIFE: 'Life Insurance', MOTOR: 'Motor Insurance' }

for (const endpoint of [Endpoints.LIFE_INSURANCE_ENDPOINT, Endpoints.MOTOR_INSURANCE_ENDPOINT])
  answers.on('GET', endpoint('policyId'), ['policyId'], ({ bank, customer, params }): PolicyDetails => {
    const policy =
      customer.policies.find(({ number }) => number === params.policyId) ??
      refuse('INVALID_REQUEST', 'This policy is not one of yours.')
    return {
      policyNumber: policy.number,
      product: policyNames[policy.kind] ?? policy.name,
      insuranceType: `${policy.kind}_INSURANCE`,
      insurer: policy.insurer,
      premiumCurrency: 'AED',
      premium: policy.premium,
      insuranceCover: policy.cover,
      policyEffectiveDate: dayOf(policy.starts),
      policyExpiryDate: dayOf(policy.ends),
      daysToPolicyExpiry: Math.ceil((policy.ends - bank.clock()) / DAY),
    }
  })

answers.on('POST', Endpoints.NICKNAME_ENDPOINT, [], ({ customer, body }): Unread => {
  body.only('nickName?', 'accountNo', 'currency')
  const number = body.text('accountNo')
  const nickname = body.text('nickName', '')
  if (nickname.length > 20) return refuse('INVALID_REQUEST', 'A nickname has up to 20 characters.')
  const products: (Account | Deposit | Loan)[] = [...customer.accounts, ...customer.deposits, ...customer.loans]
  const product = products.find((one) => one.number === number) ?? refuse('TN-5100')
  product.nickname = nickname
  return { nickName: nickname }
})

answers.on('GET', Endpoints.SMILES_REDEEM_ID, [], (): ResponseOf<typeof smiles> => ({ sessionId: randomUUID() }))
