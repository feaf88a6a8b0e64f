import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { type Browser, chromium } from 'playwright-core'

// The first has no windows and uses a third less processor time.
const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'chrome']

const chromiumOnPath = () =>
  names
    .flatMap((name) => (process.env.PATH ?? '').split(delimiter).map((folder: string) => join(folder, name)))
    .find((path) => existsSync(path))

/** The path of Chromium: the one in CHROMIUM, else the first on the PATH, or Debian's package, which this installs. */
export function findChromium() {
  const found = process.env.CHROMIUM ?? chromiumOnPath()
  if (found) return found
  if (process.getuid?.() === 0)
    for (const args of [
      ['update', '-q'],
      ['install', '-qy', 'chromium-headless-shell'],
    ])
      spawnSync('apt-get', args, { stdio: 'inherit' })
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
      // A fake camera with a test picture, allowed without a prompt.
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      // Otherwise requests of a sandboxed frame, such as the captcha's, bypass the routes that a journey sets up.
      '--disable-features=IsolateSandboxedIframes',
    ],
  })

/** tsx wraps functions in a helper, which is missing in a page that such a function is sent to. */
export const NAMES_FOR_PAGES = 'globalThis.__name = (value) => value'
