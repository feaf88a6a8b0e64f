import { useState } from 'react'
import { Keyboard } from 'react-native'
import { afterPress } from './afterPress'
import type { CustomTextInputRef } from './CustomTextInput'
import type { FieldBoxRef } from './FieldBox'
import type { Rule } from './rules'
import { useFormFields } from './useFormFields'

type Rules<Values> = { [Name in keyof Values]?: Rule<Values[Name], Values> | Rule<Values[Name], Values>[] }
type Input = Partial<CustomTextInputRef & FieldBoxRef> | null
type Messages<Values> = Partial<Record<keyof Values, string>>
/** The press handler of a form's button. `showWrong` shows the errors without sending anything. */
type Submit = (() => void) & { showWrong: () => void }
type TextName<Values> = { [Name in keyof Values]: Values[Name] extends string ? Name : never }[keyof Values]

/** Returns the message of the first broken rule for each invalid value. */
function check<Values extends object>(values: Values, rules: Rules<Values>) {
  const messages: Messages<Values> = {}
  for (const name of Object.keys(values) as (keyof Values)[])
    for (const rule of [rules[name] ?? []].flat() as Rule<unknown, Values>[]) {
      const message = rule(values[name], values)
      if (!message) continue
      messages[name] = message
      break
    }
  return messages
}

/**
 * The values and errors of a form. A field shows its error once it has lost the focus or the button was pressed, never
 * during the first input.
 *
 *   const form = useForm({ email: '' }, { email: [required(), email()] }, { keeps: payee.id })
 *   <Page action={{ label, onPress: form.submit(send) }}>
 *     <TextField label={…} {...form.text('email')} />
 *
 * `keeps` is the id of what the values are about. They are restored when the customer returns to this step after a
 * correction on an earlier one. `false` drops them when the page closes.
 */
export function useForm<Values extends object>(
  initial: Values,
  rules: Rules<NoInfer<Values>>,
  options: Parameters<typeof useFormFields>[1],
) {
  const [values, setValue, restored] = useFormFields(initial, options)
  // Restored values show their errors at once: a correction on an earlier step may have made them invalid.
  const [touched, setTouched] = useState(() => restored.filter((name) => values[name]))
  const [bankErrors, setBankErrors] = useState<Messages<Values>>({})
  const [inputs] = useState(() => new Map<keyof Values, Input>())

  const errors = check(values, rules)
  const firstInvalid = (Object.keys(values) as (keyof Values)[]).find((name) => errors[name])
  const errorOf = (name: keyof Values) => bankErrors[name] ?? (touched.includes(name) ? errors[name] : undefined)

  const set = <Name extends keyof Values>(name: Name, value: Values[Name]) => {
    setValue(name, value)
    setBankErrors({})
  }

  const refOf = (name: keyof Values) => (input: Input) => void inputs.set(name, input)
  const focusField = (name: keyof Values) => {
    inputs.get(name)?.focusTextInput?.()
    inputs.get(name)?.reveal?.()
  }

  /** Returns what focuses the next field or, if that is a choice, closes the keyboard. Undefined after the last text. */
  const toNextAfter = (name: keyof Values) => {
    const names = Object.keys(values) as (keyof Values)[]
    const later = names.slice(names.indexOf(name) + 1)
    if (!later.some((one) => typeof values[one] === 'string')) return undefined
    return () => {
      const next = later.map((one) => inputs.get(one)).find((input) => input && !input.isOff)
      if (next?.focusTextInput) next.focusTextInput()
      else Keyboard.dismiss()
    }
  }

  return {
    values,
    set,
    errorOf,
    isValid: firstInvalid === undefined,
    /** Shows the bank's error for a value under its field, until any value changes or the form is sent again. */
    refuse: (name: keyof Values, message: string) => {
      setBankErrors({ [name]: message } as Messages<Values>)
      focusField(name)
    },
    /** The properties of a text field. */
    text: (name: TextName<Values>) => ({
      ref: refOf(name),
      value: values[name] as string,
      error: errorOf(name) ?? false,
      onNext: toNextAfter(name),
      onChangeText: (text: string) => set(name, text as Values[typeof name]),
      onBlur: () => {
        if (values[name]) afterPress(() => setTouched((before) => [...before, name]))
      },
    }),
    /** The properties of a choice field or a checkbox. */
    choice: <Name extends keyof Values>(name: Name) => ({
      ref: refOf(name),
      value: values[name],
      error: errorOf(name),
      onChange: (value: Values[Name]) => set(name, value),
    }),
    /**
     * Returns the button's press handler: it sends valid values, or shows the errors and focuses the first invalid
     * field. A page with two forms nests them, so that one press shows the errors of both:
     * `form.submit(consents.submit(send))`.
     */
    submit: (send: ((values: Values) => void) | Submit): Submit => {
      const showWrong = () => {
        // Not for fields without rules: those that get their rules on the next step must not show an error there yet.
        setTouched((Object.keys(values) as (keyof Values)[]).filter((name) => [rules[name] ?? []].flat().length))
        if ('showWrong' in send) send.showWrong()
      }
      const press = () => {
        showWrong()
        if (firstInvalid !== undefined) return focusField(firstInvalid)
        Keyboard.dismiss()
        // Something outside the form may have changed, e.g. the source of a payment, so the bank decides again.
        setBankErrors({})
        send(values)
      }
      return Object.assign(press, { showWrong })
    },
  }
}
