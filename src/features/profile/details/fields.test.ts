import { customerPrimaryDetails } from './fields'

test.each([
  ['passportExpiryDate', '2029-06-14', '14/06/2029'],
  ['passportExpiryDate', 'on renewal', 'on renewal'],
  ['mobileNumber', '971501234567', '+971 50 123 4567'],
  ['mobileNumber', undefined, ''],
])('%s "%s" reads "%s"', (key, stored, shown) => {
  const detail = customerPrimaryDetails.flatMap(({ info }) => info).find(({ valueKey }) => valueKey === key)
  expect(detail?.value?.(stored)).toBe(shown)
})
