/**
 * Fails when features import each other in a circle. A page that shows a component of a feature above its own loads it
 * with `lazyComponent`.
 */
import { importsOf } from './imports'
import { readSources } from './sources'

const featureOf = (path: string) => /^src\/features\/([^/]+)/.exec(path)?.[1]

/** For each feature, the features that it uses, each with one import as an example. */
const uses = new Map<string, Map<string, string>>()
for (const { path } of readSources('src/features'))
  for (const { target, kind } of importsOf(path)) {
    const [user, used] = [featureOf(path)!, featureOf(target)]
    if (!used || used === user || kind === 'later') continue
    uses.set(user, (uses.get(user) ?? new Map()).set(used, `${path} imports ${target}`))
  }

const circles: string[] = []
const order: string[] = []
function visit(feature: string, path: string[]) {
  if (order.includes(feature)) return
  if (path.includes(feature)) {
    const circle = path.slice(path.indexOf(feature))
    circles.push(circle.map((user, at) => uses.get(user)?.get(circle[at + 1] ?? feature)).join('\n  and '))
    return
  }
  for (const used of uses.get(feature)?.keys() ?? []) visit(used, [...path, feature])
  order.push(feature)
}
for (const feature of uses.keys()) visit(feature, [])

console.log(circles.length ? circles.join('\n') : `Each uses only those before it: ${order.join(', ')}.`)
process.exit(circles.length ? 1 : 0)
