import {
  cloneElement,
  type ReactElement,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { useTranslation } from 'react-i18next'
import { Platform, type TextInputProps } from 'react-native'
import { useTimer } from '@/core/state/useTimer'
import { CustomTextInput, type CustomTextInputProps, type CustomTextInputRef } from './CustomTextInput'
import { canSet, execValidation, getApiValue, getValue } from './fieldRules'
import { type FieldState, InputState, TextInputVariant, TROTTLE_TEXT_INPUT, type ValidationRule } from './fieldTypes'
import { getRight } from './TextInputUtil'

export type ValidatedCustomTextInputRef = CustomTextInputRef & {
  /** Returns the first error of the text, by default of the current value, or an empty text. */
  checkValidity: (text?: string) => string
  /** Handles the current value like a new input, so that its error shows. */
  updateState: () => void
  execValidation: typeof execValidation
}

type Right = ReactElement<{ onPress?: (key: string) => void; 'aria-label'?: string }>

export type ValidatedCustomTextInputProps = Omit<
  CustomTextInputProps,
  'ref' | 'right' | 'error' | 'progress' | 'progressMessage' | 'onChangeText' | 'onLinkText' | 'onPress'
> & {
  ref?: Ref<ValidatedCustomTextInputRef>
  variant?: TextInputVariant
  validation?: ValidationRule[]
  state?: FieldState
  onChangeText?: (state: FieldState) => void
  onLinkText?: (key: string) => void
  onPress?: (key: string) => void
  /** An element, or the name of one of the kit's input icons. */
  right?: string | Right
}

/** The keyboard and the autofill hints of each variant. */
const hints: Partial<Record<string, TextInputProps>> = {
  [TextInputVariant.CardTextInput]: {
    keyboardType: 'number-pad',
    autoComplete: 'cc-number',
    textContentType: 'creditCardNumber',
  },
  [TextInputVariant.CvvTextInput]: {
    keyboardType: 'number-pad',
    autoComplete: 'cc-csc',
    textContentType: 'creditCardSecurityCode',
  },
  [TextInputVariant.DobTextInput]: {
    keyboardType: 'number-pad',
    // Browsers use another name for it.
    autoComplete: Platform.select({ web: 'bday' as 'birthdate-full', default: 'birthdate-full' }),
    textContentType: 'birthdate',
  },
}

const untouched: FieldState = { key: '', value: '', $error: '', $state: InputState.UN_TOUCHED }

/**
 * A text field that formats its input by `variant`, stores its own state and reports every change immediately. An error
 * shows after a pause in typing; `checkValidity` returns it at once.
 */
export function ValidatedCustomTextInput({
  ref,
  variant,
  validation = [],
  value: firstValue = '',
  state = untouched,
  onChangeText,
  onLinkText,
  onPress,
  right,
  ...rest
}: ValidatedCustomTextInputProps) {
  const { t } = useTranslation()
  const { key } = state
  const stateFrom = (text: string, previous?: string): FieldState => {
    const value = getValue(variant, text, previous)
    return { ...state, key, value, apivalue: getApiValue(variant, value), $error: '', $state: InputState.DIRTY }
  }
  const start = firstValue || state.value
  const [field, setField] = useState(() => (start ? stateFrom(start) : state))
  const errorTimer = useTimer()

  const report = (next: FieldState) => {
    const $error = execValidation(next.value, validation)
    errorTimer.start(() => setField((current) => ({ ...current, $error })), TROTTLE_TEXT_INPUT)
    onChangeText?.(next)
  }
  const change = (text: string) => {
    const next = stateFrom(text, field.value)
    if (!canSet(variant, next.apivalue ?? '')) return
    setField(next)
    report(next)
  }

  const reportStart = useEffectEvent(() => {
    if (start) report(field)
  })
  useEffect(() => reportStart(), [])

  const input = useRef<CustomTextInputRef>(null)
  useImperativeHandle(ref, () => ({
    focusTextInput: () => input.current?.focusTextInput(),
    checkValidity: (text = field.value) => execValidation(text, validation),
    updateState: () => change(field.value),
    execValidation,
  }))

  const end = typeof right === 'string' ? (getRight(right) as Right) : right
  return (
    <CustomTextInput
      {...hints[variant ?? '']}
      {...rest}
      ref={input}
      value={field.value}
      error={field.$error}
      onChangeText={change}
      onLinkText={() => onLinkText?.(key)}
      right={
        end &&
        cloneElement(end, {
          'aria-label': t('forms.moreAbout', { label: rest.label }),
          onPress: () => {
            onPress?.(key)
            end.props.onPress?.(key)
          },
        })
      }
    />
  )
}
