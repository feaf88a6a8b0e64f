import { fillPattern, isIBan, isValidDate, isValidEmail, isValidMobileNo, RegEx, Validator } from './validators'

const good = (test: (text: string) => boolean, texts: string[]) => texts.filter((text) => !test(text))
const bad = (test: (text: string) => boolean, texts: string[]) => texts.filter(test)

test('mobile numbers, e-mail addresses and dates of birth', () => {
  expect(good(isValidMobileNo, ['501234567', '561234567', '581999999'])).toEqual([])
  expect(
    bad(isValidMobileNo, [
      '0501234567',
      '971501234567',
      '511234567',
      '571234567',
      '500234567',
      '50123456',
      '50 1234567',
    ]),
  ).toEqual([])
  expect(
    good(isValidEmail, ['sara@bank.ae', 'sara.ali@mail.bank.com', '"sara ali"@bank.ae', 'sara@[10.0.0.1]', 'a@b-c.io']),
  ).toEqual([])
  expect(
    bad(isValidEmail, [
      'sara@bank.a',
      'sara..ali@bank.ae',
      'sara@10.0.0.1',
      'sara',
      'sa ra@bank.ae',
      'a@b@c.ae',
      '@b.ae',
    ]),
  ).toEqual([])
  expect(good(isValidDate, ['31/12/1990', '01/01/2001'])).toEqual([])
  expect(bad(isValidDate, ['1/1/1990', '32/01/1990', '01/13/1990', '01-01-1990', ''])).toEqual([])
})

test('distinguishes an IBAN from an account number', () => {
  expect(['AE070331234567890123456', 'ae07 0331 2345 6789 0123 456', '1015678901234', '', null].map(isIBan)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ])
})

test('characters inserted into a pattern are escaped', () => {
  const flat = fillPattern(RegEx.VILA_FLAT_ALPHA_NUMERIC_ZERO_NOT_ONLY, { splChars: ' /@#$%&-_', min: 1, max: 20 })
  expect(['12-B', '$&', 'A_1'].filter((text) => !flat.test(text))).toEqual([])
  expect(['000', '12(3)', '12;3', 'x'.repeat(21), ''].filter((text) => flat.test(text))).toEqual([])
  expect(fillPattern(RegEx.NUMERIC_LIMIT, { min: 3, max: 4 }).test('12345')).toBe(false)
})

test('patterns of fields that are still being typed, and of whole values', () => {
  const matches = (pattern: string, texts: string[]) => texts.filter((text) => new RegExp(pattern).test(text))
  expect(matches(RegEx.CHECK_VALID_DECIMAL_NUMBER, ['', '12', '12.', '12.5', '.5', '1.2.3', '-1', '1,2'])).toEqual([
    '',
    '12',
    '12.',
    '12.5',
    '.5',
  ])
  expect(
    matches(RegEx.UAE_NUMBER, ['+971501234567', '00971501234567', '0501234567', '501234567', '043334444']),
  ).toHaveLength(4)
  expect('1234567.5'.replace(new RegExp(RegEx.DECIMALS_VALUE_FORMAT, 'g'), '$1,')).toBe('1,234,567.5')
  expect([
    Validator.number('12'),
    Validator.number('1a'),
    Validator.password('Abcdefg1'),
    Validator.password('abc'),
  ]).toEqual([true, false, true, false])
})
