/**
 * Opens the exported app several times in Chromium, at normal speed and with the processor slowed four times, and
 * prints medians: `npm run bench` (after `npm test -- web`).
 */
import type { CDPSession, Page } from 'playwright-core'
import { startBank } from '../sandbox/server'
import loadSettings from '../settings/load'
import { NAMES_FOR_PAGES, openBrowser } from './browser'
import { serveApp } from './serve'

const runs = 5
const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0

/** Waits until something of the app is drawn, and tells how long after the page's start. */
const firstScreen = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const look = () => {
          const text = document.getElementById('root')?.innerText.trim()
          if (text) resolve(performance.now())
          else requestAnimationFrame(look)
        }
        look()
      }),
  )

async function measure(slowed: number) {
  const site = await serveApp()
  const { url, close } = await startBank({ port: 0 })
  const settled = new URL(loadSettings().API_URL!).origin
  const results: Record<string, number>[] = []
  for (let run = 0; run < runs; run++) {
    const browser = await openBrowser()
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
    await page.addInitScript(NAMES_FOR_PAGES)
    const tools: CDPSession = await page.context().newCDPSession(page)
    await tools.send('Emulation.setCPUThrottlingRate', { rate: slowed })
    await page.route(`${settled}/**`, (route) =>
      route.continue({ url: route.request().url().replace(settled, new URL(url).origin) }),
    )
    await page.goto(site.url)
    const shown = await firstScreen(page)
    const script = await page.evaluate(() =>
      performance.getEntriesByType('resource').reduce((sum, entry) => {
        const { name, decodedBodySize } = entry as PerformanceResourceTiming
        return name.endsWith('.js') ? sum + decodedBodySize : sum
      }, 0),
    )
    const { usedSize } = await tools.send('Runtime.getHeapUsage')
    results.push({
      'first screen (ms)': shown,
      'script before it (KB)': script / 1024,
      'memory (MB)': usedSize / 1024 / 1024,
    })
    await browser.close()
  }
  site.close()
  await close()
  return Object.fromEntries(
    Object.keys(results[0] ?? {}).map((key) => [key, Math.round(median(results.map((one) => one[key] ?? 0)))]),
  )
}

async function main() {
  console.table({ normal: await measure(1), 'slowed four times': await measure(4) })
}

main().catch((error) => {
  console.error(String(error.message ?? error))
  process.exit(1)
})
