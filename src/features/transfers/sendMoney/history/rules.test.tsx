import { queryInTransactionDetails } from './rules'

test.each([
  ['the reference that is shown', 'trx-7', true],
  ['the whole amount, grouped', '3,057.50', true],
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
