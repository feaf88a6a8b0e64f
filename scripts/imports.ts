/** The imports of the app's source files, resolved as in the browser's sandbox build. */
import { existsSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

/** `bare` is an import for its side effects, `later` an `import()`. Type imports are left out. */
export type Import = { target: string; kind: 'named' | 'bare' | 'later' }

const endings = ['.sandbox.ts', '.sandbox.tsx', '.web.ts', '.ts', '.web.tsx', '.tsx', '/index.ts']

export const isSource = (module: string) => /\.tsx?$/.test(module)

/** The text of a file without comments. */
export const codeOf = (file: string) => readFileSync(file, 'utf8').replace(/^\s*\/\*.*?\*\/|^\s*\/\/[^\n]*/gms, '')

/** The imported file, or the name of the package. */
function resolve(from: string, source: string) {
  if (!/^(\.|@\/)/.test(source)) return source.split('/', source.startsWith('@') ? 2 : 1).join('/')
  const path = source.startsWith('@/') ? join('src', source.slice(2)) : join(dirname(from), source)
  return endings.map((ending) => path + ending).find((file) => existsSync(file))
}

export function importsOf(file: string): Import[] {
  const code = codeOf(file)
  const link = (source = '', kind: Import['kind']) => {
    const target = resolve(file, source)
    return target ? [{ target, kind }] : []
  }
  const immediate = [...code.matchAll(/^(?:import|export)\s+(?!type\b)(?:([^'";]*?)\sfrom\s+)?'([^']+)'/gm)]
    .filter(([, names = '']) => !/^\{(\s*type \w+( as \w+)?,?)+\s*\}$/.test(names))
    .flatMap(([, names, source]) => link(source, names ? 'named' : 'bare'))
  const later = [...code.matchAll(/(?<!typeof )\bimport\(\s*'([^']+)'/g)].flatMap(([, source]) => link(source, 'later'))
  return [...immediate, ...later]
}
