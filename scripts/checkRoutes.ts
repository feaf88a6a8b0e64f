/**
 * Fails for a journey or a stack that is not part of the app, and for a route that code names and no journey declares,
 * unless it is among those still to come. That list only shrinks: `--fix` takes off it what has come.
 */
import { spawnSync } from 'node:child_process'
import { readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import * as journeys from '../src/core/app/journeys'
import * as routeNames from '../src/core/navigation/routeNames'
import type { Journey } from '../src/core/navigation/screens'
import { readSources } from './sources'

const TO_COME = 'scripts/routesToCome.txt'

const problems: string[] = []
const values: Record<string, string> = routeNames
const sources = readSources('src').filter(({ path }) => !/routeNames\.ts$|^src\/core\/app\/dev/.test(path))

const owners = new Map<string, string>()
for (const [owner, { routes }] of Object.entries<Journey>(journeys))
  for (const [name, route] of Object.entries(routes)) {
    if (owners.has(name)) problems.push(`${owners.get(name)} and ${owner} both declare ${name}.`)
    owners.set(name, owner)
    if (typeof route === 'string' && typeof routes[route] !== 'object')
      problems.push(`${name} stands for ${route}, which is no screen of ${owner}.`)
  }

const loadedBy = new Map<string, string>()
for (const { path, text } of sources)
  for (const [, name = '', file] of text.matchAll(/(\w+) = journey\(\s*'\w+',\s*(?:\(\) => import\('([^']+)'\))?/g)) {
    if (!(name in journeys)) problems.push(`${name} (${path}) has no line in src/core/app/journeys.ts.`)
    if (file) loadedBy.set(join(dirname(path), file), name)
  }
for (const { path, text } of sources) {
  const stackOf = /export default stack\(\s*(\w+)/.exec(text)?.[1]
  const loader = loadedBy.get(path.replace(/\.tsx?$/, ''))
  if (stackOf && stackOf !== loader) problems.push(`${stackOf} does not load its stack, ${path}.`)
  if (loader && !stackOf) problems.push(`${path} must have stack(${loader}, …) as its default export.`)
}

const linesOf = (text: string) => text.split('\n').filter(Boolean)
const git = (...words: string[]) => spawnSync('git', words, { encoding: 'utf8' }).stdout ?? ''

const listed = linesOf(readFileSync(TO_COME, 'utf8'))
const toCome = listed.filter((name) => name in values && !owners.has(values[name]!))
if (process.argv.includes('--fix')) writeFileSync(TO_COME, toCome.map((name) => `${name}\n`).join(''))
else if (toCome.length < listed.length)
  problems.push(`${listed.length - toCome.length} routes of ${TO_COME} have come: npm run routes -- --fix`)

const firstCommit = linesOf(git('log', '--format=%H', '--diff-filter=A', '--', TO_COME)).at(-1)
const atFirst = new Set(firstCommit ? linesOf(git('show', `${firstCommit}:./${TO_COME}`)) : listed)
for (const name of toCome) if (!atFirst.has(name)) problems.push(`${name} was added to ${TO_COME}, which only shrinks.`)

const awaited = new Set<string>()
for (const { path, text } of sources)
  for (const [, imported = ''] of text.matchAll(/import (?:type )?\{([^}]*)\} from '[^']*routeNames'/g))
    for (const name of imported.match(/\w+/g) ?? []) {
      if (!(name in values) || owners.has(values[name]!)) continue
      if (toCome.includes(name)) awaited.add(name)
      else problems.push(`${path} names ${name}, which no journey declares.`)
    }

console.log(`${owners.size} routes are declared; code names ${awaited.size} that are still to come.`)
if (process.argv.includes('--awaited')) console.log([...awaited].sort().join('\n'))
if (problems.length) console.log(problems.join('\n'))
process.exit(problems.length ? 1 : 0)
