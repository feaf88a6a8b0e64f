import { Endpoints } from '@/core/network/endpoints'
import { get, put } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'

export const PreferencesChannel = { SMS: 'SMS', Email: 'EMAIL' } as const

/** `groupId` consists of the event and the channel: "CREDITTXN_SMS", "DEBITTXN_EMAIL", "SALCREDITTXN_SMS" … */
export type Preference = { groupId: string; channel: string; enabled: boolean }
export type AlertPreferences = {
  preferences?: Preference[] | null
  creditThreshold?: number | null
  debitThreshold?: number | null
}

export const fetchTransactionAlertPreferences = defineRead<void, AlertPreferences>(
  'FETCH_TRANSACTION_ALERT_PREFERENCES',
  // Keeps `null` values, because changed preferences are sent back with all their original fields.
  () => ({ ...get(Endpoints.TRANSACTION_ALERTS_PREFERENCES), keepsNulls: true }),
  {
    types: { clear: 'CLEAR_FETCH_TRANSACTION_ALERT_PREFERENCES' },
    needsData: true,
    // A preference without a group can't be labelled.
    response: ({ data }: { data?: AlertPreferences }) =>
      data && { ...data, preferences: data.preferences?.filter(({ groupId }) => groupId) },
  },
)

export const updateTransactionAlertPreferences = defineOrder<AlertPreferences, { status: string }>(
  'UPDATE_TRANSACTION_ALERT_PREFERENCES',
  (body) => put(Endpoints.UPDATE_TRANSACTION_ALERTS_PREFERENCES, body),
  {
    types: { clear: 'CLEAR_UPDATE_TRANSACTION_ALERT_PREFERENCES' },
    succeeded: ({ data }: { data?: { status?: string } | null }) => data?.status?.toLowerCase() === 'success',
    refreshes: [fetchTransactionAlertPreferences],
  },
)

export const transactionAlertsReducer = combineReducers({
  preferences: fetchTransactionAlertPreferences.reducer,
  updatePreferences: updateTransactionAlertPreferences.reducer,
})
