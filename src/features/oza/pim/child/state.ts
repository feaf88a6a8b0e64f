import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead, listIn } from '@/core/state/defineRequest'
import { bareTypes } from '@/core/state/requestState'
import type { Question } from '@/features/identity/activation/questions'
import type { AccountDetails } from '@/features/products/shared/types'
import { defineTransfer } from '@/features/transfers/shared/transferRequest'
import type { ChildGoalCategories } from '../shared/constants'
import type { Goal, TaskList, TaskQuery } from '../shared/types'

type ChildAccount = {
  accountNo: string
  availableBalance: number
  accountClassType: string
  accountDescription: string
  currency: string
}

export type ChildAccountDetails = {
  accActivated?: boolean
  primaryAccount?: string
  accountStatusDto?: { bpmStatus?: string; questionAnswerDtos?: Question[] }
  accountLoanDepositSummary?: { products?: { acc?: ChildAccount[] } }
  totalGoalAmount?: number
  teenDetails?: { avatarLink?: string }
}

export const pimChildFetchAccountDetails = defineRead<void, ChildAccountDetails>(
  'PIM_CHILD_FETCH_ACCOUNT_DETAILS',
  () => get(Endpoints.OZA_PIM_CHILD_ACCOUNT_DETAILS),
  { needsData: true, handleInlineError: true },
)

export const pimChildViewGoals = defineRead<void, Goal[]>(
  'PIM_CHILD_FETCH_GOALS',
  () => get(Endpoints.OZA_PIM_CHILD_VIEWS_GOALS),
  { response: listIn },
)

export const pimChildFetchGoalDetails = defineRead<string, AccountDetails>(
  'PIM_CHILD_FETCH_GOAL_ACCOUNT_DETAILS',
  (accountNumber) => get(fillPath(Endpoints.ACCOUNT_DETAIL_ENDPOINT, { accountNumber })),
  { needsData: true },
)

export const pimChildViewTasks = defineRead<TaskQuery, TaskList>(
  'PIM_CHILD_FETCH_TASKS',
  (query) => post(Endpoints.OZA_PIM_CHILD_VIEWS_TASKS, query),
  { handleInlineError: true, response: ({ data = {} }: { data?: TaskList }) => data },
)

// The home page and the lists refetch on each focus. What changes the height of the home's cards is also refetched
// after the order, so that the home doesn't move once the child has returned.

export const pimChildRequestMoney = defineOrder<{ money: string; description: string }>(
  'PIM_CHILD_REQUEST_MONEY',
  (request) => post(Endpoints.OZA_PIM_CHILD_SAVE_REQUEST_MONEY, request),
  { whole: true, needsStatus: true },
)

export const pimChildUpdateTask = defineOrder<{ taskId: string; status: 'COMPLETED' | 'REJECTED'; comments: string }>(
  'PIM_CHILD_UPDATE_TASK',
  (update) => post(Endpoints.OZA_PIM_CHILD_UPDATE_TASK, update),
  { whole: true, needsStatus: true, refreshes: [pimChildViewTasks] },
)

type NewGoal = { goalName: string; goalCategory: ChildGoalCategories; goalAmount: number }

export const pimChildCreateGoal = defineOrder<NewGoal, { accountNo?: string }>(
  'PIM_CHILD_CREATE_GOAL',
  (goal) => post(Endpoints.OZA_PIM_CHILD_CREATE_GOAL, { ...goal, isKycReceived: true }),
  { needsStatus: true, refreshes: [pimChildFetchAccountDetails] },
)

/** Closes a goal and moves its balance to `accountNumber`. A goal that was given up has a reason. */
export const pimChildCompleteGoal = defineOrder<{ goal: Goal; accountNumber: string; reasonCode: string }>(
  'PIM_CHILD_COMPLETE_GOAL',
  ({ goal, ...ending }) =>
    post(Endpoints.OZA_PIM_CHILD_COMPLETE_GOAL, { ...ending, wispSaverAccountNumber: goal.accountNumber }),
  { needsStatus: true, movesMoney: true, refreshes: [pimChildFetchAccountDetails] },
)

const TOP_UP = 'PIM_CHILD_REQUEST_GOAL_TOP_UP'
export const pimChildRequestGoalTopUp = defineTransfer(TOP_UP, bareTypes(TOP_UP, `${TOP_UP}_CLEAR`))

export const AccountStatusForPimChildDashboard = {
  NOT_SET: 'NOT_SET',
  ACTIVATED: 'ACTIVATED',
  NOT_YET_ACTIVATED: 'NOT_YET_ACTIVATED',
} as const

type Init = { accountStatus: keyof typeof AccountStatusForPimChildDashboard; primaryAccountNo: string }
const { NOT_SET, ACTIVATED, NOT_YET_ACTIVATED } = AccountStatusForPimChildDashboard

/** The account status of the last successful response. It stays during a refetch and after a failure. */
function initReducer(state: Init = { accountStatus: NOT_SET, primaryAccountNo: '' }, action: UnknownAction): Init {
  if (!pimChildFetchAccountDetails.success.match(action)) return state
  const { accActivated, primaryAccount = '' } = action.payload
  return { accountStatus: accActivated ? ACTIVATED : NOT_YET_ACTIVATED, primaryAccountNo: primaryAccount }
}

export const pimChildReducer = combineReducers({
  requestMoney: combineReducers({ save: pimChildRequestMoney.reducer }),
  createGoal: pimChildCreateGoal.reducer,
  goals: combineReducers({
    complete: pimChildCompleteGoal.reducer,
    viewGoals: pimChildViewGoals.reducer,
    goalAccountDetails: pimChildFetchGoalDetails.reducer,
  }),
  tasks: combineReducers({ viewTasks: pimChildViewTasks.reducer, update: pimChildUpdateTask.reducer }),
  dashboard: combineReducers({ accountDetails: pimChildFetchAccountDetails.reducer, init: initReducer }),
  goalTopUp: pimChildRequestGoalTopUp.reducer,
})
