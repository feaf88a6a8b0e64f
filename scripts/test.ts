/**
 * Runs the checks of the whole project, or only those that are named: `npm test`, `npm test -- types unit`.
 */
import { spawn } from 'node:child_process'
import { readdirSync } from 'node:fs'
import { cpus } from 'node:os'
import { findChromium } from './browser'

const node = process.execPath
const bin = (name: string) => `node_modules/.bin/${name}`
const expo = (platform: string, folder = platform) => [
  ...[bin('expo'), 'export', '--platform', platform],
  ...['--output-dir', `dist/${folder}`],
]
/** The digital brand's app is a build of its own. */
const digitalBrand = ['env', 'APP_ID=OZA', 'DEFAULT_USER_SEGMENT=OZA']

const journeys = readdirSync('e2e').flatMap((file) => (file.endsWith('.test.ts') ? [`e2e/${file}`] : []))

/** In the order in which they are told; those of one row run side by side. */
const rows: Record<string, string[]>[] = [
  {
    types: [bin('tsc'), '--noEmit'],
    lint: [bin('oxlint'), '--deny-warnings'],
    format: [bin('biome'), 'format', '.'],
    texts: [node, '--import', 'tsx', 'scripts/checkTexts.ts'],
    routes: [node, '--import', 'tsx', 'scripts/checkRoutes.ts'],
  },
  {
    unit: [bin('jest'), '--maxWorkers', String(Math.max(1, cpus().length - 3))],
    web: expo('web'),
    oza: [...digitalBrand, ...expo('web', 'oza')],
  },
  {
    start: [node, '--import', 'tsx', 'scripts/checkStart.ts'],
    phones: expo('android').concat('--platform', 'ios'),
    journeys: [node, '--import', 'tsx', '--test', '--test-concurrency=4', ...journeys],
  },
]

const environment = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', FORCE_COLOR: '0' }

function run(name: string, [command = '', ...words]: string[]): Promise<{ name: string; passed: boolean }> {
  const started = Date.now()
  return new Promise((resolve) => {
    const child = spawn(command, words, { env: environment, stdio: ['ignore', 'pipe', 'pipe'] })
    let output = ''
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (data) => (output += data))
    child.on('close', (code) => {
      const passed = code === 0
      const tail = passed ? output.split('\n').slice(-14).join('\n') : output.slice(-20_000)
      console.log(
        `\n── ${name}: ${passed ? 'passed' : 'FAILED'} in ${Math.round((Date.now() - started) / 1000)} s\n${tail.trim()}`,
      )
      resolve({ name, passed })
    })
  })
}

async function main() {
  const wanted = process.argv.slice(2)
  const known = rows.flatMap((row) => Object.keys(row))
  const unknown = wanted.filter((name) => !known.includes(name))
  if (unknown.length) throw new Error(`There is no check named ${unknown.join(', ')}; there are ${known.join(', ')}.`)
  if (!wanted.length || wanted.includes('journeys')) findChromium()

  const results = []
  for (const row of rows) {
    const chosen = Object.entries(row).filter(([name]) => !wanted.length || wanted.includes(name))
    results.push(...(await Promise.all(chosen.map(([name, words]) => run(name, words)))))
    if (results.some(({ passed }) => !passed)) break
  }
  const failed = results.filter(({ passed }) => !passed)
  console.log(`\n${results.length - failed.length} passed, ${failed.length} failed`)
  process.exit(failed.length ? 1 : 0)
}

main().catch((error) => {
  console.error(String(error.message ?? error))
  process.exit(1)
})
