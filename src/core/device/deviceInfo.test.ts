import { getDeviceSecret } from './deviceInfo'

jest.mock('./phone', () => ({}))
jest.mock('./secureStorage', () => ({}))

test('the secret can’t be derived from the customer and the time', () => {
  jest.useFakeTimers({ now: 1_790_000_000_000 })
  const [first, second] = [getDeviceSecret('cif'), getDeviceSecret('cif')]
  expect(first).not.toBe(second)
  expect(first).toMatch(/^cif.*\d{13}$/)
  expect(first).not.toContain(String(Date.now()))
})
