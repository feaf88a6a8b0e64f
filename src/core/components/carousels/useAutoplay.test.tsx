import { act } from '@testing-library/react-native'
import { goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import { ROUTE_SIGNIN } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { useAutoplay } from './useAutoplay'

jest.useFakeTimers()

test('slides turn only while their page is in front', () => {
  const turn = jest.fn()
  const Slides = () => {
    useAutoplay(true, 0, turn, 5000)
    return null
  }
  renderScreen(Slides, { routes: [ROUTE_SIGNIN] })
  act(() => navigate(ROUTE_SIGNIN))
  act(() => jest.advanceTimersByTime(60_000))
  expect(turn).not.toHaveBeenCalled()
  act(() => goBackToPreviousRoute())
  act(() => jest.advanceTimersByTime(6000))
  expect(turn).toHaveBeenCalledTimes(1)
})
