import { useState } from 'react'

/** The values of a form by field name, and what sets one of them. */
export function useFormFields<Values extends object>(initial: Values) {
  const [values, setValues] = useState(initial)
  const setValue = <Name extends keyof Values>(name: Name, value: Values[Name]) =>
    setValues((current) => ({ ...current, [name]: value }))
  return [values, setValue] as const
}
