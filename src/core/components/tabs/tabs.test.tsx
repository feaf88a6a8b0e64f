import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Text, View } from 'react-native'
import '@/core/i18n/coreTexts'
import { legacy_createStore as createStore } from 'redux'
import { GestureRoot } from '@/core/platform/gestures'
import { combineReducers } from '@/core/state/combineReducers'
import { shareStore } from '@/core/state/store'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { AnalyticsTabView } from './AnalyticsTabView'
import { Tabs } from './Tabs'

const show = (element: ReactElement) =>
  render(element, {
    wrapper: ({ children }) => (
      <GestureRoot>
        <ThemeProvider theme={segmentThemes.CONV}>{children}</ThemeProvider>
      </GestureRoot>
    ),
  })

const Page = ({ text }: { tabLabel: string; badge?: number; text: string }) => <Text>{text}</Text>

test('tabs open at the given page, report changes and show counts other than 0', () => {
  const setTab = jest.fn()
  show(
    <Tabs initialPage={1} setTab={setTab}>
      <Page tabLabel="Active" badge={3} text="Three requests" />
      <Page tabLabel="Past" badge={0} text="No requests" />
    </Tabs>,
  )
  expect(screen.getByText('No requests')).toBeVisible()
  expect(screen.queryByText('0')).toBeNull()
  expect(setTab).not.toHaveBeenCalled()

  fireEvent.press(screen.getByRole('tab', { name: /^Active/ }))
  expect(setTab).toHaveBeenCalledWith({ i: 0 })
  expect(screen.getByText('Three requests')).toBeVisible()
})

type ContentProps = { amount: number; jumpTo?: (key: string) => void }
const Content = ({ amount, jumpTo }: ContentProps) => <Text onPress={() => jumpTo?.('fees')}>{`Amount ${amount}`}</Text>

test.each([
  [true, 'Amount 2'],
  [false, 'Amount 1'],
])('with refresh %s, tabs show %s and can open another tab', (refresh, text) => {
  shareStore(createStore(combineReducers({ analytics: () => ({}) })) as never)
  const indexValue = jest.fn()
  const tabs = (amount: number) => (
    <AnalyticsTabView refresh={refresh} indexValue={indexValue}>
      <View key="details" {...{ title: 'Details' }}>
        <Content amount={amount} />
      </View>
      <View key="fees" {...{ title: 'Fees' }}>
        <Text>No fees</Text>
      </View>
    </AnalyticsTabView>
  )
  show(tabs(1))
  screen.rerender(tabs(2))
  expect(indexValue).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText(text))
  expect(indexValue).toHaveBeenCalledWith(1)
  expect(screen.getByRole('tab', { selected: true })).toBe(screen.getByTestId('fees'))
})
