/**
 * What the files in `answers/` are written with. A feature keeps its answers in a file there; the bank reads them all
 * when it starts. `answers/access.ts` shows how.
 *
 *   answers.on('GET', Endpoints.ACCOUNT_DETAIL_ENDPOINT, ['accountNumber'], ({ customer, params }) => {
 *     const { balance, currency } = customer.account(params.accountNumber)
 *     return { balance, currency }
 *   })
 *
 * - The list names the words of the path that the app replaces; an endpoint that is a function is called with them:
 *   `answers.on('GET', Endpoints.GET_FEEDBACK_SETTING('key'), ['key'], …)`.
 * - What is returned travels as the answer's `data`. `whole(…)` sends a body as it is, `file(…)` a document.
 * - `refuse('CODE')` ends an answer with an error code, wherever it is called.
 * - `body.text('name')` reads a field that must be there, `body.text('name', '')` one that may be missing.
 * - `confirm()` checks the one-time password that came with the request, in the fields `otp` and `otpChallengeToken`.
 * - `on` is for customers who are signed in, `open` for everybody.
 * - A feature remembers its own things about a customer with `remember`.
 */
import type { IncomingHttpHeaders } from 'node:http'
import type { Applicant, Bank, Session } from './bank/Bank'
import type { EndpointName } from './bank/failures'
import type { Customer } from './bank/model'
import type { Fields } from './http/fields'
import { type Bare, matchRoute, nameOfPath, type Route, routeOf } from './http/routes'

export { type Refusal, refuse } from './bank/refusal'

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE'

type Request<Word extends string> = {
  bank: Bank
  params: Record<Bare<Word> & string, string>
  query: Record<string, string>
  body: Fields
  headers: IncomingHttpHeaders
  /** Who applies for something; the same one in every request of an application. */
  applicant: Applicant
  confirm: () => void
  /** Signs a customer in: this answer carries the tokens. */
  signIn: (customer: Customer) => Session
}
export type OpenRequest<Word extends string = string> = Request<Word> & { customer?: Customer }
type CustomerRequest<Word extends string = string> = Request<Word> & { customer: Customer }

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

/** A body of another form than `{ data }`. */
export class Whole {
  constructor(readonly body: unknown) {}
}
export const whole = (body: unknown) => new Whole(body)

export class File {
  constructor(
    readonly content: Buffer | string,
    readonly type: string,
  ) {}
}
export const file = (content: Buffer | string, type: string) => new File(content, type)

/**
 * What one feature remembers about each customer or applicant, made when it is first asked for:
 * `const goals = remember(() => ({ saved: 0 }))`, then `goals(customer).saved += 50`.
 */
export function remember<Owner extends object, Memory>(make: (owner: Owner) => Memory) {
  const memories = new WeakMap<Owner, Memory>()
  return (owner: Owner): Memory => {
    const memory = memories.get(owner) ?? make(owner)
    memories.set(owner, memory)
    return memory
  }
}
