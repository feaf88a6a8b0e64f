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

/** The other fields of a sign-in response, such as a token, are never stored. */
const storedKeys = [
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
  Object.fromEntries(storedKeys.filter((key) => key in record).map((key) => [key, record[key]]))

const nobody: SessionInfo = {}

export const selectSessionInfo = (state: RootState): SessionInfo => state.auth.sessionInfo.selectedItem ?? nobody

/** The signed-in customer. */
export function useSession() {
  const dispatch = useDispatch()
  return {
    sessionInfo: useAppSelector(selectSessionInfo),
    /** Merges the record into the session, and clears the response and the keys of the sign-in. */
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
