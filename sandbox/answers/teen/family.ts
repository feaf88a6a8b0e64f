import type { ChildGoalCategories, TaskSearch } from '../../../src/features/oza/pim/shared/constants'
import type { Goal, Task, TaskList } from '../../../src/features/oza/pim/shared/types'
import { assumed, refuse, remember } from '../../answering'
import { admit } from '../../bank/applicants'
import type { Bank } from '../../bank/Bank'
import type { Account, Customer } from '../../bank/model'
import { accountProducts, cardProducts, issueCard, openAccount } from '../../bank/products'
import type { Fields } from '../../http/fields'

/** Data that a parent's and a child's endpoints share. It is stored with the child. */

export type MoneyRequest = {
  id: string
  amount: number
  description: string
  createdOn: number
  status: 'PENDING' | 'APPROVED' | 'REJECTED'
}

/** Tasks and requests are sorted newest first; `activation` is the state of the account's opening. */
export const teenOf = remember((_child: Customer) => ({
  tasks: [] as Task[],
  requests: [] as MoneyRequest[],
  avatarLink: '',
  activation: 'ACTIVATED',
}))

export const isActivated = (child: Customer) => teenOf(child).activation === 'ACTIVATED'

export const childrenOf = (bank: Bank, { facts }: Customer) =>
  bank.customers.filter((one) => one.facts.parent === facts.cif)

/** Refuses a child of another parent. */
export const childOf = (bank: Bank, parent: Customer, cif: string) =>
  childrenOf(bank, parent).find(({ facts }) => facts.cif === cif) ??
  refuse('INVALID_REQUEST', 'This is not a child of yours.')

/** The child's current account, a Pim account. Only children have one. */
export const primaryOf = ({ accounts }: Customer) =>
  accounts.find(({ product }) => product === accountProducts.pim) ??
  refuse('INVALID_REQUEST', 'This is for the holders of a Pim account.')

/** The same for moving money: refuses an account that isn't activated yet. */
export const activeAccountOf = (child: Customer) =>
  isActivated(child) ? primaryOf(child) : refuse('TN-4102', 'The account has not been activated yet.')

/** Creates the back office's case for activating a child's account. */
export function awaitActivation(bank: Bank, child: Customer) {
  const teen = teenOf(child)
  teen.activation = 'PENDING_WITH_BPM'
  bank.backOffice.ask('Pim account', child, { Activate: () => void (teen.activation = 'ACTIVATED') })
}

/** Creates a customer with an empty account and an inactive card, who can sign in after `giveCredentials`. */
export function admitChild(bank: Bank, parent: Customer, known: Omit<Parameters<typeof admit>[2], 'segment'>) {
  const child = admit(bank, bank.applicant(), { ...known, segment: 'OZA_PIM', parent: parent.facts.cif })
  const { number } = openAccount(child, accountProducts.pim, bank.clock)
  issueCard(child, cardProducts.ozaDebit, bank.clock, { accountNumber: number })
  return child
}

// Tasks and requests for money

const nextId = (sign: string, { facts }: Customer, before: unknown[]) => `${sign}${facts.cif}-${before.length + 1}`

export function assignTask(bank: Bank, child: Customer, given: Pick<Task, 'name' | 'reward'> & Partial<Task>): Task {
  const { tasks } = teenOf(child)
  const now = bank.clock()
  const task: Task = {
    taskId: nextId('T', child, tasks),
    status: 'IN_PROGRESS',
    assignedTo: child.facts.cif,
    createdOn: now,
    updatedOn: now,
    ...given,
  }
  tasks.unshift(task)
  return task
}

/** Runs a search by `statusList`, `offset` and `maxResult`. */
export function searchTasks(child: Customer, search: Fields): TaskList {
  const statuses = search.texts('statusList') as TaskSearch[]
  const found = teenOf(child).tasks.filter(({ status, rejectedBy }) =>
    statuses.some((one) => one === status || one === `REJECTED_BY_${rejectedBy}`),
  )
  const offset = search.number('offset', 0)
  const shown = found.slice(offset, offset + search.number('maxResult', 100))
  return {
    tasks: shown.map(({ rejectedBy, ...task }) => ({ ...task, ...assumed({ rejectedBy }) })),
    taskCount: found.length,
  }
}

export function askForMoney(bank: Bank, child: Customer, amount: number, description: string) {
  const { requests } = teenOf(child)
  const id = nextId('R', child, requests)
  const request: MoneyRequest = { id, amount, description, createdOn: bank.clock(), status: 'PENDING' }
  requests.unshift(request)
  return request
}

/**
 * Approves a completed task and pays its reward from the account `from`, once. Without an account the task is rejected.
 */
export function decideTask(bank: Bank, child: Customer, taskId: string, from?: Account) {
  const task =
    teenOf(child).tasks.find((one) => one.taskId === taskId && one.status === 'COMPLETED') ??
    refuse('INVALID_REQUEST', 'This task does not wait for a decision.')
  const paid = from && bank.transfer(from, activeAccountOf(child), task.reward, `Reward: ${task.name}`)
  task.status = paid ? 'APPROVED' : 'REJECTED'
  task.rejectedBy = paid ? undefined : 'PARENT'
  task.updatedOn = bank.clock()
  return paid
}

/** Approves or rejects a request for money, in the same way. */
export function decideRequest(bank: Bank, child: Customer, id: string, from?: Account) {
  const request =
    teenOf(child).requests.find((one) => one.id === id && one.status === 'PENDING') ??
    refuse('INVALID_REQUEST', 'This request does not wait for a decision.')
  const paid = from && bank.transfer(from, activeAccountOf(child), request.amount, request.description)
  request.status = paid ? 'APPROVED' : 'REJECTED'
  return paid
}

// Goals

type Aim = { goalName: string; goalCategory: ChildGoalCategories; goalAmount: number; isAchieved?: boolean }

/** The goal that an account belongs to. */
export const aimOf = remember(
  (_account: Account): Aim => ({ goalName: 'Mountain bike', goalCategory: 'SPORTS', goalAmount: 1500 }),
)

export function openGoal(bank: Bank, child: Customer, aim: Aim) {
  const account = openAccount(child, accountProducts.goal, bank.clock, { branch: primaryOf(child).branch })
  Object.assign(aimOf(account), aim)
  return account
}

/** Closes a goal, and transfers its savings to the child's current account. */
export function endGoal(bank: Bank, child: Customer, account: Account) {
  const aim = aimOf(account)
  aim.isAchieved = account.balance >= aim.goalAmount
  if (account.balance > 0) bank.transfer(account, primaryOf(child), account.balance, `Savings for ${aim.goalName}`)
  child.close('accounts', account)
}

/** The open goals, followed by the ended ones. */
export const goalsOf = ({ accounts, closed, facts }: Customer) =>
  [...accounts, ...closed.accounts]
    .filter(({ kind }) => kind === 'GOAL')
    .map((account): Goal => {
      const { isAchieved, ...aim } = aimOf(account)
      return {
        ...aim,
        ...assumed({ isAchieved }),
        availableBalance: account.balance,
        currentBalance: account.balance,
        status: account.status === 'CLOSED' ? 'CLOSED' : 'ACTIVE',
        creationDate: account.opened,
        number: account.number,
        accountNumber: account.number,
        customerName: facts.name,
        customerCif: facts.cif,
        accountType: { accountType: account.product.code },
        currency: account.currency,
        branch: account.branch,
      }
    })
