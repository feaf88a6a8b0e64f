import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import '../texts'
import SecuritiesList from './screens/SecuritiesList'
import { investmentBonds, localTrading } from './state'

test('holdings are shown in one order, but after a failure they are added below the others', async () => {
  const { happens } = renderScreen(SecuritiesList)
  await happens(localTrading.success([{ title: 'localTrading', data: [{ symbol: 'MARSA' }] }]))
  expect(screen.queryByText('MARSA')).toBeNull()
  await happens(investmentBonds.failure({ isUnheard: true }))
  fireEvent.press(screen.getByText('Some holdings didn’t load'))
  await happens(investmentBonds.success([{ title: 'bonds', data: [{ fundID: 'Harbour' }] }]))
  expect(JSON.stringify(screen.toJSON())).toMatch(/"MARSA".*"Harbour"/)
})
