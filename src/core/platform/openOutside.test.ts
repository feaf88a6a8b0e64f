import { Linking } from 'react-native'
import '@/core/i18n/coreTexts'
import { dispatch } from '@/core/state/store'
import { openOutside } from './openOutside'

jest.mock('react-native', () => ({ Linking: { openURL: jest.fn() } }))
jest.mock('@/core/state/store', () => ({ dispatch: jest.fn() }))

test('a phone without a mail app says that it can’t open an email', async () => {
  await openOutside('mailto:help@bank.example')
  expect(dispatch).not.toHaveBeenCalled()
  jest.mocked(Linking.openURL).mockRejectedValue(new Error('No Activity found to handle Intent'))
  await openOutside('mailto:help@bank.example')
  expect(JSON.stringify(jest.mocked(dispatch).mock.calls)).toContain('This couldn’t be opened on your phone.')
})
