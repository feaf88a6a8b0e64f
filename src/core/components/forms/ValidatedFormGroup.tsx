import { type ComponentType, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Spacer } from '@/core/components/spacing/Spacer'
import { type FieldDefinition, type FieldState, InputState } from './fieldTypes'
import {
  ValidatedCustomTextInput,
  type ValidatedCustomTextInputProps,
  type ValidatedCustomTextInputRef,
} from './ValidatedCustomTextInput'

type FormState = Record<string, FieldState>

/** The argument of a field's `onChangeText`. */
export type FormChange = { state: FieldState; nextState: FormState; isFormValid: boolean }

export type ValidatedFormGroupRef = {
  /** Whether all fields are valid. `showErrors` also shows the errors. */
  checkValidity: (showErrors?: boolean, state?: FormState) => boolean
  updateState: () => void
}

type Props = {
  ref?: Ref<ValidatedFormGroupRef>
  inputs: Record<string, FieldDefinition>
  /** Ignored: the fields store their own values. */
  values?: unknown
  /** The component that renders a field. */
  Input?: ComponentType<ValidatedCustomTextInputProps>
}

const stateOf = (key: string, { value = '', $error = '', info }: FieldDefinition): FieldState => ({
  key,
  value,
  $error,
  $state: value ? InputState.DIRTY : InputState.UN_TOUCHED,
  apicode: info?.apicode ?? '',
})

/** Renders a form from its field definitions, sorted by field name. */
export function ValidatedFormGroup({ ref, inputs, Input = ValidatedCustomTextInput }: Props) {
  const keys = Object.keys(inputs).sort()
  const fields = useRef<Record<string, ValidatedCustomTextInputRef | null>>({})
  const [form, setForm] = useState<FormState>(() =>
    Object.fromEntries(keys.map((key) => [key, stateOf(key, inputs[key]!)])),
  )

  // Fields with an initial value all report it in the same effect phase, before `form` is updated.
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
    const notify = inputs[key]?.onChangeText as ((change: FormChange) => void) | undefined
    notify?.({ state, nextState, isFormValid: checkValidity(false, nextState) })
  }

  return keys.map((key, at) => {
    const { value: _value, $error: _error, info: _info, onChangeText: _onChangeText, ...definition } = inputs[key]!
    return [
      <Input
        key={key}
        {...(definition as ValidatedCustomTextInputProps)}
        ref={(field) => {
          fields.current[key] = field
        }}
        state={form[key]}
        onNext={at < keys.length - 1 ? () => fields.current[keys[at + 1]!]?.focusTextInput() : undefined}
        onChangeText={(state) => change(key, state)}
      />,
      <Spacer key={`${key}Gap`} size="sm" />,
    ]
  })
}
