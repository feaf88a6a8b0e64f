import { describe, test } from 'node:test'
import loadSettings from '../settings/load'
import type { DevTools } from '../src/core/app/dev/devTools'
import { DeeplinkConstants } from '../src/core/navigation/deepLinks'
import * as routes from '../src/core/navigation/routeNames'
import { type App, logIn, openAtSignIn, useBrowser } from './app'

useBrowser()

declare const devTools: DevTools

const internal = (link: string) => loadSettings().DEEPLINK_PREFIX + link

/** Links with the routes that they open. These open after the sign-in. */
const waiting = [
  [internal(DeeplinkConstants.CardlessCash), 'CardlessCash_CashTransferWithdraw'],
  [internal(DeeplinkConstants.BillPayments), 'BillPayments_Landing'],
  [internal(DeeplinkConstants.SendMoney), 'SendMoney_MainScreen'],
  ['velmora://Dashboard?type=InsuranceOnboarding', routes.ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW],
] as const

const ofCustomers = [
  ...waiting,
  ['velmora://moneytransfer', 'moneytransfer'],
  ['velmora://payments', 'BillPayments_Overview'],
  ['velmora://more', 'more'],
  ['velmora://vevo', 'Vevo_Init'],
  ['velmora://Dashboard', 'Dashboard'],
  ['velmora://moneytransfer?type=LOCAL', routes.ROUTE_MT_ACCOUNT],
] as const

async function tapPush({ page }: App, link: string) {
  await page.waitForFunction(() => 'devTools' in globalThis)
  await page.evaluate((tapped) => devTools.openIncomingLink(tapped), link)
}

const waitForRoute = ({ page }: App, route: string) =>
  page
    .waitForFunction((name) => devTools.getCurrentRoute() === name, route)
    .catch(async () => {
      throw new Error(`${await page.evaluate(() => devTools.getCurrentRoute())} is open, not ${route}`)
    })

describe('links', { concurrency: 2 }, () => {
  test('each opens its screen for a customer, whatever screen is open', async () => {
    const app = await openAtSignIn()
    await logIn(app, 'sara')
    await app.page.getByRole('tablist').waitFor()
    for (const [link, route] of ofCustomers) {
      await tapPush(app, link)
      await waitForRoute(app, route)
    }
    await app.close()
  })

  for (const [link, route] of waiting)
    test(`${route} opens after the sign-in, over the home`, async () => {
      const app = await openAtSignIn()
      await tapPush(app, link)
      await logIn(app, 'sara')
      await waitForRoute(app, route)
      await app.back()
      await waitForRoute(app, 'Dashboard')
      await app.close()
    })

  test('a link starts account opening for a new customer', async () => {
    const app = await openAtSignIn()
    await tapPush(app, 'velmora://casa_onboarding_carousal')
    await waitForRoute(app, routes.ROUTE_CASA_ONBOARDING_CAROUSAL)
    await app.close()
  })
})
