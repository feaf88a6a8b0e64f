import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { PimAccount } from '@/features/products/holdings/types'
import type { TaskTypes } from '../shared/constants'
import type { TransferAccount } from '../shared/state'
import type { Goal, Task } from '../shared/types'
import type { NewTask, PimNotification, Receipt } from './state'
import type { SendMoneyToTeenJourneyTypes } from './transfer/journeys'
import type { SchedulePocketMoneyAllowanceTypes } from './transfer/pocketMoneyRules'

/** The child that a screen is about. `title` is the name. */
export type Child = { title: string; accountNo: string; customerCif: string; avatarLink?: string; gender?: string }

export type TaskWords = { taskName: string; taskDetails: string }
type Naming = { onSave: (words: TaskWords) => void }

export type ChildPayment = { child: Child; amountToTransfer: number; fromAccountDetails: TransferAccount }
export type PocketMoney = ChildPayment & {
  frequency: SchedulePocketMoneyAllowanceTypes
  startDate: string
  endDate: string
}

/** The parent's view of a child's account, and the actions for the child. */
export const pimParentRoutes = journey('signedIn', () => import('./PimParentStack'), {
  [names.NAVIGATOR_PIMPARENT]: names.ROUTE_PIMPARENT_CHILD_ACCOUNT_VIEW,
  [names.ROUTE_PIMPARENT_CHILD_ACCOUNT_VIEW]: screen<{ productDetails?: Partial<PimAccount> }>({ hub: true }),
  [names.ROUTE_PIMPARENT_CHILD_TASKS]: screen<Child>({ hub: true }),
  [names.ROUTE_PIMPARENT_CHOOSE_TASK]: screen<Child>(),
  [names.ROUTE_PIMPARENT_ADD_NEW_TASK]: screen<Child & { taskType: TaskTypes }>(),
  [names.ROUTE_PIMPARENT_ADD_NEW_TASK_TYPE]: screen<Naming & { taskType: TaskTypes; chosen?: TaskWords }>(),
  [names.ROUTE_PIMPARENT_ADD_NEW_TASK_DETAILS]: screen<Naming & { chosen?: TaskWords }>(),
  [names.ROUTE_PIMPARENT_ADD_NEW_TASK_REVIEW]: screen<{ taskData: NewTask & { title: string } }>(),
  [names.ROUTE_PIMPARENT_ADD_NEW_TASK_SUCCESS]: screen<{ name: string }>(),
  [names.ROUTE_PIMPARENT_CHALLENGE_ACTION_DETAILS_SCREEN]: screen<Task & { title: string }>(),
  [names.ROUTE_PIMPARENT_NOTIFICATIONS_LIST]: screen<Child>({ hub: true }),
  [names.ROUTE_PIMPARENT_CHALLENGE_ACTION_SCREEN]: screen<PimNotification & { child: Child }>(),
  [names.ROUTE_PIMPARENT_VIEW_GOALS]: screen<Child>(),
  [names.ROUTE_PIMPARENT_VIEW_GOALS_DETAILS]: screen<Goal>(),
  [names.ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY]: screen<Child>(),
  [names.ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_REVIEW]: screen<
    PocketMoney & { financialTxnNumber: string; beneId: string }
  >(),
  [names.ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_SUCCESS]: screen<PocketMoney & Receipt>(),
  [names.ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_DETAILS]: screen<Child>(),
  [names.ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_SUCCESS]: screen<
    ChildPayment & Receipt & { journeyType: SendMoneyToTeenJourneyTypes }
  >(),
})
