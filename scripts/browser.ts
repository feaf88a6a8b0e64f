import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { type Browser, chromium } from 'playwright-core'

/** The Chromium of this machine: the one that CHROMIUM names, else the first on the PATH. */
export function findChromium() {
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'chrome']
  const folders = (process.env.PATH ?? '').split(delimiter)
  const found =
    process.env.CHROMIUM ??
    folders.flatMap((f: string) => names.map((n) => join(f, n))).find((path: string) => existsSync(path))
  if (!found)
    throw new Error('No Chromium was found: install one (Debian: apt-get install chromium) or name it in CHROMIUM.')
  return found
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
    ],
  })
