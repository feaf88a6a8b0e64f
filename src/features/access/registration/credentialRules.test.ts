import {
  isUsernameValid,
  passwordConfig,
  type RuleItem,
  setUnPwConfigError,
  UsernameFormValid,
  usernameConfig,
} from './credentialRules'

const broken = (rules: RuleItem[]) => rules.filter(({ checked }) => !checked).map(({ id }) => id)

test.each([
  ['nadia.1', []],
  ['nad', ['usernameLength']],
  ['a'.repeat(16), ['usernameLength']],
  ['1nadia', ['usernameStart']],
  ['nadia h', ['usernameCharacters']],
  ['نادية', ['usernameStart', 'usernameCharacters']],
])('the user name "%s"', (name, ids) => {
  expect(broken(usernameConfig(name, true))).toEqual(ids)
  expect(isUsernameValid(name)).toBe(ids.length === 0)
})

test('a name that keeps the rules still has to be free', () => {
  expect(UsernameFormValid(usernameConfig('nadia', true))).toBe(true)
  expect(UsernameFormValid(usernameConfig('nadia', false))).toBe(false)
})

test.each([
  ['Velmora1!', []],
  ['velmora1!', ['passwordLetters']],
  ['Velmora!!', ['passwordNumber']],
  ['Velm 0ra1', ['passwordCharacters']],
  ['Sara12345', ['passwordDiffers']],
])('the password "%s" of sara12345', (password, ids) => {
  expect(broken(passwordConfig(password, 'sara12345'))).toEqual(ids)
})

test('a field shows errors only for rules that aren’t listed beside it', () => {
  const errorOf = (text: string, field: 'username' | 'newPassword') => {
    const errors: string[] = []
    setUnPwConfigError(
      text,
      (error) => errors.push(error),
      (key: string) => key,
      field,
      'sara12345',
    )
    return errors
  }
  expect(errorOf('ab', 'username')).toEqual([''])
  expect(errorOf('a b', 'username')).toEqual(['signup.rules.usernameCharacters'])
  expect(errorOf('SARA12345', 'newPassword')).toEqual(['signup.rules.passwordDiffers'])
})
