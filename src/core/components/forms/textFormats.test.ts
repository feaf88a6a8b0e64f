import { cleanNumber, cursorInFormat, type TextFormat, textFormats, withoutPrefix } from './textFormats'

const { amount, fils, card, iban, reference, emiratesId } = textFormats

test.each([
  [card, '1234-5678-1234-5678', '1234567812345678', '1234 5678 1234 5678'],
  [iban, 'ae07 0331 2345 6789 0123 456', 'AE070331234567890123456', 'AE07 0331 2345 6789 0123 456'],
  [reference, 'fx-24/ 1٠7', 'FX-24/107', 'FX-24/107'],
  [emiratesId, '٧٨٤١٩٩٠١٢٣٤٥٦٧١', '784199012345671', '784-1990-1234567-1'],
  [emiratesId, '7841', '7841', '784-1'],
])('%# %j is understood as %s and shows as %s', (format, typed, value, shown) => {
  expect(format.clean(typed)).toBe(value)
  expect(format.show(value)).toBe(shown)
})

test.each([
  ['0.012', '0.01', '0.12'],
  ['0.0', '0.01', ''],
  ['0.00', '10.00', '0.00'],
  ['20.00', '0.00', '20.00'],
  ['1,250', '500.00', '1,250.00'],
  ['AED 1250', '', '1,250.00'],
  ['AED 1,250.50', '', '1,250.50'],
])('the text %s after %s is %s in fils', (text, before, shown) => {
  expect(fils.show(fils.clean(text, before))).toBe(shown)
})

test('a number pasted from a message loses its spaces and direction marks', () => {
  expect(cleanNumber('\u202A+971 50 123 4567\u202C')).toBe('+971501234567')
})

test.each([
  '+971501234567',
  '00971501234567',
  '971501234567',
  '9710501234567',
  '+971 (0)50 123 4567',
  '(050) 123-4567',
  '501234567',
])('a mobile number pasted as %s behind its country code', (number) => {
  expect(withoutPrefix(number, '+971')).toBe('501234567')
})

test('a mobile number typed key by key with its country code', () => {
  const typed = [...'971501234567'].reduce((before, key) => withoutPrefix(before + key, '+971').slice(0, 9), '')
  expect(typed).toBe('501234567')
})

/** Types or deletes at the cursor, shown as `|`, and returns the formatted text with the new cursor. */
function edit(format: TextFormat, typed: string, deleting = false) {
  const [before = '', behind = ''] = typed.split('|')
  const shown = format.show(format.clean(before + behind))
  const cursor = cursorInFormat(shown, behind, deleting)
  return `${shown.slice(0, cursor)}|${shown.slice(cursor)}`
}

test.each([
  ['at the end', card, '12345|', false, '1234 5|'],
  ['a digit amid a card number', card, '129|34 5678', false, '129|3 4567 8'],
  ['a letter that the field refuses', card, '12x|34 5', false, '12|34 5'],
  ['an amount that gains a comma before the cursor', amount, '1,239|45', false, '123,9|45'],
  ['a small letter before a hyphen of the value', reference, 'Fx|-24', false, 'FX|-24'],
  ['a separator deleted', card, '1234|5678', true, '1234| 5678'],
  ['a digit deleted behind a separator', card, '1234 |678', true, '1234| 678'],
  ['the point deleted from an amount in fils', fils, '123|45', true, '123|.45'],
  ['a digit deleted from an Emirates ID', emiratesId, '784-199|-1234567-1', true, '784-199|1-2345671'],
])('the cursor stays with its digit: %s', (_, format, typed, deleting, result) => {
  expect(edit(format, typed, deleting)).toBe(result)
})
