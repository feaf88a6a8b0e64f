import type { TextStyle } from 'react-native'
import type { Align } from './textAlign'

/** Browsers mirror only the logical sides. */
export const textAlign = (align: Align = 'start') =>
  (({ left: 'start', right: 'end', auto: 'start' })[align as string] ?? align) as TextStyle['textAlign']
