import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import '@/core/i18n/coreTexts'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { lazyScreen } from './screens'

test('a screen whose code did not arrive can be asked for again', async () => {
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('Loading module failed'))
    .mockResolvedValue({ default: () => <Text>Transfers</Text> })
  const Transfers = lazyScreen(load)
  render(
    <ThemeProvider theme={segmentThemes.CONV}>
      <Transfers />
    </ThemeProvider>,
  )
  fireEvent.press(await screen.findByText('Try Again'))
  expect(await screen.findByText('Transfers')).toBeTruthy()
})
