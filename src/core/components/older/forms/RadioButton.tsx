import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Touchable, type TouchableProps } from '@/core/components/buttons/Touchable'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { CheckMark } from '@/core/components/forms/CheckMark'

type Choice = Omit<TouchableProps, 'onPress' | 'style' | 'children'> & {
  text?: string
  onPress?: (value: boolean) => void
  /** The option for "no", whose value is false. */
  falseCase?: boolean
  defaultEnable?: boolean
  style?: StyleProp<ViewStyle>
}

type Props = { buttons?: Choice[]; style?: StyleProp<ViewStyle> }

/** Options for yes and no, side by side. */
export function RadioButton({ buttons = [], style }: Props) {
  const [chosen, setChosen] = useState(() => buttons.map(({ defaultEnable }) => Boolean(defaultEnable)))
  return (
    <View role="radiogroup" style={styles.row}>
      {buttons.map(
        ({ text, onPress, falseCase = false, defaultEnable: _defaultEnable, style: ownStyle, ...rest }, at) => (
          <Touchable
            key={text}
            role="radio"
            aria-checked={Boolean(chosen[at])}
            {...rest}
            onPress={() => {
              setChosen(buttons.map((_, other) => other === at))
              onPress?.(!falseCase)
            }}
            style={[styles.button, chosen[at] && styles.chosen, style, ownStyle]}
          >
            <CheckMark round checked={Boolean(chosen[at])} color={chosen[at] ? '#008000' : undefined} />
            <Text color="#313131">{text}</Text>
          </Touchable>
        ),
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    minWidth: 74,
    minHeight: 46,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: radius.md,
    borderWidth: 1.5,
    borderColor: '#eeeeee',
    backgroundColor: '#ffffff',
  },
  chosen: { borderColor: '#313131' },
})
