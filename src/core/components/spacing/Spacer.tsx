import { View, type ViewProps } from 'react-native'

/** The steps of all gaps, in layout units. */
export const spacing = { xxs: 2, xs: 4, sm: 8, md: 16, lg: 24, xl: 32, xxl: 40, xxxl: 48 }
export type SpacerSize = keyof typeof spacing

type Props = ViewProps & { size?: SpacerSize; horizontal?: boolean; vertical?: boolean }

/** An empty gap between blocks, down the page or across a row. */
export function Spacer({ size = 'sm', horizontal = false, vertical = true, style, ...rest }: Props) {
  const step = spacing[size] ?? spacing.xs
  return <View {...rest} style={[horizontal ? { width: step } : vertical && { height: step }, style]} />
}
