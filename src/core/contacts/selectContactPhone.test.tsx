import { act, fireEvent, screen } from '@testing-library/react-native'
import { askDevice, openSettings } from '@/core/permissions/askDevice'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { pickContact } from './addressBook'
import { selectContactPhone } from './selectContactPhone'

jest.mock('./addressBook', () => ({ pickContact: jest.fn() }))
jest.mock('@/core/permissions/askDevice', () => ({ askDevice: { contacts: jest.fn() }, openSettings: jest.fn() }))
const asked = jest.mocked(askDevice.contacts)

/** Starts the selection, presses the given texts, and returns the selected number. */
async function choose(numbers: string[], ...presses: (string | RegExp)[]) {
  jest.mocked(pickContact).mockResolvedValue({ name: 'Huda', numbers })
  renderScreen(() => null)
  let choice!: ReturnType<typeof selectContactPhone>
  await act(async () => void (choice = selectContactPhone()))
  for (const text of presses) await act(async () => fireEvent.press(screen.getByText(text)))
  return (await choice)?.selectedPhone.number
}

beforeEach(() => asked.mockReset().mockResolvedValue('granted'))

test.each([
  [['050 123-4567', '٠٥٠١٢٣٤٥٦٧', '۰۵۰۱۲۳۴۵۶۷'], [], '0501234567'],
  [['04 555 0134', '+971 50 123 4567'], [/\+971501234567/], '+971501234567'],
  [['+971 (0)50 123 4567'], [], '+971501234567'],
  [[], [], ''],
])('one plain number of %j is selected', async (numbers, presses, expected) => {
  expect(await choose(numbers, ...presses)).toBe(expected)
})

test.each([
  ['refused', 'Try again', '050'],
  ['refused', 'Not now', undefined],
  ['blocked', 'Open settings', undefined],
] as const)('a permission that is %s offers "%s"', async (answer, way, expected) => {
  asked.mockResolvedValueOnce(answer)
  expect(await choose(['050'], way)).toBe(expected)
  expect(openSettings).toHaveBeenCalledTimes(answer === 'blocked' ? 1 : 0)
})
