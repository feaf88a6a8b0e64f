/**
 * How to write a feature's part of the sandbox bank. It is one file or one folder in `answers/`, with the feature's
 * responses, data and customers. The bank loads every file there when it starts; there is no list to extend.
 *
 * Responses
 *
 *   import type { AccountDetails } from '../../src/features/products/types'
 *   answers.on('GET', Endpoints.ACCOUNT_DETAIL_ENDPOINT, ['accountNumber'], ({ customer, params }): AccountDetails => {
 *     const { balance, currency } = customer.account(params.accountNumber)
 *     return { currentBalance: balance, currency }
 *   })
 *
 * - `on` requires a signed-in customer, `open` doesn't. `npm test` fails for an endpoint that the app calls and that
 *   has no handler.
 * - The list names the path's parameters: the words that the app replaces. An endpoint that is a function is called
 *   with them: `answers.on('GET', Endpoints.GET_FEEDBACK_SETTING('key'), ['key'], …)`.
 * - Every handler declares the app's type as its return type (the linter requires it): the type itself, or
 *   `ResponseOf<typeof coupons>` for that of a read or an order; `void` for a success without data, `Unread` for data
 *   that the app doesn't read. A function that builds the entries of a list declares their type too: otherwise the
 *   compiler misses a misspelt optional field. Import only types from a feature.
 * - The returned value is sent as `data`. `whole(…)` sends a body without that wrapper (`Whole<Type>`), `file(…)` a
 *   document (`File`).
 * - `refuse('CODE')`, called from any function, ends the request with an error in its back end's format; use a code
 *   for which the app has a text. `decline('CODE')` is for callers of the gateway that read `data.errorId`.
 * - The handler of an order starts with `body.only('amount', 'note?')`. It refuses a body that lacks a field or has one
 *   that the bank doesn't know; "?" marks fields that may be missing or empty.
 * - `body.text('name')` reads a required field, `body.text('name', '')` an optional one; `body.file('name')` and
 *   `body.uploads()` read a multipart form (`http/fields.ts`).
 * - Return only fields that the bank has specified, or that the app has to guess until then. Guessed ones go into
 *   `...assumed({ … })`, and `body.assumed('amount')` checks a guessed request body: `docs/bank.md` lists the guesses,
 *   and `BANK_SENDS=agreed` starts a bank that omits them from its responses.
 * - `confirm()` checks the one-time password of the request, in the fields `otp` and `challengeToken`. If the message
 *   with the code has to describe the order, pass its details:
 *   `confirm({ amount, currency, payee: [fullName, nickname] })`.
 *
 * Data and customers
 *
 *   const goals = remember((_customer: Customer): Goal[] => [])     a feature's data, also by account, applicant, bank
 *   customers.add({ userName: 'salma', name: 'Salma Adel', note: 'Has a goal that is reached.' }, (customer, bank) => …)
 *   customers.give('sara', 'Has two goals.', (customer, bank) => …)     customers.each((customer, bank) => …)
 *
 * - Move money with `bank.pay` and `bank.transfer`. Create products with `openAccount` and `issueCard`
 *   (`bank/products.ts`) or with a number from `customer.nextOrder('deposits')`, and end them with
 *   `customer.close('accounts', account)`, never with `splice`.
 * - A person who isn't a customer yet is the request's `applicant`. `documentShown`, `readingOf` and `checkNewcomer`
 *   (`bank/specimens.ts`) read the uploaded document; `admit` and `giveCredentials` (`bank/applicants.ts`) create a
 *   customer who can sign in.
 * - `content.add` (`content/content.ts`) fills the content service, `media.data` and `media.animations`
 *   (`media/serveMedia.ts`) the content server, which draws a picture for any file name.
 *
 * Pending work, and the bank's page                                      in a test
 *
 *   bank.at(bank.clock() + 30 * DAY, () => bank.pay(…))                  bank.moveClock(30 * DAY)
 *   bank.backOffice.ask('New signature', customer, { Approve, Reject })  bank.backOffice.decide('signature', 'Approve')
 *   const face = controls.choice('Face check', ['Passes', 'Fails'])      bank.choose('Face check', 'Fails')
 *   controls.button('Hold the draw', (bank) => …)                        bank.press('Hold the draw')
 *   controls.show('Codes to scan', (bank) => [{ text, picture }])
 *
 * - `face(bank)` returns the chosen option. The time is `bank.clock()`, never `Date.now()`.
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

/** Data that no screen reads yet, or that the app only checks for presence. */
export type Unread = Record<string, unknown>

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE'

type Request<Word extends string> = {
  bank: Bank
  params: Record<Bare<Word> & string, string>
  query: Record<string, string>
  body: Fields
  headers: IncomingHttpHeaders
  /** The person who applies for something; the same object in every request of an application. */
  applicant: Applicant
  /**
   * Checks the one-time password of an order. `token` names the challenge token's field if it isn't `challengeToken`.
   */
  confirm: (order?: Ordered, token?: string) => void
  /** Signs a customer in: the response carries the session's tokens. */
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
  // `on` and `open` check its type, which depends on the path's parameters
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

/** Response fields whose names the app has had to guess. */
export const assumed = <Guess extends object>(fields: Guess): Guess =>
  process.env.BANK_SENDS === 'agreed' ? ({} as Guess) : fields

/** A response body that isn't wrapped in `{ data }`. */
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
