import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

const source = join(__dirname, '../..')

test('every request has its own action types', () => {
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test|\.web)\.tsx?$/.test(file))
    .map((file) => join(source, file))
    .filter((file) => /\b(defineRead|defineOrder|requestFamily)[<(]/.test(readFileSync(file, 'utf8')))
  expect(files.length).toBeGreaterThan(0)
  // Declaring a request throws if its type is already in use.
  for (const file of files) require(file)
})
