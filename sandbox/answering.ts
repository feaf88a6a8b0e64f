/**
 * How a feature's side of the bank is written. It lies in `answers/`, as one file or as a folder of them, with its data
 * and its customers. The bank finds every file there when it starts; no list has to be told.
 *
 * Answers
 *
 *   import type { AccountDetails } from '../../src/features/products/types'
 *   answers.on('GET', Endpoints.ACCOUNT_DETAIL_ENDPOINT, ['accountNumber'], ({ customer, params }): AccountDetails => {
 *     const { balance, currency } = customer.account(params.accountNumber)
 *     return { currentBalance: balance, currency }
 *   })
 *
 * - `on` is for customers who are signed in, `open` for everybody. `npm test` fails for an endpoint that the app calls
 *   and nothing answers.
 * - The list names the words of the path that the app replaces; an endpoint that is a function is called with them:
 *   `answers.on('GET', Endpoints.GET_FEEDBACK_SETTING('key'), ['key'], …)`.
 * - Every answer names the app's type as what it returns (the linter asks for it): the type itself, or
 *   `ResponseOf<typeof coupons>` for that of a read or an order; `void` for a success without data, `Unread` for data
 *   that the app doesn't look into. A function that makes a list's entries names their type too: only then does a
 *   misspelt optional field fail. Of a feature, import types only.
 * - What is returned travels as `data`. `whole(…)` sends a body as it is (`Whole<Type>`), `file(…)` a document (`File`).
 * - `refuse('CODE')` ends an answer, wherever it is called, in the form of the back end that was asked; take a code for
 *   which the app has a text. `decline('CODE')` is for callers of the gateway that read `data.errorId`.
 * - `body.only('amount', 'note?')` comes first in the answer to an order. It refuses a body that lacks a field or has one
 *   that the bank doesn't know; "?" marks those that may be missing or empty.
 * - `body.text('name')` reads a field that must be there, `body.text('name', '')` one that may be missing;
 *   `body.file('name')` and `body.uploads()` read a multipart form (`http/fields.ts`).
 * - What the bank has told us of an answer, and nothing else, stands in it plainly. What the app has to guess until the
 *   bank says it goes by `...assumed({ … })`, and a body that is guessed by `body.assumed('amount')`: `docs/bank.md` lists
 *   the guesses, and `BANK_SENDS=agreed` starts a bank that leaves them out of its answers.
 * - `confirm()` checks the one-time password that came with the request, in the fields `otp` and `challengeToken`. An order
 *   whose message has to say what it is for tells that too: `confirm({ amount, currency, payee: [fullName, nickname] })`.
 *
 * Data and customers
 *
 *   const goals = remember((_customer: Customer): Goal[] => [])     a feature's own, also by account, applicant or bank
 *   customers.add({ userName: 'salma', name: 'Salma Adel', note: 'Has a goal that is reached.' }, (customer, bank) => …)
 *   customers.give('sara', 'Has two goals.', (customer, bank) => …)     customers.each((customer, bank) => …)
 *
 * - Money moves by `bank.pay` and `bank.transfer`. Products come by `openAccount` and `issueCard` (`bank/products.ts`) or
 *   with a number from `customer.nextOrder('deposits')`, and go by `customer.close('accounts', account)`, never by `splice`.
 * - Somebody new is the request's `applicant`. `documentShown`, `readingOf` and `checkNewcomer` (`bank/specimens.ts`) read
 *   the uploaded document; `admit` and `giveCredentials` (`bank/applicants.ts`) make a customer who can sign in.
 * - The content service is filled by `content.add` (`content/content.ts`), the content server by `media.data` and
 *   `media.animations` (`media/serveMedia.ts`); pictures of any name are drawn.
 *
 * What waits, and the bank's page                                        in a test
 *
 *   bank.at(bank.clock() + 30 * DAY, () => bank.pay(…))                  bank.moveClock(30 * DAY)
 *   bank.backOffice.ask('New signature', customer, { Approve, Reject })  bank.backOffice.decide('signature', 'Approve')
 *   const face = controls.choice('Face check', ['Passes', 'Fails'])      bank.choose('Face check', 'Fails')
 *   controls.button('Hold the draw', (bank) => …)                        bank.press('Hold the draw')
 *   controls.show('Codes to scan', (bank) => [{ text, picture }])
 *
 * - `face(bank)` tells what is chosen. The time is `bank.clock()`, never `Date.now()`.
 * - Any operation can be made to fail: `bank.fail(Endpoints.NICKNAME_ENDPOINT, 'LOST_ANSWER')` (`bank/failures.ts`).
 */
import type { IncomingHttpHeaders } from 'node:http'
import type { Bare } from '../src/core/network/requests'
import type { Applicant, Bank, Session } from './bank/Bank'
import type { EndpointName } from './bank/failures'
import type { Customer } from './bank/model'
import type { Ordered } from './bank/oneTimePasswords'
import type { Fields } from './http/fields'
import { matchRoute, nameOfPath, type Route, routeOf } from './http/routes'

export { controls } from './bank/controls'
export { remember } from './bank/memory'
export { customers } from './bank/population'
export { decline, type Refusal, refuse } from './bank/refusal'

/** Data of which the app only needs that it is there, or which no screen reads yet. */
export type Unread = Record<string, unknown>

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE'

type Request<Word extends string> = {
  bank: Bank
  params: Record<Bare<Word> & string, string>
  query: Record<string, string>
  body: Fields
  headers: IncomingHttpHeaders
  /** Who applies for something; the same one in every request of an application. */
  applicant: Applicant
  /** Checks the one-time password of an order; the token of its sending goes by another name where it has to. */
  confirm: (order?: Ordered, token?: string) => void
  /** Signs a customer in: this answer carries the tokens. */
  signIn: (customer: Customer) => Session
}
export type OpenRequest<Word extends string = string> = Request<Word> & { customer?: Customer }
export type CustomerRequest<Word extends string = string> = Request<Word> & { customer: Customer }

export type Answer = {
  name: EndpointName | undefined
  method: Method
  endpoint: string
  route: Route
  isOpen: boolean
  // the words are checked where an answer is written
  reply: (request: never) => unknown
}

const all: Answer[] = []

function add<Word extends string>(
  isOpen: boolean,
  method: Method,
  endpoint: string,
  words: readonly Word[],
  reply: (request: never) => unknown,
) {
  for (const word of words)
    if (!endpoint.includes(word)) throw new Error(`The path ${endpoint} does not hold the word "${word}".`)
  if (all.some((one) => one.method === method && one.endpoint === endpoint))
    throw new Error(`${method} ${endpoint} is answered twice.`)
  all.push({ name: nameOfPath(endpoint, words), method, endpoint, route: routeOf(endpoint, words), isOpen, reply })
}

export const answers = {
  all: all as readonly Answer[],

  on: <const Word extends string = never>(
    method: Method,
    endpoint: string,
    words: readonly Word[],
    reply: (request: CustomerRequest<Word>) => unknown,
  ) => add(false, method, endpoint, words, reply),

  open: <const Word extends string = never>(
    method: Method,
    endpoint: string,
    words: readonly Word[],
    reply: (request: OpenRequest<Word>) => unknown,
  ) => add(true, method, endpoint, words, reply),

  find(method: string, path: string, query: URLSearchParams) {
    const found = all
      .filter((answer) => answer.method === method)
      .flatMap((answer) => {
        const match = matchRoute(answer.route, path, query)
        return match ? [{ answer, ...match }] : []
      })
    return found.sort((one, other) => other.fit - one.fit)[0]
  },
}

/** Fields of an answer under names that the app has had to guess. */
export const assumed = <Guess extends object>(fields: Guess): Guess =>
  process.env.BANK_SENDS === 'agreed' ? ({} as Guess) : fields

/** A body of another form than `{ data }`. */
export class Whole<Body = unknown> {
  constructor(readonly body: Body) {}
}
export const whole = <Body>(body: NoInfer<Body>) => new Whole<Body>(body)

export class File {
  constructor(
    readonly content: Buffer | string,
    readonly type: string,
  ) {}
}
export const file = (content: Buffer | string, type: string) => new File(content, type)
