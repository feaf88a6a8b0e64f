import { mailLinkOf } from './mail'

it('lets no value add a field to the mail', () => {
  const query = new URLSearchParams(
    mailLinkOf({ uetr: '1', transactionRefNo: 'A&bcc=x', debitAmount: '5.00' }).split('?')[1],
  )
  expect(Object.fromEntries(query)).toEqual({
    subject: 'Transfer Tracker',
    body: 'Transaction Ref No:A&bcc=x,\n Debit Account: -,\n Fund Transfer Amount:5.00,\n Status: -',
  })
})
