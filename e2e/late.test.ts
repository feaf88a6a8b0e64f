import assert from 'node:assert/strict'
import { test } from 'node:test'
import { setTimeout as wait } from 'node:timers/promises'
import loadSettings from '../settings/load'
import { type App, logIn, openAtSignIn, tap, useBrowser } from './app'
import { watchMoves } from './moves'

useBrowser()

/** How late each response arrives, in milliseconds: after the half second in which a press may change the page. */
const LATE = 650

const walks: Record<string, (string | ((app: App) => Promise<unknown>))[]> = {
  sara: ['Current account', ({ back }) => back(), 'See all', '10410000004', ({ back }) => back()],
  // A payment is due on this card, and only the card's details complete the line about it.
  omar: [
    ({ page }) => page.getByTestId('Cards0').click(),
    ({ page }) => page.getByTestId('Item0').click(),
    'Your card',
  ],
  tariq: [
    ({ page }) => page.getByRole('tab', { name: 'Send' }).click(),
    'Priya',
    ({ page }) => page.getByRole('textbox', { name: /^Amount, / }).fill('100'),
    'Continue',
  ],
  bushra: ['Pay', 'My bills', 'Parents', 'Continue'],
}

for (const [userName, steps] of Object.entries(walks))
  test(`no control moves by itself when the bank’s responses are late (${userName})`, async () => {
    const app = await openAtSignIn()
    let [pending, answered] = [0, 0]
    await app.context.route(`${new URL(loadSettings().API_URL!).origin}/**`, async (route) => {
      pending++
      await wait(LATE)
      await route.fallback()
      pending--
      answered++
    })
    const moves = await watchMoves(app.page)
    for (const step of [() => logIn(app, userName), ...steps]) {
      await (typeof step === 'string' ? tap(app, step) : step(app))
      // A response may lead to the next request.
      let before: number
      do {
        before = answered
        await wait(LATE)
      } while (pending || answered > before)
    }
    assert.deepEqual(await moves(), [])
    await app.close()
  })
