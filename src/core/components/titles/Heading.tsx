import type { RefAttributes } from 'react'
import type { TextInstance } from 'react-native'
import { Text, type TextProps } from '@/core/components/typography/Text'
import { useHeading } from './useHeading'

/** The heading of a page without a header title or a `PageHeading`. Screen readers start there. */
export const Heading = ({ ref, ...props }: TextProps & RefAttributes<TextInstance>) => (
  <Text {...useHeading(props.children, false, ref)} role="heading" {...props} />
)
