import { useDispatch } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { useAppSelector } from '@/core/state/useAppSelector'
import {
  clearSession,
  requestPreAuthClear,
  requestSignInClear,
  type SessionInfo,
  selectSession,
} from './sessionActions'

/** Whatever else a sign-in answer carries (a token, say) is never stored. */
const keptKeys = [
  'countryCode',
  'previousLoginDate',
  'userType',
  'userSegments',
  'registeredDevices',
  'fullName',
  'hashedCif',
  'restrictedActions',
  'tokenExpiresIn',
  'mobileNumber',
  'deviceIdRegisteredForPushNotify',
  'identifier',
  'loginID',
  'passport',
  'notActive',
  'dateOfBirth',
] as const satisfies (keyof SessionInfo)[]

export const sessionInfoOf = (record: SessionInfo): SessionInfo =>
  Object.fromEntries(keptKeys.filter((key) => key in record).map((key) => [key, record[key]]))

const nobody: SessionInfo = {}

export const selectSessionInfo = (state: RootState): SessionInfo => state.auth.sessionInfo.selectedItem ?? nobody

/** The signed-in customer. */
export function useSession() {
  const dispatch = useDispatch()
  return {
    sessionInfo: useAppSelector(selectSessionInfo),
    /** Lays the record over the session; the answers and keys that the sign-in needed are dropped. */
    saveSession: (record: SessionInfo) => {
      dispatch(requestSignInClear())
      dispatch(requestPreAuthClear())
      dispatch(selectSession(sessionInfoOf(record)))
    },
    clearSession: () => {
      dispatch(clearSession())
    },
  }
}
