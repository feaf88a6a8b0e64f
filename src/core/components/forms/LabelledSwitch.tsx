import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'
import { Switch } from './Switch'

type Props = {
  label?: string
  isSwitchOn?: boolean
  handleSwitch?: (isOn: boolean) => void
  disabled?: boolean
  containerStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** A switch with its label. A press anywhere in the row toggles it. */
export function LabelledSwitch({
  label,
  isSwitchOn = false,
  handleSwitch,
  disabled = false,
  containerStyle,
  testID,
}: Props) {
  const theme = useTheme()
  const flip = () => handleSwitch?.(!isSwitchOn)
  return (
    <Touchable
      // Screen readers use the switch itself. The row only enlarges the touch target.
      accessible={false}
      role="presentation"
      tabIndex={-1}
      testID={testID}
      disabled={disabled}
      pressedOpacity={1}
      onPress={flip}
      style={[styles.row, containerStyle]}
    >
      <Text aria-hidden opacity={disabled ? 0.5 : 1} wrap>
        {label}
      </Text>
      <Switch
        accessibilityLabel={label}
        color={theme.get('text')}
        value={isSwitchOn}
        disabled={disabled}
        onValueChange={flip}
      />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.md,
    minHeight: TOUCH_TARGET,
  },
})
