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

/** Follows a value from outside while the form is drawn; what the customer types comes on top of it. */
function useChange(value: unknown, follow: () => void) {
  const [last, setLast] = useState<unknown>()
  if (last === value || !(last || value)) return
  setLast(value)
  follow()
}

/** Nobody goes on with a name that is shown half hidden: what is typed there starts a new one. */
function typedOver(masked: string, value: string) {
  const typed = value.replace(masked, '')
  return typed.includes('*') ? '' : typed
}

/** The fields of the sign-in by user name, with the name that the phone remembers. */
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
  // Temporary credentials are not typed a second time.
  useChange(response?.temporaryCredentials, clear)
  useChange(failure, () => setError(failure?.errorCode || false))

  const maskedUsername = maskUsername(rememberedUsername)
  // Keyboards and the clipboard leave a blank behind a name.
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
    /** Keeps or forgets the user name, as the customer has chosen, once the bank has accepted it. */
    loggedIn: (answer: SignInResponse) => {
      if (!answer.authenticated) return
      // Nothing was typed when the customer has signed in by finger or face.
      if (loginId) remember(loginId, rememberMe)
      clear()
    },
  }
}
