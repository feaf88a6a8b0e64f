import { useRead } from '@/core/state/useRead'
import { isUsernameValid } from './credentialRules'
import { type CheckUserType, userNameAvailability } from './state'

/** Checks with the bank whether a user name is free, once it follows the rules. */
export function useUsernameAvailibility(username: string, checkUserType: CheckUserType) {
  const skip = !username || !isUsernameValid(username)
  const { response, loading, error } = useRead(userNameAvailability, { username, checkUserType }, { skip })
  return {
    userAvailbility: response === 'OK',
    isTaken: Boolean(response) && response !== 'OK',
    userAvailbilityLoading: loading,
    userAvailbilityError: error,
  }
}
