import { randomBytes } from 'node:crypto'
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type {
  boostGroupLeave,
  fetchOzaBoostStatus,
  ozaBoostGetNewFundsInfo,
  ozaBoostMakeDepositSubmit,
} from '../../../src/features/oza/boost/state'
import type {
  BoostConfig,
  BoostDeposit,
  Group,
  GroupDetails,
  HistoryEntry,
} from '../../../src/features/oza/boost/types'
import { answers, assumed, controls, type CustomerRequest, customers, refuse } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { type Customer, referenceOf } from '../../bank/model'
import { cents, DAY } from '../../bank/numbers'
import { checkTransactionNumber } from '../../bank/sources'
import { dayOf } from '../../bank/statement'
import {
  groupsOf,
  limits,
  type Member,
  payBack,
  record,
  type SavingsGroup,
  saversOf,
  slabs,
  startGroup,
  totalOf,
} from './groups'

const MOST_GROUPS = 3

customers.give('arjun', 'Savings groups: create one, or join with a code from this page.')
customers.give('hessa', 'Can join the savings group that Arjun creates.')
customers.give('miguel', 'His plan has no savings groups.')

const memberOf = (group: SavingsGroup, customer: Customer) =>
  group.members.find((member) => member.customer === customer)
const ownGroups = (bank: Bank, customer: Customer) => groupsOf(bank).filter((group) => memberOf(group, customer))
const openGroups = (bank: Bank, customer: Customer) =>
  ownGroups(bank, customer).filter(({ status }) => status === 'ACTIVE')

function groupWith(bank: Bank, code: string) {
  if (!/^[A-Z\d]{6}$/.test(code)) refuse('E_GROUP_CODE_INVALID', 'A code has six letters and digits.')
  return groupsOf(bank).find((group) => group.code === code) ?? refuse('E_GROUP_NOT_FOUND')
}

function membership({ bank, customer }: CustomerRequest<never>, code: string) {
  const group = groupWith(bank, code)
  return { group, member: memberOf(group, customer) ?? refuse('E_GROUP_NOT_FOUND', 'The customer is no member.') }
}

function groupFor(customer: Customer, group: SavingsGroup): Group {
  const member = memberOf(group, customer)
  return {
    slabName: group.slab.name,
    ...assumed({
      groupCode: group.code,
      groupName: group.name,
      avatarLink: group.avatar,
      status: group.status,
      memberCount: group.members.length,
      totalAmount: totalOf(group),
      interestRate: group.rate,
      expiryDate: dayOf(group.ends),
      maturityDate: dayOf(group.matures),
      isMember: Boolean(member),
      memberContribution: member?.amount ?? 0,
      depositStartDate: member?.deposit && dayOf(member.deposit.opened),
    }),
  }
}

function checkRoomForMore(bank: Bank, customer: Customer) {
  if (!['OZA', 'OZA_SIMPLE'].includes(customer.facts.segment)) refuse('E_OZABOOST_INVALID_SEGMENT')
  if (openGroups(bank, customer).length >= MOST_GROUPS) refuse('E_OZABOOST_GROUP_LIMIT_EXHAUSTED')
}

function checkJoining(bank: Bank, customer: Customer, group: SavingsGroup) {
  if (memberOf(group, customer)) refuse('E_GROUP_MEMBER_ALREADY')
  checkRoomForMore(bank, customer)
  if (group.status !== 'ACTIVE') refuse(`E_GROUP_${group.status}`)
  if (group.members.length >= limits.membersInGroup) refuse('E_GROUP_LIMIT_REACHED')
  if (totalOf(group) > limits.amountAllowedPerGroup - limits.minAmountTransferFirstTime)
    refuse('E_OZABOOST_MEMOBER_LIMIT_EXHAUSTED')
}

const newMember = ({ customer, body }: CustomerRequest<never>): Member => ({
  customer,
  name: body.flag('displayName') ? customer.facts.name.split(' ')[0] : undefined,
  amount: 0,
})

answers.on('GET', Endpoints.OZA_BOOST_CONFIG, [], (): BoostConfig => ({ ...limits, slabs }))

answers.on(
  'GET',
  Endpoints.OZA_BOOST_STATUS,
  [],
  ({ bank, customer }): ResponseOf<typeof fetchOzaBoostStatus> => ({
    activeGroups: ownGroups(bank, customer).length > 0,
  }),
)

answers.on('GET', Endpoints.BOOST_GET_GROUPS, [], ({ bank, customer }): Group[] =>
  ownGroups(bank, customer).map((group) => groupFor(customer, group)),
)

answers.on('GET', Endpoints.BOOST_GET_DEPOSITS, [], ({ bank, customer }): BoostDeposit[] =>
  ownGroups(bank, customer).flatMap((group): BoostDeposit[] => {
    const deposit = memberOf(group, customer)?.deposit
    if (!deposit) return []
    const { number, branch, nickname, amount, rate, currency } = deposit
    const { code: groupCode, name: groupName, avatar: avatarLink } = group
    return [
      {
        groupName,
        avatarLink,
        dealReferenceNumber: referenceOf(deposit),
        currency,
        availableBalance: amount,
        actualRate: rate,
        ...assumed({ groupCode, accountNo: number, branch, nickname }),
      },
    ]
  }),
)

answers.on(
  'GET',
  `${Endpoints.BOOST_GROUP_REFERRAL}/groupCode`,
  ['groupCode'],
  ({ bank, customer, params }): GroupDetails => {
    const group = groupWith(bank, params.groupCode)
    if (!memberOf(group, customer)) {
      checkJoining(bank, customer, group)
      return groupFor(customer, group)
    }
    const history = group.history.map(
      ({ by, ...entry }): HistoryEntry => ({ ...entry, memberName: by?.name, isYou: by?.customer === customer }),
    )
    return { ...groupFor(customer, group), ...assumed({ history }) }
  },
)

answers.on('POST', Endpoints.BOOST_GROUP_CREATE, [], (request): Group => {
  const { bank, customer, body } = request
  body.assumed('groupName', 'avatarLink?', 'displayName')
  const name = body.text('groupName').trim()
  if (name.length < 3 || name.length > 20) refuse('INVALID_REQUEST', 'A name has 3 to 20 characters.')
  checkRoomForMore(bank, customer)
  const code = randomBytes(3).toString('hex').toUpperCase()
  const group = startGroup(bank, { code, name, avatar: body.text('avatarLink', '') || undefined }, newMember(request))
  groupsOf(bank).push(group)
  return groupFor(customer, group)
})

answers.on('POST', Endpoints.BOOST_GROUP_JOIN, [], (request): void => {
  const { bank, customer, body } = request
  body.assumed('groupCode', 'displayName')
  const group = groupWith(bank, body.text('groupCode'))
  checkJoining(bank, customer, group)
  const member = newMember(request)
  group.members.push(member)
  record(group, bank.clock(), 'JOINED', member)
})

const cameIn = controls.choice('New funds for savings groups', [
  'Salaries',
  'AED 0',
  'AED 2000',
  'AED 7000',
  'AED 200000',
])

/** Money received from outside the bank since sixty days before the group ends, without what is in groups already. */
function newFundsOf(bank: Bank, customer: Customer, group: SavingsGroup) {
  const salaries = customer.accounts
    .flatMap(({ transactions }) => transactions)
    .filter(({ at, category }) => category === 'SALARY' && at >= group.ends - 60 * DAY)
    .reduce((sum, { amount }) => sum + amount, 0)
  const received = cameIn(bank) === 'Salaries' ? salaries : Number(cameIn(bank).slice(4))
  const used = openGroups(bank, customer).reduce((sum, one) => sum + (memberOf(one, customer)?.amount ?? 0), 0)
  return Math.max(0, cents(received - used))
}

answers.on(
  'GET',
  Endpoints.BOOST_GET_NEW_FUNDS_AMOUNT,
  ['groupCode'],
  (request): ResponseOf<typeof ozaBoostGetNewFundsInfo> =>
    assumed({
      newFunds: newFundsOf(request.bank, request.customer, membership(request, request.params.groupCode).group),
    }),
)

answers.on('POST', Endpoints.BOOST_MAKE_DEPOSIT_SUBMIT, [], (request): ResponseOf<typeof ozaBoostMakeDepositSubmit> => {
  const { bank, customer, body } = request
  body.assumed('groupCode', 'accountNo', 'amount', 'finTxnNo')
  const { group, member } = membership(request, body.text('groupCode'))
  const useNumber = checkTransactionNumber(customer, body.text('finTxnNo'))
  const account = customer.account(body.text('accountNo'))
  const amount = body.number('amount')
  const least = member.amount ? limits.minDepositNextTime : limits.minAmountTransferFirstTime
  const most = Math.min(
    limits.amountAllowedPerMember - member.amount,
    limits.amountAllowedPerGroup - totalOf(group),
    newFundsOf(bank, customer, group),
  )
  const hasRoom = member.amount > 0 || saversOf(group).length < limits.membersInGroupWithFunds
  if (group.status !== 'ACTIVE') refuse('E_GROUP_EXPIRED')
  if (account.currency !== 'AED') refuse('TN-4102', 'Groups are paid in dirhams.')
  if (amount < least || amount > cents(most) || !hasRoom) refuse('E_OZABOOST_AMOUNT')

  const { reference } = bank.pay(account, amount, `Savings group ${group.name}`)
  useNumber()
  if (!member.deposit) {
    member.deposit = {
      number: `30${customer.facts.cif}${customer.nextOrder('deposits')}`,
      kind: 'GROUP',
      amount: 0,
      currency: 'AED',
      rate: group.rate,
      opened: bank.clock(),
      matures: group.matures,
      branch: account.branch,
      nickname: group.name,
      accountNumber: account.number,
    }
    customer.deposits.push(member.deposit)
  }
  member.amount = member.deposit.amount = cents(member.amount + amount)
  record(group, bank.clock(), 'MONEY_ADDED', member, amount)
  return assumed({ reference, interestRate: group.rate })
})

answers.on('POST', Endpoints.BOOST_GROUP_LEAVE, [], (request): ResponseOf<typeof boostGroupLeave> => {
  const { bank, customer, body } = request
  body.only('groupCode', 'finTxnNo?')
  const { group, member } = membership(request, body.text('groupCode'))
  if (member.amount) checkTransactionNumber(customer, body.text('finTxnNo'))()
  const account = payBack(member, `Left savings group ${group.name}`)
  group.members.splice(group.members.indexOf(member), 1)
  record(group, bank.clock(), 'LEFT', member)
  if (!group.members.length) group.status = 'DISSOLVED'
  return { amount: member.amount, toAccount: account?.number }
})
