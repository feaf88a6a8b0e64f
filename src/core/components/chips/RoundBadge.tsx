import { View, type ViewProps } from 'react-native'

type Props = ViewProps & { radius?: number; color?: string }

/** A filled circle that holds something short. */
export function RoundBadge({ radius = 20, color = '#aaa', style, ...rest }: Props) {
  const circle = {
    width: 2 * radius,
    height: 2 * radius,
    borderRadius: radius,
    backgroundColor: color,
    alignItems: 'center',
    justifyContent: 'center',
  } as const
  return <View {...rest} style={[circle, style]} />
}
