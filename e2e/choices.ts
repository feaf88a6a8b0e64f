import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { DevTools } from '../src/core/app/dev/devTools'
import type * as routeNames from '../src/core/navigation/routeNames'
import { type App, type Options, signIn } from './app'
import { stepsIn } from './identity'

declare const devTools: DevTools
declare const textOfPage: () => string

/** What is pressed, fields with what is typed into them for the first and for the second, or anything else. */
export type Step = string | Record<string, [forFirst: string, forSecond: string]> | ((app: App) => Promise<unknown>)

type Route = keyof typeof routeNames

type Choice = {
  /** The customer, and what has happened at the bank before. */
  as: string
  given?: Options['given']
  /** The page on which it begins, with what it is given, and the steps from there to the list. */
  opens: Route | [Route, params: object]
  to?: Step[]
  /** What opens the list where it is a sheet: before the choice, and after it. */
  list?: [before: string, after: string]
  /** What is pressed in the list for the first and for the second. */
  choose: [first: Step, second: Step]
  /** A text by which the page is known where they are chosen, unless the second one stands there. */
  on?: string
  then: Step[]
  /** What sends the order; the first one doesn't get this far. */
  order?: Step[]
}

/**
 * For each list from which one of several is chosen: fills the steps for the first, goes back, takes the second, and looks
 * on every page and in every order for what was typed for the first.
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
          // What is typed for the second one would hide what the field had of the first.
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
