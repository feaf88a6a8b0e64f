/** What the customer has said about notifications. */
export const NotificationPermission = {
  AUTHORIZED: 'authorized',
  /** delivered quietly, without having asked */
  PROVISIONAL: 'provisional',
  DENIED: 'denied',
  NOT_DETERMINED: 'notDetermined',
} as const

export type PushPayload = Record<string, unknown>
