import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { DevTools } from '../src/core/app/dev/devTools'
import type * as routeNames from '../src/core/navigation/routeNames'
import { type App, type Options, signIn } from './app'
import { stepsIn } from './identity'

declare const devTools: DevTools
declare const textOfPage: () => string

/** A control to press; fields with the input for the first and for the second choice; or a function. */
export type Step = string | Record<string, [forFirst: string, forSecond: string]> | ((app: App) => Promise<unknown>)

type Route = keyof typeof routeNames

type Choice = {
  /** The customer, and the preparation of the bank. */
  as: string
  given?: Options['given']
  /** The first page with its parameters, and the steps from there to the list. */
  opens: Route | [Route, params: object]
  to?: Step[]
  /** If the list is a sheet: the control that opens it, before and after the choice. */
  list?: [before: string, after: string]
  /** The controls for the first and for the second choice in the list. */
  choose: [first: Step, second: Step]
  /** A text on the page with the list, for going back to it. By default, what opens the list or the second choice. */
  on?: string
  then: Step[]
  /** The steps that send the order, run only for the second choice. */
  order?: Step[]
}

/**
 * For each list with several choices: fills in the steps for the first choice, goes back, takes the second, and checks
 * that no page and no order contains the input for the first.
 */
export const checkChoices = (choices: Record<string, Choice>) =>
  describe('nothing that was entered for one', { concurrency: 3 }, () => {
    for (const [name, choice] of Object.entries(choices)) test(`${name} is there for another`, () => check(choice))
  })

async function check({
  as,
  given,
  opens,
  to = [],
  list,
  choose,
  on = list?.[1] ?? String(choose[1]),
  then,
  order = [],
}: Choice) {
  const app = await signIn(as, { given })
  const { find, see, tap, fill } = stepsIn(app, 'en')
  const typed = then.flatMap((step) => (typeof step === 'object' ? Object.values(step).map(([first]) => first) : []))
  const found: string[] = []
  const look = (where: string, text: string | null) =>
    found.push(...typed.filter((value) => text?.includes(value)).map((value) => `${value} ${where}`))

  const fieldOf = (label: string) => app.page.getByLabel(label, { exact: true }).filter({ visible: true }).last()

  async function go(steps: Step[], turn: 0 | 1) {
    for (const step of steps) {
      if (typeof step === 'string') await tap(step)
      else if (typeof step === 'function') await step(app)
      else
        for (const [label, values] of Object.entries(step)) {
          // The input for the second choice would replace what is left of the first.
          if (turn) look(`in ${label}`, await fieldOf(label).inputValue())
          await fill({ [label]: values[turn] })
        }
      if (turn) look(`after ${JSON.stringify(step)}`, await app.page.evaluate(() => textOfPage()))
    }
  }

  await see('Home')
  await app.page.evaluate(([route, params]) => devTools.open(route, params), [opens].flat() as [string, object?])
  await go(to, 0)
  if (list) await tap(list[0])
  await go([choose[0], ...then], 0)
  while (!(await find(on).isVisible())) await app.back()
  app.page.on('request', (request) => look(`in ${request.url()}`, request.postData()))
  if (list) await tap(list[1])
  await go([choose[1], ...then, ...order], 1)
  assert.deepEqual(found, [])
  await app.close()
}
