/**
 * Fails for a journey or a stack that isn't part of the app, a route name that no journey declares, a stack file that
 * isn't named …Stack, and two screens with the same name.
 */
import { basename, dirname, join } from 'node:path'
import { JourneyType } from '../src/core/analytics/types'
import { kitRoutes } from '../src/core/app/dev/routes'
import * as appJourneys from '../src/core/app/journeys'
import * as routeNames from '../src/core/navigation/routeNames'
import type { Journey } from '../src/core/navigation/screens'
import { readSources } from './sources'

const problems: string[] = []
const journeys = { ...appJourneys, kitRoutes }
const sources = readSources('src')

/**
 * Holds aliases as well as screens. The check of `routeNames` and the printed count read this map,
 * so it must be filled first.
 */
const owners = new Map<string, string>()
for (const [owner, { routes }] of Object.entries<Journey>(journeys))
  for (const [name, route] of Object.entries(routes)) {
    if (owners.has(name)) problems.push(`${owners.get(name)} and ${owner} both declare ${name}.`)
    // After a duplicate the later journey takes the name, so a third one is reported against the
    // second.
    owners.set(name, owner)
    // A string is an alias and must lead straight to a screen object of the same journey. An alias
    // of an alias is reported too.
    if (typeof route === 'string' && typeof routes[route] !== 'object')
      problems.push(`${name} stands for ${route}, which is no screen of ${owner}.`)
  }

// Analytics takes the journey from the first word of a route. Events of a step with another journey's word are lost.
const followed = new Set<string>(Object.values(JourneyType))
for (const [owner, { routes }] of Object.entries<Journey>(journeys)) {
  const screens = Object.keys(routes).filter((name) => typeof routes[name] === 'object')
  // First words that analytics doesn't follow are dropped. If `cards` and `loans` were followed,
  // Cards_List, Loans_List and Help_Home would give two words and a problem, while Cards_List and
  // Help_Home would pass.
  const words = new Set(screens.map((name) => name.split('_')[0]!.toLowerCase()).filter((word) => followed.has(word)))
  if (words.size > 1) problems.push(`The routes of ${owner} name several analytics journeys: ${[...words].join(', ')}.`)
}

const loadedBy = new Map<string, string>()
for (const { path, text } of sources)
  for (const [, name = '', file] of text.matchAll(/(\w+) = journey\(\s*'\w+',\s*(?:\(\) => import\('([^']+)'\))?/g)) {
    if (!(name in journeys)) problems.push(`${name} (${path}) has no line in src/core/app/journeys.ts.`)
    // The key has no extension: './aStack' imported in src/b/c.ts becomes src/b/aStack. The lookup
    // below strips the extension to match.
    if (file) loadedBy.set(join(dirname(path), file), name)
  }
// Needs a second pass, because a stack file may come before the file that declares its journey.
for (const { path, text } of sources) {
  const stackOf = /export default stack\(\s*(\w+)/.exec(text)?.[1]
  const loader = loadedBy.get(path.replace(/\.tsx?$/, ''))
  // `loader` is undefined when no journey imports the file, so an orphaned stack is reported here
  // as well.
  if (stackOf && stackOf !== loader) problems.push(`${stackOf} does not load its stack, ${path}.`)
  if (stackOf && !/Stack\.tsx?$/.test(path)) problems.push(`${path} must be called …Stack.ts.`)
  if (loader && !stackOf) problems.push(`${path} must have stack(${loader}, …) as its default export.`)
}

for (const [name, route] of Object.entries(routeNames))
  if (!owners.has(route)) problems.push(`${name} is the name of no screen: no journey declares it.`)

const screenFiles = new Map<string, string>()
for (const { path } of sources.filter(({ path }) => path.endsWith('.tsx') && basename(dirname(path)) === 'screens')) {
  const name = basename(path)
  // Only the base name counts: a/screens/Home.tsx and b/screens/Home.tsx clash.
  if (screenFiles.has(name)) problems.push(`${path} has the name of another screen, ${screenFiles.get(name)}.`)
  screenFiles.set(name, path)
}

console.log(`${owners.size} routes are declared.`)
if (problems.length) console.log(problems.join('\n'))
process.exit(problems.length ? 1 : 0)
