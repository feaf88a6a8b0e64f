import { Text } from 'react-native'
import { selectSession } from '@/core/session/sessionActions'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { useNriDisabled } from './useNriDisabled'

const mockStored = new Map<string, string>()
jest.mock('@/core/device/secureStorage', () => ({
  SecureStorageUtils: {
    getValue: async (key: string) => mockStored.get(key) ?? null,
    setValue: async (key: string, value: string) => void mockStored.set(key, value),
  },
}))

function as(hashedCif: string) {
  let tracker!: ReturnType<typeof useNriDisabled>
  const Customer = () => {
    tracker = useNriDisabled()
    return <Text>{hashedCif}</Text>
  }
  renderScreen(Customer, { given: [selectSession({ hashedCif })] })
  return tracker
}
const settled = () => new Promise((done) => setTimeout(done))

test('a tracker that one customer has hidden stays hidden, whatever another does on the same phone', async () => {
  as('one').setNriDisabled()
  await settled()
  expect(await as('two').isNriDisabled()).toBe(false)
  as('two').setNriDisabled()
  await settled()
  as('two').setNriEnabled()
  await settled()
  expect(await as('one').isNriDisabled()).toBe(true)
  expect(await as('two').isNriDisabled()).toBe(false)
})
