import { restoreOver } from './restoreOver'

const initial = {
  setup: { lang: '', firstTime: 'NA', pushToken: null, quickBalance: false },
  inAppReview: { reviewDate: null },
}

test.each([
  ['nothing stored', undefined, initial],
  ['a copy that is no record', 'damaged', initial],
  [
    'a copy without fields that a later build added',
    { setup: { lang: 'ar' } },
    { ...initial, setup: { ...initial.setup, lang: 'ar' } },
  ],
  ['values that the fields cannot hold', { setup: { lang: null, quickBalance: 'yes' }, inAppReview: 7 }, initial],
  [
    'values of fields that start empty',
    { setup: { pushToken: 'token' }, inAppReview: { reviewDate: 5 } },
    { setup: { ...initial.setup, pushToken: 'token' }, inAppReview: { reviewDate: 5 } },
  ],
])('restores over the initial slice: %s', (_case, stored, expected) => {
  expect(restoreOver(initial, stored)).toEqual(expected)
})
