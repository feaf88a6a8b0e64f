import { useEffect, useState } from 'react'
import { decrypt, encrypt } from '@/core/crypto/encrypt'
import { SecureStorageUtils } from '@/core/device/secureStorage'
import { REMEMBERED_USER_KEY } from '@/core/device/storageKeys'

async function readUsername() {
  const username = decrypt((await SecureStorageUtils.getValue(REMEMBERED_USER_KEY)) ?? '')
  if (!username) throw new Error('No user name is remembered.')
  return username
}

/** The user name that the phone stores, encrypted. */
export function useRememberMe() {
  const [rememberedUsername, setUsername] = useState('')
  const [rememberedUsernameError, setError] = useState(false)

  useEffect(() => {
    readUsername().then(setUsername, () => setError(true))
  }, [])

  const remember = async (loginId: string, keep: boolean) => {
    // It is stored already, and encrypting it would delay the home page.
    if (keep && loginId === rememberedUsername) return
    setUsername(keep ? loginId : '')
    if (keep) return SecureStorageUtils.setValue(REMEMBERED_USER_KEY, encrypt(loginId))
    await SecureStorageUtils.removeKey(REMEMBERED_USER_KEY).then(
      () => setError(false),
      () => setError(true),
    )
  }
  return { remember, rememberedUsername, rememberedUsernameError }
}
