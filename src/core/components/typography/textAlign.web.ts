import type { TextStyle } from 'react-native'
import type { Align } from './textAlign'

/** Browsers only mirror `start` and `end`. */
export const textAlign = (align: Align = 'start') =>
  (({ left: 'start', right: 'end', auto: 'start' })[align as string] ?? align) as TextStyle['textAlign']
