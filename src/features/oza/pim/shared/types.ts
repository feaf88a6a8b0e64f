import type { ChildGoalCategories, OzaPimUserType, TaskSearch, TaskStatusTypes, TaskTypes } from './constants'

/** What parent and child both see. Moments are milliseconds since 1970. */

export type Task = {
  taskId: string
  name: string
  description?: string
  reward: number
  taskType?: TaskTypes
  /** "YYYY-MM-DD" */
  deadline?: string
  /** What the child wrote when finishing or declining it. */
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

/** A goal is an account of the child's. */
export type Goal = {
  goalName: string
  goalCategory?: ChildGoalCategories
  goalAmount: number
  availableBalance: number
  currentBalance?: number
  status: TaskStatusTypes
  /** Of a closed goal: whether it was reached, or given up. */
  isAchieved?: boolean
  creationDate?: number
  /** The account's number, under both of the names by which it is read. */
  number: string
  accountNumber: string
  customerName?: string
  customerCif?: string
  accountType?: { accountType: string }
  currency: string
  branch?: string
}
