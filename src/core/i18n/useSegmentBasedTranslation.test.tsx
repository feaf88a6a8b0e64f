import { renderHook } from '@testing-library/react-native'
import { addTexts } from './texts'
import { useSegmentBasedTranslation } from './useSegmentBasedTranslation'

jest.mock('@/core/state/useAppSelector', () => ({ useAppSelector: () => 'ISLAMIC' }))

test('a segment without its own text uses the common one before the caller’s default', async () => {
  const shops = { shops: { FUEL: 'Fuel stations' } }
  addTexts({ en: shops, ar: shops })
  const { result } = await renderHook(useSegmentBasedTranslation)
  expect(['FUEL', 'TOYS'].map((code) => result.current(`shops.${code}`, { defaultValue: code }))).toEqual([
    'Fuel stations',
    'TOYS',
  ])
})
