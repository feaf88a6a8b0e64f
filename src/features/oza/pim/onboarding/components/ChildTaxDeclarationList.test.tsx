import { screen, userEvent } from '@testing-library/react-native'
import { renderScreen } from '../../../../../../scripts/jest/renderScreen'
import { nothingDeclared } from '../rules'
import { ChildTaxDeclarationList } from './ChildTaxDeclarationList'

test('a press on the ticked card keeps the countries, and opens the first one', async () => {
  const onChange = jest.fn()
  const value = { ...nothingDeclared, countriesWithTaxNumber: [{ code: 'IN', taxNumber: '42', noTaxReason: '' }] }
  renderScreen((() => <ChildTaxDeclarationList value={value} onChange={onChange} />) as never)
  await userEvent.press(screen.getByText('Tax resident elsewhere'))
  expect(screen.getByDisplayValue('42')).toBeTruthy()
  expect(onChange).not.toHaveBeenCalled()
})
