import { act, screen } from '@testing-library/react-native'
import { refetchers } from '@/core/state/defineRequest'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import ChooseDeclarationScreen from './screens/ChooseDeclarationScreen'
import { getDeclarations } from './state'

test('after a change, the declaration can’t be opened with the countries from before', async () => {
  const { happens } = renderScreen(ChooseDeclarationScreen)
  await happens(getDeclarations.success({}))
  expect(screen.getByText('Tax residency (CRS)')).toBeTruthy()
  act(() => refetchers.get(getDeclarations.request.type)?.forEach((refetch) => refetch()))
  expect(screen.queryByText('Tax residency (CRS)')).toBeNull()
})
