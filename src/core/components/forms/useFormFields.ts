import { useEffect, useState } from 'react'
import { useAnswers } from '@/core/navigation/answers'

type Options = {
  /**
   * For a step of a journey: what was entered is there again after a correction of an earlier one. A text says what the
   * answers are about, such as a currency: with another one, the step begins anew.
   */
  keeps?: boolean | string
}

/** The values of a form by field name, what sets one of them, and the names of those that an earlier visit has left. */
export function useFormFields<Values extends object>(initial: Values, { keeps = false }: Options = {}) {
  const answers = useAnswers()
  const placeOf = (name: keyof Values) => `${String(name)} ${keeps}`
  const [kept] = useState(() =>
    keeps ? (Object.keys(initial) as (keyof Values)[]).filter((name) => answers.has(placeOf(name))) : [],
  )
  const [values, setValues] = useState<Values>(() => ({
    ...initial,
    ...Object.fromEntries(kept.map((name) => [name, answers.get(placeOf(name))])),
  }))
  const [entered, setEntered] = useState(kept)
  // Not as it is entered: what the answers are about may still change on the page itself.
  useEffect(() => {
    if (keeps) for (const name of entered) answers.set(placeOf(name), values[name])
  })
  const setValue = <Name extends keyof Values>(name: Name, value: Values[Name]) => {
    setEntered((before) => (before.includes(name) ? before : [...before, name]))
    setValues((current) => ({ ...current, [name]: value }))
  }
  return [values, setValue, kept] as const
}
