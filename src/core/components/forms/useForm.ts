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
/** What a button of a form does. `showWrong` marks its wrong fields without sending anything. */
type Submit = (() => void) & { showWrong: () => void }
type TextName<Values> = { [Name in keyof Values]: Values[Name] extends string ? Name : never }[keyof Values]

/** For each wrong value, the message of the first rule that it breaks. */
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
 * The values of a form and what is wrong with them. A field says so once the customer has left it or has tried to go
 * on, never while they first type.
 *
 *   const form = useForm({ email: '' }, { email: [required(), email()] })
 *   <Page action={{ label, onPress: form.submit(send) }}>
 *     <TextField label={…} {...form.text('email')} />
 *
 * A step of a journey adds `{ keeps: payee.id }`, so that whoever goes back to correct an answer finds the later ones again.
 */
export function useForm<Values extends object>(
  initial: Values,
  rules: Rules<NoInfer<Values>> = {},
  options?: Parameters<typeof useFormFields>[1],
) {
  const [values, setValue, kept] = useFormFields(initial, options)
  // What a corrected answer has made wrong says so at once.
  const [left, setLeft] = useState(() => kept.filter((name) => values[name]))
  const [refused, setRefused] = useState<Messages<Values>>({})
  const [inputs] = useState(() => new Map<keyof Values, Input>())

  const broken = check(values, rules)
  const firstWrong = (Object.keys(values) as (keyof Values)[]).find((name) => broken[name] || refused[name])
  const errorOf = (name: keyof Values) => refused[name] ?? (left.includes(name) ? broken[name] : undefined)

  const set = <Name extends keyof Values>(name: Name, value: Values[Name]) => {
    setValue(name, value)
    setRefused({})
  }

  const refOf = (name: keyof Values) => (input: Input) => void inputs.set(name, input)
  const goTo = (name: keyof Values) => {
    inputs.get(name)?.focusTextInput?.()
    inputs.get(name)?.reveal?.()
  }

  return {
    values,
    set,
    errorOf,
    isValid: firstWrong === undefined,
    /** Shows what the bank said of a value under its field, until the customer changes something. */
    refuse: (name: keyof Values, message: string) => {
      setRefused({ [name]: message } as Messages<Values>)
      goTo(name)
    },
    /** The properties of a field that is typed in. */
    text: (name: TextName<Values>) => ({
      ref: refOf(name),
      value: values[name] as string,
      error: errorOf(name) ?? false,
      onChangeText: (text: string) => set(name, text as Values[typeof name]),
      onBlur: () => {
        if (values[name]) afterPress(() => setLeft((before) => [...before, name]))
      },
    }),
    /** The properties of a field whose value is chosen or ticked. */
    choice: <Name extends keyof Values>(name: Name) => ({
      ref: refOf(name),
      value: values[name],
      error: errorOf(name),
      onChange: (value: Values[Name]) => set(name, value),
    }),
    /**
     * What the button does: sends sound values, or shows what is wrong and puts the cursor there. A page with two forms
     * nests them, so that one press marks what is wrong in both: `form.submit(consents.submit(send))`.
     */
    submit: (send: ((values: Values) => void) | Submit): Submit => {
      const showWrong = () => {
        // A field that is asked for only from the next step on has not been tried yet.
        setLeft((Object.keys(values) as (keyof Values)[]).filter((name) => [rules[name] ?? []].flat().length))
        if ('showWrong' in send) send.showWrong()
      }
      const press = () => {
        showWrong()
        if (firstWrong !== undefined) return goTo(firstWrong)
        Keyboard.dismiss()
        send(values)
      }
      return Object.assign(press, { showWrong })
    },
  }
}
