import { Endpoints } from '../src/core/network/endpoints'
import { answers } from './answering'
import { createBank } from './bank/Bank'
import { Fields } from './http/fields'
import './answers/products'
import './answers/statements'

const bank = createBank({ clock: () => Date.UTC(2026, 5, 15, 9) })
const customer = bank.customer('omar')
const account = customer.accounts[0]!

type Page = { transactions: { transactionId: string; description: string; tranDate: string }[] }

const post = <Answer>(endpoint: string, body: object): Answer => {
  const { reply } = answers.find('POST', endpoint, new URLSearchParams())!.answer
  return reply({ bank, customer, body: new Fields(body) } as never) as Answer
}
const page = (query: object) =>
  post<Page>(Endpoints.ACCOUNT_TRANSACTION_STATEMENT_ENDPOINT, { accountNumber: account.number, ...query })

test('the pages of a period contain each of its entries once', () => {
  const period = { fromDate: '2026-05-01', toDate: '2026-05-31', pageSize: 50 }
  const whole = page({ ...period, pageSize: 1000 }).transactions
  const pages = Array.from({ length: Math.ceil(whole.length / 50) }, (_, at) => page({ ...period, pageNumber: at + 1 }))
  const entries = pages.flatMap(({ transactions }) => transactions)
  expect(new Set(entries.map(({ transactionId }) => transactionId)).size).toBe(whole.length)
  expect(entries.every(({ tranDate }) => tranDate.startsWith('2026-05'))).toBe(true)
})

test('a statement shows the closing balance of its month', () => {
  const last = account.transactions.find(({ at }) => at < Date.UTC(2026, 4, 31, 20))!
  const content = post<string>(Endpoints.DOWNLOAD_ESTATEMENT_ENDPOINT, {
    accountNumber: account.number,
    generatedOn: '2026-05-31',
    sentOn: '2026-06-01',
    email: 'omar@example.ae',
  })
  const closing = `Closing balance   AED ${last.balance.toLocaleString('en', { minimumFractionDigits: 2 })}`
  expect(Buffer.from(content, 'base64').toString()).toContain(closing)
})
