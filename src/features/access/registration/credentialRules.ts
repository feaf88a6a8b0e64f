import type { KeyIn, TextKey, Translate } from '@/core/i18n/textKeys'

export const ErrorType = {
  /** Shown at the field, only while the rule is broken. */
  Inline: 'inline',
  /** Always listed, and ticked off during the input. */
  Listed: 'listed',
} as const

export type RuleItem = {
  id: string
  type: (typeof ErrorType)[keyof typeof ErrorType]
  /** The key of the rule's text. */
  label: TextKey
  checked: boolean
}

const listed = (id: KeyIn<'signup.rules'>, checked: boolean): RuleItem => ({
  id,
  type: ErrorType.Listed,
  label: `signup.rules.${id}`,
  checked,
})
const inline = (id: KeyIn<'signup.rules'>, checked: boolean): RuleItem => ({
  ...listed(id, checked),
  type: ErrorType.Inline,
})

export const USERNAME_LENGTH = 15
export const PASSWORD_LENGTH = 20

const usernameRules = (name: string) => [
  listed('usernameLength', name.length >= 5 && name.length <= USERNAME_LENGTH),
  listed('usernameStart', /^[a-z]/i.test(name)),
  inline('usernameCharacters', /^[a-z0-9._-]*$/i.test(name)),
]

/** The rules for a new user name, each with `checked`. `available` is the bank's response. */
export const usernameConfig = (name: string, available: boolean) => [
  ...usernameRules(name),
  listed('usernameAvailable', available),
]

/** Whether the name is worth an availability check. */
export const isUsernameValid = (name: string) => UsernameFormValid(usernameRules(name))

/** The rules for a new password, each with `checked`. */
export const passwordConfig = (password: string, loginId: string) => [
  listed('passwordLength', password.length >= 8 && password.length <= PASSWORD_LENGTH),
  listed('passwordLetters', /[a-z]/.test(password) && /[A-Z]/.test(password)),
  listed('passwordNumber', /\d/.test(password)),
  // Only characters that every keyboard has, so that the customer can enter the password on any phone.
  inline('passwordCharacters', /^[!-~]*$/.test(password)),
  inline('passwordDiffers', !loginId || password.toLowerCase() !== loginId.toLowerCase()),
]

export const UsernameFormValid = (rules: RuleItem[]) => rules.every(({ checked }) => checked)

/** Passes the field's error text to `setError`. `loginId` is the user name that a password must differ from. */
export function setUnPwConfigError(
  text: string,
  setError: (error: string) => void,
  t: Translate,
  field: 'username' | 'password' | 'newPassword',
  loginId: string,
) {
  const rules = field === 'username' ? usernameConfig(text, true) : passwordConfig(text, loginId)
  const broken = rules.find(({ type, checked }) => type === ErrorType.Inline && !checked)
  setError(broken ? t(broken.label) : '')
}
