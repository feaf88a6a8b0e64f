import { translate } from '@/core/i18n/texts'
import { getDonationAmountError } from './donating'
import '@/core/i18n/coreTexts'
import './texts'

test.each([
  ['6000', 'You can give up to AED 5,000.00 at a time'],
  ['5', 'The smallest donation is AED 10.00'],
  ['0', 'The smallest donation is AED 10.00'],
  ['12.', 'Please enter a valid amount'],
  ['', 'Please enter a valid amount'],
  ['100', ''],
])('a donation of "%s"', (text, message) =>
  expect(getDonationAmountError(translate, text, 'AED', { min: 10, max: 5000 })).toBe(message),
)
