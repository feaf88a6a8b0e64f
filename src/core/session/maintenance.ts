import type { UnknownAction } from 'redux'
import { buildConfig } from '@/core/config/buildConfig'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { type ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { isRecord } from '@/core/utils/records'

/** INFO adds a notice to the sign-in; WARNING puts the maintenance screen in place of the whole app. */
export const MaitenanceSeverity = { INFO: 'INFO', WARNING: 'WARNING' } as const

export type MaintenanceStatus = { severity?: string; message?: string }
type MaintenanceState = { loading: boolean; data: MaintenanceStatus | null; error: ApiFailure | null }

const check = defineRead<void, MaintenanceStatus>(
  'MAINTENANCE_CHECK',
  () => get(Endpoints.REQUEST_MAINTENANCE_CHECK(buildConfig.COUNTRY_CODE)),
  {
    // Not named "_FAILURE": a check that fails shows no error anywhere, the app simply runs.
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

/** Unlike a request state it keeps the last known status while it asks again. */
export const getMaintenanceReducer =
  () =>
  (state = initial, action: UnknownAction): MaintenanceState => {
    if (requestMaintenanceCheck.match(action)) return { ...state, loading: true }
    if (maintenanceCheckResponse.match(action)) return { ...state, loading: false, data: action.payload }
    if (maintenanceCheckFailed.match(action)) return { ...state, loading: false, error: action.payload }
    if (clearMaintenanceCheck.match(action)) return initial
    return state
  }

/** What the bank says about its maintenance in the customer's country; empty texts when there is none. */
export function useMaintenance() {
  const { loading, data } = useAppSelector((state) => state.auth.appMaintenance)
  const status: MaintenanceStatus = isRecord(data) ? data : {}
  return {
    maintenanceLoading: loading,
    maintenanceType: status.severity ?? '',
    message: status.message ?? '',
  }
}
