import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { after, before } from 'node:test'
import type { Browser, Page } from 'playwright-core'
import type { Bank } from '../sandbox/bank/Bank'
import { CODE } from '../sandbox/bank/oneTimePasswords'
import { startBank } from '../sandbox/server'
import { watchMoney } from './money'
import { NAMES_FOR_PAGES, openBrowser } from '../scripts/browser'
import { serveApp } from '../scripts/serve'
import { readSources } from '../scripts/sources'
import loadSettings from '../settings/load'
import type { DevTools } from '../src/core/app/dev/devTools'

const axe = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8')

const sections = new Set(readSources('src', /en\.json$/).flatMap(({ text }) => Object.keys(JSON.parse(text))))

/** A text that the app lacks is shown by its key, such as "cards.list.title". */
const keysIn = (text: string) =>
  (text.match(/\w+(\.+\w+)+/g) ?? []).filter((word) => sections.has(word.slice(0, word.indexOf('.'))))

export type Options = {
  language?: 'en' | 'ar'
  /** What the phone remembers from before: the stored `app.setup` fields, and other values by their keys. */
  setup?: Record<string, unknown>
  stored?: Record<string, string>
  width?: number
  /** What has happened at the bank before the app is opened. */
  given?: (bank: Bank) => void
}

export type App = Awaited<ReturnType<typeof openApp>>

/** Two presses on Back that come sooner count as one. */
const BETWEEN_BACKS = 400

let browser: Browser
const banks = new Set<() => Promise<unknown>>()
let site: { url: string; close(): void }

/** Starts what all journeys of a file share: an exported app on a port of its own, and a browser. */
export function useBrowser(folder = 'dist/web') {
  before(async () => {
    // APP_URL names a running development server in place of the exported app.
    const running = process.env.APP_URL
    // First, as a browser that is open already would keep a run without an app alive.
    site = running ? { url: running, close: () => {} } : await serveApp(folder)
    browser = await openBrowser()
  })
  after(async () => {
    // What is still open belongs to journeys that failed: their last pictures show where.
    const left = (browser?.contexts() ?? []).flatMap((context) => context.pages())
    for (const [at, page] of left.entries()) {
      const path = `dist/failed/${process.argv[1]?.match(/([^/]+)\.test/)?.[1]}-${at + 1}.png`
      await page.screenshot({ path }).then(
        () => console.log(`See ${path}`),
        () => undefined,
      )
    }
    await browser?.close()
    site?.close()
    // A journey that failed on its way has not closed its bank, which would keep the run alive.
    await Promise.all([...banks].map((close) => close()))
  })
}

/** A phone with the app on it and a bank of its own, so that no journey sees what another one did. */
export async function openApp({ language = 'en', setup, stored, width = 390, given }: Options = {}) {
  const { bank, url, close } = await startBank({ port: 0 })
  given?.(bank)
  banks.add(close)
  const context = await browser.newContext({
    viewport: { width, height: 844 },
    locale: language === 'ar' ? 'ar-AE' : 'en-AE',
    reducedMotion: 'reduce',
  })
  await context.addInitScript(NAMES_FOR_PAGES)
  // On a machine that does much else a page may take its time.
  context.setDefaultTimeout(60_000)
  const page = await context.newPage()
  // SLOW=4 gives the phone a quarter of the speed.
  const rate = Number(process.env.SLOW)
  if (rate) await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate })
  const keys = new Set<string>()
  const moneyFaults = await watchMoney(context, page, bank, (text) => {
    for (const key of keysIn(text)) keys.add(`${key} is a key and no text`)
  })
  if (process.env.APP_URL) {
    // A development server would reload the page under our hands whenever somebody saves a file.
    await page.routeWebSocket(/.*/, () => undefined)
    // It bundles each part of the app when that is first opened.
    context.setDefaultTimeout(180_000)
  }
  const errors: string[] = []
  page.on('pageerror', (error) => errors.push(error.message))

  const settled = new URL(loadSettings().API_URL!).origin
  const here = new URL(url).origin
  await context.route(
    (address) => address.origin !== new URL(site.url).origin,
    (route) => {
      const address = route.request().url()
      return address.startsWith(settled) ? route.continue({ url: address.replace(settled, here) }) : route.abort()
    },
  )
  const app = JSON.stringify({ setup: { lang: language, selected: true, ...setup } })
  await page.addInitScript(
    (values) => {
      if (top !== self || localStorage.getItem('persist:root')) return
      for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value)
    },
    { 'persist:root': JSON.stringify({ app, _persist: '{"version":-1,"rehydrated":true}' }), ...stored },
  )
  await page.goto(site.url)

  return {
    page,
    bank,
    context,
    /** Presses what carries the text or label, as a finger would. */
    press: (name: string | RegExp) => press(page, name),
    fill: (label: string | RegExp, value: string) =>
      page.getByLabel(label).filter({ visible: true }).first().fill(value),
    see: (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor(),
    /** The phone's back key, which in the browser is its Back. */
    back: async () => {
      await page.waitForTimeout(BETWEEN_BACKS)
      await page.evaluate(() => void setTimeout(() => history.back()))
      await page.waitForTimeout(BETWEEN_BACKS)
    },
    checkAccessibility: () => checkAccessibility(page),
    checkSecrets: (...secrets: string[]) => checkSecrets(page, secrets),
    /** The customer turns to another app, and comes back. */
    leave: () => show(page, 'hidden'),
    comeBack: () => show(page, 'visible'),
    /** Ends the journey; an error that the page threw fails it. */
    close: async () => {
      const money = await moneyFaults()
      await context.close()
      await close()
      banks.delete(close)
      assert.deepEqual([...errors, ...money, ...keys], [])
    },
  }
}

/** A phone on which somebody has been before. */
export const openAtSignIn = (options: Options = {}) =>
  openApp({
    ...options,
    setup: { notificationPermissionToBeDisplayed: false, ...options.setup },
    stored: { biometry: 'none', 'secure:firstTime': 'false' },
  })

export async function logIn(app: App, userName: string, language?: Options['language']) {
  await app.page.locator('input').first().fill(userName)
  await app.page.locator('input[type=password]').fill('Velmora1!')
  await app.press(language === 'ar' ? 'تسجيل الدخول' : 'Log in')
}

/** The same phone, signed in. */
export async function signIn(userName: string, options: Options = {}) {
  const app = await openAtSignIn(options)
  await logIn(app, userName, options.language)
  return app
}

/** Types a one-time password: the right one, unless another is given. */
export const enterCode = ({ page }: { page: Page }, code = CODE) =>
  page.locator('input[autocomplete=one-time-code]').last().fill(code)

const DOT = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=='

/** Chooses a picture from the computer's files where the page asks for one, and waits until it has been taken. */
export async function choosePicture(page: Page, picture: Buffer = Buffer.from(DOT, 'base64')) {
  const chooser = page.waitForEvent('filechooser')
  await page.getByTestId('pickerActionItem').nth(1).click()
  await (await chooser).setFiles({ name: 'page.png', mimeType: 'image/png', buffer: picture })
  await page.getByTestId('picker').and(page.locator('[aria-busy=true]')).waitFor({ state: 'hidden' })
}

/** Presses the topmost thing that reads exactly so. */
export const tap = ({ page }: App, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last().click()

async function press(page: Page, name: string | RegExp) {
  if (name === 'Back' || name === 'رجوع') await page.waitForTimeout(BETWEEN_BACKS)
  const buttons = page.getByRole('button', { name }).filter({ visible: true })
  const others = page.getByLabel(name).or(page.getByText(name)).filter({ visible: true })
  await buttons.or(others).first().waitFor()
  // A text may speak of a button by its name.
  await ((await buttons.count()) ? buttons : others).first().click()
}

declare const devTools: DevTools

/** Fails when the app still knows a password or a code, or has told it to the services that follow the app. */
async function checkSecrets(page: Page, secrets: string[]) {
  await page.waitForFunction(() => 'devTools' in globalThis)
  const known = await page.evaluate(() =>
    JSON.stringify([devTools.store.getState(), devTools.told, localStorage.getItem('persist:root')]),
  )
  assert.deepEqual(
    secrets.filter((secret) => known.includes(secret)),
    [],
  )
}

const show = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, state)

/** Fails for what people with a screen reader or weak eyes would stumble over on the screen that is shown. */
async function checkAccessibility(page: Page) {
  // What still fades in has less contrast than it will have.
  await page.waitForTimeout(600)
  await page.evaluate(axe)
  const serious = await page.evaluate(async () => {
    const { violations } = await (globalThis as unknown as { axe: typeof import('axe-core') }).axe.run(document, {
      runOnly: ['wcag2a', 'wcag2aa'],
    })
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(
        ({ id, nodes }) =>
          `${id}: ${nodes.map(({ html, any }) => `${html.slice(-120)} ${any[0]?.message ?? ''}`).join(' | ')}`,
      )
  })
  assert.deepEqual(serious, [])
}
