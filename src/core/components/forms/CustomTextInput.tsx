import { type ReactNode, type Ref, useContext, useId, useImperativeHandle, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { RevealContext } from '@/core/components/layouts/pageParts'
import { Link } from '@/core/components/links/Link'
import { TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { isRightToLeft } from '@/core/i18n/texts'
import { endPress } from '@/core/navigation/doublePress'
import { useMarkDirty } from '@/core/navigation/leaving'
import { useLongAbsence } from '@/core/session/useLongAbsence'
import { useTheme } from '@/core/theme/theme'
import { FieldFrame, useLabelRoom, withoutBrowserOutline } from './FieldFrame'
import { FieldNote } from './FieldNote'
import { ProgressNote } from './ProgressNote'
import { type TextFormatName, textFormats } from './textFormats'
import { numberKeyboards, useTypedText } from './useTypedText'
import { WithPrefix } from './WithPrefix'

export type CustomTextInputRef = { focusTextInput: () => void; isOff?: boolean }

export type CustomTextInputProps = Omit<TextInputProps, 'style' | 'ref'> & {
  ref?: Ref<CustomTextInputRef>
  label?: string
  /** The error message, or true to show the error state without a message. */
  error?: string | boolean
  showErrorText?: boolean
  /** Help text under the field. An error replaces it. */
  tip?: string
  /** Shows the value in groups. The value itself has no separators. */
  format?: TextFormatName
  /** A currency, country code or other fixed text before the value. */
  prefix?: ReactNode
  leftIcon?: ReactNode
  right?: ReactNode
  rightIcon?: ReactNode
  onRightIconPress?: () => void
  /** With `secureTextEntry`: adds a control that reveals the text. */
  showSecureText?: boolean
  showPlaceHolderBydefault?: boolean
  linkText?: string
  onLinkText?: () => void
  /** From 0 to 1: a progress bar under the field, with `progressMessage` below it. */
  progress?: number
  progressMessage?: string
  /** Adds a character counter with this maximum. */
  charCount?: number
  disabled?: boolean
  outlineFocusedColor?: string
  outlineNotFocusedColor?: string
  fullWidth?: boolean
  paddingTop?: number
  fontSize?: number
  style?: StyleProp<TextStyle>
  /** The `id` of another text that describes the field. */
  describedBy?: string
  /** Goes to the form's next field. The keyboard's "Next" key calls it. */
  onNext?: () => void
  /** The field's name in its form. */
  name?: string
  /** Ignored: errors are shown with and without focus. */
  showErrorOutfocus?: boolean
  showTextError?: boolean
}

/**
 * Screen readers read an error together with its field if it appears within this time after the focus, in milliseconds.
 */
const READ_WITH_FIELD = 1500

const latinKeyboards = [...numberKeyboards, 'email-address', 'url', 'ascii-capable']

/** How the keyboard helps with a field. The field's own properties override this. */
function keyboardHelp(field: TextInputProps, isLatin: boolean, onNext?: () => void): TextInputProps {
  const help: TextInputProps = {
    autoComplete: field.keyboardType === 'email-address' ? 'email' : 'off',
    autoCapitalize: isLatin ? 'none' : undefined,
    // A single line is mostly a name or an address, which an iPhone would replace by similar words.
    autoCorrect: isLatin || (Platform.OS === 'ios' && !field.multiline) ? false : undefined,
  }
  if (field.multiline) return help
  const leadsOn = onNext && !field.returnKeyType && !field.onSubmitEditing
  if (leadsOn) return { ...help, returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: onNext }
  // An iPhone's number pad has no key of its own that closes it.
  return { ...help, returnKeyType: 'done' }
}

/** The app's text field. The cursor keeps its place even if the field shows another text than was typed. */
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
    rightIcon,
    right = rightIcon,
    onRightIconPress,
    showSecureText,
    showPlaceHolderBydefault,
    linkText,
    onLinkText,
    progress,
    progressMessage,
    charCount,
    describedBy = '',
    onNext,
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

  const [focused, setFocused] = useState(false)
  const focusedAt = useRef(0)
  const [revealed, setRevealed] = useState(false)
  const isSecret = native.secureTextEntry && !revealed
  const keyboardType = native.keyboardType ?? (format && textFormats[format].keyboardType)
  const text = useTypedText({ value, defaultValue, onChangeText, format, keyboardType, prefix, maxLength })
  // Clears a filled password when the app returns after some minutes: someone else may hold the phone by then.
  useLongAbsence(Boolean(native.secureTextEntry), () => {
    setRevealed(false)
    if (text.current) text.clear()
  })
  const markDirty = useMarkDirty()
  const isLatin = Boolean(format || native.secureTextEntry) || latinKeyboards.includes(keyboardType ?? '')
  const editable = native.editable !== false && !disabled
  const reveal = useContext(RevealContext)
  const focusTextInput = () => {
    // Phones only scroll to an input that gets the focus. This one may have it, and be scrolled out of sight.
    if (input.current?.isFocused()) reveal(input.current)
    else input.current?.focus()
  }
  useImperativeHandle(ref, () => ({ focusTextInput, isOff: !editable }))
  const errorText = typeof error === 'string' && showErrorText ? error : ''
  const raised = focused || Boolean(text.shown || prefix || (showPlaceHolderBydefault && native.placeholder))
  const placeholder = raised || !label ? native.placeholder : undefined
  const name = native.accessibilityLabel ?? (label || native.placeholder)
  const hint = native.accessibilityHint ?? (errorText || tip)
  // Android reads the text or the placeholder instead of the name, unless it is a password. It always reads the hint.
  const spoken = (!isSecret && (text.shown || placeholder)) || name
  const isNameInHint = Platform.OS === 'android' && spoken !== name

  const renderEnd = () => {
    if (native.secureTextEntry && showSecureText)
      return (
        <Touchable testID="togglePassword" onPress={() => setRevealed(!revealed)} style={styles.control}>
          <Text variant="buttonLink2">{t(revealed ? 'lable.hide' : 'lable.show')}</Text>
        </Touchable>
      )
    if (typeof right === 'string') return <Text grey>{right}</Text>
    if (!right || !onRightIconPress) return right
    return (
      <Touchable aria-label={t('forms.moreAbout', { label })} onPress={onRightIconPress} style={styles.control}>
        {right}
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
        right={renderEnd()}
      >
        <WithPrefix
          prefix={prefix}
          inset={inset}
          value={text.shown || native.placeholder || ''}
          textStyle={[{ fontSize }, style]}
          focused={focused}
        >
          <TextInput
            {...keyboardHelp({ ...native, keyboardType }, isLatin, onNext)}
            placeholderTextColor={theme.get('category.gray.600')}
            cursorColor={theme.get('text')}
            {...native}
            accessibilityLabel={name}
            accessibilityHint={isNameInHint ? [name, hint].filter(Boolean).join(', ') : hint}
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
            secureTextEntry={isSecret}
            editable={editable}
            placeholder={placeholder}
            onChange={(event) => {
              text.takeCursor(event)
              native.onChange?.(event)
            }}
            onChangeText={(typed) => {
              // A search term isn't an entry that leaving the page would lose.
              if (native.returnKeyType !== 'search') markDirty()
              endPress()
              text.change(typed)
            }}
            onSelectionChange={(event) => {
              text.release(event.nativeEvent)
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
        </WithPrefix>
      </FieldFrame>
      {progress === undefined ? null : (
        <ProgressNote label={label} progress={progress} message={progressMessage} error={Boolean(error)} />
      )}
      <FieldNote
        id={noteId}
        error={errorText}
        tip={tip}
        end={charCount ? `${text.current.length}/${charCount}` : undefined}
        isHeard={() => Date.now() - focusedAt.current < READ_WITH_FIELD}
        keepsRoom={'error' in props && typeof error !== 'boolean' && showErrorText}
      />
      {!!linkText && <Link text={linkText} onPress={onLinkText} style={styles.link} />}
    </View>
  )
}

/**
 * Numbers run from left to right in Arabic, too, but are aligned to the field's start. React Native mirrors `textAlign`
 * for texts only, not for inputs.
 */
const startAligned = (): TextStyle => ({ textAlign: isRightToLeft() ? 'right' : 'left' })

const styles = StyleSheet.create({
  fullWidth: { width: '100%' },
  input: { flex: 1, minWidth: 0, paddingHorizontal: 0 },
  link: { alignSelf: 'flex-start', marginStart: spacing.md, marginTop: -spacing.sm, marginBottom: 0 },
  control: { minWidth: TOUCH_TARGET, minHeight: TOUCH_TARGET, justifyContent: 'center', alignItems: 'flex-end' },
})
