/**
 * Runs through the exported app several times in Chromium and prints medians (`npm run bench`): at normal speed, with
 * the processor slowed four times, and slowed with each response of the bank delayed as on a phone's network. "The
 * frame alone" is the same app up to the sign-in, without the features behind it.
 */
import { spawnSync } from 'node:child_process'
import { setTimeout as wait } from 'node:timers/promises'
import type { Locator, Page } from 'playwright-core'
import { addBeneficiary, personAt } from '../sandbox/answers/beneficiaries/list'
import { ibanOf } from '../sandbox/bank/numbers'
import { startBank } from '../sandbox/server'
import loadSettings from '../settings/load'
import { NAMES_FOR_PAGES, openBrowser } from './browser'
import { serveApp } from './serve'

const RUNS = 5
const FRAME = 'dist/frame'
const configuredOrigin = new URL(loadSettings().API_URL!).origin

type Figures = Record<string, number>

/** How many times slower the processor is, and how long each response of the bank is delayed, in milliseconds. */
type Phone = { slowed: number; delay: number }

function median(values: number[]) {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0
}

/** The longest time that a text may take to appear, in milliseconds. */
const LIMIT = 60_000

/** The time at which the page has rendered the text and responds to input again. */
const timeOfText = (page: Page, text: string) =>
  page.evaluate(
    ([expected, limit]) =>
      new Promise<number>((resolve, reject) => {
        setTimeout(() => reject(new Error(`"${expected}" has not appeared within ${limit / 1000} s.`)), limit)
        const look = () => {
          if (document.getElementById('root')?.textContent.includes(expected))
            requestAnimationFrame(() => setTimeout(() => resolve(performance.now())))
          else requestAnimationFrame(look)
        }
        look()
      }),
    [text, LIMIT] as const,
  )

/** The time of the customer's last touch. */
const touched = (page: Page) => page.evaluate(() => (globalThis as unknown as { touched: number }).touched)

/** The time from a press until the page has rendered the text. */
async function timeOf(page: Page, control: Locator, text: string) {
  await control.click()
  return (await timeOfText(page, text)) - (await touched(page))
}

/** The longest time between two frames during an interaction. */
async function longestFrame(page: Page, act: () => Promise<unknown>) {
  await page.evaluate(() => {
    const frames: number[] = []
    const record = (time: number) => {
      frames.push(time)
      requestAnimationFrame(record)
    }
    requestAnimationFrame(record)
    Object.assign(globalThis, { frames })
  })
  await act()
  return page.evaluate(() => {
    const { frames } = globalThis as unknown as { frames: number[] }
    return Math.max(...frames.slice(1).map((time, at) => time - frames[at]!))
  })
}

/** Scrolls down as a finger does. */
async function swipe(page: Page, distance: number) {
  await page.mouse.move(200, 500)
  for (let step = 0; step < 20; step++) {
    await page.mouse.wheel(0, distance / 20)
    await page.waitForTimeout(32)
  }
}

/** Opens an exported app for a returning customer, or for a new one. */
async function openApp(folder: string, { slowed, delay }: Phone, isNew = false) {
  const [browser, site, bank] = await Promise.all([openBrowser(), serveApp(folder), startBank({ port: 0 })])
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.addInitScript(NAMES_FOR_PAGES)
  await page.addInitScript((firstTime) => {
    addEventListener('pointerup', ({ timeStamp }) => Object.assign(globalThis, { touched: timeStamp }), true)
    localStorage.setItem('biometry', 'none')
    if (!firstTime) localStorage.setItem('secure:firstTime', 'false')
    const setup = JSON.stringify({ setup: { lang: 'en', notificationPermissionToBeDisplayed: false } })
    localStorage.setItem('persist:root', JSON.stringify({ app: setup }))
  }, isNew)
  await page.route(`${configuredOrigin}/**`, async (route) => {
    if (delay) await wait(delay)
    // The page may be closed by now.
    await route
      .continue({ url: route.request().url().replace(configuredOrigin, new URL(bank.url).origin) })
      .catch(() => undefined)
  })
  const tools = await page.context().newCDPSession(page)
  await tools.send('Emulation.setCPUThrottlingRate', { rate: slowed })
  await page.goto(site.url, { waitUntil: 'commit' })
  const close = async () => {
    await browser.close()
    site.close()
    await bank.close()
  }
  return { page, tools, bank: bank.bank, close }
}

/** Returns the time at which the home is shown. */
async function signIn(page: Page) {
  await page.locator('input').first().fill('sara')
  await page.locator('input[type=password]').fill('Velmora1!')
  await page.getByRole('button', { name: 'Log in' }).click()
  return timeOfText(page, '4 accounts')
}

const named = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last()

async function startFrame(phone: Phone): Promise<Figures> {
  const { page, close } = await openApp(FRAME, phone)
  const shown = await timeOfText(page, 'Log in')
  await close()
  return { 'first screen of the frame alone (ms)': shown }
}

/** The largest journey is the one for new customers, who open it from the welcome screens. */
async function openLargest(phone: Phone): Promise<Figures> {
  const { page, close } = await openApp('dist/web', phone, true)
  await timeOfText(page, 'Open an account')
  await page.waitForTimeout(3000)
  // The slides change automatically, so this press can't wait for the page to be still.
  const button = page.getByRole('button', { name: 'Open an account' }).first()
  await button.evaluate((control: HTMLElement) => {
    Object.assign(globalThis, { touched: performance.now() })
    control.click()
  })
  const opened = (await timeOfText(page, 'Get started')) - (await touched(page))
  await close()
  return { 'opening the largest journey (ms)': opened }
}

async function walk(phone: Phone): Promise<Figures> {
  const { page, tools, close } = await openApp('dist/web', phone)
  const firstScreen = await timeOfText(page, 'Log in')
  const script = await page.evaluate(
    (until) =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd < until)
        .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
    firstScreen,
  )

  const home = await signIn(page)
  const signedIn = home - (await touched(page))
  const answered = await page.evaluate(
    ([bank, until]) =>
      Math.max(
        ...performance
          .getEntriesByType('resource')
          .filter(({ name }) => name.startsWith(bank))
          .map((entry) => (entry as PerformanceResourceTiming).responseEnd)
          .filter((end) => end < until),
      ),
    [configuredOrigin, home] as const,
  )
  const frame = await longestFrame(page, () => swipe(page, 1600))

  await page.mouse.wheel(0, -2000)
  const opened = await timeOf(page, page.getByTestId('Accounts0'), 'Transactions')
  const withGarbage = await tools.send('Runtime.getHeapUsage')
  await tools.send('HeapProfiler.collectGarbage')
  const afterCollection = await tools.send('Runtime.getHeapUsage')
  await page.goBack()

  await page.getByRole('tab', { name: 'Send' }).click()
  const transfer = await timeOf(page, named(page, 'Fatima'), 'Continue')
  await page.getByRole('textbox', { name: /^Amount, / }).fill('10')
  await named(page, 'Continue').click()
  const sent = await timeOf(page, named(page, 'Confirm and send'), 'Money sent')
  await close()
  return {
    'first screen (ms)': firstScreen,
    'script before it (KB)': script / 1024,
    'from sign-in to the home (ms)': signedIn,
    'from its last answer to the home (ms)': home - answered,
    'longest picture while scrolling (ms, aim 50)': frame,
    'opening an account (ms)': opened,
    'opening a transfer (ms)': transfer,
    'from its confirmation to the receipt (ms)': sent,
    'memory (MB)': afterCollection.usedSize / 1024 / 1024,
    'with garbage not yet collected (MB)': withGarbage.usedSize / 1024 / 1024,
  }
}

const BENEFICIARIES = 300

/** A customer with many beneficiaries scrolls through them and searches for one. */
async function meetMany(phone: Phone): Promise<Figures> {
  const { page, bank, close } = await openApp('dist/web', phone)
  for (let number = 0; number < BENEFICIARIES; number++) {
    const person = personAt('Gulf Pearl Bank', 'LOCAL', `Payee ${number}`, ibanOf(String(5550000 + number), '971'))
    addBeneficiary(bank.customer('sara'), { ...person, nickname: person.fullName }, 0)
  }
  await signIn(page)
  await page.getByRole('tab', { name: 'Send' }).click()
  await named(page, 'Beneficiaries').click()
  await timeOfText(page, 'Payee 1')
  await page.waitForTimeout(1000)
  const frame = await longestFrame(page, async () => {
    await swipe(page, 4000)
    await page.mouse.wheel(0, -20_000)
    await page.waitForTimeout(500)
    await page.getByRole('textbox').filter({ visible: true }).last().pressSequentially('payee 29', { delay: 200 })
    await page.waitForTimeout(500)
  })
  await close()
  return { [`longest picture among ${BENEFICIARIES} beneficiaries (ms, aim 100)`]: frame }
}

/** The upper limits for times, in per cent of the time that the frame alone takes to its first screen. */
const AIMS = {
  'first screen': 120,
  'from sign-in to the home': 50,
  'opening an account': 33,
  'opening the largest journey': 33,
  'opening a transfer': 33,
}

/** The upper limits in milliseconds, on a slow phone with a phone's network. */
const AIMS_IN_NETWORK: Figures = { 'from sign-in to the home (ms)': 1150, 'opening an account (ms)': 400 }

async function measure(phone: Phone) {
  const results: Figures[] = []
  for (let run = 0; run < RUNS; run++)
    results.push({
      ...(await startFrame(phone)),
      ...(await walk(phone)),
      ...(await meetMany(phone)),
      ...(await openLargest(phone)),
    })
  const medianOf = (key: string) => median(results.map((one) => one[key] ?? 0))
  const frame = medianOf('first screen of the frame alone (ms)')
  return Object.fromEntries([
    ...Object.keys(results[0] ?? {}).map((key) => [key, Math.round(medianOf(key))]),
    ...Object.entries(AIMS).map(([time, aim]) => [
      `${time} (% of the frame, aim ${aim})`,
      Math.round((100 * medianOf(`${time} (ms)`)) / frame),
    ]),
  ])
}

function build(folder: string, settings = {}) {
  const expo = ['node_modules/.bin/expo', 'export', '--platform', 'web', '--output-dir', folder]
  const { status } = spawnSync(process.execPath, expo, {
    env: { ...process.env, ...settings, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  })
  if (status) throw new Error(`${folder} could not be built.`)
}

async function main() {
  build('dist/web')
  build(FRAME, { FRAME_ALONE: '1' })
  const normal = await measure({ slowed: 1, delay: 0 })
  const slowed = await measure({ slowed: 4, delay: 0 })
  const inNetwork = await measure({ slowed: 4, delay: 200 })
  const rows = Object.keys(normal).map((figure) => {
    const aim = AIMS_IN_NETWORK[figure]
    return [
      figure,
      {
        normal: normal[figure],
        'slowed four times': slowed[figure],
        ...(!figure.includes('%') && { 'and answers 200 ms later': inNetwork[figure] }),
        ...(aim && { 'aim there': aim }),
      },
    ]
  })
  console.table(Object.fromEntries(rows))
}

main().catch((error) => {
  console.error(String(error.message ?? error))
  process.exit(1)
})
