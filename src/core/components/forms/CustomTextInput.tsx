import { type ReactNode, type Ref, useId, useImperativeHandle, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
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
import { useNoteEntry } from '@/core/navigation/leaving'
import { useLongAbsence } from '@/core/session/useLongAbsence'
import { useTheme } from '@/core/theme/theme'
import { FieldFrame, useLabelRoom, withoutBrowserOutline } from './FieldFrame'
import { FieldNote } from './FieldNote'
import { PREFIX_GAP, PrefixBeforeValue } from './PrefixBeforeValue'
import { ProgressNote } from './ProgressNote'
import { type TextFormatName, textFormats } from './textFormats'
import { useTypedText } from './useTypedText'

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

/** An error that comes with the cursor is read out with its field, in milliseconds. */
const JUST_NOW = 1500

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
    defaultValue,
    onChangeText,
    maxLength,
    ...native
  } = props
  const { t } = useTranslation()
  const theme = useTheme()
  const noteId = useId()
  const { inset, onLabelHeight } = useLabelRoom(Boolean(label))
  const input = useRef<TextInputInstance>(null)
  useImperativeHandle(ref, () => ({ focusTextInput: () => input.current?.focus() }))

  const [focused, setFocused] = useState(false)
  const focusedAt = useRef(0)
  const [revealed, setRevealed] = useState(false)
  const keyboardType = native.keyboardType ?? (format && textFormats[format].keyboardType)
  const takesNumber = numberKeyboards.includes(keyboardType ?? '')
  const text = useTypedText({ value, defaultValue, onChangeText, format, prefix, maxLength, takesNumber })
  // One press on a filled sign-in would open the account to whoever holds the phone by then.
  useLongAbsence(Boolean(native.secureTextEntry), () => {
    setRevealed(false)
    if (text.current) text.clear()
  })
  const noteEntry = useNoteEntry()
  const isLatin = Boolean(format) || latinKeyboards.includes(keyboardType ?? '')
  const editable = native.editable !== false && !disabled
  const words = typeof error === 'string' && showErrorText ? error : ''
  const [prefixWidth, setPrefixWidth] = useState(0)
  const followsValue = Boolean(prefix) && isRightToLeft()
  const raised = focused || Boolean(text.shown || prefix || (showPlaceHolderBydefault && native.placeholder))

  const drawPrefix = () => (
    <View style={[inset, styles.prefix]}>
      {typeof prefix === 'string' ? <Text style={styles.prefixText}>{prefix}</Text> : prefix}
    </View>
  )
  const drawEnd = () => {
    const end = right ?? rightIcon
    if (native.secureTextEntry && showSecureText)
      return (
        <Touchable testID="togglePassword" onPress={() => setRevealed(!revealed)} style={styles.control}>
          <Text variant="buttonLink2">{t(revealed ? 'lable.hide' : 'lable.show')}</Text>
        </Touchable>
      )
    if (typeof end === 'string') return <Text grey>{end}</Text>
    if (!end || !onRightIconPress) return end
    return (
      <Touchable aria-label={t('forms.moreAbout', { label })} onPress={onRightIconPress} style={styles.control}>
        {end}
      </Touchable>
    )
  }

  return (
    <View style={[fullWidth && styles.fullWidth, { paddingTop }]}>
      <FieldFrame
        label={label}
        onLabelHeight={onLabelHeight}
        raised={raised}
        state={error ? 'error' : focused ? 'focused' : undefined}
        outlineColor={error ? undefined : focused ? outlineFocusedColor : outlineNotFocusedColor}
        disabled={!editable}
        left={leftIcon}
        right={drawEnd()}
      >
        <View style={[styles.line, followsValue && { paddingEnd: prefixWidth }]}>
          {followsValue ? (
            <PrefixBeforeValue
              value={text.shown || native.placeholder || ''}
              textStyle={[{ fontSize }, style]}
              focused={focused}
              onWidth={setPrefixWidth}
            >
              {drawPrefix()}
            </PrefixBeforeValue>
          ) : (
            !!prefix && drawPrefix()
          )}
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
            value={text.shown}
            selection={text.selection}
            maxLength={text.nativeMaxLength}
            keyboardType={keyboardType}
            secureTextEntry={native.secureTextEntry && !revealed}
            editable={editable}
            placeholder={raised || !label ? native.placeholder : undefined}
            onChange={(event) => {
              text.takeCursor(event)
              native.onChange?.(event)
            }}
            onChangeText={(typed) => {
              // What was searched for is nothing to lose.
              if (native.returnKeyType !== 'search') noteEntry()
              text.change(typed)
            }}
            onSelectionChange={(event) => {
              text.release()
              native.onSelectionChange?.(event)
            }}
            onFocus={(event) => {
              setFocused(true)
              focusedAt.current = Date.now()
              native.onFocus?.(event)
            }}
            onBlur={(event) => {
              setFocused(false)
              text.release()
              native.onBlur?.(event)
            }}
            style={[
              styles.input,
              withoutBrowserOutline,
              inset,
              theme.fonts.regular,
              { fontSize, color: theme.get('text') },
              startAligned(),
              style,
            ]}
          />
        </View>
      </FieldFrame>
      {progress === undefined ? null : (
        <ProgressNote label={label} progress={progress} message={progressMessage} error={Boolean(error)} />
      )}
      <FieldNote
        id={noteId}
        error={words}
        tip={tip}
        end={charCount ? `${text.current.length}/${charCount}` : undefined}
        isHeard={() => Date.now() - focusedAt.current < JUST_NOW}
        keepsRoom={'error' in props && typeof error !== 'boolean' && showErrorText}
      />
      {!!linkText && <Link text={linkText} onPress={onLinkText} style={styles.link} />}
    </View>
  )
}

/** Numbers run from left to right in Arabic too, but start at the field's own start. Only texts mirror their side, fields don't. */
const startAligned = (): TextStyle => ({ textAlign: isRightToLeft() ? 'right' : 'left' })

const styles = StyleSheet.create({
  fullWidth: { width: '100%' },
  line: { flexDirection: 'row' },
  prefix: { paddingEnd: PREFIX_GAP, justifyContent: 'center' },
  prefixText: { fontSize: 16, lineHeight: 22 },
  input: { flex: 1, minWidth: 0, paddingHorizontal: 0 },
  link: { alignSelf: 'flex-start', marginStart: spacing.md, marginTop: -spacing.sm, marginBottom: 0 },
  control: { minWidth: TOUCH_TARGET, minHeight: TOUCH_TARGET, justifyContent: 'center', alignItems: 'flex-end' },
})
