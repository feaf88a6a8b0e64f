import type { ReactNode } from 'react'
import { View } from 'react-native'

type Props = { size: number; color?: string; opacity?: number; children?: ReactNode }

/** A circle that holds a drawing. */
export const IconChip = ({ size, color = '#fff', opacity = 1, children }: Props) => (
  <View
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      backgroundColor: color,
      opacity,
      alignItems: 'center',
      justifyContent: 'center',
    }}
  >
    {children}
  </View>
)
