import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { type Browser, chromium } from 'playwright-core'

// The first is a browser without windows, which takes a third less of the processor.
const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'chrome']

const chromiumOnPath = () =>
  names
    .flatMap((name) => (process.env.PATH ?? '').split(delimiter).map((folder: string) => join(folder, name)))
    .find((path) => existsSync(path))

/** The Chromium of this machine: the one that CHROMIUM names, else the first on the PATH, else Debian's package. */
export function findChromium() {
  const found = process.env.CHROMIUM ?? chromiumOnPath()
  if (found) return found
  if (process.getuid?.() === 0)
    for (const words of [
      ['update', '-q'],
      ['install', '-qy', 'chromium-headless-shell'],
    ])
      spawnSync('apt-get', words, { stdio: 'inherit' })
  const installed = chromiumOnPath()
  if (!installed)
    throw new Error(
      'No Chromium was found: install one (Debian: apt-get install chromium-headless-shell) or name its path in CHROMIUM.',
    )
  return installed
}

export const openBrowser = (): Promise<Browser> =>
  chromium.launch({
    executablePath: findChromium(),
    args: [
      '--disable-gpu',
      '--disable-quic',
      '--no-first-run',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      // A camera that shows a test picture, and is allowed without a question.
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      // Else a sandboxed frame, such as the captcha's, loads past the routes that a journey sets up.
      '--disable-features=IsolateSandboxedIframes',
    ],
  })

/** The names that tsx gives to functions are unknown to the page that such a function is sent to. */
export const NAMES_FOR_PAGES = 'globalThis.__name = (value) => value'
