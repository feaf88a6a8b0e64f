import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { useOnMount } from '@/core/navigation/useOnMount'
import type { SignInResponse } from '@/core/session/sessionActions'
import { clearRequestQuickBalance } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { maskUsername } from '@/core/utils/texts'
import { prepareSignInKeys } from './signInKeys'
import { useRememberMe } from './useRememberMe'

export const ValueType = { Password: 'Password', Username: 'Username' } as const
export type FieldChange = { value: string; type: keyof typeof ValueType }

/** Calls `update` while rendering, whenever `value` has changed. Later input overrides the result. */
function useChange(value: unknown, update: () => void) {
  const [last, setLast] = useState<unknown>()
  if (last === value || !(last || value)) return
  setLast(value)
  update()
}

/** The masked name can't be edited, so typing in it starts a new name. */
function typedOver(masked: string, value: string) {
  const typed = value.replace(masked, '')
  return typed.includes('*') ? '' : typed
}

/** The fields of the sign-in by user name, with the stored name. */
export function useLoginForm() {
  const dispatch = useDispatch()
  const { response, error: failure, loading } = useAppSelector((state) => state.auth.signIn)
  const { remember, rememberedUsername } = useRememberMe()
  const [typedUsername, setTypedUsername] = useState('')
  const [password, setPassword] = useState('')
  const [remberedUsername, showRemembered] = useState(false)
  const [rememberMe, setRememberMe] = useState(false)
  const [error, setError] = useState<string | false>(false)

  useOnMount(() => dispatch(clearRequestQuickBalance()))

  const clear = () => {
    setTypedUsername('')
    setPassword('')
  }
  useChange(rememberedUsername, () => {
    showRemembered(Boolean(rememberedUsername))
    setRememberMe(Boolean(rememberedUsername))
  })
  // Clears temporary credentials, which aren't entered a second time.
  useChange(response?.temporaryCredentials, clear)
  useChange(failure, () => setError(failure?.errorCode || false))

  const maskedUsername = maskUsername(rememberedUsername)
  // Keyboards and the clipboard add a space after a name.
  const loginId = remberedUsername ? rememberedUsername : typedUsername.trim()
  return {
    fields: {
      username: remberedUsername ? maskedUsername : typedUsername,
      password,
      remberedUsername,
      rememberMe,
      error,
      onChange: ({ value, type }: FieldChange) => {
        setError(false)
        if (type === ValueType.Password) {
          prepareSignInKeys()
          return setPassword(value)
        }
        showRemembered(false)
        setTypedUsername(remberedUsername ? typedOver(maskedUsername, value) : value)
      },
      onRememberMe: () => {
        setRememberMe(!rememberMe)
        if (!typedUsername && rememberedUsername) showRemembered(true)
      },
      onClear: clear,
    },
    request: { loginId, password },
    isSubmitDisabled: !loginId || !password || loading,
    loading,
    clearPassword: () => setPassword(''),
    /** Stores or deletes the user name, as the customer has chosen, once the bank has accepted it. */
    loggedIn: (answer: SignInResponse) => {
      if (!answer.authenticated) return
      // Empty after a sign-in by finger or face.
      if (loginId) remember(loginId, rememberMe)
      clear()
    },
  }
}
