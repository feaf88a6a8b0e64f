/** The link stored for a child without an avatar. */
export const AvatarKey = { Deleted: '0' } as const

/** The URL of the child's avatar, if there is one. */
export const savedAvatarOf = (avatarLink?: string) => (avatarLink !== AvatarKey.Deleted && avatarLink) || undefined

/** The kinds of decisions for a parent. */
export const OzaPimNotificationStatus = { TASK: 'TASK', MONEYREQUEST: 'MONEYREQUEST' } as const
export type OzaPimNotificationStatus = keyof typeof OzaPimNotificationStatus

/** The status of a task. `ACTIVE` and `CLOSED` belong to goals. */
export const TaskStatusTypes = {
  APPROVED: 'APPROVED',
  DELETED: 'DELETED',
  COMPLETED: 'COMPLETED',
  REJECTED: 'REJECTED',
  IN_PROGRESS: 'IN_PROGRESS',
  CLOSED: 'CLOSED',
  ACTIVE: 'ACTIVE',
} as const
export type TaskStatusTypes = keyof typeof TaskStatusTypes

/** The filters of a search for tasks. */
export const TaskSearch = {
  IN_PROGRESS: 'IN_PROGRESS',
  DELETED: 'DELETED',
  REJECTED_BY_TEEN: 'REJECTED_BY_TEEN',
  REJECTED_BY_PARENT: 'REJECTED_BY_PARENT',
  REJECTED: 'REJECTED',
  COMPLETED: 'COMPLETED',
  APPROVED: 'APPROVED',
} as const
export type TaskSearch = keyof typeof TaskSearch

export const TaskTypes = {
  HOUSEHOLD: 'HOUSEHOLD',
  ACADEMICS: 'ACADEMICS',
  SPORTS: 'SPORTS',
  OUTDOOR: 'OUTDOOR',
  OTHERS: 'OTHERS',
} as const
export type TaskTypes = keyof typeof TaskTypes

export const OzaPimUserType = { PARENT: 'PARENT', TEEN: 'TEEN' } as const
export type OzaPimUserType = keyof typeof OzaPimUserType

/** The tabs of the parent's task list, also for the text of an empty one. `BOTH`: the child has no tasks at all. */
export const NoTaskViewTypes = { ACTIVE: 'ACTIVE', COMPLETED: 'COMPLETED', BOTH: 'BOTH' } as const
export type NoTaskViewTypes = keyof typeof NoTaskViewTypes

export const ChildGoalCategories = {
  BOOKS: 'BOOKS',
  CLOTHING: 'CLOTHING',
  ELECTRONICS: 'ELECTRONICS',
  ENTERTAINMENT: 'ENTERTAINMENT',
  GIFTS: 'GIFTS',
  TOYSANDGAMES: 'TOYSANDGAMES',
  SPORTS: 'SPORTS',
  SCHOOL: 'SCHOOL',
  OTHERS: 'OTHERS',
} as const
export type ChildGoalCategories = keyof typeof ChildGoalCategories
