/*
 * Answers the requests of the control page and of scripts, and returns false for those it doesn't
 * know, so that the caller can handle them. Commands go through `steer`, which turns the name
 * after `/control/` and the JSON body into one call or assignment on the bank. `describe` reads
 * the state back, and `listenToPushes` keeps its response open to forward pushes.
 */
import { readFileSync } from 'node:fs'
import type { ServerResponse } from 'node:http'
import { join } from 'node:path'
import { answers } from '../answering'
import type { Bank } from '../bank/Bank'
import { describeControls } from '../bank/controls'
import type { Failure, Operation } from '../bank/failures'
import { CODE } from '../bank/oneTimePasswords'
import { PASSWORD } from '../bank/people'
import { Fields } from '../http/fields'
import { logOf } from '../http/log'
import type { Incoming } from '../http/types'

/**
 * The page on which a developer watches and controls the bank, and its API for scripts: GET /control returns the bank's
 * state; POST /control/fail and the other commands in `steer` take JSON.
 */
export function serveControl(bank: Bank, { method, url, bytes }: Incoming, response: ServerResponse): boolean {
  const { pathname } = url
  if (pathname === '/') {
    response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' })
    response.end(readFileSync(join(__dirname, 'page.html')))
  } else if (pathname === '/push') listenToPushes(bank, response)
  else if (pathname === '/control') sendJson(response, describe(bank))
  else if (method === 'POST' && pathname.startsWith('/control/')) {
    // An empty body counts as no fields, which suits commands such as `end-sessions`. Malformed
    // JSON, an unknown command and a refused value all end as status 400 with the error's message.
    try {
      steer(bank, pathname.slice('/control/'.length), new Fields(bytes.length ? JSON.parse(bytes.toString()) : {}))
      sendJson(response, { done: true })
    } catch (error) {
      sendJson(response, { message: (error as Error).message }, 400)
    }
  } else return false
  return true
}

function sendJson(response: ServerResponse, body: unknown, status = 200) {
  response.writeHead(status, { 'content-type': 'application/json', 'access-control-allow-origin': '*' })
  response.end(JSON.stringify(body))
}

function steer(bank: Bank, order: string, body: Fields) {
  switch (order) {
    case 'fail': {
      // What remains beside `operation`, `times` and `kind` is the failure itself: `{ status: 503,
      // times: 2 }` gives `{ status: 503 }` with a count of 2. A `kind` such as `SILENCE` takes
      // its place.
      const { operation, times = 1, kind, ...failure } = body.all
      // Written as a negation because `times: 'often'` becomes NaN, for which `< 1` would be false
      // as well.
      if (!(Number(times) >= 1)) throw new Error('It must fail once at least.')
      return bank.fail(operation as Operation, readFailure(kind || failure), Number(times))
    }
    case 'maintenance':
      bank.maintenance = body.all.severity
        ? { severity: body.text('severity') as 'INFO' | 'WARNING', message: body.text('message') }
        : null
      return
    case 'push':
      return bank.push({
        title: body.text('title'),
        body: body.text('body', ''),
        data: body.all.data as Record<string, unknown>,
      })
    case 'clock':
      return bank.moveClock(body.number('hours') * 3_600_000)
    case 'decide':
      return bank.backOffice.decide(body.number('id'), body.text('decision'))
    case 'choose':
      return bank.choose(body.text('label'), body.text('option'))
    case 'press':
      return bank.press(body.text('label'))
    case 'end-sessions':
      return bank.endSessions()
    case 'start-again':
      return bank.startAgain()
    default:
      throw new Error(`The control page knows no "${order}".`)
  }
}

function readFailure(what: unknown): Failure {
  // `what` can be a string; these three are then undefined, and only the list of names can match.
  // A status must be a number: the text `'503'` isn't an integer here.
  const { errorCode, status, delay } = what as Record<string, unknown>
  const isOrder =
    ['SILENCE', 'DISCONNECT', 'GARBAGE', 'LOST_ANSWER'].includes(what as string) ||
    (typeof errorCode === 'string' && errorCode !== '') ||
    (Number.isInteger(status) && Number(status) >= 200 && Number(status) <= 599) ||
    (typeof delay === 'number' && delay >= 0)
  if (!isOrder) throw new Error('Give an error code, an HTTP status from 200 to 599, or a delay in milliseconds.')
  return what as Failure
}

/**
 * Made anew for each request. The `id` of a case and the keys of its `decisions` are what the
 * `decide` command takes.
 */
const describe = (bank: Bank) => ({
  password: PASSWORD,
  code: CODE,
  now: bank.clock(),
  controls: describeControls(bank),
  cases: bank.backOffice.waiting.map(({ id, title, customer, decisions }) => ({
    id,
    title,
    customer: customer?.facts.name,
    decisions: Object.keys(decisions),
  })),
  otp: bank.otp.latest,
  maintenance: bank.maintenance,
  failures: bank.failures.list,
  operations: [...new Set(answers.all.flatMap(({ name }) => name ?? []))].sort(),
  requests: logOf(bank).slice(0, 60),
  customers: bank.customers.map(({ facts, access, accounts, cards, notes }) => ({
    userName: access.registered ? access.userName : '',
    name: facts.name,
    segment: facts.segment,
    notes,
    mobile: facts.mobile,
    born: facts.born,
    cif: facts.cif,
    account: accounts[0]?.number,
    emiratesId: facts.emiratesId,
    card: cards[0] && { number: cards[0].number, cvv: cards[0].cvv, expires: cards[0].expires },
  })),
})

function listenToPushes(bank: Bank, response: ServerResponse) {
  response.writeHead(200, {
    'content-type': 'text/event-stream',
    'cache-control': 'no-cache',
    'access-control-allow-origin': '*',
  })
  // A line that starts with a colon is a comment in an event stream. Writing it sends the headers
  // at once, before there is a push.
  response.write(': open\n\n')
  // `JSON.stringify` escapes line breaks, so a push stays on one `data:` line, and the blank line
  // ends the event.
  const stop = bank.onPush((push) => response.write(`data: ${JSON.stringify({ data: {}, ...push })}\n\n`))
  response.on('close', stop)
}
