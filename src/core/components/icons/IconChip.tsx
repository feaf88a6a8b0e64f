import { View, type ViewProps } from 'react-native'

type Props = ViewProps & { size: number; color?: string; opacity?: number }

/** A circle that holds something short: a drawing, a number, initials. */
export const IconChip = ({ size, color = '#fff', opacity = 1, style, ...rest }: Props) => (
  <View
    {...rest}
    style={[
      {
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: color,
        opacity,
        alignItems: 'center',
        justifyContent: 'center',
      },
      style,
    ]}
  />
)
