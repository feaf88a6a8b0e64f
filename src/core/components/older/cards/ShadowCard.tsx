import { Touchable, type TouchableProps } from '@/core/components/buttons/Touchable'
import { radius } from '@/core/components/scales'
import { useTheme } from '@/core/theme/theme'

type Props = TouchableProps & {
  borderRadius?: number
  onSelect?: () => void
  shadowOpacity?: number
  shadowRadius?: number
}

/** A raised card that can be pressed. */
export function ShadowCard({
  borderRadius = radius.lg,
  onSelect,
  shadowOpacity = 0.2,
  shadowRadius = 3,
  style,
  ...rest
}: Props) {
  const backgroundColor = useTheme().get('background')
  const boxShadow = `1px 1px ${shadowRadius}px rgba(0, 0, 0, ${shadowOpacity})`
  return <Touchable {...rest} onPress={onSelect} style={[{ borderRadius, backgroundColor, boxShadow }, style]} />
}
