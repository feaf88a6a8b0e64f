import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

const source = join(__dirname, '../..')

test('no two requests of the app take one action type', () => {
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test|\.web)\.tsx?$/.test(file))
    .map((file) => join(source, file))
    .filter((file) => /\b(defineRead|defineOrder|requestFamily)[<(]/.test(readFileSync(file, 'utf8')))
  expect(files.length).toBeGreaterThan(0)
  // A family throws when it is declared with a type that is taken.
  for (const file of files) require(file)
})
