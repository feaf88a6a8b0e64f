import assert from 'node:assert/strict'
import { test } from 'node:test'
import { CODE } from '../sandbox/bank/oneTimePasswords'
import type { DevTools } from '../src/core/app/dev/devTools'
import loadSettings from '../settings/load'
import { type App, signIn, useBrowser } from './app'

useBrowser()

declare const devTools: DevTools

const hasTools = ({ page }: App) => page.waitForFunction(() => 'devTools' in globalThis)
const routeOf = ({ page }: App) => page.evaluate(() => devTools.getCurrentRoute())
const open = ({ page }: App, route: string, params?: object) =>
  page.evaluate(([name, given]) => devTools.open(name, given), [route, params] as const)

async function atHome(userName: string) {
  const app = await signIn(userName)
  await app.page.getByRole('tablist').waitFor()
  await hasTools(app)
  return app
}

/** Opens a link to the password change, as from a push message or a campaign. */
const followLink = ({ page }: App) =>
  page.evaluate(
    (link) => devTools.openIncomingLink(link),
    `${loadSettings().DEEPLINK_PREFIX}Postlogin/Access_Update_Password`,
  )

test('the back key on a closing message does the same as its button, and doesn’t return to the completed form', async () => {
  const app = await atHome('sara')
  const { page, fill, press, see, back, close } = app
  await open(app, 'ROUTE_UPDATE_PASSWORD')
  await fill('Current password', 'Velmora1!')
  await fill(/^New password$/, 'Velmora2!')
  await fill('New password again', 'Velmora2!')
  await press('Continue')
  await see('Enter your code')
  await page.locator('input[autocomplete=one-time-code]').last().pressSequentially(CODE, { delay: 40 })
  await see('Your password is changed')
  assert.equal(await page.getByLabel('Current password').count(), 0)
  await back()
  await see('Remember my user name')
  await close()
})

test('journeys open each other, and Back, even pressed twice, returns to the opener', async () => {
  const app = await atHome('sara')
  const { page, see, back, close } = app
  await open(app, 'ROUTE_USERNAME_RESET')
  const opener = await routeOf(app)
  await open(app, 'ROUTE_UPDATE_PASSWORD')
  await see('Current password')
  const arrow = await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).last().boundingBox()
  await page.mouse.dblclick(arrow!.x + arrow!.width / 2, arrow!.y + arrow!.height / 2, { delay: 30 })
  await page.waitForTimeout(500)
  assert.equal(await routeOf(app), opener)

  await open(app, 'more')
  await page.getByRole('tab', { name: 'More', selected: true }).waitFor()
  await back()
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor()
  await close()
})

test('a sheet is hidden while another page covers its screen', async () => {
  const app = await signIn('omar')
  await app.page.getByTestId('Cards0').click()
  await app.see('Which card would you like to see?')
  await hasTools(app)
  await open(app, 'ROUTE_UPDATE_PASSWORD')
  await app.page.getByText('Which card would you like to see?').waitFor({ state: 'detached' })
  await app.back()
  await app.see('Which card would you like to see?')
  await app.close()
})

test('a link waits until new terms are accepted, and then opens over the home', async () => {
  const app = await signIn('huda')
  const { page, press, see, back, close } = app
  await see('Agree and continue')
  await hasTools(app)
  await followLink(app)
  assert.equal(await page.getByRole('tablist', { includeHidden: true }).count(), 0)
  await press('Agree and continue')
  await see('Current password')
  await back()
  await page.getByRole('tablist').waitFor()
  await close()
})

test('temporary credentials open no link, and their tokens end when the customer returns to the sign-in', async () => {
  const app = await signIn('tmp70421')
  const { page, see, back, close } = app
  await see('Account or customer number')
  await hasTools(app)
  const check = await routeOf(app)
  await followLink(app)
  assert.equal(await routeOf(app), check)
  const signOut = page.waitForRequest(/sign-out/)
  await back()
  await see('Remember my user name')
  await signOut
  await close()
})

test('a screen that can’t be rendered fails alone, with a way back', async () => {
  const app = await atHome('sara')
  const { page, press, see, close } = app
  await open(app, 'ROUTE_CMN_MESSAGE', { info: { heading: { not: 'a text' } } })
  await see('This page could not be opened')
  await press('Go back')
  await page.getByRole('tablist').waitFor()
  await close()
})

test('a press that opens nothing fails a journey', async () => {
  const app = await atHome('sara')
  const thrown = app.page.waitForEvent('pageerror')
  await open(app, 'Nowhere')
  await thrown
  await assert.rejects(app.close(), /Nowhere leads nowhere/)
})
