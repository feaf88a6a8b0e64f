import { describe, test } from 'node:test'
import type { Failure } from '../sandbox/bank/failures'
import loadSettings from '../settings/load'
import type { DevTools } from '../src/core/app/dev/devTools'
import * as routes from '../src/core/navigation/routeNames'
import { type App, signIn, tap, useBrowser } from './app'

useBrowser()

declare const devTools: DevTools

/** Each kind of link with the route that it opens: a tab, a page, and a service behind its gate. */
const links = [
  ['velmora://payments', 'BillPayments_Overview'],
  [`${loadSettings().DEEPLINK_PREFIX}Postlogin/${routes.ROUTE_UPDATE_PASSWORD}`, routes.ROUTE_UPDATE_PASSWORD],
  ['velmora://vevo', 'Vevo_Init'],
] as const

async function tapMessage({ page }: App, link: string) {
  await page.waitForFunction(() => 'devTools' in globalThis)
  await page.evaluate((tapped) => devTools.openIncomingLink(tapped), link)
}

const standsAt = async ({ page }: App, route: string) => {
  await page
    .waitForFunction((name) => devTools.getCurrentRoute() === name, route, { timeout: 10_000 })
    .catch(async () => {
      throw new Error(`${await page.evaluate(() => devTools.getCurrentRoute())} is open, not ${route}`)
    })
  // What lay over the page before would still take each press.
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  await page.getByRole('progressbar', { name: 'Loading' }).waitFor({ state: 'hidden' })
}

async function leadsHome(app: App) {
  await app.back()
  await standsAt(app, 'Dashboard')
}

const openTab = ({ page }: App, name: string) => page.getByRole('tab', { name, exact: true }).click()

async function reviewTransfer(app: App) {
  await openTab(app, 'Transfer')
  await tap(app, 'Between my accounts')
  await tap(app, 'Choose an account')
  await app.page
    .getByRole('radio', { name: /Savings account/ })
    .filter({ visible: true })
    .first()
    .click()
  await tap(app, 'Continue')
  await app.fill('Transfer amount', '10')
  await tap(app, 'Review')
  await app.see('Confirm and send')
}

/** How the bank answers an order, and what the customer reads then. */
const outcomes: [Failure | undefined, string][] = [
  [undefined, 'Your money is on its way'],
  [{ errorCode: 'UNHEARD_OF' }, 'Your transfer was not made'],
  ['LOST_ANSWER', 'This may have gone through'],
]

describe('a tapped message', { concurrency: 4 }, () => {
  for (const [failure, told] of outcomes)
    test(`leaves the outcome of an order until it has been read: ${JSON.stringify(failure) ?? 'good'}`, async () => {
      const app = await signIn('sara')
      for (const [at, delay] of [500, 1500, 3000].entries()) {
        const [link, route] = links[at]!
        await reviewTransfer(app)
        app.bank.fail('MONEY_TRANSFER_INITIATE_TRANSFER_ENDPOINT', { delay })
        if (failure) app.bank.fail('MONEY_TRANSFER_INITIATE_TRANSFER_ENDPOINT', failure)
        await tap(app, 'Confirm and send')
        await tapMessage(app, link)
        await app.see(told)
        // Longer than an app that comes to the front needs.
        await app.page.waitForTimeout(2300)
        await app.see(told)
        await app.page.getByRole('button').filter({ visible: true }).last().click()
        // After a refusal the filled review is in front again.
        if (typeof failure === 'object') await tap(app, 'Leave')
        await standsAt(app, route)
        await leadsHome(app)
      }
      await app.close()
    })
})
