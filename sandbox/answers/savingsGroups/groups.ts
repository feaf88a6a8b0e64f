import type { BoostLimits, HistoryEntry, InterestSlab } from '../../../src/features/oza/boost/types'
import { controls, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer, Deposit } from '../../bank/model'
import { cents, DAY } from '../../bank/numbers'
import { dayOf } from '../../bank/statement'

/** Savings groups of several customers, and their interest. */

export const limits: BoostLimits = {
  membersInGroup: 50,
  membersInGroupWithFunds: 25,
  minMemberInGroup: 2,
  groupExpiryInDays: 30,
  amountAllowedPerMember: 100_000,
  amountAllowedPerGroup: 150_000,
  minAmountTransferFirstTime: 5000,
  minDepositNextTime: 1,
}

const steps = [5000, 10_000, 25_000, 50_000, 100_000, limits.amountAllowedPerGroup + 1]
const table = (rates: number[]) =>
  rates.map(
    (interestRate, at): InterestSlab => ({
      id: at + 1,
      interestRate,
      lowerLimit: steps[at]!,
      upperLimit: steps[at + 1]! - 1,
      progress: at / 4,
    }),
  )

const earlier = { name: 'LAUNCH', latest: false, slabLimits: table([1.5, 1.75, 2, 2.5, 3]) }
const latest = { name: 'STANDARD', latest: true, slabLimits: table([2, 2.25, 2.5, 3, 3.75]) }
export const slabs = [earlier, latest]

/** Members of the initial groups have only a name: nobody can sign in as them. */
export type Member = { name?: string; customer?: Customer; amount: number; deposit?: Deposit }
type Happening = Omit<HistoryEntry, 'isYou' | 'memberName'> & { by?: Member }

export type SavingsGroup = {
  code: string
  name: string
  avatar?: string
  slab: typeof latest
  status: 'ACTIVE' | 'EXPIRED' | 'DISSOLVED'
  rate: number
  /** The last day for joining and paying in. */
  ends: number
  matures: number
  members: Member[]
  history: Happening[]
}

export const totalOf = ({ members }: SavingsGroup) => cents(members.reduce((sum, { amount }) => sum + amount, 0))
export const saversOf = ({ members }: SavingsGroup) => members.filter(({ amount }) => amount > 0)

function setRate(group: SavingsGroup, interestRate: number, at: number) {
  if (interestRate !== group.rate)
    group.history.push({ action: 'INTEREST_RATE_CHANGE', date: dayOf(at), interestRate, prevInterestRate: group.rate })
  group.rate = interestRate
  for (const { deposit } of group.members) if (deposit) deposit.rate = interestRate
}

/** Records a member's action. While the group is open, its interest rate depends on its total. */
export function record(group: SavingsGroup, at: number, action: Happening['action'], by: Member, amount?: number) {
  group.history.push({ action, date: dayOf(at), by, amount })
  const row = group.slab.slabLimits.find(({ upperLimit }) => upperLimit >= totalOf(group))
  if (row && group.status === 'ACTIVE') setRate(group, row.interestRate, at)
}

/** Ends a member's deposit, and returns the account that was credited. */
export function payBack({ customer, deposit }: Member, description: string, interest = 0) {
  if (!customer || !deposit) return undefined
  const account = customer.account(deposit.accountNumber)
  account.post({ description, amount: cents(deposit.amount + interest) })
  customer.close('deposits', deposit)
  return account
}

function close(group: SavingsGroup, at: number) {
  if (group.status !== 'ACTIVE') return
  group.status = 'EXPIRED'
  if (saversOf(group).length < limits.minMemberInGroup) setRate(group, group.slab.slabLimits[0]!.interestRate, at)
}

function mature(group: SavingsGroup) {
  for (const member of group.members.splice(0)) {
    const years = (group.matures - (member.deposit?.opened ?? group.matures)) / (365 * DAY)
    payBack(member, `Deposit matured, ${group.name}`, (member.amount * group.rate * years) / 100)
  }
}

type Start = Pick<SavingsGroup, 'code' | 'name' | 'avatar'> & { slab?: SavingsGroup['slab'] }

export function startGroup(bank: Bank, { slab = latest, ...start }: Start, founder: Member, at = bank.clock()) {
  const ends = at + (limits.groupExpiryInDays - 1) * DAY
  const rate = slab.slabLimits[0]!.interestRate
  const group: SavingsGroup = {
    ...start,
    slab,
    rate,
    ends,
    matures: ends + 365 * DAY,
    status: 'ACTIVE',
    members: [founder],
    history: [],
  }
  record(group, at, 'CREATED', founder)
  if (ends + DAY > bank.clock()) bank.at(ends + DAY, () => close(group, ends + DAY))
  bank.at(group.matures, () => mature(group))
  return group
}

export const avatarPath = (name: string) => `oza/AE/mobile/oza-boost/avatars/${name}.svg`

const names = ['Layla', 'Karim', undefined, 'Meera', 'Yusuf']

export const groupsOf = remember((bank: Bank) => {
  function seed(start: Start, daysOld: number, amounts: number[]) {
    const began = bank.clock() - daysOld * DAY
    const members = amounts.map((_, at): Member => ({ name: names[at % names.length], amount: 0 }))
    const group = startGroup(bank, start, members[0]!, began)
    members.forEach((member, at) => {
      const when = began + Math.min(at, 3) * DAY
      if (at) group.members.push(member)
      if (at) record(group, when, 'JOINED', member)
      member.amount = amounts[at]!
      if (member.amount) record(group, when, 'MONEY_ADDED', member, member.amount)
    })
    if (daysOld >= limits.groupExpiryInDays) close(group, group.ends)
    return group
  }
  return [
    seed({ code: 'SUMMER', name: 'Summer in Georgia', avatar: avatarPath('travel') }, 6, [8000, 7000, 6000, 0]),
    seed({ code: 'EARLY1', name: 'Early birds', avatar: avatarPath('coffee'), slab: earlier }, 20, [9000]),
    seed({ code: 'CROWD1', name: 'The whole office' }, 9, Array<number>(limits.membersInGroup).fill(0)),
    seed({ code: 'FILLED', name: 'First home' }, 9, [90_000, 60_000]),
    seed({ code: 'CLOSED', name: 'Last winter' }, 45, [5000, 5000]),
    Object.assign(seed({ code: 'NOBODY', name: 'Changed our minds' }, 5, [0]), { status: 'DISSOLVED', members: [] }),
  ] as SavingsGroup[]
})

controls.show('Savings groups', (bank) =>
  groupsOf(bank).map((group) => ({
    text: `${group.code}: ${group.name}, ${group.status.toLowerCase()}, ${group.members.length} members, AED ${totalOf(group)} at ${group.rate}%`,
  })),
)
