/** The link that is stored for a child without an avatar. */
export const AvatarKey = { Deleted: '0' } as const

/** The address of the child's avatar; nothing when there is none. */
export const savedAvatarOf = (avatarLink?: string) => (avatarLink !== AvatarKey.Deleted && avatarLink) || undefined

/** What a parent is asked to decide. */
export const OzaPimNotificationStatus = { TASK: 'TASK', MONEYREQUEST: 'MONEYREQUEST' } as const
export type OzaPimNotificationStatus = keyof typeof OzaPimNotificationStatus

/** How a task stands; `ACTIVE` and `CLOSED` are those of a goal. */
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

/** What a search for tasks may ask for. */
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

/** Which of a parent's lists of tasks is empty. */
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
