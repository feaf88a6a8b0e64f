import { getDeviceSecret } from './deviceInfo'

jest.mock('./phone', () => ({}))
jest.mock('./secureStorage', () => ({}))

test('whoever knows the customer and the moment does not know the secret', () => {
  jest.useFakeTimers({ now: 1_790_000_000_000 })
  const [first, second] = [getDeviceSecret('cif'), getDeviceSecret('cif')]
  expect(first).not.toBe(second)
  expect(first).toMatch(/^cif.*\d{13}$/)
  expect(first).not.toContain(String(Date.now()))
})
