import { inDays } from '@/core/utils/dates'
import { PAY_LATER, STANDING_INSTRUCTION } from '../../shared/vocabulary'
import { queryInTransactionDetails, scheduleToChange } from './rules'

test.each([
  ['the reference that is shown', 'trx-7', true],
  ['the whole amount, grouped', '3,057.50', true],
  ['the amount as it is shown', 'AED\u00a03,057.50', true],
  ['the whole amount in Arabic digits', '٣٠٥٧٫٥', true],
  ['a part of the amount', '305', false],
])('a transfer is found by %s: "%s"', (_, query, isFound) =>
  expect(
    queryInTransactionDetails(
      {
        transactionReferenceNo: 'INTERNAL',
        trxRefNo: 'TRX-7',
        orderType: 'PN',
        amount: 3057.5,
        transactionCurrency: 'AED',
      },
      query,
    ),
  ).toBe(isFound),
)

test.each([
  ['that hasn’t begun', inDays(5), inDays(5)],
  ['that runs', inDays(-40), inDays(20)],
])('a standing instruction %s can be changed from its next day on', (_, begins, startDate) => {
  const schedule = { type: STANDING_INSTRUCTION, frequency: 'MONTHLY', startDate: begins, endDate: inDays(90) } as const
  const next = { transactionReferenceNo: '1', orderType: 'FT', amount: 1, transactionCurrency: 'AED', schedule }
  const transaction = { ...next, transactionDateString: inDays(20) }
  expect(scheduleToChange(transaction, STANDING_INSTRUCTION)).toEqual({ ...schedule, startDate })
  expect(scheduleToChange(transaction, PAY_LATER)).toEqual({ type: PAY_LATER })
})
