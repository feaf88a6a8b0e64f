import { type Ref, useImperativeHandle, useRef } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { CodeInputBoxes, type CodeInputBoxesRef } from './CodeInputBoxes'

/** Which of the two rows a change came from. */
export const InputPinType = { SET: 'SET', CONFIRM: 'CONFIRM' } as const
export type InputPinType = (typeof InputPinType)[keyof typeof InputPinType]

export type PinInputRowRef = { resetPin: () => void; focus: () => void }

type Props = {
  ref?: Ref<PinInputRowRef>
  numberOfPins: number
  labelText?: string
  inputType: InputPinType
  handleChangePin?: (pin: string, inputType: InputPinType) => void
  /** Marks the PIN as refused. */
  pinConfirmError?: unknown
  containerStyle?: StyleProp<ViewStyle>
}

/** A labelled row of boxes for the digits of a PIN. */
export function PinInputRow({
  ref,
  numberOfPins,
  labelText,
  inputType,
  handleChangePin,
  pinConfirmError,
  containerStyle,
}: Props) {
  const boxes = useRef<CodeInputBoxesRef>(null)
  useImperativeHandle(ref, () => ({
    resetPin: () => boxes.current?.reset(),
    focus: () => boxes.current?.focus(),
  }))
  return (
    <View style={[styles.row, containerStyle]}>
      <Text variant="subtitle3" align="center">
        {labelText}
      </Text>
      <CodeInputBoxes
        ref={boxes}
        accessibilityLabel={labelText}
        numberOfInputs={numberOfPins}
        secureTextEntry
        autoFocus={inputType === InputPinType.SET}
        handleChange={(pin) => handleChangePin?.(pin, inputType)}
        style={styles.boxes}
        boxStyle={[styles.box, pinConfirmError ? styles.wrong : undefined]}
        textStyle={styles.digit}
        focusStyle={styles.focused}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { width: '85%', alignSelf: 'center' },
  boxes: { marginTop: spacing.sm, marginBottom: spacing.xs, minHeight: TOUCH_TARGET, alignItems: 'center' },
  box: { width: 40, height: 40 },
  wrong: { borderColor: '#b00020', backgroundColor: '#fff' },
  digit: { fontSize: 22 },
  focused: { borderColor: '#313131', backgroundColor: 'transparent' },
})
