import { useDispatch } from 'react-redux'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { useAppSelector } from '@/core/state/useAppSelector'
import { type CheckUserType, usercreationClear, usernameAvailable, usernameAvailableClear } from './state'

/** Asks the bank whether a user name is free. */
export function useUsernameAvailibility() {
  const dispatch = useDispatch()
  const { response, loading, error } = useAppSelector((state) => state.auth.signUp.userAvailbility)
  useOnOpen(() => dispatch(usernameAvailableClear()))
  return {
    userAvailbility: response === 'OK',
    userAvailbilityLoading: loading,
    userAvailbilityError: error,
    /** Drops the last answer at once and asks again only for a name that keeps the rules. */
    checkAvailibility: (username: string, valid: boolean, checkUserType: CheckUserType) => {
      dispatch(usercreationClear())
      dispatch(usernameAvailableClear())
      if (username && valid) dispatch(usernameAvailable({ username, checkUserType }))
    },
  }
}
