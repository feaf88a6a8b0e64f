import { Endpoints } from '../../../src/core/network/endpoints'
import type { CheckAnswer, PreCheckErrors } from '../../../src/features/casa/closure/state'
import type { Receipt } from '../../../src/features/casa/shared/state'
import { answers, refuse, remember, whole, type Whole } from '../../answering'
import type { Account, Customer } from '../../bank/model'
import { freezeOf } from '../../bank/sources'
import { autopayOf } from '../cards/holding'
import { ordersOf } from '../transfers/book'
import { codes, receiptOf, usableAccount } from './common'
import { planOf } from './newAccounts'
import { chequeBooksOf } from './papers'

/** Closing accounts, and reactivating dormant ones. */

const CHECK_HOLDS_FOR = 30 * 60_000
const passedOf = remember((_customer: Customer) => new Map<string, number>())

const metalOf = ({ investments }: Customer, number: string) =>
  investments.find((one) => one.number === number && one.account)
const accountOf = ({ accounts }: Customer, number: string) =>
  accounts.find((one) => one.number === number) ?? refuse(codes.accountClosureInvalidAccountNo)

function obstaclesOf(customer: Customer, account: Account): PreCheckErrors {
  const isItsOwn = ({ accountNumber }: { accountNumber?: string }) => accountNumber === account.number
  return {
    isLinkedAccounts: customer.accounts.some((goal) => planOf(goal).from === account),
    isActiveContracts: customer.loans.some(isItsOwn),
    isSettlementsInstructions: customer.deposits.some(isItsOwn),
    isStandingInstructions: ordersOf(customer).some(
      ({ source, nextRun, status }) =>
        source === account && Boolean(nextRun) && status !== 'CANCELLED' && status !== 'ENDED',
    ),
    isDirectDebits: customer.cards.some((card) => autopayOf(card).account === account),
    isODlimits: account.balance < 0,
    isTrackReceivables: account.status === 'DORMANT',
    isChequebookIssued: chequeBooksOf(account).length > 0,
    isNoDebitForCompliance: freezeOf(account).debits,
    isMiscellaneous: account === customer.accounts[0],
  }
}
const isBlocked = (obstacles: PreCheckErrors) => Object.values(obstacles).some(Boolean)

answers.on('POST', Endpoints.PRE_CLOSURE_CHECK_ENDPOINT, [], ({ bank, customer, body }): Whole<CheckAnswer> => {
  body.only('accountNumber')
  const number = body.text('accountNumber')
  const obstacles = metalOf(customer, number) ? {} : obstaclesOf(customer, accountOf(customer, number))
  if (isBlocked(obstacles)) return whole({ status: 'failed', data: obstacles })
  passedOf(customer).set(number, bank.clock())
  return whole({ status: 'success', data: { hasCreditCard: customer.cards.some(({ kind }) => kind === 'CREDIT') } })
})

answers.on('POST', Endpoints.CLOSE_CASA_ACCOUNT, [], ({ bank, customer, body }): Receipt => {
  body.assumed('accountNumber', 'reasonCode', 'reason')
  const number = body.text('accountNumber')
  if (bank.clock() - (passedOf(customer).get(number) ?? 0) > CHECK_HOLDS_FOR)
    refuse(codes.accountClosureCashExpiredNotFound)
  const metal = metalOf(customer, number)
  if (metal) {
    if (metal.quantity) refuse(codes.accountClosureInternalError)
    metal.account!.status = 'CLOSED'
    customer.close('investments', metal)
    return receiptOf(bank)
  }
  const account = accountOf(customer, number)
  if (account.balance || isBlocked(obstaclesOf(customer, account))) refuse(codes.accountClosureInternalError)
  for (const card of customer.cards.filter(({ accountNumber }) => accountNumber === number))
    customer.close('cards', card)
  customer.close('accounts', account)
  return receiptOf(bank)
})

answers.on('POST', Endpoints.COLSE_WISP_SAVER_ACCOUNT_ENDPOINT, [], ({ bank, customer, body }): Receipt => {
  body.only('accountNumber', 'reasonCode', 'wispSaverAccountNumber')
  const goal = customer.account(body.text('wispSaverAccountNumber'))
  const to = usableAccount(
    customer,
    body.text('accountNumber'),
    goal.currency,
    codes.wispSaverClosureFundTransferFailed,
  )
  if (goal.kind !== 'GOAL' || goal === to || isBlocked(obstaclesOf(customer, goal)))
    refuse(codes.wispSaverClosureFailed)
  if (goal.balance > 0) bank.transfer(goal, to, goal.balance, 'Wisp Saver closed')
  customer.close('accounts', goal)
  return receiptOf(bank)
})

const reviewOf = remember((_account: Account) => ({ isWaiting: false }))

answers.on('POST', Endpoints.ACTIVATE_DORMANT_ACCOUNT_ENDPOINT, [], ({ bank, customer, body, confirm }): Receipt => {
  body.assumed('accountNumber', 'otp', 'challengeToken')
  confirm()
  const account = customer.account(body.text('accountNumber'))
  if (account.status !== 'DORMANT') refuse('INVALID_REQUEST', 'This account is not dormant.')
  const review = reviewOf(account)
  const decide = (status: Account['status']) => () => {
    account.status = status
    review.isWaiting = false
  }
  if (!review.isWaiting)
    bank.backOffice.ask(`Activation of dormant account ${account.number}`, customer, {
      Approve: decide('ACTIVE'),
      Reject: decide('DORMANT'),
    })
  review.isWaiting = true
  return receiptOf(bank)
})
