import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../../scripts/jest/startStore'
import { motorPrice } from './state'

jest.mock('@/core/network/makeNetworkCall')
jest.mock('@/core/device/secureStorage', () => ({}))

const plan = { planId: 'TPL', name: 'Liability', actualPremium: 0, actualPremiumVat: 0, actualPremiumTotalCost: 787.5 }
const others = { quoteId: 'MQ0', plans: [plan] }

test.each([
  ['in the list of saved quotations', {}, [others, { quoteId: 'MQ1', plans: [plan] }], { plan }],
  ['in the renewal’s quotation', { renews: 'M1' }, { quoteId: 'MQ1', plans: [plan] }, { plan }],
  ['with its promotion code', { code: 'X' }, { discountedPremium: 1 }, { promotion: { discountedPremium: 1 } }],
  ['nowhere, when the bank doesn’t return its quotation', {}, [others], {}],
])('the current price of a chosen plan is found %s', async (_, more, data, price) => {
  jest.mocked(makeNetworkCall).mockResolvedValue({ data } as never)
  const { response } = await startStore(motorPrice.reducer).after(
    motorPrice.request({ quoteId: 'MQ1', planId: 'TPL', ...more }),
  )
  expect(response).toEqual(price)
})
