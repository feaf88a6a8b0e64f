/**
 * The sandbox bank: the back ends and the content service that the app talks to on a developer's machine and in tests.
 *
 *   bank/       customers with their money, sessions, one-time passwords, failures on demand: `createBank()`
 *   http/       the base paths of the back ends, the headers they require, the format of their responses
 *   answers/    what each operation does, one file or folder per feature; `answering.ts` explains how to write one
 *   content/    terms, offers and places, queried with GraphQL        media/   pictures, animations, documents
 *   control/    the page at the bank's address, on which a developer watches and controls the bank
 */
import { readdirSync } from 'node:fs'
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { type Bank, createBank } from './bank/Bank'
import { despiteFaults } from './bank/faults'
import './bank/specimens'
import { serveContent } from './content/serveContent'
import { serveControl } from './control/serveControl'
import { serveBroker } from './media/serveBroker'
import { serveMedia } from './media/serveMedia'
import { serveRecaptcha } from './media/serveRecaptcha'
import { log } from './http/log'
import { serve } from './http/serve'
import type { Incoming, Reply } from './http/types'

const folder = join(__dirname, 'answers')
for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' }).sort())
  if (/(?<!\.test)\.ts$/.test(name)) despiteFaults(`answers/${name}`, () => require(join(folder, name)))

/**
 * Starts a bank on this machine. Each has its own customers, sessions and port (0 picks a free one), so tests can run
 * several in parallel: `const { url, bank, close } = await startBank({ port: 0 })`.
 */
export async function startBank({
  host = '127.0.0.1',
  port = 4400,
  bank = createBank(),
}: {
  host?: string
  port?: number
  bank?: Bank
} = {}) {
  // Only clients close idle connections. A test runs its client and its bank in one process: if that is busy for some
  // seconds, the server would close a connection whose next request it hasn't read yet.
  const server = createServer({ keepAliveTimeout: 0 }, (request, response) => {
    handle(bank, request, response).catch((error) => {
      console.error(error)
      send(request, response, { status: 500, body: { errorCode: 'SANDBOX_FAULT', message: String(error) } })
    })
  })
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve))
  const url = `http://${host}:${(server.address() as AddressInfo).port}`
  const close = () =>
    new Promise<void>((resolve) => {
      server.close(() => resolve())
      server.closeAllConnections()
    })
  return { url, bank, close }
}

async function handle(bank: Bank, request: IncomingMessage, response: ServerResponse) {
  response.setHeader('date', new Date(bank.clock()).toUTCString())
  if (request.method === 'OPTIONS') return send(request, response, { status: 204 })
  const started = Date.now()
  const chunks: Buffer[] = []
  for await (const chunk of request) chunks.push(chunk)
  const incoming: Incoming = {
    method: request.method ?? 'GET',
    url: new URL(request.url ?? '/', 'http://127.0.0.1'),
    headers: request.headers,
    bytes: Buffer.concat(chunks),
  }
  bank.runDue()
  const reply = await serve(bank, incoming)
  if (reply) {
    log(bank, incoming, reply, Date.now() - started)
    return send(request, response, reply)
  }
  if (serveControl(bank, incoming, response)) return
  send(
    request,
    response,
    serveContent(incoming) ??
      serveMedia(incoming) ??
      serveRecaptcha(incoming) ??
      serveBroker(bank, incoming) ?? { status: 404, body: {} },
  )
}

/** CORS: lets browsers pass the response, and the headers with its tokens, to the app. */
const corsHeaders = ({ headers }: IncomingMessage) => ({
  'access-control-allow-origin': headers.origin ?? '*',
  'access-control-allow-methods': 'GET, POST, PUT, DELETE',
  'access-control-allow-headers': headers['access-control-request-headers'] ?? '*',
  'access-control-expose-headers': 'x-auth-token, authorization, x-casa-auth-token, content-disposition, date',
  'access-control-max-age': '600',
})

function send(request: IncomingMessage, response: ServerResponse, { status, headers, body, file, ending }: Reply) {
  if (ending === 'SILENCE') return
  if (ending === 'DISCONNECT') {
    // If the connection breaks before the first byte of the response, a browser retries the request automatically.
    response.writeHead(200, { ...corsHeaders(request), 'content-type': 'application/json', 'content-length': 1000 })
    return void response.write('{', () => response.destroy())
  }
  const type = file?.type ?? 'application/json; charset=utf-8'
  response.writeHead(status, { ...corsHeaders(request), 'content-type': type, ...headers })
  response.end(file ? file.content : status === 204 ? undefined : JSON.stringify(body))
}
