import { fireEvent, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { PlacesMap } from './PlacesMap'

const souk = { id: 'souk', title: 'Gold Souk', latitude: 25.27, longitude: 55.3 }
const markers = [souk, { id: 'lost', title: 'Lost', latitude: Number.NaN, longitude: 55 }]

afterEach(() => jest.restoreAllMocks())

test.each([
  ['ios', true],
  ['android', false],
] as const)(
  'without a key, %s has streets: %s; its pins are the places with a position',
  async (system, hasStreets) => {
    jest.replaceProperty(Platform, 'OS', system)
    const onSelect = jest.fn()
    renderScreen(() => <PlacesMap markers={markers} onSelect={onSelect} />)
    fireEvent.press(await screen.findByLabelText('Gold Souk'))
    expect(onSelect).toHaveBeenCalledWith(souk)
    expect(screen.queryByLabelText('Lost')).toBeNull()
    expect(!!screen.queryByTestId('MapView')).toBe(hasStreets)
  },
)

test('a pin without a press handler is no button', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  renderScreen(() => <PlacesMap markers={markers} />)
  await screen.findByLabelText('Gold Souk')
  expect(screen.queryByRole('button', { name: 'Gold Souk' })).toBeNull()
})
