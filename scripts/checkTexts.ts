/** Fails for a text that one language lacks, and for a key that code uses and no text file holds. */
import { readSources } from './sources'

type Texts = { [key: string]: string | Texts }

const keysOf = (texts: Texts, before = ''): string[] =>
  Object.entries(texts).flatMap(([key, value]) =>
    typeof value === 'string' ? [before + key] : keysOf(value, `${before}${key}.`),
  )
// A plural form counts as its key: Arabic has more forms than English.
const plain = (key: string) => key.replace(/_(zero|one|two|few|many|other)$/, '')

const problems: string[] = []
const known = { en: new Set<string>(), ar: new Set<string>() }
const files = readSources('src', /(^|\/)(en|ar)\.json$/)

for (const { path, text } of files) {
  const language = path.endsWith('en.json') ? 'en' : 'ar'
  for (const key of keysOf(JSON.parse(text))) known[language].add(plain(key))
}
for (const key of known.en) if (!known.ar.has(key)) problems.push(`${key} has no Arabic text`)
for (const key of known.ar) if (!known.en.has(key)) problems.push(`${key} has no English text`)

const branches = new Set(
  [...known.en].flatMap((key) => key.split('.').map((_, at, steps) => steps.slice(0, at + 1).join('.'))),
)
for (const { path, text } of readSources('src'))
  for (const [, key] of text.replace(/\/\*.*?\*\//gs, '').matchAll(/\b(?:t|translate)\(\s*'([\w-]+(?:\.[\w-]+)+)'/g))
    if (!branches.has(key!)) problems.push(`${key} is used in ${path} and has no text`)

console.log(`${known.en.size} texts in ${files.length} files`)
for (const problem of problems) console.log(`  ${problem}`)
process.exit(problems.length ? 1 : 0)
