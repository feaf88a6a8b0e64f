import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../scripts/jest/startStore'
import { digitalAuthorizationReducer, requestApproveDocument } from './state'

jest.mock('@/core/network/makeNetworkCall')

test('a request is approved even if the bank returns an empty body', async () => {
  jest.mocked(makeNetworkCall).mockResolvedValue({ data: '' } as never)
  const { approveDocument } = await startStore(digitalAuthorizationReducer).after(
    requestApproveDocument.request({ trxRefNumber: 'AR-1' }),
  )
  expect(approveDocument).toMatchObject({ loading: false, error: null })
})
