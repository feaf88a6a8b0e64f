import '../shared/texts'
import type { Field } from './documentKinds'
import './texts'

export const isDay = (field: Field) => field.endsWith('_date')
