/** What the customer has said about notifications. */
export const NotificationPermission = {
  AUTHORIZED: 'authorized',
  /** delivered quietly, without having asked */
  PROVISIONAL: 'provisional',
  DENIED: 'denied',
  NOT_DETERMINED: 'notDetermined',
} as const

export type NotificationPermission = (typeof NotificationPermission)[keyof typeof NotificationPermission]

/** Whether notifications reach the customer, announced or quietly. */
export const isAllowed = (permission: NotificationPermission) =>
  permission === NotificationPermission.AUTHORIZED || permission === NotificationPermission.PROVISIONAL

/** Whether asking the customer would still tell something. */
export const isUndecided = (permission: NotificationPermission) =>
  permission !== NotificationPermission.AUTHORIZED && permission !== NotificationPermission.DENIED

export type PushPayload = Record<string, unknown>
