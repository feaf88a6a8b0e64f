import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import { MINIMUM_AMOUNTS } from '../../../src/features/casa/deposits/depositRules'
import type { bookDeposit } from '../../../src/features/casa/deposits/state'
import type { Receipt } from '../../../src/features/casa/shared/state'
import { answers, controls, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { type Customer, type Deposit, referenceOf } from '../../bank/model'
import { cents, DAY } from '../../bank/numbers'
import { checkFunds, checkStanding, codes, receiptOf, usableAccount } from './common'

const market = controls.choice('Deposit rates', ['As usual', 'Fallen'])

const yearlyRates: Record<string, number> = { AED: 4.1, USD: 4.3, GBP: 3.7 }
const usedCodesOf = remember((_customer: Customer) => new Set<string>())

function bonusOf(customer: Customer, dealCode: string) {
  if (!dealCode) return 0
  if (dealCode === 'SUMMER') refuse(codes.expiredDealCode)
  if (usedCodesOf(customer).has(dealCode)) refuse(codes.usedDealCode)
  return dealCode === 'BONUS50' ? 0.5 : refuse(codes.invalidDealCode)
}

type Terms = { amount: number; currency: string; days: number; kind: string; dealCode: string }

function rateOf(bank: Bank, customer: Customer, { amount, currency, days, kind, dealCode }: Terms) {
  const yearly = yearlyRates[currency]
  if (!yearly || amount < MINIMUM_AMOUNTS[currency]! || days < 30 || days > 1825)
    refuse(codes.interestRateInputIsInvalid)
  const forTerm = days < 90 ? -1.5 : days < 180 ? -0.8 : days < 365 ? -0.35 : days < 730 ? 0 : 0.15
  return cents(
    yearly +
      forTerm -
      (kind === 'UNFIXED' ? 0.75 : 0) -
      (market(bank) === 'Fallen' ? 0.25 : 0) +
      bonusOf(customer, dealCode),
  )
}

const termsOf = remember((_deposit: Deposit) => ({
  isFixed: true,
  rollover: 'PR',
  isPlanned: false,
}))

const earnedOn = (amount: number, rate: number, time: number) => cents((amount * rate * time) / 100 / (365 * DAY))

const payOut = (customer: Customer, accountNumber: string, amount: number, description: string) =>
  customer.account(accountNumber).post({ description, amount })

function planMaturity(bank: Bank, customer: Customer, deposit: Deposit) {
  termsOf(deposit).isPlanned = true
  bank.at(deposit.matures, () => {
    if (!customer.deposits.includes(deposit)) return
    const { amount, rate, opened, matures, accountNumber } = deposit
    const earned = earnedOn(amount, rate, matures - opened)
    const { rollover } = termsOf(deposit)
    if (rollover === 'PY') deposit.amount = cents(amount + earned)
    else if (rollover === 'IY') payOut(customer, accountNumber, earned, 'Return on deposit')
    else {
      payOut(customer, accountNumber, amount + earned, 'Deposit matured')
      return customer.close('deposits', deposit)
    }
    Object.assign(deposit, { opened: matures, matures: 2 * matures - opened })
    planMaturity(bank, customer, deposit)
  })
}

function changeable(deposit?: Deposit) {
  if (!deposit) return refuse('INVALID_REQUEST', 'This deposit is not one of yours.')
  return deposit.kind === 'GROUP' ? refuse('E_OZABOOST_GROUP_DEPOSIT', 'It ends by leaving its group.') : deposit
}

const oneOf = (value: string, ...allowed: string[]) =>
  allowed.includes(value) ? value : refuse('INVALID_REQUEST', `"${value}" is not offered.`)

answers.on('POST', Endpoints.GET_INTEREST_RATE_ENDPOINT, [], ({ bank, customer, body }): number =>
  rateOf(bank, customer, {
    amount: body.number('depositAmount'),
    currency: body.text('currencyType'),
    days: body.number('depositPeriodInDays'),
    kind: body.text('depositType'),
    dealCode: body.text('dealCode', '').toUpperCase(),
  }),
)

answers.on('POST', Endpoints.BOOK_DEPOSIT_ENDPOINT, [], ({ bank, customer, body }): ResponseOf<typeof bookDeposit> => {
  body.only(
    ...[
      'interestRate',
      'dealAmount',
      'periodInDays',
      'dealCurrency',
      'dealAccount',
      'dealBranch?',
      'liqudationAccount',
    ],
    ...['liqudationBranch?', 'rolloverType', 'depositType', 'dealCode?'],
  )
  checkStanding(customer)
  const terms = {
    amount: body.number('dealAmount'),
    currency: body.text('dealCurrency'),
    days: body.number('periodInDays'),
    kind: body.text('depositType'),
    dealCode: body.text('dealCode', '').toUpperCase(),
  }
  const { amount, currency } = terms
  const rate = rateOf(bank, customer, terms)
  if (rate !== body.number('interestRate')) refuse(codes.interestRateInputIsMismatch)
  const rollover = oneOf(body.text('rolloverType'), 'PR', 'IY', 'PY')
  const from = usableAccount(customer, body.text('dealAccount'), currency)
  const to = usableAccount(customer, body.text('liqudationAccount'), currency, codes.vtcMoneyIsNotActive)
  checkFunds(from, amount)

  bank.pay(from, amount, 'Term deposit')
  usedCodesOf(customer).add(terms.dealCode)
  const opened = bank.clock()
  const number = `30${customer.facts.cif}${customer.nextOrder('deposits')}`
  const deposit: Deposit = {
    number,
    kind: 'TERM',
    amount,
    currency,
    rate,
    opened,
    matures: opened + terms.days * DAY,
    branch: from.branch,
    nickname: '',
    accountNumber: to.number,
  }
  customer.deposits.push(deposit)
  Object.assign(termsOf(deposit), { isFixed: terms.kind === 'FIXED', rollover })
  planMaturity(bank, customer, deposit)
  return { ...receiptOf(bank), accountNo: number }
})

answers.on('POST', Endpoints.REDEEM_DEPOSIT_ENDPOINT, [], ({ bank, customer, body }): Receipt => {
  body.only('dealReference', 'amount', 'redemptionMode', 'liqudationAccount')
  const deposit = changeable(customer.deposits.find((one) => referenceOf(one) === body.text('dealReference')))
  const to = usableAccount(customer, body.text('liqudationAccount'), deposit.currency, codes.vtcMoneyIsNotActive)
  const amount = body.number('amount')
  const left = cents(deposit.amount - amount)
  const isFull = body.text('redemptionMode') === 'FULL'
  if (amount <= 0 || (isFull ? left !== 0 : left < MINIMUM_AMOUNTS[deposit.currency]!))
    refuse('INVALID_REQUEST', 'This amount cannot be redeemed.')

  const rate = Math.max(0, deposit.rate - (termsOf(deposit).isFixed ? 1 : 0))
  payOut(customer, to.number, amount + earnedOn(amount, rate, bank.clock() - deposit.opened), 'Deposit redeemed')
  if (isFull) customer.close('deposits', deposit)
  else deposit.amount = left
  return receiptOf(bank)
})

answers.on('POST', Endpoints.AMEND_DEPOSIT_ENDPOINT, [], ({ bank, customer, body }): Receipt => {
  body.only('fdAccountNumber', 'payoutAccountNumber', 'rollOverType')
  const deposit = changeable(customer.deposits.find(({ number }) => number === body.text('fdAccountNumber')))
  const to = usableAccount(customer, body.text('payoutAccountNumber'), deposit.currency, codes.vtcMoneyIsNotActive)
  termsOf(deposit).rollover = oneOf(body.text('rollOverType'), 'PN', 'IY', 'PY')
  deposit.accountNumber = to.number
  if (!termsOf(deposit).isPlanned) planMaturity(bank, customer, deposit)
  return receiptOf(bank)
})
