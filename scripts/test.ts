/**
 * Runs all checks of the project, or only the named ones and those they need: `npm test -- types unit`. Other words
 * select the tests and journeys whose path contains one of them: `npm test -- journeys cards`.
 */
import { spawn } from 'node:child_process'
import { readdirSync, readFileSync } from 'node:fs'
import { cpus } from 'node:os'
import { findChromium } from './browser'

type Check = {
  command: () => string[]
  /** Runs these first, and fails if they fail. */
  needs?: () => string[]
  /** Starts after these if they run too, to use the bundler's cache or a free processor. */
  after?: string[]
}

const bin = (name: string, ...words: string[]) => [`node_modules/.bin/${name}`, ...words]
const tsx = (...words: string[]) => [process.execPath, '--import', 'tsx', ...words]
const expo = (folder: string, ...words: string[]) => bin('expo', 'export', '--output-dir', `dist/${folder}`, ...words)
/** The digital brand's app is a separate build. */
const digitalBrand = ['env', 'APP_ID=OZA', 'DEFAULT_USER_SEGMENT=OZA']

const checks: Record<string, Check> = {
  types: { command: () => bin('tsc', '--noEmit') },
  lint: { command: () => bin('oxlint', '--deny-warnings') },
  format: { command: () => bin('biome', 'format', '.') },
  texts: { command: () => tsx('scripts/checkTexts.ts') },
  routes: { command: () => tsx('scripts/checkRoutes.ts') },
  circles: { command: () => tsx('scripts/checkCircles.ts') },
  unit: { command: () => bin('jest', `--maxWorkers=${Math.max(1, cpus().length - 3)}`, ...chosenPaths) },
  web: { command: () => expo('web', '-p', 'web') },
  oza: { command: () => [...digitalBrand, ...expo('oza', '-p', 'web')], after: ['web'] },
  start: { command: () => tsx('scripts/checkStart.ts'), needs: () => ['web'] },
  // Bytecode is built by the release check.
  phones: { command: () => expo('phones', '-p', 'ios', '-p', 'android', '--no-bytecode'), after: ['web', 'unit'] },
  phone: { command: () => tsx('scripts/checkPhone.ts'), needs: () => ['phones'] },
  release: { command: () => tsx('scripts/checkRelease.ts'), after: ['web', 'unit', 'phones'] },
  journeys: { command: () => tsx('--test', '--test-concurrency=8', ...journeys()), needs: buildsOfJourneys },
}

const words = process.argv.slice(2)
const named = words.filter((word) => word in checks)
const chosenPaths = words.filter((word) => !(word in checks))

const journeys = () =>
  readdirSync('e2e', { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.test.ts'))
    .filter((file) => !chosenPaths.length || chosenPaths.some((word) => file.includes(word)))
    .map((file) => `e2e/${file}`)

/** No builds if APP_URL names a running development server. */
function buildsOfJourneys() {
  if (process.env.APP_URL) return []
  return journeys().some((file) => readFileSync(file, 'utf8').includes('dist/oza')) ? ['web', 'oza'] : ['web']
}

const environment = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', FORCE_COLOR: '0' }

function run(name: string, [command = '', ...words]: string[]): Promise<boolean> {
  const started = Date.now()
  return new Promise((resolve) => {
    const child = spawn(command, words, { env: environment, stdio: ['ignore', 'pipe', 'pipe'] })
    let output = ''
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (data) => (output += data))
    child.on('close', (code) => {
      const passed = code === 0
      const tail = passed ? output.split('\n').slice(-10).join('\n') : output.slice(-20_000)
      console.log(
        `\n── ${name}: ${passed ? 'passed' : 'FAILED'} in ${Math.round((Date.now() - started) / 1000)} s\n${tail.trim()}`,
      )
      resolve(passed)
    })
  })
}

async function main() {
  if (chosenPaths.length && !named.includes('journeys') && !named.includes('unit'))
    throw new Error(`There is no check named ${chosenPaths.join(', ')}; there are ${Object.keys(checks).join(', ')}.`)
  const selected = new Set(named.length ? named : Object.keys(checks))
  if (selected.has('journeys')) {
    if (!journeys().length) throw new Error(`No path under e2e holds ${chosenPaths.join(' or ')}.`)
    findChromium()
  }
  for (const name of selected) for (const needed of checks[name]!.needs?.() ?? []) selected.add(needed)

  // A check must be listed after those that it waits for.
  const results = new Map<string, Promise<boolean>>()
  async function start(name: string, { command, needs, after = [] }: Check) {
    await Promise.all(after.map((other) => results.get(other)))
    const passed = await Promise.all((needs?.() ?? []).map((other) => results.get(other)))
    return passed.every(Boolean) && run(name, command())
  }
  for (const [name, check] of Object.entries(checks)) if (selected.has(name)) results.set(name, start(name, check))

  const failed: string[] = []
  for (const [name, passed] of results) if (!(await passed)) failed.push(name)
  console.log(`\n${results.size - failed.length} passed, ${failed.length} failed ${failed.join(', ')}`.trimEnd())
  process.exit(failed.length ? 1 : 0)
}

main().catch((error) => {
  console.error(String(error.message ?? error))
  process.exit(1)
})
