import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import {
  type GestureResponderEvent,
  type LayoutChangeEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { endPress } from '@/core/navigation/doublePress'
import { useIsInputLocked } from '@/core/navigation/inputLock'
import { makeStyles } from '@/core/theme/theme'
import { withoutBrowserOutline } from './FieldFrame'
import { fillOtpCode } from './fillOtpCode'
import { LeftToRight } from './LeftToRight'
import { cleanNumber } from './textFormats'

export type CodeInputBoxesRef = { reset: () => void; focus: () => void; blur: () => void }

type Props = Pick<
  TextInputProps,
  | 'keyboardType'
  | 'secureTextEntry'
  | 'autoComplete'
  | 'textContentType'
  | 'autoFocus'
  | 'accessibilityLabel'
  | 'testID'
> & {
  ref?: Ref<CodeInputBoxesRef>
  numberOfInputs: number
  defaultValue?: string
  /** Fills the boxes from right to left. Not for digits, which run from left to right in Arabic, too. */
  isRTL?: boolean
  clearTextOnFocus?: boolean
  /** The last code was refused. */
  invalid?: boolean
  /** Called with the code so far on every change. */
  handleChange?: (code: string) => void
  style?: StyleProp<ViewStyle>
  boxStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  focusStyle?: StyleProp<ViewStyle>
}

/**
 * A box for each character of a code. One invisible text field covers them all, so that pasting, autofill from a text
 * message and screen readers work.
 */
export function CodeInputBoxes({
  ref,
  numberOfInputs,
  keyboardType = 'number-pad',
  secureTextEntry = false,
  defaultValue = '',
  isRTL = false,
  clearTextOnFocus = false,
  invalid = false,
  handleChange,
  style,
  boxStyle,
  textStyle,
  focusStyle,
  ...native
}: Props) {
  const styles = useStyles()
  const input = useRef<TextInputInstance>(null)
  const [width, setWidth] = useState(1)
  const [code, setCode] = useState(defaultValue)
  const [focused, setFocused] = useState(false)

  const isOneTimeCode = native.autoComplete === 'one-time-code'
  // A one-time password may arrive before the response to the request that sends it.
  const isLocked = useIsInputLocked() && !isOneTimeCode

  const change = (text: string) => {
    if (isLocked) return
    endPress()
    let typed = cleanNumber(text)
    if (isOneTimeCode) {
      typed = typed.replace(/\D/g, '')
      // Typing after a refused code starts a new one.
      if (code.length === numberOfInputs && typed.startsWith(code)) typed = typed.slice(numberOfInputs) || code
    }
    const next = typed.slice(0, numberOfInputs)
    setCode(next)
    handleChange?.(next)
  }
  useImperativeHandle(ref, () => ({
    reset: () => setCode(''),
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
  }))

  /** A press on a filled box clears the code from there on. */
  const clearFrom = (x: number) => {
    const box = Math.floor((x / width) * numberOfInputs)
    if (box < code.length) change(code.slice(0, isRTL ? numberOfInputs - 1 - box : box))
  }
  const press = Platform.select<object>({
    web: { onClick: (event: { nativeEvent: MouseEvent }) => clearFrom(event.nativeEvent.offsetX) },
    default: { onTouchEnd: (event: GestureResponderEvent) => clearFrom(event.nativeEvent.locationX) },
  })

  return (
    <LeftToRight
      {...press}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width || 1)}
      style={[styles.row, isRTL && styles.reversed, style]}
    >
      {Object.values(fillOtpCode(numberOfInputs, code)).map((character, at) => {
        const isCurrent = focused && at === Math.min(code.length, numberOfInputs - 1)
        return (
          <View
            key={at}
            aria-hidden
            style={[styles.box, boxStyle, isCurrent && [styles.focusedBox, focusStyle], invalid && styles.invalidBox]}
          >
            {isCurrent && !character ? (
              <View style={styles.cursor} />
            ) : (
              <Text maxFontSizeMultiplier={1.3} align="center" style={[styles.text, textStyle]}>
                {character && secureTextEntry ? '•' : character}
              </Text>
            )}
          </View>
        )
      })}
      <TextInput
        autoComplete="off"
        autoCorrect={false}
        {...native}
        ref={input}
        aria-invalid={invalid}
        value={code}
        onChangeText={change}
        keyboardType={keyboardType}
        // Phones don't autofill a one-time password into a field with `secureTextEntry`. The boxes mask it anyway.
        secureTextEntry={secureTextEntry && !isOneTimeCode}
        caretHidden
        selectionColor="transparent"
        onFocus={() => {
          setFocused(true)
          if (clearTextOnFocus && code) change('')
        }}
        onBlur={() => setFocused(false)}
        style={[styles.input, withoutBrowserOutline]}
      />
    </LeftToRight>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    row: { justifyContent: 'space-between', gap: spacing.sm },
    reversed: { flexDirection: 'row-reverse' },
    box: {
      width: 44,
      flexShrink: 1,
      height: 52,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.sm,
      borderWidth: 2,
      borderColor: '#ccd6de',
      backgroundColor: theme.get('neutral.Field'),
    },
    focusedBox: { borderColor: theme.get('text') },
    invalidBox: { borderColor: theme.get('error'), backgroundColor: theme.get('error', 0.06) },
    cursor: { width: 2, height: 22, backgroundColor: theme.get('text') },
    text: { fontSize: 22, lineHeight: 30 },
    input: { ...StyleSheet.absoluteFill, color: 'transparent', backgroundColor: 'transparent' },
  }),
)
