import { Linking } from 'react-native'
import '@/core/i18n/coreTexts'
import { dispatch } from '@/core/state/store'
import { openOutside } from './openOutside'

jest.mock('react-native', () => ({ Linking: { openURL: jest.fn() }, Platform: { OS: 'ios' } }))
jest.mock('@/core/state/store', () => ({ dispatch: jest.fn() }))

test('a phone without a mail app says that it can’t open an email, but an iPhone nothing about a cancelled call', async () => {
  await openOutside('mailto:help@bank.example')
  expect(dispatch).not.toHaveBeenCalled()
  jest.mocked(Linking.openURL).mockRejectedValue(new Error('Unable to open URL'))
  await openOutside('tel:600500400')
  expect(dispatch).not.toHaveBeenCalled()
  await openOutside('mailto:help@bank.example')
  expect(JSON.stringify(jest.mocked(dispatch).mock.calls)).toContain('This couldn’t be opened on your phone.')
})
