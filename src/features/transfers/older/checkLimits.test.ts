import { translate as t } from '@/core/i18n/texts'
import { checkLimits } from './checkLimits'
import './texts'

it.each([
  [{ valid: true }, false, /^null$/],
  [{ limitCheckType: 'DAILY', currentAvailableAmount: 250, maxAmountDaily: 5000 }, false, /250 more today.*5000/],
  [{ limitCheckType: 'DAILY', currentAvailableAmount: -1 }, true, /reached your daily/],
  [{}, true, /reached your monthly/],
])('shows the text for the response %j', (answer, isExhausted, words) => {
  const { limitsError, limitExhausted } = checkLimits(answer, t)
  expect(limitExhausted).toBe(isExhausted)
  expect(JSON.stringify(limitsError)).toMatch(words)
})
