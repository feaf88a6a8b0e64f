import type { ChildGoalCategories, OzaPimUserType, TaskSearch, TaskStatusTypes, TaskTypes } from './constants'

/** Types for both the parent's and the child's pages. Timestamps are in milliseconds. */

export type Task = {
  taskId: string
  name: string
  description?: string
  reward: number
  taskType?: TaskTypes
  /** "YYYY-MM-DD" */
  deadline?: string
  /** The child's comment on finishing or declining the task. */
  comment?: string
  createdOn?: number
  updatedOn?: number
  status: TaskStatusTypes
  rejectedBy?: OzaPimUserType
  /** The child's customer number. */
  assignedTo?: string
}

export type TaskQuery = { statusList: TaskSearch[]; offset: number; maxResult: number }
export type TaskList = { tasks?: Task[]; taskCount?: number }

/** A goal is one of the child's accounts. */
export type Goal = {
  goalName: string
  goalCategory?: ChildGoalCategories
  goalAmount: number
  availableBalance: number
  currentBalance?: number
  status: TaskStatusTypes
  /** Whether a closed goal was reached, as opposed to given up. */
  isAchieved?: boolean
  creationDate?: number
  /** The account number, under the names that different callers use. */
  number: string
  accountNumber: string
  customerName?: string
  customerCif?: string
  accountType?: { accountType: string }
  currency: string
  branch?: string
}
