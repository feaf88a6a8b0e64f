import { Text, type TextProps } from '@/core/components/typography/Text'
import { useHeading } from './useHeading'

/** The heading of a page without a header's name or a `PageHeading`: whoever hears the app begins there. */
export const Heading = (props: TextProps) => <Text {...useHeading(props.children)} role="heading" {...props} />
