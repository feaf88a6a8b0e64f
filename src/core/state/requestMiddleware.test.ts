import { combineReducers } from '@/core/state/combineReducers'
import { takeEvery } from 'redux-saga/effects'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { get, post } from '@/core/network/requests'
import { clearAuth, setToken } from '@/core/network/tokens'
import { settle, startStore } from '../../../scripts/jest/startStore'
import { type Asking, sendRequest, defineOrder, defineRead, refetchers } from './defineRequest'
import { requestReset } from './globalActions'

jest.mock('@/core/network/makeNetworkCall')
const network = jest.mocked(makeNetworkCall)

const card = defineRead<string>('CARD', (id) => get(`/cards/${id}`), { needsData: true })
const branches = defineRead('BRANCHES', () => get('/branches'), { whole: true })
const balance = defineRead('BALANCE', () => get('/balance'), { showsMoney: true })
const sources = defineRead<string>('SOURCES', (type) => get(`/sources/${type}`), { showsMoney: true })
const points = defineRead('POINTS', () => get('/points'), { showsMoney: true })
const rename = defineOrder('RENAME', () => post('/rename'), { movesMoney: false, refreshes: [balance] })
const payment = defineOrder<number>('PAYMENT', (amount) => post('/pay', { amount }), { refreshes: [balance] })
const save = defineOrder<{ id: number; name: string }>('SAVE', (record) => post('/save', record), {
  recordOf: ({ id }) => id,
})
const closure = defineOrder('CLOSURE', () => post('/close'), { needsStatus: true })
const postponement = defineOrder('POSTPONEMENT', () => post('/postpone'), { needsBody: true, codes: ['MI-1'] })
const transfer = defineOrder('TRANSFER', () => post('/transfer'), { needsData: true })
const signUp = defineOrder('SIGN_UP', () => post('/sign-up'), {
  succeeded: ({ data }: { data?: { signup?: string } }) => data?.signup === 'done',
})
const secret = defineOrder('SECRET', async () => post('/secret'))
const withKeys = defineOrder('WITH_KEYS', async () => post('/order', (await makeNetworkCall(get('/keys'))).data))
const reducer = combineReducers({ card: card.reducer, payment: payment.reducer, secret: secret.reducer })

/** The pending network calls, in order. */
let calls: { answer: (body: unknown) => void; fail: (error: unknown) => void }[]
beforeEach(() => {
  calls = []
  network.mockReset()
  network.mockImplementation(
    () => new Promise((resolve, fail) => calls.push({ answer: (data) => resolve({ data } as never), fail })),
  )
})

test('a pending order isn’t sent again or cleared, and its response is stored', async () => {
  const { store, after } = startStore(reducer)
  const first = sendRequest(store.dispatch, payment, 5)
  store.dispatch(payment.clear())
  const second = sendRequest(store.dispatch, payment, 5)
  expect([calls.length, store.getState().payment.loading]).toEqual([1, true])
  calls[0]?.answer({ data: 'paid' })
  expect(await Promise.all([first, second])).toEqual([{ ok: true, response: 'paid' }, { ok: false }])
  expect(store.getState().payment.response).toBe('paid')
  await after(payment.request(6))
  expect(calls).toHaveLength(2)
})

test('an order in the background doesn’t keep the next one from being sent', async () => {
  const { store } = startStore(reducer)
  void sendRequest(store.dispatch, payment, 5, { isBackground: true })
  const next = sendRequest(store.dispatch, payment, 6)
  calls[1]?.answer({ data: 'paid' })
  expect(await next).toEqual({ ok: true, response: 'paid' })
})

test('an order in the background is sent after a pending one', async () => {
  const { store } = startStore(reducer)
  void sendRequest(store.dispatch, payment, 5)
  void sendRequest(store.dispatch, payment, 6, { isBackground: true })
  expect(calls).toHaveLength(1)
  calls[0]?.answer({ data: 'paid' })
  await settle()
  expect(calls).toHaveLength(2)
})

test('a save waits for one of the same record in the background, but not for that of another record', async () => {
  const { store } = startStore(reducer)
  void sendRequest(store.dispatch, save, { id: 1, name: 'old' }, { isBackground: true })
  void sendRequest(store.dispatch, save, { id: 2, name: 'other' }, { isBackground: true })
  const next = sendRequest(store.dispatch, save, { id: 1, name: 'new' })
  expect(calls).toHaveLength(2)
  calls[0]?.answer({ data: 'old' })
  await settle()
  calls[2]?.answer({ data: 'new' })
  expect(await next).toEqual({ ok: true, response: 'new' })
})

test('the store keeps the newest response, and each caller gets its own', async () => {
  const { store } = startStore(reducer)
  const outcomes = Promise.all(['one', 'other'].map((id) => sendRequest(store.dispatch, card, id)))
  calls[1]?.answer({ data: 'other' })
  calls[0]?.answer({ data: 'one' })
  expect(await outcomes).toMatchObject([{ response: 'one' }, { response: 'other' }])
  expect(store.getState().card.response).toBe('other')
})

test('a quiet read doesn’t change the store until it succeeds', async () => {
  const { store } = startStore(reducer)
  const stored = () => store.getState().card
  store.dispatch(card.success('old'))
  const sendQuietly = () => sendRequest(store.dispatch, card, 'one', { isQuiet: true })
  const failing = sendQuietly()
  expect(stored()).toMatchObject({ loading: false, response: 'old' })
  calls[0]?.fail({ errorCode: 'CS-1' })
  await failing
  expect(stored()).toMatchObject({ response: 'old', error: null })
  const answered = sendQuietly()
  calls[1]?.answer({ data: 'new' })
  await answered
  expect(stored().response).toBe('new')
  const both = [sendQuietly(), sendQuietly()]
  calls[3]?.fail({ errorCode: 'CS-1' })
  await both[1]
  expect(stored()).toMatchObject({ response: 'new', error: null })
  // The first of these has set the loading state, so the failure of the second is stored, although it is quiet.
  const [, last] = [sendRequest(store.dispatch, card, 'one'), sendQuietly()]
  calls[5]?.fail({ errorCode: 'CS-1' })
  await last
  expect(stored()).toMatchObject({ loading: false, response: null })
})

test.each([
  [{ errorType: 'GLOBAL_NETWORK_ERROR' }, true],
  [{ errorType: 'GLOBAL_SERVER_ERROR', errorCode: 'SYSTEM_ERROR' }, true],
  [{ errorType: 'GLOBAL_SERVER_ERROR', errorCode: 'E_OCR_UNABLE_TO_PROCESS' }, false],
  [{ errorType: 'GLOBAL_SERVER_ERROR', data: { errorId: 'E_OCR_UNABLE_TO_PROCESS' } }, false],
  [{ defaultError: { errorType: 'GLOBAL_NETWORK_ERROR' } }, true],
  [{ errorType: 'API_ERROR' }, false],
])('a read that fails with %j is unheard: %s', async (failure, isUnheard) => {
  const { store } = startStore(reducer)
  const outcome = sendRequest(store.dispatch, card, 'one')
  calls[0]?.fail(failure)
  expect(await outcome).toMatchObject({ ok: false, error: isUnheard ? { isUnheard } : failure })
  expect('isUnheard' in Object(store.getState().card.error)).toBe(isUnheard)
})

test('an order whose keys can’t be fetched is unheard, and one that was sent is lost', async () => {
  const { store } = startStore(reducer)
  const unprepared = sendRequest(store.dispatch, withKeys, undefined)
  calls[0]?.fail({ errorType: 'GLOBAL_NETWORK_ERROR' })
  expect(await unprepared).toMatchObject({ error: { isUnheard: true } })
  const sent = sendRequest(store.dispatch, payment, 5)
  calls[1]?.fail({ errorType: 'GLOBAL_NETWORK_ERROR', isLost: true })
  expect(await sent).toEqual({ ok: false, error: { reportedType: 'GLOBAL_NETWORK_ERROR', isLost: true } })
  const untraceable = sendRequest(store.dispatch, closure, undefined)
  calls[2]?.fail({ errorCode: '', isLost: true })
  expect(await untraceable).toMatchObject({ error: { isLost: true, isUntraceable: true } })
})

test.each([[card.clear()], [requestReset()]])('%j cancels the pending read', async (end) => {
  const { after, sent } = startStore(reducer)
  await after(card.request('one'), end)
  calls[0]?.answer({ data: 'one' })
  await settle()
  expect(sent.at(-1)).toEqual(end)
})

test.each<[string, Asking, () => void]>([
  ['its screen', { hasLeft: () => true }, () => undefined],
  ['its session', {}, clearAuth],
])('an order that is still being prepared is dropped with %s', async (_, asking, end) => {
  setToken({ headers: { 'x-auth-token': 'token' } })
  const { store } = startStore(reducer)
  const outcome = sendRequest(store.dispatch, secret, undefined, asking)
  end()
  expect(await outcome).toEqual({ ok: false })
  expect([calls.length, store.getState().secret.loading]).toEqual([0, false])
})

test.each([false, true])('a failure says whether its screen still waits; closed meanwhile: %s', async (isClosed) => {
  let hasLeft = false
  const { store, sent } = startStore(reducer)
  const outcome = sendRequest(store.dispatch, card, 'one', { hasLeft: () => hasLeft })
  hasLeft = isClosed
  calls[0]?.fail({ errorType: 'UNAUTHORIZED' })
  await outcome
  expect(Boolean(sent.at(-1)?.isAwaited)).toBe(!isClosed)
})

test.each([
  [{ status: 'success' }, { ok: true, response: {} }],
  ['', { ok: true, response: {} }],
  [
    { status: 'SUCCESS', data: false },
    { ok: true, response: false },
  ],
  [
    { status: 'error', data: { errorId: 'TN-1' } },
    { ok: false, error: { errorCode: 'TN-1' } },
  ],
  [{ status: 'failed' }, { ok: false, error: { errorCode: '' } }],
  [{ status: 'success', data: { status: 'FAILED' } }, { ok: false }],
  // Any other status is a success, unless there is an error code.
  [{ status: 'ACCEPTED' }, { ok: true, response: {} }],
  [{ data: { errorId: 'TN-1' } }, { ok: false, error: { errorCode: 'TN-1' } }],
  [
    { status: 'success', data: { errorCode: 'TN-1' } },
    { ok: false, error: { errorCode: 'TN-1' } },
  ],
])('the response %j to an order gives %j', async (body, expected) => {
  const outcome = sendRequest(startStore(reducer).store.dispatch, rename, undefined)
  calls[0]?.answer(body)
  expect(await outcome).toMatchObject(expected)
})

test.each([
  ['a status', closure, { status: 'SUCCESS' }, 'done'],
  ['a status', closure, { data: { errorId: 'TN-1' } }, 'refused'],
  ['a status', closure, { status: 'error' }, 'refused'],
  ['a status', closure, { status: 'RECEIVED' }, 'refused'],
  ['a status', closure, { data: {} }, 'open'],
  ['a body', postponement, { data: {} }, 'done'],
  ['a body', postponement, {}, 'open'],
  ['a body', postponement, '', 'open'],
  ['data', transfer, { data: {} }, 'done'],
  ['data', transfer, { status: 'success' }, 'open'],
  ['its own sign of success', signUp, { data: { signup: 'done' } }, 'done'],
  ['its own sign of success', signUp, { data: { signup: 'taken' } }, 'refused'],
  ['its own sign of success', signUp, { data: {} }, 'open'],
])('an order that needs %s is settled only by it', async (_, order, body, expected) => {
  const outcome = sendRequest(startStore(reducer).store.dispatch, order, undefined)
  calls[0]?.answer(body)
  const ended = await outcome
  expect(ended.ok ? 'done' : ended.error?.isLost ? 'open' : 'refused').toBe(expected)
})

test.each([
  [{ status: 'success' }, 'done', 'done'],
  ['', 'open', 'done'],
  [{}, 'open', 'done'],
  [{ data: { errorId: 'TN-5007' } }, 'open', 'refused'],
  [{ data: { errorCode: 'SYSTEM_ERROR' } }, 'open', 'refused'],
  [{ data: { errorCode: 'TN-4101' } }, 'refused', 'refused'],
])('after the response %j an order that moves money is %s, any other one %s', async (body, moved, changed) => {
  const { dispatch } = startStore(reducer).store
  const outcomes = [sendRequest(dispatch, payment, 5), sendRequest(dispatch, rename, undefined)]
  for (const { answer } of calls) answer(body)
  const ends = (await Promise.all(outcomes)).map((end) => (end.ok ? 'done' : end.error?.isLost ? 'open' : 'refused'))
  expect(ends).toEqual([moved, changed])
})

test.each([
  [{ errorCode: 'MI-1' }, 'MI-1'],
  [{ errorCode: 'DL-1300' }, 'DL-1300'],
  [{ errorCode: '', data: { errorId: 'MI-1' } }, 'MI-1'],
  [{ errorCode: 'SYSTEM_ERROR' }, 'open'],
  [{ errorCode: '' }, 'open'],
])('an order that fails with %j and HTTP status 500: %s', async (error, expected) => {
  const outcome = sendRequest(startStore(reducer).store.dispatch, postponement, undefined)
  calls[0]?.fail({ ...error, isLost: true })
  const ended = await outcome
  expect(!ended.ok && (ended.error?.isLost ? 'open' : ended.error?.errorCode)).toBe(expected)
})

const refused = { errorCode: 'TN-1', errorType: 'API_ERROR' }
test.each([
  ['that moves no money', rename, refused, 3],
  ['that may have gone through', rename, { errorCode: '', isLost: true }, 3],
  ['for money', payment, refused, 3],
  ['for money with a wrong one-time password', payment, { ...refused, errorCode: 'CS-1023' }, 2],
])(
  'after a failed order %s the error is shown, and reads that may be stale are refetched',
  async (_, order, error, count) => {
    const { after, sent } = startStore(reducer)
    await after(balance.request(), order.request(5 as never))
    calls[1]?.fail(error)
    await settle()
    expect(sent.find(order.failure.match)).toMatchObject({ isUntold: true })
    expect(calls).toHaveLength(count)
  },
)

test.each([
  ['for money', payment, 1],
  ['for anything else', rename, 0],
])('a mounted read of money is refetched only if money may have moved: an order %s', async (_, order, times) => {
  const refetch = jest.fn()
  refetchers.set(sources.request.type, new Set([refetch]))
  const { after } = startStore(reducer)
  await after(order.request(5 as never))
  calls[0]?.fail(refused)
  await settle()
  refetchers.delete(sources.request.type)
  expect(refetch).toHaveBeenCalledTimes(times)
})

test('an order for money refetches nothing for unmounted screens', async () => {
  const { after } = startStore(reducer)
  await after(points.request(), payment.request(5))
  refetchers.set(points.request.type, new Set())
  calls[1]?.fail(refused)
  await settle()
  expect(calls).toHaveLength(2)
})

test('a read fails without the data that it needs, and stays off the banner when its screen shows the error', async () => {
  const { store } = startStore(reducer)
  const outcomes = [{}, {}, { handleInlineError: true }].map((asking) =>
    sendRequest(store.dispatch, card, 'one', asking),
  )
  calls[0]?.answer({})
  for (const call of calls.slice(1)) call.fail({ errorCode: 'CS-1', errorType: 'API_ERROR' })
  expect((await Promise.all(outcomes)).map((outcome) => !outcome.ok && outcome.error)).toEqual([
    { errorCode: 'Invalid data', message: 'Invalid data' },
    { errorCode: 'CS-1', errorType: 'API_ERROR' },
    { errorCode: 'CS-1', reportedType: 'API_ERROR' },
  ])
})

test('an empty body is no data, even if the response is the whole body', async () => {
  const outcome = sendRequest(startStore(reducer).store.dispatch, branches, undefined)
  calls[0]?.answer('')
  expect(await outcome).toEqual({ ok: true, response: null })
})

test('an error in a reducer or a workflow doesn’t affect a pending order', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  const fussy: typeof reducer = (state, action) => {
    if (card.success.match(action)) throw new TypeError('unexpected')
    return reducer(state, action)
  }
  const { after } = startStore(fussy, function* watcher() {
    yield takeEvery(card.failure, () => {
      throw new TypeError('unexpected too')
    })
  })
  await after(payment.request(5), card.request('one'))
  calls[1]?.answer({ data: 'one' })
  await settle()
  calls[0]?.answer({ data: 'paid' })
  expect(await after()).toMatchObject({
    card: { loading: false, error: { errorCode: 'Invalid data' } },
    payment: { response: 'paid' },
  })
})
