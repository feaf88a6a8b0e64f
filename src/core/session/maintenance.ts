import type { UnknownAction } from 'redux'
import { buildConfig } from '@/core/config/buildConfig'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { type ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { isRecord } from '@/core/utils/records'

/** INFO adds a notice to the sign-in. WARNING replaces the whole app with the maintenance page. */
export const MaitenanceSeverity = { INFO: 'INFO', WARNING: 'WARNING' } as const

export type MaintenanceStatus = { severity?: string; message?: string }
type MaintenanceState = { loading: boolean; data: MaintenanceStatus | null; error: ApiFailure | null }

const check = defineRead<void, MaintenanceStatus>(
  'MAINTENANCE_CHECK',
  () => get(Endpoints.REQUEST_MAINTENANCE_CHECK(buildConfig.COUNTRY_CODE)),
  {
    // Not named "_FAILURE", so that a failed check shows no error.
    types: {
      request: 'REQUEST_MAINTENANCE_CHECK',
      failure: 'MAINTENANCE_CHECK_FAILED',
      clear: 'CLEAR_MAINTENANCE_CHECK',
    },
  },
)
export const {
  request: requestMaintenanceCheck,
  success: maintenanceCheckResponse,
  failure: maintenanceCheckFailed,
  clear: clearMaintenanceCheck,
} = check

const initial: MaintenanceState = { loading: false, data: null, error: null }

/** Unlike a request state, it keeps the last known status during a refetch. */
export const getMaintenanceReducer =
  () =>
  (state = initial, action: UnknownAction): MaintenanceState => {
    if (requestMaintenanceCheck.match(action)) return { ...state, loading: true }
    if (maintenanceCheckResponse.match(action)) return { ...state, loading: false, data: action.payload }
    if (maintenanceCheckFailed.match(action)) return { ...state, loading: false, error: action.payload }
    if (clearMaintenanceCheck.match(action)) return initial
    return state
  }

/** The bank's maintenance status in the customer's country. The texts are empty if there is none. */
export function useMaintenance() {
  const { loading, data } = useAppSelector((state) => state.auth.appMaintenance)
  const status: MaintenanceStatus = isRecord(data) ? data : {}
  return {
    maintenanceLoading: loading,
    maintenanceType: String(status.severity ?? '').toUpperCase(),
    message: status.message ?? '',
  }
}
