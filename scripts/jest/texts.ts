/** Loads the texts of the whole app. The app itself loads a journey's texts with its stack. */
import { join } from 'node:path'
import { readSources } from '../sources'

for (const { path } of readSources('src', /(^|\/)texts\.ts$/)) require(join(process.cwd(), path))
