/*
 * Replays short action lists through the reducers and compares the resulting state, then checks
 * the action creators and the claiming of action types. Reducer cases mostly go through `run`,
 * which starts without a state and so covers the initial state too. Claimed types stay in a
 * module-level map, so a family name used in one test is taken for the tests after it.
 */
import { errorReducer } from './errorReducer'
import { errorFound, logoutFulfilled, logoutRejected, requestReset, resetError } from './globalActions'
import { createAction, getBasicReducer, getBasicSelectReducer, requestFamily } from './requestState'

/**
 * Starts from undefined, so the first action meets the reducer's default state. Without actions
 * the result is undefined, hence the `?.` on some results.
 */
const run = <State>(reducer: (state: State | undefined, action: never) => State, ...actions: object[]) =>
  actions.reduce<State | undefined>((state, action) => reducer(state, action as never), undefined)

describe('a request state', () => {
  const reducer = getBasicReducer({ add: 'ADD', request: 'ASK', success: 'OK', failure: 'NO', clear: 'CLEAR' })
  const idle = { loading: false, response: null, error: null }

  test.each([
    ['a request clears the last response', [['OK', 1], ['ASK']], { ...idle, loading: true }],
    [
      'a success replaces the last one',
      [
        ['OK', 1],
        ['OK', 2],
      ],
      { ...idle, response: 2 },
    ],
    [
      'a failure stores its payload',
      [
        ['OK', 1],
        ['NO', 'why'],
      ],
      { ...idle, error: 'why' },
    ],
    ['a failure without a payload leaves no error', [['NO']], { ...idle, error: undefined }],
    [
      'other fields can be added',
      [
        ['ADD', { step: 2 }],
        ['OK', 1],
      ],
      { ...idle, step: 2, response: 1 },
    ],
    ['a clear removes them', [['ADD', { step: 2 }], ['CLEAR']], idle],
  ])('%s', (_, actions, state) => {
    // A pair without a second element gives `payload: undefined`. `toEqual` treats an undefined
    // field like a missing one, but not like null.
    expect(run(reducer, ...actions.map(([type, payload]) => ({ type, payload })))).toEqual(state)
  })

  test('other actions and omitted types change nothing', () => {
    const state = run(reducer, { type: 'OK', payload: 1 })
    // `toBe` compares identity: an equal copy would make selectors that return this state
    // re-render.
    expect(reducer(state, { type: 'OTHER' })).toBe(state)
    expect(run(getBasicReducer({ request: 'ASK' }), { type: undefined })).toEqual(idle)
  })

  test('the first key wins when two have one type', () => {
    const same = getBasicReducer({ request: 'SAME', clear: 'SAME' })
    // The lookup is filled from `clear` to `add` and later entries overwrite earlier ones, so SAME
    // ends up as `request`. As `clear` it would leave `loading` false.
    expect(run(same, { type: 'SAME' })?.loading).toBe(true)
  })
})

test('a selection is built up by merging and cleared as a whole', () => {
  const reducer = getBasicSelectReducer<{ a?: number; b?: number }>({ select: 'PICK', clear: 'DROP' })
  const picked = run(reducer, { type: 'PICK', payload: { a: 1 } }, { type: 'PICK', payload: { b: 2 } })
  expect(picked?.selectedItem).toEqual({ a: 1, b: 2 })
  expect(reducer(picked, { type: 'DROP' }).selectedItem).toBeNull()
})

test('an action carries a payload only when it was given one', () => {
  expect(createAction('GO')).toEqual({ type: 'GO' })
  // Only undefined counts as no payload. A truthiness check would drop all four of these values.
  expect([null, 0, false, ''].map((payload) => createAction('GO', payload))).toEqual(
    [null, 0, false, ''].map((payload) => ({ type: 'GO', payload })),
  )
})

test('the global notice: the newest replaces the last, a reset waits for the end of the session', () => {
  const first = errorFound({ message: 'one', dismissable: true }, 7)
  // Nothing of the first notice survives, neither its message nor its 7: `errorRender` is 1 again.
  expect(run(errorReducer, first, errorFound({ errorCode: 'CS-1' }))).toEqual({
    error: { errorCode: 'CS-1' },
    isLoading: false,
    errorRender: 1,
  })
  expect(run(errorReducer, first, requestReset())).toEqual({ error: null, isLoading: true, errorRender: 0 })
  expect(run(errorReducer, requestReset(), logoutRejected('why'))).toMatchObject({ error: 'why', isLoading: false })
  const idle = { error: null, isLoading: false, errorRender: 0 }
  expect(run(errorReducer, requestReset(), logoutFulfilled())).toEqual(idle)
  expect(run(errorReducer, first, resetError())).toEqual(idle)
})

test('two families can’t have the same action type, except for a shared clear', () => {
  const { clear } = requestFamily('COUPON')
  expect(() => requestFamily('COUPON')).toThrow('COUPON_REQUEST')
  // A `clear` given as a string is claimed like the other types, so it clashes. Passing the
  // creator, as TICKET does below, skips the claim and reuses its type.
  expect(() => requestFamily('VOUCHER', { clear: 'COUPON_CLEAR' })).toThrow('COUPON and VOUCHER')
  expect(requestFamily('TICKET', { clear }).clear.type).toBe('COUPON_CLEAR')
})
