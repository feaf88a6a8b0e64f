import type { TextStyle } from 'react-native'

export type Align = 'left' | 'right' | 'center' | 'justify' | 'auto' | 'start' | 'end'

/** Phones mirror left and right automatically in a right-to-left layout. */
export const textAlign = (align: Align = 'start'): TextStyle['textAlign'] =>
  align === 'start' ? 'left' : align === 'end' ? 'right' : align
