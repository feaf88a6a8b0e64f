import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { Touchable, type TouchableProps } from '@/core/components/buttons/Touchable'
import { radius } from '@/core/components/scales'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text, type TextProps } from '@/core/components/typography/Text'
import { logicalStyle } from '@/core/theme/logicalStyle'
import { groundFor, inkOn, tintOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { capitalizeFirstLetter, isString } from '@/core/utils/texts'
import { toRgba } from '@/core/utils/toRgba'

type Props = Pick<TouchableProps, 'onPress' | 'disabled' | 'testID' | 'accessibilityLabel'> & {
  children?: ReactNode
  icon?: ReactNode
  /** A theme path for the background colour. The text then has the matching colour. */
  themeVariant?: string
  bgColour?: string
  /** Uses the colour itself instead of a light tint of it. */
  bgSolid?: boolean
  textColor?: string
  textVariant?: string
  textStyleProps?: Partial<TextProps>
  captalize?: boolean
  topPadding?: number
  bottomPadding?: number
  vertical?: number
  justifyContent?: ViewStyle['justifyContent']
  fullWidth?: boolean
} & Omit<ViewStyle, 'justifyContent'>

/** A small tag. Any unknown property is a style. */
export function ThemedTag({
  children,
  icon,
  onPress,
  disabled,
  testID,
  accessibilityLabel,
  themeVariant,
  bgColour,
  bgSolid,
  textColor,
  textVariant = 'caption3',
  textStyleProps,
  captalize,
  topPadding = 4,
  bottomPadding = 4,
  vertical,
  justifyContent = 'flex-start',
  fullWidth,
  ...own
}: Props) {
  const theme = useTheme()
  // Callers pass colours as well as theme paths.
  const color = bgColour ? theme.get(bgColour) || bgColour : theme.get('action')
  const onPrimary = theme.get('onPrimary')
  const look = themeVariant
    ? { ground: groundFor(onPrimary, theme.get(themeVariant)), ink: onPrimary }
    : {
        ground: bgSolid ? color : toRgba(color, 0.1),
        ink: inkOn(bgSolid ? color : tintOf(color), textColor ?? theme.get('action')),
      }
  return (
    <Touchable
      onPress={onPress}
      // Extends the touch target of a low tag to 44 units in height.
      hitSlop={{ top: 9, bottom: 9 }}
      disabled={disabled}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      style={[
        {
          backgroundColor: look.ground,
          maxWidth: '100%',
          borderRadius: radius.xs,
          paddingHorizontal: 10,
          paddingTop: vertical || topPadding,
          paddingBottom: vertical || bottomPadding,
        },
        logicalStyle(own),
      ]}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent, flexGrow: fullWidth ? 1 : 0 }}>
        {icon}
        {icon && <Spacer horizontal size="xs" />}
        <Text wrap heighted variant={textVariant} color={look.ink} {...textStyleProps}>
          {captalize && isString(children) ? capitalizeFirstLetter(children) : children}
        </Text>
      </View>
    </Touchable>
  )
}
