import { feedbackDisplayTransform } from './feedbackDisplayTransform'
import { isReviewDue } from './survey'

const march = new Date(2025, 2, 10)
const setting = (month: string, count: number) => JSON.stringify({ month, count })

test.each([
  ['billPayments', '', true, 2],
  ['billPayments', setting('03', 2), false, 3],
  ['billPayments', setting('02', 2), false, 1],
  ['WAVA', setting('03', 10), true, 11],
  ['LOCAL', setting('03', 11), false, 12],
  ['INFT', setting('01', 5), true, 1],
  ['QRT', setting('03', 4), false, 5],
  ['QRT', '{damaged', false, 2],
  ['WYVA', '', false, undefined],
])('%s after %s: asks %s and stores the count %s', (settingKey, settingValues, display, count) => {
  expect(feedbackDisplayTransform({ settingKey, settingValues }, settingKey, march)).toEqual({
    display,
    data: { settingKey, settingValues: JSON.stringify({ month: '03', count }) },
  })
})

test.each([
  ['never asked', null, march, true],
  ['three months ago', new Date(2024, 11, 10), march, false],
  ['five months ago', new Date(2024, 9, 10), march, true],
  ['counted from the end of a month', new Date(2025, 1, 28, 12), new Date(2025, 5, 30), false],
  ['counted back into a shorter month', new Date(2025, 1, 28, 12), new Date(2025, 5, 30, 13), true],
])('a review that was %s', (_case, last, now, due) => {
  expect(isReviewDue(last && last.getTime(), now)).toBe(due)
})
