import { StackRouter } from '@react-navigation/native'
import { frameRoutes, signInRoutes } from '@/core/app/frameRoutes'
import * as names from './routeNames'
import { appRouter } from './router'
import type { Navigation, RouteName, Target } from './screenProps'
import { registerJourneys, journey, screen } from './screens'

registerJourneys([
  signInRoutes,
  frameRoutes,
  journey('always', undefined, { code: screen({ shared: true }), message: screen({ shared: true }) }),
  journey('beforeSignIn', undefined, { register: screen() }),
  journey('signedIn', undefined, { card: screen(), faq: screen() }),
  journey('signedIn', undefined, {
    [names.NAVIGATOR_CARD_PAYMENT]: 'form' as never,
    landing: screen({ tab: 'payments' }),
    list: screen({ hub: true }),
    form: screen(),
    review: screen(),
    result: screen(),
  }),
])

const router = appRouter(StackRouter({}))
const shortNames: Record<string, string> = { home: names.ROUTE_DASHBOARD, signIn: names.NAVIGATOR_PRE_LOGIN }
type State = Parameters<NonNullable<typeof router.getStateForAction>>[0]

/** The stack after steps such as "FINISH result". Null if the last one was rejected. */
function walk(bottom: string, steps: (string | object)[]) {
  let state: State | null = { index: 0, routes: [{ key: 'bottom', name: shortNames[bottom] }] } as State
  for (const step of steps) {
    const [name = '', type = 'NAVIGATE'] = typeof step === 'string' ? step.split(' ').reverse() : []
    const action =
      typeof step === 'string' ? { type, payload: name ? { name: shortNames[name] ?? name } : undefined } : step
    state = router.getStateForAction!(state!, action as never, {} as never) as State | null
  }
  return state?.routes ?? null
}

test.each([
  ['an alias opens its route', `card,${names.NAVIGATOR_CARD_PAYMENT}`, 'card form'],
  ['navigating to an open screen goes back to it', 'card,form,review,form', 'card form'],
  ['a shared screen opens again', 'form,code,review,code', 'form code review code'],
  ['a double press opens once', 'form,code,code', 'form code'],
  ['a result closes the steps, also of other journeys', 'card,form,faq,review,code,FINISH result', 'card result'],
  ['a hub stays open', 'card,list,form,code,FINISH message', 'card list message'],
  ['a shared screen between hub and steps closes, too', 'list,code,form,FINISH result', 'list result'],
  ['a hub with only a shared screen stays open', 'list,code,FINISH message', 'list message'],
  ['a result is replaced by the next route', 'card,form,FINISH result,FINISH list', 'card list'],
  ['a result goes back to an open route', 'card,list,form,FINISH result,FINISH card', 'card'],
  ['closing a message doesn’t end another journey', 'card,form,FINISH message,FINISH ', 'card'],
  ['a second message replaces the first', 'card,form,FINISH message,FINISH message', 'card message'],
  ['finishing on a hub closes it', 'card,list,FINISH ', 'card'],
  ['the top is the first screen of the journey', 'card,form,review,code,POP_TO_TOP ', 'card form'],
  ['POP_TO a closed route replaces the current screen', 'form,review,POP_TO card', 'form card'],
  ['the home closes all screens', 'card,form,home', ''],
  ['REPLACE never replaces the home', 'REPLACE card', 'card'],
])('%s', (_, steps, expected) => {
  const [home, ...open] = walk('home', steps.split(','))!
  expect([home?.name, open.map(({ name }) => name).join(' ')]).toEqual([names.ROUTE_DASHBOARD, expected])
})

test('a tab and its page open within the tabs, from any journey', () => {
  const params = { screen: 'payments', params: expect.objectContaining({ screen: 'landing' }) }
  for (const name of ['payments', 'landing']) expect(walk('home', ['card', name])).toMatchObject([{ params }])
})

test('access depends on the sign-in, and no navigation to the home bypasses it', () => {
  expect([walk('signIn', ['card']), walk('signIn', ['payments']), walk('home', ['register'])]).toEqual([
    null,
    null,
    null,
  ])
  for (const way of ['home', 'REPLACE home', `FINISH ${names.NAVIGATOR_POST_LOGIN}`])
    expect(walk('signIn', ['register', way])).toMatchObject([{ name: names.NAVIGATOR_PRE_LOGIN }])
  expect([walk('home', ['nowhere']), walk('home', [names.ROUTE_LOGIN_SETUP_USERNAME])]).toEqual([null, null])
})

test('an open screen keeps its parameters unless it gets new ones; going back to it adds to them', () => {
  const to = (type: string, params?: object) => ({ type, payload: { name: 'card', params } })
  const after = (step: object) => walk('home', [to('NAVIGATE', { id: 1 }), 'form', step])?.[1]?.params
  expect([to('NAVIGATE'), to('NAVIGATE', { b: 2 }), to('POP_TO', { b: 2 })].map(after)).toEqual([
    { id: 1 },
    { b: 2 },
    { id: 1, b: 2 },
  ])
})

test('an open screen is remounted only for other parameters', () => {
  const to = (type: string, params?: object) => ({ type, payload: { name: 'card', params } })
  const isRemounted = (step: object) => {
    const steps = [to('NAVIGATE', { id: 1, onDone: () => 0 }), 'form', step]
    return walk('home', steps)![1]!.key.endsWith('+')
  }
  expect(isRemounted(to('NAVIGATE', { id: 2 }))).toBe(true)
  const same = [to('NAVIGATE'), to('NAVIGATE', { id: 1, onDone: () => 1 }), to('POP_TO', { answer: 2 })]
  expect(same.map(isRemounted)).toEqual([false, false, false])
})

test('a second GO_BACK of a closed screen closes no other', () => {
  expect(walk('home', ['card', { type: 'GO_BACK', source: 'form#0' }])).toHaveLength(2)
})

/** Never called. The type check fails if one of these compiles. */
export function wrongLinks({ navigate }: Navigation, target: Target, name: RouteName) {
  // @ts-expect-error no such route
  navigate('NoSuchRoute')
  // @ts-expect-error a misspelt parameter
  navigate(names.ROUTE_WEBVIEW_LOAED, { uri: '' })
  // @ts-expect-error its parameters are missing
  navigate(names.ROUTE_PRODUCT_INFO_VIEW)
  // @ts-expect-error it takes none
  navigate(names.ROUTE_UPDATE_PASSWORD, { screen: '' })
  // @ts-expect-error a table names a route without its required parameters
  target = { route: names.ROUTE_PRODUCT_INFO_VIEW }
  // @ts-expect-error the target's parameters are left out
  navigate(target.route)
  // @ts-expect-error any route: its parameters are unknown
  navigate(name)
}

test('closing everything remounts the first tab, also before the stack has a state of the tabs', () => {
  expect(walk('home', [{ type: 'CLOSE_EVERYTHING' }])![0]!.key).not.toBe('bottom')
})
