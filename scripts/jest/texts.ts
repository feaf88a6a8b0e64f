/** Loads the texts of the whole app, where the app loads a journey's with its stack. */
import { join } from 'node:path'
import { readSources } from '../sources'

for (const { path } of readSources('src', /(^|\/)texts\.ts$/)) require(join(process.cwd(), path))
