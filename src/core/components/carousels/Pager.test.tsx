import { render } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import * as reanimated from 'react-native-reanimated'
import * as worklets from 'react-native-worklets'
import { Pager } from './Pager'

/** As on phones, a shared value changes on the UI thread, a moment after `set`. */
const jobs: (() => void)[] = []
let isOnUi = false
function runUiThread() {
  isOnUi = true
  for (const job of jobs.splice(0)) job()
  isOnUi = false
}
const createShared = <Value,>(value: Value) =>
  ({
    get: () => value,
    set(next: Value) {
      if (isOnUi) value = next
      else jobs.push(() => (value = next))
    },
  }) as reanimated.SharedValue<Value>

test.each([[[1]], [[1, 0]], [[2, 1]]])('after quick presses on the tabs %j, the last one shows its page', (pressed) => {
  jest.spyOn(worklets, 'scheduleOnUI').mockImplementation((job) => void jobs.push(job as () => void))
  jest.spyOn(reanimated, 'useSharedValue').mockImplementation((value) => useState(() => createShared(value))[0])
  jest.spyOn(reanimated, 'withTiming').mockImplementation((end) => end)

  const position = createShared(0)
  const pagerAt = (index: number) => (
    <Pager index={index} onIndexChange={() => {}} position={position}>
      {['Accounts', 'Cards', 'Loans'].map((name) => (
        <Text key={name}>{name}</Text>
      ))}
    </Pager>
  )
  const { rerender } = render(pagerAt(0), { wrapper: GestureHandlerRootView })
  for (const index of pressed) rerender(pagerAt(index))
  runUiThread()
  expect(position.get()).toBe(pressed.at(-1))
})
