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

/** The app shows a missing text as its key, such as "cards.list.title". */
const keysIn = (text: string) =>
  (text.match(/\w+(\.+\w+)+/g) ?? []).filter((word) => sections.has(word.slice(0, word.indexOf('.'))))

export type Options = {
  language?: 'en' | 'ar'
  /** The data stored on the phone: the fields of `app.setup`, and other values by their keys. */
  setup?: Record<string, unknown>
  stored?: Record<string, string>
  width?: number
  /** Prepares the bank before the app opens. */
  given?: (bank: Bank) => void
}

export type App = Awaited<ReturnType<typeof openApp>>

/** Back presses at shorter intervals count as one. */
const BETWEEN_BACKS = 400

let browser: Browser
const banks = new Set<() => Promise<unknown>>()
let site: { url: string; close(): void }

/** Starts the browser and the server of the exported app, which all journeys of a file share. */
export function useBrowser(folder = 'dist/web') {
  before(async () => {
    // APP_URL names a running development server, used instead of the exported app.
    const running = process.env.APP_URL
    // Start the server first: if it fails, an open browser would keep the process alive.
    site = running ? { url: running, close: () => {} } : await serveApp(folder)
    browser = await openBrowser()
  })
  after(async () => {
    // Pages that are still open belong to failed journeys: save a screenshot of each.
    const unclosedPages = (browser?.contexts() ?? []).flatMap((context) => context.pages())
    for (const [at, page] of unclosedPages.entries()) {
      const path = `dist/failed/${process.argv[1]?.match(/([^/]+)\.test/)?.[1]}-${at + 1}.png`
      await page.screenshot({ path }).then(
        () => console.log(`See ${path}`),
        () => undefined,
      )
    }
    await browser?.close()
    site?.close()
    // A failed journey hasn't closed its bank, which would keep the process alive.
    await Promise.all([...banks].map((close) => close()))
  })
}

/** Opens the app on a simulated phone with its own bank, so that journeys don't affect each other. */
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
  // Pages may load slowly on a busy machine.
  context.setDefaultTimeout(60_000)
  const page = await context.newPage()
  const browserTools = await context.newCDPSession(page)
  // An iPhone's status bar and home indicator.
  await browserTools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 47, bottom: 34 } })
  // SLOW=4 slows the processor down four times.
  const rate = Number(process.env.SLOW)
  if (rate) await browserTools.send('Emulation.setCPUThrottlingRate', { rate })
  const keys = new Set<string>()
  const moneyFaults = await watchMoney(context, page, bank, (text) => {
    for (const key of keysIn(text)) keys.add(`${key} is a key and no text`)
  })
  if (process.env.APP_URL) {
    // Otherwise the development server reloads the page whenever a file is saved.
    await page.routeWebSocket(/.*/, () => undefined)
    // It bundles each part of the app on first use.
    context.setDefaultTimeout(180_000)
  }
  const errors: string[] = []
  page.on('pageerror', (error) => errors.push(error.message))

  const configuredOrigin = new URL(loadSettings().API_URL!).origin
  const bankOrigin = new URL(url).origin
  await context.route(
    (address) => address.origin !== new URL(site.url).origin,
    (route) => {
      const address = route.request().url()
      return address.startsWith(configuredOrigin)
        ? route.continue({ url: address.replace(configuredOrigin, bankOrigin) })
        : route.abort()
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
    /** Presses the control with this text or label. */
    press: (name: string | RegExp) => press(page, name),
    fill: (label: string | RegExp, value: string) =>
      page.getByLabel(label).filter({ visible: true }).first().fill(value),
    see: (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor(),
    /** Presses the phone's back key, which is the browser's Back. */
    back: async () => {
      await page.waitForTimeout(BETWEEN_BACKS)
      await page.evaluate(() => void setTimeout(() => history.back()))
      await page.waitForTimeout(BETWEEN_BACKS)
    },
    checkAccessibility: () => checkAccessibility(page),
    checkSecrets: (...secrets: string[]) => checkSecrets(page, secrets),
    /** Puts the app into the background, and back into the foreground. */
    leave: () => show(page, 'hidden'),
    comeBack: () => show(page, 'visible'),
    /** Ends the journey. Fails if the page threw errors, showed keys of texts, or showed wrong sums. */
    close: async () => {
      const money = await moneyFaults()
      await context.close()
      await close()
      banks.delete(close)
      assert.deepEqual([...errors, ...money, ...keys], [])
    },
  }
}

/** Opens the app on the phone of a returning customer. */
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

/** The same, signed in. */
export async function signIn(userName: string, options: Options = {}) {
  const app = await openAtSignIn(options)
  await logIn(app, userName, options.language)
  return app
}

/** Enters a one-time password, by default the right one. */
export const enterCode = ({ page }: { page: Page }, code = CODE) =>
  page.locator('input[autocomplete=one-time-code]').last().fill(code)

const DOT = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=='

/** Uploads a picture on a page that asks for one, and waits until it is accepted. */
export async function choosePicture(page: Page, picture: Buffer = Buffer.from(DOT, 'base64')) {
  const chooser = page.waitForEvent('filechooser')
  await page.getByTestId('pickerActionItem').nth(1).click()
  await (await chooser).setFiles({ name: 'page.png', mimeType: 'image/png', buffer: picture })
  await page.getByTestId('picker').and(page.locator('[aria-busy=true]')).waitFor({ state: 'hidden' })
}

/**
 * Waits until a review that the steps open has its own price. If the bank changed the price before, the review would
 * show the new one, and ignore presses until it can have been read.
 */
export async function openReview({ page }: App, endpoint: string, steps: () => Promise<unknown>) {
  // Not the response, which may be the late one to an earlier step.
  const price = page.waitForRequest((request) => request.url().includes(endpoint))
  await steps()
  await (await price).response()
}

/** Waits until a price that has changed without a press can have been read. Reviews ignore earlier presses. */
export const readPrice = ({ page }: App) => page.waitForTimeout(800)

/** Presses the topmost element with exactly this text. */
export const tap = ({ page }: App, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last().click()

async function press(page: Page, name: string | RegExp) {
  if (name === 'Back' || name === 'رجوع') await page.waitForTimeout(BETWEEN_BACKS)
  const buttons = page.getByRole('button', { name }).filter({ visible: true })
  const others = page.getByLabel(name).or(page.getByText(name)).filter({ visible: true })
  await buttons.or(others).first().waitFor()
  // A text may mention the name of a button.
  await ((await buttons.count()) ? buttons : others).first().click()
}

declare const devTools: DevTools

/** Fails if the app still stores a secret, or has sent it to the analytics services. */
async function checkSecrets(page: Page, secrets: string[]) {
  await page.waitForFunction(() => 'devTools' in globalThis)
  const stored = await page.evaluate(() =>
    JSON.stringify([devTools.store.getState(), devTools.told, localStorage.getItem('persist:root')]),
  )
  assert.deepEqual(
    secrets.filter((secret) => stored.includes(secret)),
    [],
  )
}

const show = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, state)

/** Fails if the current screen has serious accessibility problems. */
async function checkAccessibility(page: Page) {
  // Elements that are fading in have too little contrast.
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
