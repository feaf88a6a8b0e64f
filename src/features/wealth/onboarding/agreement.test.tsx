import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import WealthImaScreen from './screens/WealthImaScreen'
import { imaDocument } from './state'

const rows = [['Shares', '', '1%', 'USD 10']]
const whole = {
  bankName: 'Velmora',
  sections: [{ id: 1, title: 'Services', content: 'We advise you.' }],
  riskDisclosure: 'Prices fall.',
  fees: [rows, rows, rows],
}

test.each([
  [whole, 1],
  [{ ...whole, sections: [{ id: 1, title: 'Services', content: '' }] }, 0],
  [{ ...whole, fees: undefined }, 0],
  [{ ...whole, fees: [rows, rows, []] }, 0],
  [{ ...whole, riskDisclosure: '' }, 0],
])('an agreement that lacks its text, its fees or its risks can’t be accepted', async (agreement, buttons) => {
  const { happens } = renderScreen(WealthImaScreen)
  await happens(imaDocument.success(agreement))
  expect(screen.queryAllByRole('button', { name: 'Confirm' })).toHaveLength(buttons)
})

test('a new customer who leaves isn’t told that the risk profile is saved', async () => {
  const { happens } = renderScreen(WealthImaScreen)
  await happens(imaDocument.success(whole))
  fireEvent.press(screen.getByLabelText('Close'))
  expect(screen.getByText('Your changes will not be saved')).toBeTruthy()
})
