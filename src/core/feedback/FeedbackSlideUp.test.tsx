import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { legacy_createStore as createStore } from 'redux'
import { combineReducers } from '@/core/state/combineReducers'
import '@/core/i18n/coreTexts'
import { requestAppReview } from '@/core/platform/review'
import { appReducer } from '@/core/state/appReducer'
import { commonStateReducer, requestShowFeedback } from '@/core/state/commonState'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { FeedbackSlideUp } from './FeedbackSlideUp'
import { GROWTH } from './Smiley'

jest.mock('@/core/platform/review', () => ({ requestAppReview: jest.fn() }))
jest.useFakeTimers()

const events: [string, object][] = []
const logger = (event: string, record: object) => events.push([event, record])

function show() {
  events.length = 0
  const store = createStore(combineReducers({ app: appReducer, commonState: commonStateReducer }))
  const sheet = (showFeedback: boolean) => (
    <Provider store={store}>
      <ThemeProvider theme={segmentThemes.CONV}>
        <FeedbackSlideUp showFeedback={showFeedback} feedbackId="cards" logger={logger} />
      </ThemeProvider>
    </Provider>
  )
  const { rerender } = render(sheet(false))
  store.dispatch(requestShowFeedback('cards'))
  rerender(sheet(true))
  rerender(sheet(false))
  return store
}

function rate(answer: string) {
  fireEvent.press(screen.getByLabelText(answer))
  act(() => jest.advanceTimersByTime(GROWTH))
}

test('a low rating leads to a comment, and every event contains all data so far', () => {
  const store = show()
  expect(store.getState().commonState.feedbackSummary.response).toEqual({ isFeedbackVisible: false })
  rate('Neither easy nor difficult')
  fireEvent.press(screen.getByText('Not now'))
  expect(events.map(([event]) => event)).toEqual([
    'Feedback_Popup_Opened',
    'Feedback_Popup_Ratings_RatingGiven',
    'Feedback_Popup_Comment_NotNow',
  ])
  expect(events[2]?.[1]).toMatchObject({ Rating: 3, FeedbackGiven: 1, FeedbackId: 'cards' })
})

test('the best rating closes the sheet and asks for a review in the store, once', () => {
  const store = show()
  rate('Very easy')
  expect(events).toHaveLength(2)
  expect(requestAppReview).toHaveBeenCalledTimes(1)
  expect(store.getState().app.inAppReview.reviewDate).toBe(Date.now())
})

test('a comment is followed by a thank-you', () => {
  show()
  rate('Difficult')
  fireEvent.changeText(screen.getByLabelText('Your comment'), 'Too many steps')
  fireEvent.press(screen.getByText('Submit'))
  expect(events[2]).toEqual(['Feedback_Popup_Comment_Submit', expect.objectContaining({ Comment: 'Too many steps' })])
  fireEvent.press(screen.getByText('Close'))
  expect(events[3]?.[0]).toBe('Feedback_Popup_Acknowledge_Done')
})
