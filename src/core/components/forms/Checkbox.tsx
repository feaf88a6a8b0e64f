import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Touchable, type TouchableProps } from '@/core/components/buttons/Touchable'
import { radius, TOUCH_TARGET } from '@/core/components/scales'
import { Spacer, type SpacerSize } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useKeyedState } from '@/core/state/useKeyedState'
import { CheckMark } from './CheckMark'

/** The side of the label that the box is on. */
export const Placement = { LEFT: 0, RIGHT: 1 } as const

type Props = Omit<TouchableProps, 'children' | 'onPress'> & {
  checked?: boolean
  onChange?: () => void
  text?: ReactNode
  boldText?: boolean
  subText?: string
  subTextVariant?: string
  color?: string
  heighted?: boolean
  spacerSize?: SpacerSize
  placement?: (typeof Placement)[keyof typeof Placement]
  /** A frame around box and label. */
  borderColor?: string
  borderWidth?: number
}

/** A checkbox with its label. It toggles on every press, and is reset whenever `checked` changes. */
export function Checkbox({
  checked = false,
  onChange,
  text = 'Checkbox',
  boldText,
  subText,
  subTextVariant = 'paragraph5',
  color,
  heighted = true,
  spacerSize = 'sm',
  placement = Placement.LEFT,
  borderColor,
  borderWidth,
  testID = 'checkbox',
  style,
  ...rest
}: Props) {
  const [ticked, setTicked] = useKeyedState(checked)
  const press = () => {
    setTicked(!ticked)
    onChange?.()
  }

  return (
    <Touchable
      role="checkbox"
      aria-checked={ticked}
      pressedOpacity={1}
      {...rest}
      testID={`${testID}Touchable`}
      onPress={press}
      style={[styles.row, placement === Placement.RIGHT && styles.boxLast, { borderColor, borderWidth }, style]}
    >
      <CheckMark checked={ticked} color={color} />
      <Spacer horizontal size={spacerSize} />
      {/* On phones, an empty label would take the whole row, and leave no space for what is beside the box. */}
      {!!(text || subText) && (
        <View style={styles.label}>
          <Text
            testID={`${testID}Label`}
            variant={boldText ? 'subtitle3' : 'paragraph4'}
            heighted={heighted}
            color={color}
          >
            {text}
          </Text>
          {!!subText && (
            <Text testID={`${testID}SubLabel`} variant={subTextVariant} heighted grey color={color}>
              {subText}
            </Text>
          )}
        </View>
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: TOUCH_TARGET, borderRadius: radius.xs },
  boxLast: { flexDirection: 'row-reverse' },
  label: { flex: 1 },
})
