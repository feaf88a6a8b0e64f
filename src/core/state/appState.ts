/** The platform's own names for where the app is. */
export const APPSTATE = { ACTIVE: 'active', BACKGROUND: 'background', COLD: 'inactive' } as const

export const AppStateActions = {
  FOREGROUND: 'APP_STATE_FOREGROUND',
  BACKGROUND: 'APP_STATE_BACKGROUND',
  INACTIVE: 'APP_STATE_INACTIVE',
} as const
