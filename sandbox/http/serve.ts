/*
 * Answers one request to the sandbox bank. The path selects a front and a written answer, and
 * failures planned in the bank are applied first, before the caller is identified. Otherwise the
 * front identifies the caller, the entitlement is checked, the body is read and the answer runs. A
 * Refusal thrown on that way becomes a reply in the front's own failure format, while any other
 * error is thrown on.
 */
import { setTimeout as wait } from 'node:timers/promises'
import { type Answer, answers, File, type OpenRequest, Whole } from '../answering'
import type { Bank } from '../bank/Bank'
import { checkEntitled } from '../bank/entitlements'
import type { Failure } from '../bank/failures'
import { Refusal } from '../bank/refusal'
import { readBody } from './fields'
import { fronts } from './fronts'
import { guessName } from './routes'
import type { Incoming, Reply } from './types'

/** Handles a request to one of the back ends. Returns undefined if the path belongs to none of them. */
export async function serve(bank: Bank, request: Incoming): Promise<Reply | undefined> {
  // The added slash keeps /gatewayx from matching /gateway. The first match wins, so the order of
  // fronts matters.
  const front = fronts.find(({ base }) => request.url.pathname.startsWith(`${base}/`))
  if (!front) return undefined
  const path = request.url.pathname.slice(front.base.length)
  const found = answers.find(request.method, path, request.url.searchParams)
  const name = found?.answer.name ?? guessName(path)

  // The name may be a guess here, so a planned failure can also hit an endpoint that has no
  // answer.
  const failures = bank.failures.take(name)
  const failed = await failOnDemand(failures, front.failure)
  if (failed) return { ...failed, name }
  if (!found) {
    const message = `No answer is written for ${request.method} ${path} (${name ?? 'an endpoint that the app does not name'}).`
    console.error(`\n!! ${message}\n`)
    return { status: 404, body: { errorCode: 'NOT_WRITTEN', message }, name }
  }

  // With LOST_ANSWER the handler still runs and its changes to the bank stay; only the reply is
  // marked to be cut. DISCONNECT ends the request before the handler.
  const ending = failures.includes('LOST_ANSWER') ? 'DISCONNECT' : undefined
  // Declared outside the try, so that a refusal still carries the headers that were set before it.
  let headers: Record<string, string> | undefined
  try {
    const caller = front.identify(bank, request.headers)
    headers = caller.headers
    const customer = caller.session?.customer
    if (!customer && !found.answer.isOpen) throw new Refusal('SESSION_ENDED', 'Nobody is signed in.', {}, 401)
    if (customer && name) checkEntitled(customer, name)
    const body = await readBody(request.bytes, request.headers['content-type'])
    const result = await reply(found.answer, {
      bank,
      customer,
      body,
      params: found.params,
      query: Object.fromEntries(request.url.searchParams),
      headers: request.headers,
      applicant: caller.applicant,
      // Missing fields are passed as empty strings, so otp.check decides about them and not the
      // refusal for a missing field.
      confirm: (order, token = 'challengeToken') =>
        bank.otp.check(body.text(token, ''), body.text('otp', ''), 'AFTER_SIGN_IN', order),
      // Adds to the headers from identify; they are read only after the answer has finished, so
      // the new session reaches the client.
      signIn: (signedIn) => {
        const session = bank.startSession(signedIn)
        headers = { ...headers, 'x-auth-token': session.token, authorization: session.authorization }
        return session
      },
    })
    return { status: 200, headers, name, customer, ending, ...result }
  } catch (error) {
    if (!(error instanceof Refusal)) throw error
    return { status: error.status, headers, name, ending, body: front.failure(error) }
  }
}

async function reply(answer: Answer, request: OpenRequest): Promise<Pick<Reply, 'body' | 'file'>> {
  const result = await (answer.reply as (request: OpenRequest) => unknown)(request)
  if (result instanceof File) return { file: result }
  return { body: result instanceof Whole ? result.body : { status: 'success', data: result } }
}

async function failOnDemand(
  failures: Failure[],
  report: (refusal: Refusal) => Record<string, unknown>,
): Promise<Reply | undefined> {
  for (const failure of failures) {
    if (failure === 'LOST_ANSWER') continue
    if (failure === 'SILENCE') return { status: 0, ending: 'SILENCE' }
    if (failure === 'DISCONNECT') return { status: 0, ending: 'DISCONNECT' }
    if (failure === 'GARBAGE') return { status: 200, file: new File('<html><body>Gateway', 'text/html') }
    // A delay does not end the loop: a delay followed by a status waits first and then fails.
    if ('delay' in failure) await wait(failure.delay as number)
    else if ('status' in failure && !('errorCode' in failure)) return { status: failure.status as number, body: {} }
    else {
      const {
        errorCode,
        message = 'The request was refused.',
        ...more
      } = failure as { errorCode: string; message?: string }
      return { status: 200, body: report(new Refusal(errorCode, message, more)) }
    }
  }
  return undefined
}
