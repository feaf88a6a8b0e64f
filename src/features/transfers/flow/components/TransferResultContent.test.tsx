import { screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { MT_STATUS } from '../types'
import { TransferResultContent } from './TransferResultContent'

test.each([
  ['TN-4101', 'We can’t make this transfer', true],
  ['QR-LM-2016', 'This is more than you can still send by quick remit today', true],
  ['TN-1104', 'This transfer was already made.', false],
  ['SYSTEM_ERROR', 'This may have gone through', false],
])('a refusal with %s says "%s"; the same order is offered again: %s', (errorCode, words, isOffered) => {
  const data = { status: MT_STATUS.ERROR, details: { errorCode }, canCorrect: true }
  renderScreen(() => <TransferResultContent data={data} backToTransfers={jest.fn()} />)
  expect(screen.getByText(words)).toBeTruthy()
  expect(Boolean(screen.queryByText('Change this transfer'))).toBe(isOffered)
})
