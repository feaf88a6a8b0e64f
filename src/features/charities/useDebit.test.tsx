import { act, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { useDebit } from './useDebit'

test('a donation from another currency waits briefly for the exchange rate, and then continues without it', async () => {
  jest.useFakeTimers()
  const Page = () => <Text>{useDebit({ currency: 'USD' }, 'AED').isLoading ? 'Not yet' : 'Donate'}</Text>
  renderScreen(Page)
  screen.getByText('Not yet')
  await act(() => jest.advanceTimersByTimeAsync(5000))
  jest.useRealTimers()
  screen.getByText('Donate')
})
