import type { ReactNode } from 'react'
import { View } from 'react-native'
import { GUTTER } from '@/core/components/scales'
import { useTheme } from '@/core/theme/theme'

type Props = { paddingTop?: number; paddingBottom?: number; children?: ReactNode }

/** A part of the page on light grey, from one edge of the screen to the other. */
export function GreySection({ paddingTop = 25, paddingBottom = 25, children }: Props) {
  const backgroundColor = useTheme().get('neutral.GrayishGray', 0.25)
  return (
    <View style={{ backgroundColor, paddingTop, paddingBottom, marginHorizontal: -GUTTER, paddingHorizontal: GUTTER }}>
      {children}
    </View>
  )
}
