import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Failure } from '../sandbox/bank/failures'
import loadSettings from '../settings/load'
import type { DevTools } from '../src/core/app/dev/devTools'
import * as routes from '../src/core/navigation/routeNames'
import { type App, choosePicture, enterCode, logIn, openAtSignIn, signIn, tap, useBrowser } from './app'
import { stepsIn } from './identity'
import { borrowing } from './loanSteps'
import { applicant } from './openingSteps'
import { investing } from './riskProfileSteps'

useBrowser()

declare const devTools: DevTools

const PREFIX = loadSettings().DEEPLINK_PREFIX!

/** Each kind of link with its route: a tab, a page, and a service that needs a check first. */
const links = [
  ['velmora://payments', 'BillPayments_Overview'],
  [`${PREFIX}Postlogin/${routes.ROUTE_UPDATE_PASSWORD}`, routes.ROUTE_UPDATE_PASSWORD],
  ['velmora://vevo', 'Vevo_Init'],
] as const

const APPLY = 'velmora://casa_onboarding_carousal'

async function tapMessage({ page }: App, link: string) {
  await page.waitForFunction(() => 'devTools' in globalThis)
  await page.evaluate((tapped) => devTools.openIncomingLink(tapped), link)
}

const waitForRoute = async ({ page }: App, route: string) => {
  await page
    .waitForFunction((name) => devTools.getCurrentRoute() === name, route, { timeout: 10_000 })
    .catch(async () => {
      throw new Error(`${await page.evaluate(() => devTools.getCurrentRoute())} is open, not ${route}`)
    })
  // A dialog or loading overlay from the previous page would still block presses.
  await page.getByRole('dialog').waitFor({ state: 'hidden' })
  await page.getByRole('progressbar', { name: 'Loading' }).waitFor({ state: 'hidden' })
}

async function checkWayHome(app: App) {
  await app.back()
  await waitForRoute(app, 'Dashboard')
}

const openTab = ({ page }: App, name: string) => page.getByRole('tab', { name, exact: true }).click()
const open = ({ page }: App, route: keyof typeof routes) => page.evaluate((name) => devTools.open(name), route)

async function chooseAccounts(app: App) {
  await openTab(app, 'Transfer')
  await tap(app, 'Between my accounts')
  await tap(app, 'Choose an account')
  await app.page
    .getByRole('radio', { name: /Savings account/ })
    .filter({ visible: true })
    .first()
    .click()
}

async function reviewTransfer(app: App) {
  await chooseAccounts(app)
  await tap(app, 'Continue')
  await app.fill('Transfer amount', '10')
  await tap(app, 'Review')
  await app.see('Confirm and send')
}

/** The bank's response to an order, and the text that the customer then sees. */
const outcomes: [Failure | undefined, string][] = [
  [undefined, 'Money transferred'],
  [{ errorCode: 'UNHEARD_OF' }, 'Your transfer was not made'],
  ['LOST_ANSWER', 'This may have gone through'],
]

describe('a tapped message', { concurrency: 4 }, () => {
  for (const [failure, outcome] of outcomes)
    test(`waits until the outcome of an order has been read: ${JSON.stringify(failure) ?? 'good'}`, async () => {
      const app = await signIn('sara')
      // The last link is tapped when the outcome is already visible.
      for (const [at, delay] of [500, 1500, 3000, 0].entries()) {
        const [link, route] = links[at % 3]!
        await reviewTransfer(app)
        if (delay) app.bank.fail('MONEY_TRANSFER_INITIATE_TRANSFER_ENDPOINT', { delay })
        if (failure) app.bank.fail('MONEY_TRANSFER_INITIATE_TRANSFER_ENDPOINT', failure)
        await tap(app, 'Confirm and send')
        if (!delay) await app.see(outcome)
        await tapMessage(app, link)
        await app.see(outcome)
        // Longer than the app needs after returning to the foreground.
        await app.page.waitForTimeout(2300)
        await app.see(outcome)
        await app.page.getByRole('button').filter({ visible: true }).last().click()
        // After a refusal the completed review is visible again.
        if (typeof failure === 'object') await tap(app, 'Leave')
        await waitForRoute(app, route)
        await checkWayHome(app)
      }
      await app.close()
    })

  test('waits for an outcome whose page is still being loaded', async () => {
    const app = await signIn('linaloan')
    const { begin, reference, accept, see, tap: press } = borrowing(app, 'en')
    await begin()
    await reference()
    await accept()
    await tapMessage(app, links[0][0])
    await see('confirmationScreen.nonUaefts.title')
    // The survey opens after a few seconds.
    await app.press('Not now')
    await press('actions.backToDashBoard')
    await waitForRoute(app, links[0][1])
    await app.close()
  })

  test('is followed immediately, even the first one, if the app has been in the foreground for long', async () => {
    const app = await signIn('sara')
    await app.page.getByRole('tablist').waitFor()
    await app.page.waitForFunction(() => 'devTools' in globalThis)
    await app.page.waitForTimeout(2000)
    const waits = await app.page.evaluate((link) => {
      const delays: (number | undefined)[] = []
      const { setTimeout } = globalThis
      const recordTimer = (act: () => void, time?: number) => (delays.push(time), setTimeout(act, time))
      globalThis.setTimeout = recordTimer as typeof setTimeout
      devTools.openIncomingLink(link)
      globalThis.setTimeout = setTimeout
      return delays.filter((time) => time && time > 500)
    }, links[0][0])
    assert.deepEqual(waits, [])
    await waitForRoute(app, links[0][1])
    await app.close()
  })

  /** The customer's current activity, and whether a link leaves it without a confirmation. */
  const moments: Record<string, [reach: (app: App) => Promise<void>, isLeft?: 'unasked']> = {
    'a filled form with a way out of its own': [chooseAccounts],
    'a journey that was only opened': [
      async (app) => {
        await openTab(app, 'Transfer')
        await tap(app, 'Between my accounts')
        await app.see('Choose an account')
      },
      'unasked',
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
    'a photo taken': [
      async (app) => {
        await open(app, 'ROUTE_DOCUMENT_UPLOAD')
        await tap(app, 'Front side')
        await choosePicture(app.page)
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

  for (const [userName, ...names] of [
    ['sara', ...Object.keys(moments).slice(0, 3)],
    ['sara', ...Object.keys(moments).slice(3, 6)],
    ['omar', 'an open sheet of a tab'],
    ['tariq', 'an answer that a tab waits for'],
  ] as const)
    test(`leaves no data of ${names.join(', ')}`, async () => {
      const app = await signIn(userName)
      await app.page.getByRole('tablist').waitFor()
      await app.page.waitForFunction(() => 'devTools' in globalThis)
      for (const [at, name] of names.entries())
        for (const [link, route] of [links[at % 3]!, links[(at + 1) % 3]!]) {
          const [reach, isLeft] = moments[name]!
          await reach(app)
          await tapMessage(app, link)
          if (!isLeft) await tap(app, 'Leave')
          await waitForRoute(app, route)
          await checkWayHome(app)
        }
      await app.close()
    })

  const proveByCard = async (app: App, userName: string, next: string) => {
    const { facts, cards } = app.bank.customer(userName)
    await app.fill('Card number', cards[0]!.number)
    await app.fill('CVV', cards[0]!.cvv)
    await app.fill('Date of birth', facts.born.split('-').reverse().join(''))
    await proveByCode(app, next)
  }
  const proveByCode = async (app: App, next: string) => {
    await tap(app, 'Continue')
    await app.page.frameLocator('iframe').getByRole('button').first().click()
    await app.see('Enter your code')
    await enterCode(app)
    await app.see(next)
  }
  const begin = (app: App, route: string) => tapMessage(app, `${PREFIX}Prelogin/${route}`)

  /** The steps of customers who aren't signed in. */
  const journeys: Record<string, (app: App) => Promise<void>> = {
    'a new password': async (app) => {
      await app.press('Forgot password?')
      await app.see('Forgotten your password?')
      await app.page.getByLabel('User name').last().fill('nadia')
      await proveByCard(app, 'nadia', 'Choose a new password')
    },
    'a registration': async (app) => {
      await begin(app, routes.ROUTE_CARD_AUTH)
      await proveByCard(app, 'nadia', 'Choose a user name')
    },
    'temporary credentials': async (app) => {
      await logIn(app, 'tmp70421')
      const { facts } = app.bank.find('tmp70421')!
      await app.fill('Account or customer number', facts.cif)
      await app.fill('Date of birth', facts.born.split('-').reverse().join(''))
      await proveByCode(app, 'Choose a user name')
    },
    'an account': async (app) => {
      await tapMessage(app, APPLY)
      await applicant(app).contact('0521234567', 'first@example.com')
      await applicant(app).prove()
      await app.see('What do you do?')
    },
    'an account of the digital brand': async (app) => {
      await begin(app, routes.ROUTE_ONBOARDING_WELCOME_BENEFITS)
      await applicant(app).contact('0521234567', 'first@example.com')
      await enterCode(app)
      await stepsIn(app, 'en').sendCard('Take a photo of your Emirates ID')
      await app.see('Is this correct?')
    },
    'a loan': async (app) => {
      const { tap: press, fill, see } = borrowing(app, 'en')
      await begin(app, routes.ROUTE_LOANS_GENERIC_LANDING)
      await press('ntbLanding.loanOffer.pending.btnText')
      await fill('labels.mobileNumber', '0521234567')
      await press('actions.continue')
      await enterCode(app)
      await see('productSelection.title')
    },
    investments: async (app) => {
      const { press } = investing(app)
      await begin(app, routes.ROUTE_START_INVESTING_NOW)
      await press('investment.getStated')
      await press('investment.selectProducts')
      await press('investment.meetThisCriteria')
      await press('investment.proceed')
      await press('investment.proceed')
      await applicant(app).contact('0521234567', 'first@example.com')
      await applicant(app).prove()
      await app.see('What do you do?')
    },
  }
  /** Waits for the start page of an application, which takes over the app's brand, and for all pending requests. */
  const waitForStart = async (app: App) => {
    await waitForRoute(app, routes.ROUTE_CASA_ONBOARDING_CAROUSAL)
    await app.page.waitForFunction(() => {
      const state = devTools.store.getState()
      return state.app.setup.ownTheme && !JSON.stringify(state).includes('"loading":true')
    })
  }
  /** The app's whole state, except for an abandoned sign-in. */
  const stateOf = async ({ page }: App) =>
    JSON.parse(
      (await page.evaluate(() => JSON.stringify(devTools.store.getState()))).replace('{"userLoggedOut":true}', 'null'),
    )

  for (const [name, reach] of Object.entries(journeys))
    test(`fully ends a journey from before the sign-in: ${name}`, async () => {
      const app = await openAtSignIn()
      await tapMessage(app, APPLY)
      await waitForStart(app)
      const before = await stateOf(app)
      await app.back()
      await app.see('Remember my user name')
      await reach(app)
      await tapMessage(app, APPLY)
      await tap(app, 'Leave')
      await waitForStart(app)
      assert.deepEqual(await stateOf(app), before)
      await app.back()
      await app.see('Remember my user name')
      await app.close()
    })
})
