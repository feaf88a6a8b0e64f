import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

/** Every source file in a folder and its subfolders, with its text; without tests. */
export function readSources(folder: string, ending = /\.tsx?$/): { path: string; text: string }[] {
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((path) => ending.test(path) && !/\.test\.tsx?$/.test(path))
    .map((path) => ({ path: join(folder, path), text: readFileSync(join(folder, path), 'utf8') }))
}
