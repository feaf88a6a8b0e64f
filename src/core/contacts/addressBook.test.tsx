import { act, fireEvent, screen } from '@testing-library/react-native'
import { getContactsAsync, presentContactPickerAsync } from 'expo-contacts/legacy'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { pickContact } from './addressBook'

jest.mock('expo-contacts/legacy', () => ({ getContactsAsync: jest.fn(), presentContactPickerAsync: jest.fn() }))

const inBook = (name: string, ...numbers: string[]) => ({ name, phoneNumbers: numbers.map((number) => ({ number })) })

test('contacts are listed in the app if the picker fails to open', async () => {
  jest.mocked(presentContactPickerAsync).mockRejectedValue(new Error('Different contact picking in progress.'))
  const data = [inBook('Huda', '050 123 4567'), inBook('No number'), inBook('Omar', '04 555 0134', '055 765 4321')]
  jest.mocked(getContactsAsync).mockResolvedValue({ data } as never)
  renderScreen(() => null)
  let choice!: ReturnType<typeof pickContact>
  await act(async () => void (choice = pickContact()))
  // The list only opens after the delay in which the phone's own window closes.
  const omar = await screen.findByText('Omar', {}, { timeout: 5000 })
  expect(screen.queryByText('No number')).toBeNull()
  await act(async () => fireEvent.press(omar))
  expect(await choice).toMatchObject({ name: 'Omar', numbers: ['04 555 0134', '055 765 4321'] })
})
