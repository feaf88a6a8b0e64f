import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Failure } from '../sandbox/bank/failures'
import { logOf } from '../sandbox/http/log'
import loadSettings from '../settings/load'
import type { DevTools } from '../src/core/app/dev/devTools'
import { type App, enterCode, logIn, openApp, signIn, useBrowser } from './app'

declare const devTools: DevTools

useBrowser()

const callsOf = ({ bank }: App, endpoint: string) => logOf(bank).filter(({ name }) => name === endpoint).length
const field = ({ page }: App, label: string) => page.getByLabel(label, { exact: true }).filter({ visible: true })

async function typeNickname() {
  const app = await signIn('sara')
  await app.page.getByTestId('Accounts0').click()
  await app.page.getByRole('tab', { name: 'Details' }).click()
  await app.press('Nickname')
  await app.page.getByRole('textbox', { name: 'Nickname' }).fill('Household')
  return app
}

test('an order is sent once, however often the button is pressed', async () => {
  const app = await typeNickname()
  app.bank.fail('NICKNAME_ENDPOINT', { delay: 500 })
  await app.page.getByRole('button', { name: 'Save' }).evaluate((button: HTMLElement) => {
    for (const _ of [1, 2, 3]) button.click()
  })
  await app.see('Nickname updated')
  assert.equal(callsOf(app, 'NICKNAME_ENDPOINT'), 1)
  await app.close()
})

test('neither Back nor a link leaves the page of a pending order', async () => {
  const app = await typeNickname()
  await app.page.waitForFunction(() => 'devTools' in globalThis)
  const route = () => app.page.evaluate(() => devTools.getCurrentRoute())
  const form = await route()
  const link = `${loadSettings().DEEPLINK_PREFIX}Postlogin/Access_Update_Password`
  app.bank.fail('NICKNAME_ENDPOINT', { delay: 3000 })
  await app.press('Save')
  await app.back()
  await app.press('Back')
  await app.page.evaluate((link) => devTools.openIncomingLink(link), link)
  assert.equal(await route(), form)
  await app.see('Current password')
  await app.back()
  assert.notEqual(await route(), form)
  await app.close()
})

test('after a lost response the customer is led to the page that shows the change', async () => {
  const app = await typeNickname()
  app.bank.fail('NICKNAME_ENDPOINT', 'LOST_ANSWER')
  await app.press('Save')
  await app.see('This may have gone through')
  await app.checkAccessibility()
  await app.press('Check my accounts')
  await app.see('Household')
  await app.close()
})

test('a card never shows the late response for another one', async () => {
  const { page, bank, see, close } = await signIn('yousef')
  bank.fail('CARD_DETAILS_ENDPOINT', { delay: 1500 })
  await page.getByTestId('Cards0').click()
  await page.getByTestId('Item0').click()
  await page.getByRole('button', { name: 'Back', exact: true }).click()
  await page.waitForTimeout(1800)
  bank.fail('CARD_DETAILS_ENDPOINT', { delay: 1500 })
  await page.getByTestId('Cards2').click()
  await page.getByRole('tab', { name: 'Your card' }).waitFor()
  assert.ok(await page.getByText('Locked for now').count())
  await page.waitForTimeout(1800)
  await see('Locked for now')
  await close()
})

test('an open page that gets another account shows no data of the first, and refetches what failed', async () => {
  const { page, bank, see, press, close } = await signIn('sara')
  await page.waitForFunction(() => 'devTools' in globalThis && devTools.isSignInComplete())
  const [first, second] = bank.customer('sara').accounts.map(({ number }) => number)
  const open = (accountNumber?: string) =>
    page.evaluate((productDetails) => devTools.open('ROUTE_PRODUCT_INFO_VIEW', { productDetails }), {
      accountNumber,
      currency: 'AED',
    })
  await open(first)
  // The response with its details has arrived by then.
  await see('Send money')
  bank.fail('ACCOUNT_DETAIL_ENDPOINT', { status: 500 })
  await open(second)
  await see('We couldn’t load the details')
  assert.equal(await page.getByText(first!).filter({ visible: true }).count(), 0)
  await press('We couldn’t load the details')
  await page.getByText('We couldn’t load the details').waitFor({ state: 'hidden' })
  await close()
})

async function changePassword(failure: Failure) {
  const app = await signIn('sara')
  await app.page.getByRole('tablist').waitFor()
  await app.page.waitForFunction(() => 'devTools' in globalThis)
  await app.page.evaluate(() => devTools.open('ROUTE_UPDATE_PASSWORD'))
  await field(app, 'Current password').fill('Velmora1!')
  await field(app, 'New password').fill('Velmora2!')
  await field(app, 'New password again').fill('Velmora2!')
  await app.press('Continue')
  await app.see('Enter your code')
  await enterCode(app, '111111')
  await app.see(/2 tries left/)
  app.bank.fail('CHANGE_PASSWORD', failure)
  await enterCode(app)
  return app
}

test('a wrong code stays on its step, and a refusal returns to the filled form', async () => {
  const app = await changePassword({ errorCode: 'CS-5000' })
  await app.see(/Your old password still works/)
  await app.press('Back')
  assert.equal(await field(app, 'New password').inputValue(), 'Velmora2!')
  await app.press('Continue')
  await app.see('Enter your code')
  await enterCode(app)
  await app.see('Your password is changed')
  await app.checkSecrets('Velmora1!', 'Velmora2!')
  await app.close()
})

test('a password change whose response is lost is not reported as a failure', async () => {
  const app = await changePassword('LOST_ANSWER')
  await app.see('This may have gone through')
  assert.equal(app.bank.find('sara')?.access.password, 'Velmora2!')
  await app.press('Back to login')
  await app.see('Remember my user name')
  await app.close()
})

test('the sign-in reports the outcome of an order during which the session ended', async () => {
  const app = await typeNickname()
  // The customer switches to another app, and the session has ended when she returns.
  app.bank.fail('NICKNAME_ENDPOINT', { delay: 3000 })
  await app.press('Save')
  await app.leave()
  app.bank.fail('EXTEND_SESSION', { status: 401 })
  await app.comeBack()
  await app.see('Your session has ended')
  await app.see(/may have gone through.*check your accounts/)
  await app.checkAccessibility()

  await logIn(app, 'sara')
  await app.page.getByTestId('Accounts0').click()
  await app.page.getByRole('tab', { name: 'Details' }).click()
  await app.press('Nickname')
  await app.page.getByRole('textbox', { name: 'Nickname' }).fill('Holidays')
  app.bank.fail('NICKNAME_ENDPOINT', { status: 401 })
  await app.press('Save')
  await app.see(/nothing was sent/)
  await app.close()
})

test('an instalment plan whose response is lost is not offered again', async () => {
  const app = await signIn('omar')
  await app.page.getByTestId('Cards0').click()
  await app.page.getByTestId('Item0').click()
  await app.press('Repay this in instalments')
  await app.press('Continue with this plan')
  app.bank.fail('CARD_MAINTAINENCE_EPP_BOOKING_ENDPOINT', 'LOST_ANSWER')
  await app.press('Confirm')
  await app.see(/may have/)
  assert.equal(await app.page.getByRole('button', { name: 'Confirm' }).count(), 0)
  await app.close()
})

/** Adds a null to each list of a response, and replaces the named fields with null. */
function withNulls(value: unknown, names: string[]): unknown {
  if (Array.isArray(value)) return [null, ...value.map((entry) => withNulls(entry, names))]
  if (typeof value !== 'object' || !value) return value
  const fields = Object.entries(value).map(([name, one]) => [name, names.includes(name) ? null : withNulls(one, names)])
  return Object.fromEntries(fields)
}

test('nulls in responses break no page', async () => {
  const app = await openApp({ setup: { notificationPermissionToBeDisplayed: false } })
  await app.page.addInitScript(`{
    localStorage.setItem('biometry', 'none')
    localStorage.setItem('secure:firstTime', 'false')
    ${withNulls}
    const { get } = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'responseText')
    Object.defineProperty(XMLHttpRequest.prototype, 'responseText', {
      get() {
        const text = get.call(this)
        if (!text.startsWith('{')) return text
        return JSON.stringify(withNulls(JSON.parse(text), ['countryCode', 'userType', 'custbio', 'count']))
      },
    })
  }`)
  await app.page.reload()
  await app.fill('User name', 'sara')
  await app.fill('Password', 'Velmora1!')
  await app.press('Log in')
  await app.page.getByTestId('Accounts0').waitFor()
  assert.equal(await app.page.getByText(/null|undefined|NaN/).count(), 0)
  await app.page.getByTestId('Accounts0').click()
  await app.see(/^-AED/)
  await app.close()
})
