import { Endpoints } from '@/core/network/endpoints'
import { get, put } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'

export const PreferencesChannel = { SMS: 'SMS', Email: 'EMAIL' } as const

/** `groupId` is what is reported and where: "CREDITTXN_SMS", "DEBITTXN_EMAIL", "SALCREDITTXN_SMS" … */
export type Preference = { groupId: string; channel: string; enabled: boolean }
export type AlertPreferences = { preferences?: Preference[]; creditThreshold?: number; debitThreshold?: number }

export const fetchTransactionAlertPreferences = defineRead<void, AlertPreferences>(
  'FETCH_TRANSACTION_ALERT_PREFERENCES',
  () => get(Endpoints.TRANSACTION_ALERTS_PREFERENCES),
  { types: { clear: 'CLEAR_FETCH_TRANSACTION_ALERT_PREFERENCES' }, needsData: true },
)

export const updateTransactionAlertPreferences = defineOrder<Required<AlertPreferences>, { status: string }>(
  'UPDATE_TRANSACTION_ALERT_PREFERENCES',
  (body) => put(Endpoints.UPDATE_TRANSACTION_ALERTS_PREFERENCES, body),
  {
    types: { clear: 'CLEAR_UPDATE_TRANSACTION_ALERT_PREFERENCES' },
    succeeded: (body?: { data?: { status?: string } }) => body?.data?.status === 'success',
    refreshes: [fetchTransactionAlertPreferences],
  },
)

export const transactionAlertsReducer = combineReducers({
  preferences: fetchTransactionAlertPreferences.reducer,
  updatePreferences: updateTransactionAlertPreferences.reducer,
})
