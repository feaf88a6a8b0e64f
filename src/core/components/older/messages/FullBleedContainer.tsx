import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Flex } from '@/core/components/containers/Flex'
import { FullWidth } from '@/core/components/older/containers/FullWidth'

type Props = { color?: string; style?: StyleProp<ViewStyle>; children?: ReactNode }

/** A tinted band across the full width of the screen, within a page with side padding. */
export const FullBleedContainer = ({ color, style, children }: Props) => (
  <FullWidth color={color || '#fbfbfb'}>
    <Flex style={style}>{children}</Flex>
  </FullWidth>
)
