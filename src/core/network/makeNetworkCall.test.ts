import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios'
import { buildConfig } from '@/core/config/buildConfig'
import { quickBalance } from '@/core/session/sessionActions'
import { sessionExpired } from '@/core/state/globalActions'
import { shareStore } from '@/core/state/store'
import { ClientType } from './clientType'
import { Endpoints } from './endpoints'
import { getHttpClient } from './httpClients'
import { makeNetworkCall } from './makeNetworkCall'
import { fillPath } from './requests'
import { clearAuth, endApplication, getHeader, isLoggedIn } from './tokens'
import { settle, startStore } from '../../../scripts/jest/startStore'

const metrics: Record<string, unknown>[] = []
jest.mock('@/core/platform/httpMetric', () => ({
  createNewHttpTracing(url: string, method: string) {
    const metric: Record<string, unknown> = { url, method }
    metrics.push(metric)
    const keep = (name: string) => (value: unknown) => {
      metric[name] = value
    }
    return {
      putAttribute: (name: string, value: string) => keep(name)(value),
      setHttpResponseCode: keep('code'),
      setResponseContentType: keep('type'),
      start: async () => keep('started')(true),
      stop: async () => keep('stopped')(true),
    }
  },
}))

const { VOL, CASA, EFR, LOANS } = ClientType
type Answer = { status?: number; data?: unknown; headers?: Record<string, string> }

/** Mocks the response, or a lost connection without one. Returns the caller's outcome, and the request as sent. */
async function call(clientType: ClientType, { status, data, headers = {} }: Answer, request = {}) {
  let sent!: InternalAxiosRequestConfig
  getHttpClient(clientType).defaults.adapter = async (config) => {
    sent = config
    if (!status) throw new AxiosError('timeout', 'ECONNABORTED', config)
    const response: AxiosResponse = { status, statusText: '', data, headers, config }
    if (status >= 200 && status < 300) return response
    throw new AxiosError('refused', 'ERR', config, null, response)
  }
  const outcome: { success?: unknown; failure?: unknown } = await makeNetworkCall(
    { method: 'GET', url: '/path', ...request },
    clientType,
  ).then(
    (response) => ({ success: response.data }),
    (failure) => ({ failure }),
  )
  return { ...outcome, sent }
}

beforeEach(() => {
  clearAuth()
  endApplication()
  metrics.length = 0
})

const body = { errorCode: 'E1', hasError: true, errorType: 'of the bank' }
const all = [VOL, CASA, EFR, LOANS]
const network = { errorType: 'GLOBAL_NETWORK_ERROR' }

test.each<[string, ClientType[], Answer, object]>([
  ['200 with an error body', all, { status: 200, data: body }, { ...body, errorType: 'API_ERROR' }],
  ['200 with a web page instead of JSON', all, { status: 200, data: '<html>Sign in to the Wi-Fi</html>' }, network],
  ['401', all, { status: 401, data: body }, { errorType: 'UNAUTHORIZED' }],
  ...[400, 500, 502, 503].map((status): [string, ClientType[], Answer, object] => [
    String(status),
    all,
    { status, data: body },
    { ...body, errorType: 'GLOBAL_SERVER_ERROR' },
  ]),
  ['404', [VOL, EFR, LOANS], { status: 404, data: body }, { ...body, ...network }],
  ['404', [CASA], { status: 404, data: { errorCode: 'E1' } }, { errorCode: 'E1', defaultError: network }],
  ['a page of a proxy', all, { status: 502, data: '<html>' }, { errorType: 'GLOBAL_SERVER_ERROR' }],
  ['no response', all, {}, network],
])('%s fails on the clients %j', async (_, clientTypes, answer, expected) => {
  for (const clientType of clientTypes) expect((await call(clientType, answer)).failure).toEqual(expected)
})

test('a 2xx status other than 200 fails with the response’s data, but without its tokens', async () => {
  for (const clientType of all)
    expect(
      (await call(clientType, { status: 201, data: { id: 1 }, headers: { authorization: 'token' } })).failure,
    ).toEqual({ status: 201, data: { id: 1 } })
})

test.each<[ClientType[], unknown, boolean]>([
  [[VOL, EFR, LOANS], { data: 1, message: '' }, false],
  [[VOL, EFR, LOANS], { errorCode: null }, false],
  [[VOL, EFR, LOANS], { hasError: true, status: 'error' }, true],
  [[CASA], { errorCode: 'E1', hasError: false, status: 'ok' }, true],
  [[CASA], { hasError: 'text' }, false],
  [[CASA], { status: 'error' }, false],
  [all, undefined, true],
])('on the clients %j status 200 with %j is a success: %s', async (clientTypes, data, success) => {
  for (const clientType of clientTypes)
    expect('success' in (await call(clientType, { status: 200, data }))).toBe(success)
})

test.each<[Answer, boolean]>([
  [{}, true],
  [{ status: 200, data: '<html>' }, true],
  [{ status: 202 }, true],
  [{ status: 408 }, true],
  [{ status: 503 }, true],
  [{ status: 200, data: body }, false],
  [{ status: 400, data: body }, false],
  [{ status: 401 }, false],
])('an order with the response %j is lost: %s', async (answer, isLost) => {
  for (const clientType of all)
    expect('isLost' in Object((await call(clientType, answer, { isOrder: true })).failure)).toBe(isLost)
})

test('a download that the bank refuses is a failure, and so is a web page in its place', async () => {
  const data = new TextEncoder().encode('{"errorCode":"E1"}').buffer
  const json = { 'content-type': 'application/json' }
  expect((await call(VOL, { status: 200, data, headers: json })).failure).toMatchObject({ errorCode: 'E1' })
  expect((await call(VOL, { status: 200, data, headers: { 'content-type': 'application/pdf' } })).success).toBe(data)
  const page = new TextEncoder().encode('<!doctype html><title>Hotel Wi-Fi</title>').buffer
  expect((await call(VOL, { status: 200, data: page, headers: json })).failure).toEqual(network)
})

test('each back end gets its own headers, and those of the request win', async () => {
  const { sent } = await call(VOL, { status: 200 }, { headers: { 'Content-Type': 'text/plain', 'X-CIF-ID': '7' } })
  expect(sent.headers).toMatchObject({
    Accept: 'application/json',
    'X-MOB-CHANNEL-NAME': buildConfig.MOB_CHANNEL_NAME,
    'X-CIF-ID': '7',
  })
  expect(sent.headers.get('X-CORRELATION-ID')).toMatch(/^\d{13}$/)
  for (const clientType of [CASA, EFR]) {
    const { headers } = (await call(clientType, { status: 200 })).sent
    expect(headers.get('X-CORRELATION-ID')).toMatch(/^\d{13}$/)
    expect(headers.get('x-casa-auth-token')).toBe(buildConfig.DEFAULT_CASA_AUTH_TOKEN)
    expect(headers.has('X-MOB-CHANNEL-NAME')).toBe(false)
  }
})

test('no request uses cookies, or allows its response to be cached', async () => {
  for (const clientType of all) {
    const { withCredentials, headers } = (await call(clientType, { status: 200 })).sent
    expect([withCredentials, headers.get('Cache-Control')]).toEqual([false, 'no-store'])
  }
})

test('a session starts with the first token, uses each new one, and ends', async () => {
  const gateway = (headers: Record<string, string>, status = 200) =>
    call(VOL, { status, headers, data: { errorCode: 'E1' } })
  await gateway({ 'x-auth-token': 'a1' }, 500)
  await gateway({ 'x-auth-token': '' })
  expect(isLoggedIn()).toBe(false)
  await gateway({ 'x-auth-token': 'a1', authorization: 'b1' })
  await gateway({ authorization: 'b2' })
  expect(getHeader(VOL)).toMatchObject({ 'x-auth-token': 'a1', authorization: 'b2' })

  const own = { status: 200, headers: { 'x-casa-auth-token': 'own' } }
  await call(CASA, own)
  await call(EFR, own)
  clearAuth()
  expect(isLoggedIn()).toBe(false)
  expect(getHeader(EFR)).toMatchObject({ 'x-channelid': buildConfig.CHANNEL_ID, 'x-casa-auth-token': 'own' })
  expect(getHeader(CASA)).toEqual({
    'x-channelid': 'VELMORA_MOBILE',
    'x-casa-auth-token': buildConfig.DEFAULT_CASA_AUTH_TOKEN,
  })
})

test('a response after the sign-out is dropped, and doesn’t restore the session', async () => {
  await call(VOL, { status: 200, headers: { authorization: 'first' } })
  const receive = jest.fn()
  const late = (request = {}) => {
    const answer = call(VOL, { status: 200, data: 'late', headers: { authorization: 'late' } }, request)
    answer.then(({ success }) => receive(success))
  }
  late({ url: '/accounts', responseType: 'text' })
  late({ url: '/sign-out', responseType: 'text', outlivesSession: true })
  clearAuth()
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(receive.mock.calls).toEqual([['late']])
  expect(isLoggedIn()).toBe(false)
})

test.each([CASA, EFR, LOANS])('client %s drops responses after the end of an application', async (clientType) => {
  const answer = (token: string) => ({
    status: 200,
    headers: { 'x-casa-auth-token': token },
    data: { data: { token } },
  })
  const withoutTime = () => ({ ...getHeader(clientType), 'X-CORRELATION-ID': '' })
  const before = withoutTime()
  await call(clientType, answer('anna'))
  expect(withoutTime()).not.toEqual(before)
  const receive = jest.fn()
  call(clientType, answer('late')).then(receive, receive)
  endApplication()
  const first = await call(clientType, answer('ben'))
  expect(JSON.stringify(first.sent.headers)).not.toMatch(/anna|late/)
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(receive).not.toHaveBeenCalled()
  expect(JSON.stringify(getHeader(clientType))).toContain('ben')
})

test('a sign-out that the bank refuses does not end the session that has begun since', async () => {
  await call(VOL, { status: 200, headers: { authorization: 'first' } })
  const signOut = call(VOL, { status: 401 }, { outlivesSession: true })
  clearAuth()
  expect((await signOut).failure).not.toHaveProperty('errorType')
})

test('a 401 that no caller reports ends the session, but no later one', async () => {
  const dispatch = jest.fn()
  shareStore({ dispatch, getState: () => ({}) } as never)
  const settled = () => new Promise((done) => setTimeout(done))
  const signIn = () => call(VOL, { status: 200, headers: { authorization: 'token' } })
  await call(VOL, { status: 401 })
  await signIn()
  await call(VOL, { status: 401 }, { outlivesSession: true })
  await call(VOL, { status: 401 })
  // That session has ended by now, and another customer has signed in.
  clearAuth()
  await signIn()
  await settled()
  expect(dispatch).not.toHaveBeenCalled()
  await call(VOL, { status: 401 })
  await settled()
  expect(dispatch.mock.calls).toEqual([[sessionExpired({ errorType: 'UNAUTHORIZED' })]])
})

test.each([true, false])('while quick balance is open (%s), its response opens a session', async (isOpen) => {
  const answer = (config: InternalAxiosRequestConfig) =>
    Promise.resolve({ status: 200, statusText: '', data: {}, headers: { authorization: 'token' }, config })
  getHttpClient(VOL).defaults.adapter = answer
  const { store } = startStore(() => ({ app: { setup: { quickBalance: isOpen } } }))
  store.dispatch(quickBalance.request('device'))
  await settle()
  expect(isLoggedIn()).toBe(isOpen)
})

test('loan requests go to the onboarding service until the sign-in', async () => {
  const token = { status: 200, data: { data: { token: 'loan' } } }
  const first = await call(LOANS, token)
  expect(first.sent.baseURL).toBe(`${buildConfig.CASA_API_URL}/api/loans-facade`)
  expect((await call(LOANS, { status: 200, data: {} })).sent.headers.get('authorization')).toBe('Bearer loan')

  await call(VOL, { status: 200, headers: { authorization: 'main' } })
  const { sent } = await call(LOANS, token)
  expect(sent.baseURL).toBe(buildConfig.API_URL)
  expect(sent.headers.get('authorization')).toBe('main')
  expect(getHeader(VOL)).toMatchObject({ authorization: 'main' })
})

test('each request is measured from start to end, but for the onboarding service', async () => {
  const url = `${fillPath(Endpoints.BENEFICIARY_CURRENCY_DETAILS, { accountNumber: '1015000123401' })}?name=Thomas`
  await call(VOL, { status: 404, headers: { 'content-type': 'text/html' } }, { url })
  await call(EFR, {}, { url })
  await call(CASA, { status: 200 }, { url })
  // Without the account number and the name in the URL.
  const path = '/beneficiaries/currency/*'
  const common = { url: path, method: 'GET', endpoint: path, hashedCIF: 'UNAUTHENTICATED', stopped: true }
  expect(metrics).toEqual([
    expect.objectContaining({ ...common, code: 404, type: 'text/html' }),
    expect.objectContaining({ ...common, code: 0, type: '' }),
  ])
})
