import { fireEvent, render, screen } from '@testing-library/react-native'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import CommonMessageScreen, { type MessageScreenInfo } from './CommonMessageScreen'

/** Presses the button with that label, and returns what was called, in order. */
function press(label: string, info: (log: (step: string) => () => void) => MessageScreenInfo) {
  const steps: string[] = []
  const log = (step: string) => () => void steps.push(step)
  const replace = (name: string, params?: object) => steps.push(`to ${name} ${JSON.stringify(params)}`)
  render(
    <ThemeProvider theme={segmentThemes.CONV}>
      <CommonMessageScreen
        route={{ params: { info: { customerCare: false, ...info(log) } } }}
        navigation={{ replace } as never}
      />
    </ThemeProvider>,
  )
  fireEvent.press(screen.getByText(label))
  return steps
}

test.each<[string, (log: (step: string) => () => void) => MessageScreenInfo, string[]]>([
  [
    'a route',
    (log) => ({ onBtnPress: log('own'), navTo: ROUTE_DASHBOARD, navData: { tab: 2 } }),
    ['own', `to ${ROUTE_DASHBOARD} {"tab":2}`],
  ],
  ['an operation', (log) => ({ onBtnPress: log('own'), navTo: log('operation') }), ['own', 'operation']],
  [
    'an operation, the own navigation off',
    (log) => ({ navTo: log('operation'), internalNavigatorEnabled: false }),
    ['operation'],
  ],
  [
    'a route, the own navigation off',
    (log) => ({ onBtnPress: log('own'), navTo: ROUTE_DASHBOARD, internalNavigatorEnabled: false }),
    ['own'],
  ],
])('the main button with %s', (_case, info, steps) => {
  expect(press('Go on', (log) => ({ btnText: 'Go on', ...info(log) }))).toEqual(steps)
})

test('the second button only calls its handler', () => {
  expect(press('Help', (log) => ({ btnText1: 'Help', onBtn1Press: log('help'), navTo: ROUTE_DASHBOARD }))).toEqual([
    'help',
  ])
})

test.each([
  ['warning', 1],
  ['success', 0],
] as const)('before the sign-in, a page of the kind %s names %d numbers to call', (variant, count) => {
  renderScreen(CommonMessageScreen, { params: { info: { variant, btnText: 'Back' } } })
  expect(screen.queryAllByText('Call us in the UAE')).toHaveLength(count)
})
