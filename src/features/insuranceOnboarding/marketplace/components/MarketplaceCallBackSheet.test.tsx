import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { marketPlaceEmailTrigger } from '../state'
import { MarketplaceCallBackSheet } from './MarketplaceCallBackSheet'

test('a call can’t be booked for a time that has passed while the sheet was open', () => {
  // A Tuesday morning in Dubai.
  jest.useFakeTimers({ now: Date.parse('2026-12-29T06:00:00+04:00'), doNotFake: ['queueMicrotask'] })
  const { sent } = renderScreen(() => <MarketplaceCallBackSheet onDismiss={() => undefined} />)
  const book = () => fireEvent.press(screen.getByText('Book the call'))
  const booked = () => sent.filter(({ type }) => type === marketPlaceEmailTrigger.request.type)
  fireEvent.press(screen.getByText('29'))
  fireEvent.press(screen.getByText(/^8:30/))
  jest.setSystemTime(Date.parse('2026-12-29T09:00:00+04:00'))
  book()
  expect(booked()).toEqual([])
  expect(screen.getByText('This time has passed. Please choose another one.')).toBeTruthy()
  fireEvent.press(screen.getByText(/^11:30/))
  book()
  expect(booked()).toHaveLength(1)
  jest.useRealTimers()
})
