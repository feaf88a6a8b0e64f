/**
 * Fails if the browser's app loads more code than it should before the customer can go on (after `npm test -- web`).
 */
import { readdirSync, readFileSync, statSync } from 'node:fs'
import { basename, join } from 'node:path'
import { codeOf, importsOf, isSource } from './imports'
import { readSources } from './sources'

/** In KB. */
const BUDGET = {
  /** Loaded by the page itself. */
  start: 2600,
  /** The features' slices and workflows, loaded while the first screen is shown. */
  features: 1000,
  /** Used by more than half of the journeys. */
  shared: 1400,
  /** Needed by a single journey, in addition to the above. */
  journey: 1000,
}

/** Only journeys that use these packages may load them. */
const heavy = /pdf|leaflet|maps|camera|barcode|lottie|forge|graphql|urql|qrcode|view-shot|html2canvas|marked/

/** The packages that the first screen needs. Everything else is loaded on use, by `lazyComponent` or `import()`. */
const starters = new Set([
  '@noble/ciphers',
  '@noble/hashes',
  '@react-native-async-storage/async-storage',
  '@react-navigation/drawer',
  '@react-navigation/native',
  '@react-navigation/stack',
  '@reduxjs/toolkit',
  'axios',
  'dayjs',
  'expo',
  'expo-asset',
  'expo-linear-gradient',
  'i18n-iso-countries',
  'i18next',
  'lucide-react-native',
  'react',
  'react-i18next',
  'react-native',
  'react-native-get-random-values',
  'react-native-safe-area-context',
  'react-native-svg',
  'react-redux',
  'redux',
  'redux-persist',
  'redux-saga',
])
/** Exports the whole kit, so importing it loads everything. */
const KIT = 'src/core/components/index.ts'

const SLICES = 'src/core/app/rootReducer.ts'
const WATCHERS = 'src/core/app/rootWorkflow.ts'
const SCRIPTS = 'dist/web/_expo/static/js/web'

const problems: string[] = []

/** Every module that is loaded at the start, with the first module that imports it. */
function startedModules() {
  const importers = new Map([['index.ts', '']])
  for (const file of importers.keys())
    for (const { target, kind } of isSource(file) ? importsOf(file) : [])
      if (kind !== 'later' && !importers.has(target)) importers.set(target, file)
  return importers
}

function checkSources() {
  const slices = /featureSlices = \{(.*?)\}/s.exec(codeOf(SLICES))?.[1]?.match(/(?<=^ {2})\w+/gm) ?? []
  const readsSlice = new RegExp(`\\b(?:state|[gG]etState\\(\\)|readState\\(\\))\\.(${slices.join('|')})\\b(?!\\?)`)
  const importers = startedModules()
  const chainTo = (module = ''): string => (module ? `${chainTo(importers.get(module))} > ${basename(module)}` : '')
  for (const module of importers.keys()) {
    const isFeature = /^src\/features\/(?!access\/).*\/(state|workflow)\.ts$/.test(module)
    if ([KIT, SLICES, WATCHERS].includes(module) || isFeature || (!isSource(module) && !starters.has(module)))
      problems.push(`${module} must not start with the app:${chainTo(module)}`)
    const slice = isSource(module) && readsSlice.exec(codeOf(module))?.[1]
    if (slice)
      problems.push(`${module} reads the slice ${slice}, which joins later, and starts with the app:${chainTo(module)}`)
  }
}

/** Packages of components that only the kit's own page renders. The kit's index could add them to every journey. */
function packagesOfKitPage() {
  const files = readSources('src').flatMap(({ path }) => (/components\/(index|.+\/family)\.ts$/.test(path) ? [] : path))
  const kit = files.filter((path) => path.startsWith('src/core/components/'))
  const byName = new Map<string, string[]>()
  for (const path of kit)
    for (const [, name = ''] of codeOf(path).matchAll(/^export (?:default |async )*(?:function|const|class) (\w+)/gm))
      byName.set(name, [...(byName.get(name) ?? []), path])

  const used = new Set(files.filter((path) => !/^src\/core\/(components|app\/dev)\//.test(path)))
  for (const path of used)
    for (const word of codeOf(path).match(/\w+/g) ?? []) for (const file of byName.get(word) ?? []) used.add(file)

  const packagesOf = (paths: Iterable<string>) =>
    [...paths].flatMap((path) => importsOf(path).map(({ target }) => target))
  const needed = new Set(packagesOf(used))
  return new Set(packagesOf(kit).filter((name) => !isSource(name) && !needed.has(name)))
}

/** The file that `scripts/metro/splitByJourney.js` writes. */
type Parts = { files: { name: string; packages: string[] }[]; imports: Record<string, Fetch> }
type Fetch = { path: string; files: number[] }

function checkSizes() {
  const list = readdirSync(SCRIPTS).find((name) => name.startsWith('parts-')) ?? 'parts.json'
  const { files, imports }: Parts = JSON.parse(readFileSync(join(SCRIPTS, list), 'utf8'))
  const kbOf = (paths: string[]) => Math.round(paths.reduce((sum, path) => sum + statSync(path).size, 0) / 1024)
  const sizeOf = (parts: number[]) => kbOf(parts.map((at) => join(SCRIPTS, files[at]!.name)))
  const checkSize = (what: string, size: number, allowed: number) => {
    console.log(`${what}: ${size} KB of ${allowed}`)
    if (size > allowed) problems.push(`${what}: ${size - allowed} KB too many.`)
  }

  const fetches = Object.values(imports)
  const journeys = fetches.filter(({ path }) => /^src\/features\/.*(Stack|Screen)\.tsx?$/.test(path))
  const features = [...new Set(fetches.flatMap(({ path, files }) => ([SLICES, WATCHERS].includes(path) ? files : [])))]
  const isShared = (at: number) => journeys.filter(({ files }) => files.includes(at)).length > journeys.length / 2
  const shared = [...files.keys()].filter((at) => !features.includes(at) && isShared(at))
  const forAll = [...features, ...shared]
  const [largest] = journeys
    .map(({ path, files }) => ({ path, size: sizeOf(files.filter((at) => !forAll.includes(at))) }))
    .sort((one, other) => other.size - one.size)

  const page = readFileSync('dist/web/index.html', 'utf8')
  const start = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => join('dist/web', path!))
  checkSize('Before the first screen', kbOf(start), BUDGET.start)
  checkSize('Slices and workflows of the features', sizeOf(features), BUDGET.features)
  checkSize('Shared by most journeys', sizeOf(shared), BUDGET.shared)
  if (largest) checkSize(`The largest journey, ${largest.path}`, largest.size, BUDGET.journey)
  const unused = packagesOfKitPage()
  for (const name of new Set(journeys.flatMap((journey) => journey.files.flatMap((at) => files[at]!.packages))))
    if (unused.has(name)) problems.push(`Journeys wait for ${name}, which only the kit's own page uses.`)
  for (const name of forAll.flatMap((at) => files[at]!.packages))
    if (heavy.test(name))
      problems.push(`Most journeys wait for ${name}: load what uses it by lazyComponent() or import().`)
}

checkSources()
checkSizes()
for (const problem of problems) console.log(`  ${problem}`)
process.exit(problems.length ? 1 : 0)
