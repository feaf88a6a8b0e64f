import { StackRouter } from '@react-navigation/native'
import { frameRoutes, signInRoutes } from '@/core/app/frameRoutes'
import * as names from './routeNames'
import { appRouter } from './router'
import type { Navigation, RouteName, Target } from './screenProps'
import { joinJourneys, journey, screen } from './screens'

joinJourneys([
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
const words: Record<string, string> = { home: names.ROUTE_DASHBOARD, signIn: names.NAVIGATOR_PRE_LOGIN }
type State = Parameters<NonNullable<typeof router.getStateForAction>>[0]

/** The stack after steps such as "FINISH result"; null when the last one was refused. */
function walk(bottom: string, steps: (string | object)[]) {
  let state: State | null = { index: 0, routes: [{ key: 'bottom', name: words[bottom] }] } as State
  for (const step of steps) {
    const [name = '', type = 'NAVIGATE'] = typeof step === 'string' ? step.split(' ').reverse() : []
    const action = typeof step === 'string' ? { type, payload: name ? { name: words[name] ?? name } : undefined } : step
    state = router.getStateForAction!(state!, action as never, {} as never) as State | null
  }
  return state?.routes ?? null
}

test.each([
  ['another name opens its route', `card,${names.NAVIGATOR_CARD_PAYMENT}`, 'card form'],
  ['an open screen is gone back to', 'card,form,review,form', 'card form'],
  ['a shared one is not', 'form,code,review,code', 'form code review code'],
  ['a double press opens once', 'form,code,code', 'form code'],
  ['a result ends its steps, borrowed ones too', 'card,form,faq,review,code,FINISH result', 'card result'],
  ['and leaves the hub', 'card,list,form,code,FINISH message', 'card list message'],
  ['what the hub asked first goes with the steps', 'list,code,form,FINISH result', 'list result'],
  ['a hub that asks itself stays', 'list,code,FINISH message', 'list message'],
  ['the way on from a result', 'card,form,FINISH result,FINISH list', 'card list'],
  ['the way on to what is open', 'card,list,form,FINISH result,FINISH card', 'card'],
  ['a closing message ends no second journey', 'card,form,FINISH message,FINISH ', 'card'],
  ['nor does a second ending', 'card,form,FINISH message,FINISH message', 'card message'],
  ['closing a hub closes it', 'card,list,FINISH ', 'card'],
  ['the top is that of the journey', 'card,form,review,code,POP_TO_TOP ', 'card form'],
  ['going back to what is not open leaves no filled step beneath', 'form,review,POP_TO card', 'form card'],
  ['the home closes all', 'card,form,home', ''],
  ['nothing takes the place of the home', 'REPLACE card', 'card'],
])('%s', (_, steps, expected) => {
  const [home, ...open] = walk('home', steps.split(','))!
  expect([home?.name, open.map(({ name }) => name).join(' ')]).toEqual([names.ROUTE_DASHBOARD, expected])
})

test('a tab and its page open in the tabs, from any journey', () => {
  const params = { screen: 'payments', params: expect.objectContaining({ screen: 'landing' }) }
  for (const name of ['payments', 'landing']) expect(walk('home', ['card', name])).toMatchObject([{ params }])
})

test('each side of the sign-in has its own journeys, and no way to the home lets anybody in', () => {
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

test('an open screen that is opened for something else starts anew, and only then', () => {
  const to = (type: string, params?: object) => ({ type, payload: { name: 'card', params } })
  const startsAnew = (step: object) => {
    const steps = [to('NAVIGATE', { id: 1, onDone: () => 0 }), 'form', step]
    return walk('home', steps)![1]!.key.endsWith('+')
  }
  expect(startsAnew(to('NAVIGATE', { id: 2 }))).toBe(true)
  const same = [to('NAVIGATE'), to('NAVIGATE', { id: 1, onDone: () => 1 }), to('POP_TO', { answer: 2 })]
  expect(same.map(startsAnew)).toEqual([false, false, false])
})

test('a screen that has gone back takes no other along', () => {
  expect(walk('home', ['card', { type: 'GO_BACK', source: 'form#0' }])).toHaveLength(2)
})

/** Never runs: the type check fails when one of these compiles. */
export function wrongLinks({ navigate }: Navigation, target: Target, name: RouteName) {
  // @ts-expect-error no such route
  navigate('NoSuchRoute')
  // @ts-expect-error a misspelt parameter
  navigate(names.ROUTE_WEBVIEW_LOAED, { uri: '' })
  // @ts-expect-error its parameters are missing
  navigate(names.ROUTE_PRODUCT_INFO_VIEW)
  // @ts-expect-error it takes none
  navigate(names.ROUTE_UPDATE_PASSWORD, { screen: '' })
  // @ts-expect-error a table names a route without what it needs
  target = { route: names.ROUTE_PRODUCT_INFO_VIEW }
  // @ts-expect-error what the table holds for the route is left out
  navigate(target.route)
  // @ts-expect-error nobody knows what this route needs
  navigate(name)
}

test('the first tab begins anew with all that is closed, also before the stack knows the tabs', () => {
  expect(walk('home', [{ type: 'CLOSE_EVERYTHING' }])![0]!.key).not.toBe('bottom')
})
