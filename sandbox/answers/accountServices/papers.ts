import { Endpoints } from '../../../src/core/network/endpoints'
import type { IbanLetter } from '../../../src/features/casa/salary/state'
import type { Receipt } from '../../../src/features/casa/shared/state'
import { answers, type CustomerRequest, refuse, remember } from '../../answering'
import type { Account, Customer } from '../../bank/model'
import { dayOf } from '../../bank/statement'
import { pdf } from '../../media/pdf'
import { checkFunds, codes, receiptOf, usableAccount } from './common'

/** Signatures, cheque books, statements and letters. */

const PAPER_LETTER = 52.5

/** Customers of the digital brand have never signed at a branch. */
export const signatureOf = remember(
  ({ facts }: Customer): { status: 'NOT_AVAILABLE' | 'PENDING_WITH_FE' | 'COMPLETED' } => ({
    status: facts.segment.startsWith('OZA') ? 'NOT_AVAILABLE' : 'COMPLETED',
  }),
)

function takeSignature({ bank, customer }: CustomerRequest, picture: Buffer) {
  const signature = signatureOf(customer)
  if (!picture.length || signature.status !== 'NOT_AVAILABLE')
    refuse('INVALID_REQUEST', 'This signature cannot be taken.')
  signature.status = 'PENDING_WITH_FE'
  bank.backOffice.ask('New signature', customer, {
    Approve: () => (signature.status = 'COMPLETED'),
    Reject: () => (signature.status = 'NOT_AVAILABLE'),
  })
}

answers.on('GET', Endpoints.SIGNATURE_EXIST_CHECK, [], ({ customer }): { status: string } => signatureOf(customer))
answers.on(
  'GET',
  Endpoints.REQUEST_CHEQUE_SIGN_EXISTS_BOOK_ENDPOINT,
  [],
  ({ customer }): boolean => signatureOf(customer).status !== 'NOT_AVAILABLE',
)
answers.on('POST', Endpoints.REQUEST_CHEQUE_UPLOAD_SIGN_BOOK_ENDPOINT, [], (request): void => {
  request.body.assumed('file')
  takeSignature(request, request.body.file('file').bytes)
})
answers.on('POST', Endpoints.SIGNATURE_UPLOAD, [], (request): void => {
  request.body.only('file', 'documentType', 'otp', 'challengeToken')
  request.confirm()
  takeSignature(request, Buffer.from(request.body.text('file'), 'base64'))
})

export const chequeBooksOf = remember((_account: Account): { books: number; leaves: number }[] => [])

answers.on('POST', Endpoints.REQUEST_CHEQUE_BOOK_ENDPOINT, [], ({ bank, customer, body, confirm }): Receipt => {
  body.assumed('accountNumber', 'noOfChequebooks', 'noOfLeaves', 'otp', 'challengeToken')
  confirm()
  if (signatureOf(customer).status !== 'COMPLETED')
    refuse('INVALID_REQUEST', 'There is no signature to compare cheques with.')
  const account = usableAccount(customer, body.text('accountNumber'))
  const [books, leaves] = [body.number('noOfChequebooks'), body.number('noOfLeaves')]
  if (!account.hasChequeBook || ![1, 2].includes(books) || ![10, 25].includes(leaves))
    refuse('INVALID_REQUEST', 'No such books are issued for this account.')
  chequeBooksOf(account).push({ books, leaves })
  return receiptOf(bank)
})

answers.on('POST', Endpoints.REQUEST_PAPER_STATEMENTS_ENDPOINT, [], ({ bank, customer, body }): Receipt => {
  body.assumed('accountNumber', 'fromDate', 'toDate')
  customer.account(body.text('accountNumber'))
  if (body.text('fromDate') >= body.text('toDate')) refuse(codes.statmementInvalid)
  return receiptOf(bank)
})

answers.on('POST', Endpoints.LETTER_REQUEST_ENDPOINT, [], ({ bank, customer, body, confirm }): Receipt => {
  body.assumed(
    ...['ibanLetter', 'balanceLetter', 'paperCopy', 'singleAccount', 'accountNumber?', 'toWhom'],
    ...['debitAmountAccountNo?', 'otp', 'challengeToken'],
  )
  confirm()
  if (body.flag('singleAccount')) customer.account(body.text('accountNumber'))
  if (body.flag('paperCopy')) {
    const from = usableAccount(customer, body.text('debitAmountAccountNo'))
    checkFunds(from, PAPER_LETTER)
    bank.pay(from, PAPER_LETTER, 'Letter on paper', 'FEES')
  }
  return receiptOf(bank)
})

answers.on('POST', Endpoints.CASA_IBAN_LETTER_DOWNLOAD, [], ({ bank, customer, body }): IbanLetter => {
  body.only(
    ...['otp?', 'dpPublicKeyIndex', 'dpRandomNumber', 'challengeToken', 'balanceLetter', 'ibanLetter', 'paperCopy'],
    ...['accountNumber', 'toWhom', 'singleAccount', 'debitAmountAccountNo?'],
  )
  const { number, iban, currency } = customer.account(body.text('accountNumber'))
  const lines = [
    dayOf(bank.clock()),
    `To: ${body.text('toWhom')}`,
    '',
    `We confirm that ${customer.facts.name} holds this account with us:`,
    '',
    `Account number: ${number}`,
    `IBAN: ${iban}`,
    `Currency: ${currency}`,
    'SWIFT code: VLMRAEAD',
  ]
  return { letterInBase64: pdf('IBAN letter', lines).toString('base64') }
})
