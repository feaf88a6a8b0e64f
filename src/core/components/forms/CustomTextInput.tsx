import { type ReactNode, type Ref, useId, useImperativeHandle, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { Link } from '@/core/components/links/Link'
import { TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { isRightToLeft } from '@/core/i18n/texts'
import { useTheme } from '@/core/theme/theme'
import { FieldFrame, useValueInset, withoutBrowserOutline } from './FieldFrame'
import { FieldNote } from './FieldNote'
import { LeftToRight } from './LeftToRight'
import { ProgressNote } from './ProgressNote'
import { cleanNumber, showIn, type TextFormatName, textFormats, withoutPrefix } from './textFormats'
import { useCursor } from './useCursor'

export type CustomTextInputRef = { focusTextInput: () => void }

export type CustomTextInputProps = Omit<TextInputProps, 'style' | 'ref'> & {
  ref?: Ref<CustomTextInputRef>
  label?: string
  /** What is wrong with the value, or true for the look of an error without words. */
  error?: string | boolean
  showErrorText?: boolean
  /** Help under the field; an error takes its place. */
  tip?: string
  /** Shows the value in groups while it is typed; the value itself stays plain. */
  format?: TextFormatName
  /** A currency, country code or other fixed text before the value. */
  prefix?: ReactNode
  leftIcon?: ReactNode
  right?: ReactNode
  rightIcon?: ReactNode
  onRightIconPress?: () => void
  /** With `secureTextEntry`: lets the customer look at the text. */
  showSecureText?: boolean
  showPlaceHolderBydefault?: boolean
  linkText?: string
  onLinkText?: () => void
  /** A fraction from 0 to 1, drawn as a line under the field, and the words under that. */
  progress?: number
  progressMessage?: string
  /** Counts the characters against this number. */
  charCount?: number
  disabled?: boolean
  outlineFocusedColor?: string
  outlineNotFocusedColor?: string
  fullWidth?: boolean
  paddingTop?: number
  fontSize?: number
  style?: StyleProp<TextStyle>
  /** The `id` of a text elsewhere that tells more of the field. */
  describedBy?: string
  /** The field's name in its owner's form. */
  name?: string
  /** Accepted: an error shows whether the field has the focus or not. */
  showErrorOutfocus?: boolean
  showTextError?: boolean
}

const numberKeyboards = ['number-pad', 'numeric', 'decimal-pad', 'phone-pad', 'numbers-and-punctuation']
const latinKeyboards = [...numberKeyboards, 'email-address', 'url', 'ascii-capable']

/** The app's text field. Whatever its owner makes of the typed text, the cursor stays where the customer types. */
export function CustomTextInput(props: CustomTextInputProps) {
  const {
    ref,
    label = '',
    error,
    showErrorText = true,
    tip,
    format,
    prefix,
    leftIcon,
    right,
    rightIcon,
    onRightIconPress,
    showSecureText,
    showPlaceHolderBydefault,
    linkText,
    onLinkText,
    progress,
    progressMessage,
    charCount,
    describedBy = '',
    disabled,
    outlineFocusedColor,
    outlineNotFocusedColor,
    fullWidth = true,
    paddingTop,
    fontSize = 16,
    style,
    value,
    defaultValue = '',
    onChangeText,
    ...native
  } = props
  const { t } = useTranslation()
  const theme = useTheme()
  const noteId = useId()
  const inset = useValueInset(Boolean(label))
  const input = useRef<TextInput>(null)
  useImperativeHandle(ref, () => ({ focusTextInput: () => input.current?.focus() }))

  const [ownValue, setOwnValue] = useState(defaultValue)
  const [focused, setFocused] = useState(false)
  const [revealed, setRevealed] = useState(false)
  const current = value ?? ownValue
  const shown = format ? showIn(format, current) : current
  const { selection, takeCursor, takeText, release } = useCursor(shown)

  const keyboardType = native.keyboardType ?? (format && textFormats[format].keyboardType)
  const takesNumber = numberKeyboards.includes(keyboardType ?? '')
  const isLatin = Boolean(format) || latinKeyboards.includes(keyboardType ?? '')
  const editable = native.editable !== false && !disabled
  const words = typeof error === 'string' && showErrorText ? error : ''
  // A country's code stands before the number in Arabic too.
  const isPhoneNumber = typeof prefix === 'string' && prefix.startsWith('+')
  const Line = isPhoneNumber ? LeftToRight : View
  const raised = focused || Boolean(shown || prefix || (showPlaceHolderBydefault && native.placeholder))

  // Numbers are counted after cleaning: a pasted one may bring blanks that the phone's own limit would count too.
  const maxLength = format || takesNumber ? (native.maxLength ?? Number.POSITIVE_INFINITY) : undefined

  const change = (text: string) => {
    takeText(text)
    const typed = format
      ? textFormats[format].clean(text)
      : takesNumber
        ? withoutPrefix(cleanNumber(text), prefix)
        : text
    const isTooLong = maxLength !== undefined && typed.length > maxLength
    // A full field refuses a further digit; it does not push out its last one.
    if (isTooLong && current.length >= maxLength) return
    const next = isTooLong ? typed.slice(0, maxLength) : typed
    setOwnValue(next)
    onChangeText?.(next)
  }

  const end = right ?? rightIcon
  const rightEnd =
    native.secureTextEntry && showSecureText ? (
      <Touchable testID="togglePassword" onPress={() => setRevealed(!revealed)} style={styles.control}>
        <Text variant="buttonLink2">{t(revealed ? 'lable.hide' : 'lable.show')}</Text>
      </Touchable>
    ) : typeof end === 'string' ? (
      <Text grey>{end}</Text>
    ) : end && onRightIconPress ? (
      <Touchable aria-label={t('forms.moreAbout', { label })} onPress={onRightIconPress} style={styles.control}>
        {end}
      </Touchable>
    ) : (
      end
    )

  return (
    <View style={[fullWidth && styles.fullWidth, { paddingTop }]}>
      <FieldFrame
        label={label}
        raised={raised}
        state={error ? 'error' : focused ? 'focused' : undefined}
        outlineColor={error ? undefined : focused ? outlineFocusedColor : outlineNotFocusedColor}
        disabled={!editable}
        left={leftIcon}
        right={rightEnd}
      >
        <Line style={styles.line}>
          {prefix ? (
            <View style={[inset, styles.prefix]}>
              {typeof prefix === 'string' ? <Text style={styles.prefixText}>{prefix}</Text> : prefix}
            </View>
          ) : null}
          <TextInput
            autoComplete={keyboardType === 'email-address' ? 'email' : 'off'}
            autoCapitalize={isLatin ? 'none' : undefined}
            autoCorrect={isLatin || native.secureTextEntry ? false : undefined}
            placeholderTextColor={theme.get('category.gray.600')}
            cursorColor={theme.get('text')}
            accessibilityLabel={label || native.placeholder}
            accessibilityHint={words || tip}
            {...native}
            {...{
              'aria-describedby': `${noteId} ${describedBy}`.trim(),
              'aria-invalid': Boolean(error),
              dir: isLatin ? 'ltr' : 'auto',
            }}
            ref={input}
            value={shown}
            selection={selection}
            maxLength={maxLength === undefined ? native.maxLength : undefined}
            keyboardType={keyboardType}
            secureTextEntry={native.secureTextEntry && !revealed}
            editable={editable}
            placeholder={raised || !label ? native.placeholder : undefined}
            onChange={(event) => {
              takeCursor(event)
              native.onChange?.(event)
            }}
            onChangeText={change}
            onSelectionChange={(event) => {
              release()
              native.onSelectionChange?.(event)
            }}
            onFocus={(event) => {
              setFocused(true)
              native.onFocus?.(event)
            }}
            onBlur={(event) => {
              setFocused(false)
              release()
              native.onBlur?.(event)
            }}
            style={[
              styles.input,
              withoutBrowserOutline,
              inset,
              theme.fonts.regular,
              { fontSize, color: theme.get('text') },
              startAligned(isPhoneNumber),
              style,
            ]}
          />
        </Line>
      </FieldFrame>
      {progress === undefined ? null : (
        <ProgressNote label={label} progress={progress} message={progressMessage} error={Boolean(error)} />
      )}
      <FieldNote
        id={noteId}
        error={words}
        tip={tip}
        end={charCount ? `${current.length}/${charCount}` : undefined}
        keepsRoom={'error' in props && typeof error !== 'boolean' && showErrorText}
      />
      {linkText ? <Link text={linkText} onPress={onLinkText} style={styles.link} /> : null}
    </View>
  )
}

/** Numbers run from left to right in Arabic too, but start at the field's own start. iOS mirrors the side itself. */
const startAligned = (alwaysLeft: boolean): TextStyle =>
  Platform.select<TextStyle>({
    ios: { textAlign: 'left' },
    web: { textAlign: isRightToLeft() && !alwaysLeft ? 'right' : 'left' },
  }) ?? {}

const styles = StyleSheet.create({
  fullWidth: { width: '100%' },
  line: { flexDirection: 'row' },
  prefix: { marginEnd: 8, justifyContent: 'center' },
  prefixText: { fontSize: 16, lineHeight: 22 },
  input: { flex: 1, minWidth: 0, paddingHorizontal: 0 },
  link: { alignSelf: 'flex-start', marginStart: spacing.md, marginTop: -spacing.sm },
  control: { minWidth: TOUCH_TARGET, minHeight: TOUCH_TARGET, justifyContent: 'center', alignItems: 'flex-end' },
})
