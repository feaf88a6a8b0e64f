/**
 * Opens a route of the running app (`npm start`) at phone size, with a new sandbox bank, and saves a screenshot.
 *
 *   npm run look -- ROUTE_DASHBOARD --as sara --lang ar --out looks/home.png
 *
 *   --params '{"id":1}'       parameters of the route
 *   --as NAME                 sign in as this customer of the sandbox bank first
 *   --lang ar   --segment ISLAMIC_GOLD   --width 320   --height 844   --wait 2000 (least delay before saving, in ms)
 *   --press TEXT   --fill LABEL=VALUE   --scroll PIXELS    steps, in the order given
 *   --full                    the full height of the content, as far as the page can grow
 *   --url http://…            instead of the development server's address
 */
import { mkdirSync } from 'node:fs'
import { dirname } from 'node:path'
import type { Page } from 'playwright-core'
import { startBank } from '../sandbox/server'
import loadSettings from '../settings/load'
import type { DevTools } from '../src/core/app/dev/devTools'
import { openBrowser } from './browser'

type Step = { kind: string; value: string }

function readArguments(args: string[]) {
  const options: Record<string, string> = {}
  const steps: Step[] = []
  let route = ''
  for (let at = 0; at < args.length; at++) {
    const arg = args[at]!
    if (!arg.startsWith('--')) route = arg
    else if (['--press', '--fill', '--scroll'].includes(arg))
      steps.push({ kind: arg.slice(2), value: args[++at] ?? '' })
    else if (arg === '--full') options.full = 'yes'
    else options[arg.slice(2)] = args[++at] ?? ''
  }
  return { route, options, steps }
}

async function runStep(page: Page, { kind, value }: Step) {
  if (kind === 'press') {
    const target = page
      .getByRole('button', { name: value })
      .or(page.getByLabel(value))
      .or(page.getByText(value, { exact: true }))
    await target.filter({ visible: true }).first().click({ timeout: 5000 })
  } else if (kind === 'fill') {
    const [label = '', text = ''] = value.split(/=(.*)/s)
    const field = page.getByLabel(label).or(page.getByPlaceholder(label)).filter({ visible: true }).first()
    await field.fill(text, { timeout: 5000 })
  } else {
    await page.mouse.move(100, 400)
    await page.mouse.wheel(0, Number(value))
  }
  await page.waitForTimeout(500)
}

/** Returns a function that waits until no request is pending and two screenshots in a row are the same. */
function settling(page: Page) {
  const pending = new Set<object>()
  page.on('request', (request) => pending.add(request))
  page.on('requestfinished', (request) => pending.delete(request))
  page.on('requestfailed', (request) => pending.delete(request))
  return async (atLeast = 0) => {
    await page.waitForTimeout(atLeast)
    let last = ''
    for (let looks = 0; looks < 40; looks++) {
      const next = (await page.screenshot()).toString('base64')
      if (next === last && !pending.size) return
      last = next
      await page.waitForTimeout(250)
    }
  }
}

async function main() {
  const { route, options, steps } = readArguments(process.argv.slice(2))
  const browser = await openBrowser()
  const page = await browser.newPage({
    viewport: { width: Number(options.width ?? 390), height: Number(options.height ?? 844) },
  })
  const settle = settling(page)
  const bank = await startBank({ port: 0 })
  const configuredOrigin = new URL(loadSettings().API_URL!).origin
  await page.route(`${configuredOrigin}/**`, (call) =>
    call.continue({ url: call.request().url().replace(configuredOrigin, new URL(bank.url).origin) }),
  )
  // Otherwise the development server reloads the page whenever a file is saved.
  await page.routeWebSocket(/.*/, () => undefined)
  page.on('pageerror', (error) => console.error(`page error: ${error.message.slice(0, 1500)}`))
  page.on('console', (message) => {
    if (message.type() === 'error') console.error(`console: ${message.text().slice(0, 1500)}`)
  })

  const setup = {
    ...(options.lang && { lang: options.lang, selected: true }),
    ...(options.segment && { userSegments: options.segment }),
  }
  await page.addInitScript(
    (stored) => {
      if (top === self && !localStorage.getItem('persist:root')) localStorage.setItem('persist:root', stored)
    },
    JSON.stringify({ app: JSON.stringify({ setup }), _persist: '{"version":-1,"rehydrated":true}' }),
  )

  // A development server that has just started has to bundle the app first.
  await page.goto(options.url ?? 'http://localhost:8081/', { timeout: 180_000 })
  await page.waitForFunction(() => 'devTools' in globalThis && devTools.getCurrentRoute(), undefined, {
    timeout: 60_000,
  })
  if (options.as) await page.evaluate((name) => devTools.signInAs(name), options.as)
  if (route)
    await page.evaluate(([name, params]) => devTools.open(name, params), [
      route,
      JSON.parse(options.params ?? '{}'),
    ] as const)
  await page.waitForTimeout(500)
  for (const step of steps) {
    // The step's target may be on a screen that the development server is still bundling.
    await settle()
    await runStep(page, step)
  }
  await settle(Number(options.wait ?? 0))

  if (options.full) {
    const height = await page.evaluate(() =>
      Math.max(...[...document.querySelectorAll('*')].map((element) => element.scrollHeight)),
    )
    await page.setViewportSize({ width: Number(options.width ?? 390), height: Math.min(height + 200, 12_000) })
    await settle()
  }
  const out = options.out ?? 'looks/look.png'
  mkdirSync(dirname(out), { recursive: true })
  await page.screenshot({ path: out })
  console.log(`${out} shows ${await page.evaluate(() => devTools.getCurrentRoute())}`)
  await browser.close()
  await bank.close()
}

declare const devTools: DevTools & { signInAs(name: string): Promise<void> }

main().catch((error) => {
  console.error(String(error.message ?? error))
  process.exit(1)
})
