import { type ComponentType, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Spacer } from '@/core/components/spacing/Spacer'
import { type FieldDefinition, type FieldState, InputState } from './fieldTypes'
import {
  ValidatedCustomTextInput,
  type ValidatedCustomTextInputProps,
  type ValidatedCustomTextInputRef,
} from './ValidatedCustomTextInput'

type FormState = Record<string, FieldState>

/** What a field's own `onChangeText` hears. */
export type FormChange = { state: FieldState; nextState: FormState; isFormValid: boolean }

export type ValidatedFormGroupRef = {
  /** Whether no field is wrong; with `showErrors` the wrong ones say so. */
  checkValidity: (showErrors?: boolean, state?: FormState) => boolean
  updateState: () => void
}

type Props = {
  ref?: Ref<ValidatedFormGroupRef>
  inputs: Record<string, FieldDefinition>
  /** Accepted; the fields keep their own values. */
  values?: unknown
  /** The input that draws a field, for forms whose fields have more to them. */
  Input?: ComponentType<ValidatedCustomTextInputProps>
}

const stateOf = (key: string, { value = '', $error = '', info }: FieldDefinition): FieldState => ({
  key,
  value,
  $error,
  $state: value ? InputState.DIRTY : InputState.UN_TOUCHED,
  apicode: info?.apicode ?? '',
})

/** A whole form from a description of its fields, in the order of their names. */
export function ValidatedFormGroup({ ref, inputs, Input = ValidatedCustomTextInput }: Props) {
  const keys = Object.keys(inputs).sort()
  const fields = useRef<Record<string, ValidatedCustomTextInputRef | null>>({})
  const [form, setForm] = useState<FormState>(() =>
    Object.fromEntries(keys.map((key) => [key, stateOf(key, inputs[key]!)])),
  )

  // Fields that start with a value report at the same moment: each change builds on the one before.
  const latest = useRef(form)

  const updateState = () => {
    for (const field of Object.values(fields.current)) field?.updateState()
  }
  const checkValidity = (showErrors = false, state = form) => {
    const isValid = Object.entries(fields.current).every(([key, field]) => !field?.checkValidity(state[key]?.value))
    if (showErrors) updateState()
    return isValid
  }
  useImperativeHandle(ref, () => ({ checkValidity, updateState }))

  const change = (key: string, state: FieldState) => {
    const nextState = { ...latest.current, [key]: { ...latest.current[key], ...state } as FieldState }
    latest.current = nextState
    setForm(nextState)
    const tell = inputs[key]?.onChangeText as ((change: FormChange) => void) | undefined
    tell?.({ state, nextState, isFormValid: checkValidity(false, nextState) })
  }

  return keys.map((key) => {
    const { value: _value, $error: _error, info: _info, onChangeText: _onChangeText, ...definition } = inputs[key]!
    return [
      <Input
        key={key}
        {...(definition as ValidatedCustomTextInputProps)}
        ref={(field) => {
          fields.current[key] = field
        }}
        state={form[key]}
        onChangeText={(state) => change(key, state)}
      />,
      <Spacer key={`${key}Gap`} size="sm" />,
    ]
  })
}
