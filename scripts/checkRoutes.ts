/** Lists the routes that code opens and no navigator declares yet. */
import { readFileSync } from 'node:fs'
import { readSources } from './sources'

const names = new Set(
  [...readFileSync('src/core/navigation/routeNames.ts', 'utf8').matchAll(/export const (\w+)/g)].map(
    (found) => found[1]!,
  ),
)
const declared = new Set<string>()
const opened = new Map<string, string>()

for (const { path, text } of readSources('src')) {
  if (path.endsWith('routeNames.ts')) continue
  for (const [, name] of text.matchAll(/\[(\w+)\]:/g)) if (names.has(name!)) declared.add(name!)
  for (const [, imported] of text.matchAll(/import \{([^}]*)\} from '[^']*routeNames'/g))
    for (const name of imported!.match(/\w+/g) ?? []) if (names.has(name)) opened.set(name, opened.get(name) ?? path)
}

const missing = [...opened].filter(([name]) => !declared.has(name)).sort()
console.log(`${declared.size} routes are declared. Opened by code and not declared yet: ${missing.length}`)
for (const [name, path] of missing) console.log(`  ${name}  (${path})`)
