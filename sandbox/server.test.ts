import { useDIT } from '@/core/crypto/useDIT'
import { useKeys } from '@/core/crypto/useKeys'
import { Endpoints } from '@/core/network/endpoints'
import loadSettings from '../settings/load'
import { createBank } from './bank/Bank'
import { CODE } from './bank/oneTimePasswords'
import { PASSWORD } from './bank/people'
import { startBank } from './server'

const settings = loadSettings({})
let now = Date.UTC(2026, 5, 15, 9)
let opened: Awaited<ReturnType<typeof startBank>>

beforeEach(async () => {
  opened = await startBank({ port: 0, bank: createBank({ clock: () => now }) })
})
afterEach(() => opened.close())

const gateway = { 'x-correlation-id': '1', 'x-mob-channel-name': settings.MOB_CHANNEL_NAME! }
const onboarding = {
  'x-correlation-id': '1',
  'x-channelid': 'VELMORA_MOBILE',
  'x-casa-auth-token': settings.DEFAULT_CASA_AUTH_TOKEN!,
}

async function call(path: string, body?: object, headers: Record<string, string> = gateway) {
  const response = await fetch(opened.url + path, {
    method: body ? 'POST' : 'GET',
    headers: { 'content-type': 'application/json', ...headers },
    body: body && JSON.stringify(body),
  })
  return { status: response.status, headers: response.headers, body: await response.json() }
}
const callGateway = (endpoint: string, body?: object, headers?: Record<string, string>) =>
  call(`/gateway${endpoint}`, body, headers)

async function keysFor(password: string) {
  const { body } = await callGateway(Endpoints.PRE_AUTH_ENDPOINT.replace('factorAuthType', '1FA'))
  const { encPassword, challengeToken } = useKeys(password, body.data)
  return { encPassword, challengeToken }
}
async function signIn(loginId: string, password = PASSWORD) {
  const { headers, body } = await callGateway(Endpoints.SIGN_IN_ENDPOINT, { loginId, ...(await keysFor(password)) })
  const tokens = {
    ...gateway,
    'x-auth-token': headers.get('x-auth-token') ?? '',
    authorization: headers.get('authorization') ?? '',
  }
  return { tokens, body }
}

test('a session opens with the right password and ends by time, by signing out or when the bank ends it', async () => {
  expect((await callGateway(Endpoints.EXTEND_SESSION)).status).toBe(401)
  const session = async () => {
    const { tokens, body } = await signIn('SARA')
    expect(body.data).toMatchObject({ authenticated: true, userSegments: 'CONV', loginID: 'sara' })
    expect((await callGateway(Endpoints.EXTEND_SESSION, undefined, tokens)).status).toBe(200)
    return async () => (await callGateway(Endpoints.EXTEND_SESSION, undefined, tokens)).status
  }
  const expired = await session()
  now += 1801 * 1000
  expect(await expired()).toBe(401)

  const ended = await session()
  opened.bank.endSessions()
  expect(await ended()).toBe(401)

  const { tokens } = await signIn('sara')
  await callGateway(Endpoints.SIGNOUT_ENDPOINT, undefined, tokens)
  expect((await callGateway(Endpoints.EXTEND_SESSION, undefined, tokens)).status).toBe(401)
  expect(
    (await callGateway(Endpoints.EXTEND_SESSION, undefined, { ...tokens, authorization: 'Bearer x' })).status,
  ).toBe(401)
})

test('an order that the customer isn’t entitled to is refused, whatever its body', async () => {
  const code = async (user: string) =>
    (await callGateway(Endpoints.BOOK_DEPOSIT_ENDPOINT, { amount: 10_000 }, (await signIn(user)).tokens)).body.errorCode
  expect([await code('adam'), await code('sara')]).toEqual(['NOT_ENTITLED', expect.not.stringMatching('NOT_ENTITLED')])
})

test('too many wrong passwords lock the user', async () => {
  const codes = []
  for (let attempt = 0; attempt < 5; attempt++) codes.push((await signIn('omar', 'wrong')).body.errorCode)
  expect(codes).toEqual([...Array(4).fill('ONEFA_LOGIN_10020'), 'ONEFA_LOGIN_10403'])
  expect((await signIn('omar')).body.errorCode).toBe('ONEFA_LOGIN_USSM_105')
})

test('a card holder registers and signs in', async () => {
  const { cards, facts } = opened.bank.customer('nadia')
  const { data: keys } = (await callGateway(Endpoints.DIT_API_ENDPOINT)).body
  const [cardNumber, cvv] = [cards[0]!.number, cards[0]!.cvv].map((number) => useDIT(number, keys).encValue)
  const proof = { cardNumber, cvv, dpRandomNumber: keys.dpRandomNumber, dob: facts.born }
  const { data } = (await callGateway(Endpoints.CHECK_USER_EXIST, proof)).body
  const { identifier } = data
  const create = async () => {
    const { encPassword: password, challengeToken } = await keysFor('Jasmine7!')
    const about = { country: 'AE', userType: 'retail', flow: 'SIGN_UP' }
    return callGateway(Endpoints.USER_CREATION, { ...about, identifier, username: 'nadia96', password, challengeToken })
  }
  expect((await create()).body.errorCode).toBe('CS-5000')

  const sent = await callGateway(Endpoints.PRELOGIN_OTP_GENERATE_ENDPOINT, { identifier })
  const challengeToken = sent.body.data.challengeToken
  await callGateway(Endpoints.PRELOGIN_OTP_VERIFY_ENDPOINT, { identifier, otp: CODE, challengeToken })
  expect((await create()).body).toMatchObject({ status: 'success' })
  expect((await signIn('nadia96', 'Jasmine7!')).body.data.authenticated).toBe(true)
})

test('an operation fails as many times as requested, in the error format of its back end', async () => {
  const check = () => callGateway(Endpoints.REQUEST_MAINTENANCE_CHECK('AE'))
  opened.bank.fail(Endpoints.REQUEST_MAINTENANCE_CHECK, { errorCode: 'X-1', minutes: 5 }, 2)
  expect((await check()).body).toMatchObject({ errorCode: 'X-1', minutes: 5 })
  expect((await check()).body.errorCode).toBe('X-1')
  expect((await check()).body).toEqual({ status: 'success', data: {} })

  opened.bank.fail('REQUEST_MAINTENANCE_CHECK', { status: 503 })
  expect((await check()).status).toBe(503)
  for (const failure of ['GARBAGE', 'DISCONNECT'] as const) {
    opened.bank.fail(Endpoints.REQUEST_MAINTENANCE_CHECK, failure)
    await expect(check()).rejects.toThrow()
  }

  opened.bank.fail(Endpoints.CASA_CHECK_USERNAME_AVAILABLE, { errorCode: 'X-2' })
  const taken = { userId: Buffer.from('sara').toString('base64') }
  const casa = () => call(`/onboarding${Endpoints.CASA_CHECK_USERNAME_AVAILABLE}`, taken, onboarding)
  expect((await casa()).body).toMatchObject({ hasError: true, data: { errorId: 'X-2' } })
  const { headers, body } = await casa()
  expect(body.data).toBe('NOT_AVAILABLE')
  expect(headers.get('x-casa-auth-token')).toMatch(/^[0-9a-f-]{36}$/)
})

test('an order whose response is lost has been carried out, and a success without data has no data field', async () => {
  const { tokens } = await signIn('sara')
  const rename = async (newUsername: string) => {
    const sent = await callGateway(Endpoints.POSTLOGIN_OTP_GENERATE_ENDPOINT, {}, tokens)
    const challengeToken = sent.body.data.challengeToken
    return callGateway(Endpoints.RESET_USERNAME_ENDPOINT, { newUsername, otp: CODE, challengeToken }, tokens)
  }
  expect((await rename('sara91')).body).toEqual({ status: 'success' })
  opened.bank.fail(Endpoints.RESET_USERNAME_ENDPOINT, 'LOST_ANSWER')
  await expect(rename('sara92')).rejects.toThrow()
  expect(opened.bank.find('sara92')).toBeDefined()
})

test('a request without the headers of its client is refused', async () => {
  expect((await callGateway(Endpoints.REQUEST_MAINTENANCE_CHECK('AE'), undefined, {})).status).toBe(400)
  const wrong = { ...onboarding, 'x-casa-auth-token': crypto.randomUUID() }
  expect((await call(`/onboarding${Endpoints.CASA_CHECK_USERNAME_AVAILABLE}`, { userId: 'eA==' }, wrong)).status).toBe(
    401,
  )
})

test('the content service responds in the requested language', async () => {
  const terms = (language: string) => `{ search(rootItem: "{1D690C96-BD58-41F2-BBBD-EED3EFD05BB0}",
    fieldsEqual: [{ name: "title", value: "biometric-login" }], language: "${language}")
    { results { items { item { version name content: field(name: "content") { value } } } } } }`
  const get = async (query: string) => (await call(`/content?${new URLSearchParams({ query })}`)).body
  const [english, arabic] = [await get(terms('en')), await get(terms('ar'))].map(
    ({ data }) => data.search.results.items[0].item,
  )
  expect(english).toMatchObject({ name: 'biometric-login', version: '3' })
  expect(english.content.value).toContain('## Sign-in with biometrics')
  expect(arabic.content.value).toContain('## تسجيل الدخول بالبصمة')

  const query =
    'query Find($id: String!) { item(path: $id, language: "en") { id benefits: list(name: "benefits") { value { value } } } }'
  const { body } = await call('/content', { query, variables: { id: '{OFFER-COFFEE}' } })
  expect(body.data.item.benefits).toHaveLength(3)
  expect(body.data.item.benefits[2]).toEqual({ value: { value: 'No code needed: just tap your card' } })

  jest.spyOn(console, 'error').mockImplementationOnce(() => undefined)
  expect((await get('{ search(rootItem: "/nowhere") { results { items { id } } } }')).errors).toHaveLength(1)
})

test('a missing data file is a 404, not a generated animation', async () => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => undefined)
  expect((await call('/media/wealth/details.json')).status).toBe(404)
  expect((await call('/media/loans/lottie/calculator.json')).body.layers).toBeDefined()
})
