import { describe, test } from 'node:test'
import type { Failure } from '../sandbox/bank/failures'
import loadSettings from '../settings/load'
import type { DevTools } from '../src/core/app/dev/devTools'
import * as routes from '../src/core/navigation/routeNames'
import { type App, enterCode, openAtSignIn, signIn, tap, useBrowser } from './app'
import { applicant } from './openingSteps'

useBrowser()

declare const devTools: DevTools

/** Each kind of link with the route that it opens: a tab, a page, and a service behind its gate. */
const links = [
  ['velmora://payments', 'BillPayments_Overview'],
  [`${loadSettings().DEEPLINK_PREFIX}Postlogin/${routes.ROUTE_UPDATE_PASSWORD}`, routes.ROUTE_UPDATE_PASSWORD],
  ['velmora://vevo', 'Vevo_Init'],
] as const

const APPLY = 'velmora://casa_onboarding_carousal'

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
const open = ({ page }: App, route: keyof typeof routes) => page.evaluate((name) => devTools.open(name), route)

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

  /** What a customer is in the middle of, and whether that is left unasked. */
  const moments: Record<string, [reach: (app: App) => Promise<void>, isLeft?: 'unasked']> = {
    'a filled form with a way out of its own': [
      async (app) => {
        await openTab(app, 'Transfer')
        await tap(app, 'Between my accounts')
      },
    ],
    'a filled form without one': [
      async (app) => {
        await open(app, 'ROUTE_UPDATE_PASSWORD')
        await app.fill('Current password', 'Velmora1!')
      },
    ],
    'an empty form': [(app) => open(app, 'ROUTE_UPDATE_PASSWORD').then(() => app.see('Current password')), 'unasked'],
    'a code asked for': [
      async (app) => {
        await open(app, 'ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN')
        await tap(app, 'Unsubscribe')
        await tap(app, 'Yes, unsubscribe')
        await app.see('Enter your code')
      },
    ],
    'an open sheet of a tab': [
      async (app) => {
        await app.page.getByTestId('Cards0').click()
        await app.see('Which card would you like to see?')
      },
      'unasked',
    ],
    'an answer that a tab waits for': [
      async (app) => {
        await openTab(app, 'Transfer')
        app.bank.fail('CHECK_USER_REGISTERED', { delay: 2500 })
        await tap(app, 'To a mobile number')
      },
      'unasked',
    ],
  }

  for (const [who, names] of Object.entries({
    sara: Object.keys(moments).slice(0, 4),
    omar: ['an open sheet of a tab'],
    tariq: ['an answer that a tab waits for'],
  }))
    test(`leaves nothing of ${names.join(', ')}`, async () => {
      const app = await signIn(who)
      await app.page.getByRole('tablist').waitFor()
      await app.page.waitForFunction(() => 'devTools' in globalThis)
      for (const [at, name] of names.entries())
        for (const [link, route] of [links[at % 3]!, links[(at + 1) % 3]!]) {
          const [reach, isLeft] = moments[name]!
          await reach(app)
          await tapMessage(app, link)
          if (!isLeft) await tap(app, 'Leave')
          await standsAt(app, route)
          await leadsHome(app)
        }
      await app.close()
    })

  const journeys: Record<string, [reach: (app: App) => Promise<void>, secrets: string[]]> = {
    'a new password': [
      async (app) => {
        const { facts, cards } = app.bank.customer('nadia')
        await app.press('Forgot password?')
        await app.fill('Card number', cards[0]!.number)
        await app.fill('CVV', cards[0]!.cvv)
        await app.fill('Date of birth', facts.born.split('-').reverse().join(''))
        await app.page.getByLabel('User name').last().fill('nadia')
        await tap(app, 'Continue')
        await app.page.frameLocator('iframe').getByRole('button').first().click()
        await app.see('Enter your code')
        await enterCode(app)
        await app.see('Choose a new password')
      },
      [],
    ],
    'an account': [
      async (app) => {
        await tapMessage(app, APPLY)
        await applicant(app).contact('0521234567', 'first@example.com')
        await applicant(app).prove()
        await app.see('What do you do?')
      },
      ['521234567', 'first@example.com'],
    ],
  }
  for (const [name, [reach, secrets]] of Object.entries(journeys))
    test(`ends what somebody has begun before the sign-in as a whole: ${name}`, async () => {
      const app = await openAtSignIn()
      await reach(app)
      await tapMessage(app, APPLY)
      await tap(app, 'Leave')
      await standsAt(app, routes.ROUTE_CASA_ONBOARDING_CAROUSAL)
      await app.checkSecrets(...secrets)
      await app.back()
      await app.see('Remember my user name')
      await app.close()
    })
})
