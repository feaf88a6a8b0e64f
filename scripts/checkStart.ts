/** Fails when the browser's app loads more before its first screen than it should (after `npm test -- web`). */
import { existsSync, readFileSync, statSync } from 'node:fs'
import { dirname, join } from 'node:path'

/** The scripts that the page itself loads, in KB. */
const BUDGET = 2300

/** What the first screen stands on. Everything else is loaded by `later`, `lazyScreen` or `import()` when it is used. */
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
  'expo-application',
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
/** Names the whole kit, and so brings it along. */
const KIT = 'src/core/components/index.ts'

const isSource = (module: string) => /\.tsx?$/.test(module)
const endings = ['.web.ts', '.ts', '.web.tsx', '.tsx', '/index.ts']

/** The file behind an import, or the name of its package. */
function resolve(from: string, source: string) {
  if (!/^(\.|@\/)/.test(source)) return source.split('/', source.startsWith('@') ? 2 : 1).join('/')
  const path = source.startsWith('@/') ? join('src', source.slice(2)) : join(dirname(from), source)
  return endings.map((ending) => path + ending).find((file) => existsSync(file))
}

/** What a file imports when it is loaded; types and `import()` are not. */
function importsOf(file: string) {
  const found = readFileSync(file, 'utf8').matchAll(
    /^(?:import|export)\s+(?!type\b)(?:([^'";]*?)\sfrom\s+)?'([^']+)'/gm,
  )
  return [...found]
    .filter(([, names = '']) => !/^\{(\s*type \w+( as \w+)?,?)+\s*\}$/.test(names))
    .flatMap(([, , source]) => resolve(file, source!) ?? [])
}

/** Every module that starts with the app, and the one that first imports it. */
function startedModules(entry: string) {
  const importers = new Map<string, string>([[entry, '']])
  for (const file of importers.keys())
    if (existsSync(file)) for (const module of importsOf(file)) if (!importers.has(module)) importers.set(module, file)
  return importers
}

const problems: string[] = []
for (const [module, importer] of startedModules('index.ts'))
  if (module === KIT || (!isSource(module) && !starters.has(module)))
    problems.push(`${importer} starts with the app and imports ${module}, which must not.`)

const page = readFileSync('dist/web/index.html', 'utf8')
const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => join('dist/web', path!))
const size = Math.round(scripts.reduce((sum, path) => sum + statSync(path).size, 0) / 1024)
if (size > BUDGET) problems.push(`The first screen waits for ${size} KB of scripts; ${BUDGET} KB are allowed.`)

console.log(problems.join('\n') || `The first screen waits for ${size} KB of scripts.`)
process.exit(problems.length ? 1 : 0)
