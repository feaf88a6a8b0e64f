import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SecureStorageUtils } from '@/core/device/secureStorage'
import { noteTap } from '@/core/navigation/doublePress'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { PASSCODE_MODE, PasscodePad } from './PasscodePad'

const stored = new Map<string, string>()
jest.mock('@/core/device/secureStorage', () => ({
  SecureStorageUtils: {
    setValue: jest.fn(async (key: string, value: string) => void stored.set(key, value)),
    getValue: jest.fn(async (key: string) => stored.get(key) ?? null),
    removeKey: jest.fn(async (key: string) => void stored.delete(key)),
  },
}))

const answers = { onComplete: jest.fn(), onError: jest.fn(), onNavigate: jest.fn() }

async function open(mode: keyof typeof PASSCODE_MODE) {
  jest.clearAllMocks()
  render(
    <ThemeProvider theme={segmentThemes.CONV}>
      <PasscodePad key={mode} mode={mode} {...answers} />
    </ThemeProvider>,
  )
  await act(async () => undefined)
}
async function type(digits: string) {
  for (const digit of digits) {
    const touch = { nativeEvent: { pageX: 100 * Number(digit), pageY: 500, timestamp: performance.now() } }
    fireEvent.press(screen.getByText(digit), touch)
    noteTap(touch as never)
  }
  await act(async () => undefined)
}

beforeEach(() => stored.clear())

test('a passcode counts once it was entered the same way twice', async () => {
  await open('SELECT')
  await type('135790')
  expect(answers.onComplete).toHaveBeenCalledWith('135790')

  await open('CONFIRM')
  await type('135791')
  expect(answers.onError).toHaveBeenCalled()
  expect(screen.getByLabelText('Wrong passcode')).toBeTruthy()
  await type('1')
  expect(screen.getByLabelText('1 of 6 digits entered')).toBeTruthy()
  await type('35790')
  expect(answers.onComplete).toHaveBeenCalledWith('135790')
  expect([...stored]).toEqual([['passcodeKey', '135790']])
})

test('the digit that was typed last can be typed again as soon as the confirmation opens', async () => {
  await open('SELECT')
  await type('777777')
  await open('CONFIRM')
  await type('777777')
  expect(answers.onComplete).toHaveBeenCalledWith('777777')
})

test('the key for the face becomes the backspace after the first digit', async () => {
  stored.set('biometricsEnabled', 'FaceID').set('passcodeKey', '135790')
  await open('ENTER')
  fireEvent.press(screen.getByLabelText('Use your face'))
  fireEvent.press(screen.getByText('Forgot?'))
  expect(answers.onNavigate.mock.calls).toEqual([['FaceID'], ['HELP']])
  await type('2')
  fireEvent.press(screen.getByLabelText('Delete the last digit'))
  await type('135790')
  expect(answers.onComplete).toHaveBeenCalledWith('success')
})

test('a failing storage changes nothing', async () => {
  await open('CONFIRM')
  jest.mocked(SecureStorageUtils.getValue).mockRejectedValueOnce(new Error('locked'))
  await type('135790')
  expect(answers.onComplete).not.toHaveBeenCalled()
  expect(answers.onError).not.toHaveBeenCalled()
})
