import { type DimensionValue, View, type ViewProps, type ViewStyle } from 'react-native'

type Props = ViewProps & {
  height?: number
  bg?: string
  marginLeft?: number
  marginRight?: number
  width?: DimensionValue
  alignSelf?: ViewStyle['alignSelf']
  horizontal?: boolean
  vertical?: boolean
}

export function LineSeparator({
  height,
  bg = '#e3e7ea',
  marginLeft = 0,
  marginRight = 0,
  width = '100%',
  alignSelf = 'center',
  horizontal: _horizontal,
  vertical: _vertical,
  style,
  ...rest
}: Props) {
  const rule = {
    height: height || 1,
    backgroundColor: bg,
    marginStart: marginLeft,
    marginEnd: marginRight,
    width: width || '90%',
    alignSelf,
  } as const
  return <View {...rest} style={[rule, style]} />
}
