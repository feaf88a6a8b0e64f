import { useEffect, useState } from 'react'
import { type About, placeOf, useAnswers, useOwnPlaces } from '@/core/navigation/answers'

type Options = {
  /**
   * For a step of a journey: whom or what the answers are about. They are there again after a correction of an earlier
   * step, unless it has chosen another one.
   */
  keeps?: About
}

/** The values of a form by field name, what sets one of them, and the names of those that an earlier visit has left. */
export function useFormFields<Values extends object>(initial: Values, { keeps }: Options = {}) {
  const answers = useAnswers()
  const names = Object.keys(initial) as (keyof Values)[]
  const isKept = keeps !== undefined
  useOwnPlaces(isKept ? names.map((name) => placeOf(keeps, name)) : [])
  const [kept] = useState(() => (isKept ? names.filter((name) => answers.has(placeOf(keeps, name))) : []))
  const [values, setValues] = useState<Values>(() => ({
    ...initial,
    ...Object.fromEntries(kept.map((name) => [name, answers.get(placeOf(keeps, name))])),
  }))
  const [entered, setEntered] = useState(kept)
  // Not as it is entered: what the answers are about may still change on the page itself.
  useEffect(() => {
    if (isKept) for (const name of entered) answers.set(placeOf(keeps, name), values[name])
  })
  const setValue = <Name extends keyof Values>(name: Name, value: Values[Name]) => {
    setEntered((before) => (before.includes(name) ? before : [...before, name]))
    setValues((current) => ({ ...current, [name]: value }))
  }
  return [values, setValue, kept] as const
}
