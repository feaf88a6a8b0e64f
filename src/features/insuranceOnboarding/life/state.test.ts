import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../../scripts/jest/startStore'
import { termLifePremium } from './state'

jest.mock('@/core/network/makeNetworkCall')

const priced = { monthlyPremium: 46.2, yearlyPremium: 510 }

test.each([
  [[priced], true],
  [[priced, priced], true],
  [[priced, {}], false],
  [[priced, { monthlyPremium: 63 }], false],
  [[], false],
])('a cover with the premiums %j can be bought: %s', async (products, isPriced) => {
  jest.mocked(makeNetworkCall).mockResolvedValue({ data: { data: { products } } } as never)
  const { response } = await startStore(termLifePremium.reducer).after(termLifePremium.request({ products: [] }))
  expect(response).toEqual(isPriced ? { products } : null)
})
