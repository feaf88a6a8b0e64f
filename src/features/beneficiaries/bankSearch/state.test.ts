import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../../scripts/jest/startStore'
import { type AccountSearch, checkIMTSearchAccount } from './state'

jest.mock('@/core/network/makeNetworkCall')

const payload = { type: 'iban', value: 'PK00' } as const
const byCode = { type: 'routing-code', value: 'KNHB0000001', countryCode: 'IN', routingCodeType: 'IFSC' } as const
const pkPayload = { accountNumber: 'PK00', bankName: 'Margalla Bank', bankCode: 'MRGL' }
const found = { bankName: 'A Bank', bankCode: 'A' }

test.each<[string, AccountSearch, unknown[], unknown]>([
  ['the bank that was found', { payload }, [[found]], [found]],
  ['the code that was entered', { payload: byCode }, [[found]], [{ ...found, routingCode: 'KNHB0000001' }]],
  ['no bank', { payload }, [[]], 'BANK_NOT_FOUND'],
  [
    'the bank that was chosen, when only the holder is found',
    { payload, pkPayload },
    [[], { accountTitle: 'Farah Malik' }],
    [{ bankName: 'Margalla Bank', bankCode: 'MRGL', fullName: 'Farah Malik' }],
  ],
  ['no holder', { payload, pkPayload }, [[found], undefined], 'TN-5100'],
])('a search returns %s', async (_, search, answers, expected) => {
  for (const data of answers) jest.mocked(makeNetworkCall).mockResolvedValueOnce({ data: { data } } as never)
  const { response, error } = await startStore(checkIMTSearchAccount.reducer).after(
    checkIMTSearchAccount.request(search),
  )
  expect(response ?? error?.errorCode).toEqual(expected)
})
