/*
 * Keeps the README and the pages in `docs` in step with the code. Quoted code blocks are compared
 * with the files they name, paths in the prose must exist, and the feature map must match the
 * folders. The first two tests share the pages and the pattern for code blocks, which one collects
 * and the other cuts out.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { basename } from 'node:path'
import { readSources } from './sources'

const pages = [{ path: 'README.md', text: readFileSync('README.md', 'utf8') }, ...readSources('docs', /\.md$/)]

// A code block names its file after the language; a line "…" marks omitted lines.
const example = /^```\w+ (\S+)\n(.*?)^```$/gms
const shown = pages.flatMap(({ path, text }) =>
  [...text.matchAll(example)].map(([, file = '', code = '']) => ({ page: path, file, code })),
)
test.each(shown)('$page quotes the current code of $file', ({ file, code }) => {
  const source = readFileSync(file, 'utf8')
  // Each part between "…" lines must occur word for word, indentation included, but the order of
  // the parts isn't checked.
  expect(code.split(/^ *…\n/m).filter((part) => !source.includes(part))).toEqual([])
})

test('every file that a page names exists', () => {
  const folders = ['src', 'sandbox', 'scripts', 'e2e', 'settings']
  const files = folders.flatMap((folder) => readdirSync(folder, { recursive: true, encoding: 'utf8' }))
  const names = new Set(files.map((file) => basename(file)))
  const prose = pages.map(({ text }) => text.replace(example, '')).join()
  const named = [
    ...[...prose.matchAll(/\b(?:src|sandbox|scripts|e2e|settings|docs)\/[\w./-]*\w/g)].map(([path]) => path),
    ...[...prose.matchAll(/`([\w.]+\.tsx?)`/g)].map(([, name = '']) => name),
  ]
  // A bare file name may be anywhere in the five folders, while a path must exist from the root.
  expect(named.filter((name) => !names.has(name) && !existsSync(name))).toEqual([])
})

test('the map lists every feature, and only existing folders', () => {
  const map = readFileSync('docs/map.md', 'utf8')
  const [, features = ''] = map.split('## The features')
  const rows = [...features.split('## ')[0]!.matchAll(/^\| `(\w+)`/gm)].map(([, name]) => name)
  // The order counts too: the rows must be sorted as `sort()` does it.
  expect(rows).toEqual(readdirSync('src/features').sort())
  const folders = [...map.matchAll(/`((?!src\/)\w+(?:\/\w+)+)`/g)].map(([, path]) => path!)
  expect(folders.filter((path) => !existsSync(`src/features/${path}`))).toEqual([])
})
