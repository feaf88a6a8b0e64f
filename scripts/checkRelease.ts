/**
 * Builds a release for the browser and for Android, and fails if it contains placeholders or anything of the sandbox.
 */
import { spawnSync } from 'node:child_process'
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { PASSWORD } from '../sandbox/bank/people'
import { madeUpRelease, sandbox, sandboxBank } from '../settings/madeUpRelease'
import { isSandboxOnly } from '../settings/sandboxOnly'

const FOLDER = 'dist/release'
/** A domain or a telephone number that belongs to nobody. */
const STAND_IN = /[\w.@-]+\.example(?!s)|(04|971 4) 000 0\d/
/** The settings that a release can't share with the sandbox. Short values are skipped: they occur in other words. */
const ownValues = Object.keys(madeUpRelease)
  .filter((key) => madeUpRelease[key] !== sandbox[key])
  .map((key) => sandbox[key]!)
  .filter((value) => value.length > 7)
const traces = [PASSWORD, sandboxBank, 'signInAs', 'KitPage', ...ownValues]

function build(platform: string, ...args: string[]) {
  const folder = join(FOLDER, platform)
  const { status } = spawnSync('node_modules/.bin/expo', ['export', '-p', platform, '--output-dir', folder, ...args], {
    env: { ...process.env, ...madeUpRelease },
    stdio: ['ignore', 'ignore', 'inherit'],
  })
  if (status !== 0) process.exit(1)
  return readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => join(folder, file))
}

const files = [...build('web'), ...build('android', '--source-maps')]
const problems: string[] = []

for (const file of files.filter((name) => /\.(js|json|html|hbc)$/.test(name))) {
  const content = readFileSync(file)
  for (const trace of traces) if (content.includes(trace)) problems.push(`${file} holds "${trace}".`)
  const [standIn] = STAND_IN.exec(content.toString('latin1')) ?? []
  if (standIn) problems.push(`${file} holds "${standIn.slice(-60)}".`)
}

// The source map lists every file in the bundle.
const sources = files
  .filter((name) => name.endsWith('.map'))
  .flatMap((map): string[] => JSON.parse(readFileSync(map, 'utf8')).sources)
  .map((path) => path.replace(/^\//, ''))
if (!sources.includes('src/core/app/AppRoot.tsx')) problems.push("The source map does not name the app's files.")
for (const path of sources.filter(isSandboxOnly)) problems.push(`The release holds ${path}.`)

console.log(problems.join('\n') || `None of the release's ${sources.length} files is the sandbox's.`)
process.exit(problems.length ? 1 : 0)
