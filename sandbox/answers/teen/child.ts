/*
 * Handles what a child does: looking at the account, choosing an avatar, asking for money,
 * answering tasks and saving for goals. The handlers check the input, while `family` holds the
 * records and moves the money. Asking for money and creating or completing a goal need an
 * activated account; the other handlers don't check for that.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { ChildAccountDetails, pimChildCreateGoal } from '../../../src/features/oza/pim/child/state'
import { ChildGoalCategories } from '../../../src/features/oza/pim/shared/constants'
import type { Goal, TaskList } from '../../../src/features/oza/pim/shared/types'
import { answers, assumed, refuse } from '../../answering'
import { cents } from '../../bank/numbers'
import { media } from '../../media/serveMedia'
import {
  activeAccountOf,
  aimOf,
  askForMoney,
  endGoal,
  goalsOf,
  isActivated,
  openGoal,
  primaryOf,
  searchTasks,
  teenOf,
} from './family'

/** The endpoints for a child's own phone. */

const within = (value: number, least: number, most: number, name: string) =>
  value >= least && value <= most ? value : refuse('INVALID_REQUEST', `The ${name} must be from ${least} to ${most}.`)

/**
 * Returns the text unchanged so that the check can wrap an argument. Both limits are allowed: by
 * default 5 and 500 characters pass, 4 and 501 are refused.
 */
function checkLength(text: string, least = 5) {
  within(text.length, least, 500, 'length of the text')
  return text
}

answers.on('GET', Endpoints.OZA_PIM_CHILD_ACCOUNT_DETAILS, [], ({ customer }): ChildAccountDetails => {
  const { activation, avatarLink } = teenOf(customer)
  const acc = customer.accounts.map(({ number, balance, product, currency }) => ({
    accountNo: number,
    availableBalance: balance,
    accountClassType: product.code,
    accountDescription: product.name,
    currency,
  }))
  // Ended goals don't count towards the total, which adds up the targets and not the savings: open
  // goals for 300 and 200 give 500, whatever has been saved.
  const running = goalsOf(customer).filter(({ status }) => status === 'ACTIVE')
  return {
    accActivated: isActivated(customer),
    primaryAccount: primaryOf(customer).number,
    accountStatusDto: { bpmStatus: activation, questionAnswerDtos: [] },
    accountLoanDepositSummary: { products: { acc } },
    totalGoalAmount: cents(running.reduce((sum, { goalAmount }) => sum + goalAmount, 0)),
    teenDetails: { avatarLink },
  }
})

answers.on('POST', Endpoints.OZA_PIM_AVATAR_UPDATE, [], ({ customer, body }): void => {
  body.only('avatarLink')
  const link = body.text('avatarLink')
  if (link !== '0' && !link.startsWith(`${media.base}oza/AE/mobile/pim/avatars/`))
    refuse('INVALID_REQUEST', 'This is not one of the bank’s avatars.')
  teenOf(customer).avatarLink = link
})

answers.on('POST', Endpoints.OZA_PIM_CHILD_SAVE_REQUEST_MONEY, [], ({ bank, customer, body }): void => {
  body.only('money', 'description')
  // Called only for its refusal; the result isn't needed.
  activeAccountOf(customer)
  // Both checks run before `askForMoney` is entered, so a refused amount or text leaves no request
  // behind.
  askForMoney(bank, customer, within(body.number('money'), 1, 5000, 'amount'), checkLength(body.text('description')))
})

answers.on(
  'POST',
  Endpoints.OZA_PIM_CHILD_VIEWS_TASKS,
  [],
  ({ customer, body }): TaskList => searchTasks(customer, body),
)

answers.on('POST', Endpoints.OZA_PIM_CHILD_UPDATE_TASK, [], ({ bank, customer, body }): void => {
  body.only('taskId', 'status', 'comments')
  // Only a task in progress is found, so a child can answer a task once; a second answer is
  // refused.
  const task =
    teenOf(customer).tasks.find(({ taskId, status }) => taskId === body.text('taskId') && status === 'IN_PROGRESS') ??
    refuse('INVALID_REQUEST', 'This task is not open.')
  const status = body.text('status')
  if (status !== 'COMPLETED' && status !== 'REJECTED')
    return refuse('INVALID_REQUEST', 'A task is completed or rejected.')
  // Comes before the status changes, because a text of the wrong length is refused here and the
  // task must then stay open.
  task.comment = checkLength(body.text('comments'))
  task.status = status
  // `searchTasks` uses this to tell a child's rejection, `REJECTED_BY_TEEN`, from a parent's.
  task.rejectedBy = status === 'REJECTED' ? 'TEEN' : undefined
  task.updatedOn = bank.clock()
})

answers.on('GET', Endpoints.OZA_PIM_CHILD_VIEWS_GOALS, [], ({ customer }): Goal[] => goalsOf(customer))

answers.on(
  'POST',
  Endpoints.OZA_PIM_CHILD_CREATE_GOAL,
  [],
  ({ bank, customer, body }): ResponseOf<typeof pimChildCreateGoal> => {
    body.assumed('goalName', 'goalCategory', 'goalAmount', 'isKycReceived')
    // `openGoal` itself only looks for the Pim account and doesn't check its activation, so that
    // has to happen here.
    activeAccountOf(customer)
    const { number } = openGoal(bank, customer, {
      goalName: body.text('goalName'),
      goalCategory:
        Object.values(ChildGoalCategories).find((one) => one === body.text('goalCategory')) ??
        refuse('INVALID_REQUEST', 'There is no such kind of goal.'),
      goalAmount: within(body.number('goalAmount'), 10, 50_000, 'goal'),
    })
    return assumed({ accountNo: number })
  },
)

answers.on('POST', Endpoints.OZA_PIM_CHILD_COMPLETE_GOAL, [], ({ bank, customer, body }): void => {
  body.only('accountNumber', 'reasonCode?', 'wispSaverAccountNumber')
  const goal = customer.account(body.text('wispSaverAccountNumber'))
  // The accounts are compared as objects: the number sent must lead to the very account that
  // `activeAccountOf` returns.
  if (goal.kind !== 'GOAL' || customer.account(body.text('accountNumber')) !== activeAccountOf(customer))
    refuse('INVALID_REQUEST', 'A goal ends into the Pim account.')
  // Only a goal that wasn't reached needs a reason.
  if (goal.balance < aimOf(goal).goalAmount) checkLength(body.text('reasonCode'), 1)
  endGoal(bank, customer, goal)
})
