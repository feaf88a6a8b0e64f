/** The permission for notifications. */
export const NotificationPermission = {
  AUTHORIZED: 'authorized',
  /** delivered silently, without a permission dialog */
  PROVISIONAL: 'provisional',
  DENIED: 'denied',
  NOT_DETERMINED: 'notDetermined',
} as const

export type NotificationPermission = (typeof NotificationPermission)[keyof typeof NotificationPermission]

/** Whether notifications are delivered, even if silently. */
export const isAllowed = (permission: NotificationPermission) =>
  permission === NotificationPermission.AUTHORIZED || permission === NotificationPermission.PROVISIONAL

/** Whether the customer can still be asked. */
export const isUndecided = (permission: NotificationPermission) =>
  permission !== NotificationPermission.AUTHORIZED && permission !== NotificationPermission.DENIED

export type PushPayload = Record<string, unknown>
