import { useEffect, useState } from 'react'
import { type About, placeOf, useAnswers, useOwnPlaces } from '@/core/navigation/answers'

type Options = {
  /**
   * The id of what the values are about, e.g. of a payee. They are restored when the customer returns to this step of the
   * journey, unless that id has changed. `false` drops them when the page closes: on the first page of a journey, for an
   * entry that Back discards, for secrets and consents.
   */
  keeps: About | false
}

/** Returns the values of a form by field name, a setter, and the names of the values restored from an earlier visit. */
export function useFormFields<Values extends object>(initial: Values, { keeps }: Options) {
  const answers = useAnswers()
  const names = Object.keys(initial) as (keyof Values)[]
  const about = keeps === false ? undefined : keeps
  const isStored = about !== undefined
  useOwnPlaces(isStored ? names.map((name) => placeOf(about, name)) : [])
  const [restored] = useState(() => (isStored ? names.filter((name) => answers.has(placeOf(about, name))) : []))
  const [values, setValues] = useState<Values>(() => ({
    ...initial,
    ...Object.fromEntries(restored.map((name) => [name, answers.get(placeOf(about, name))])),
  }))
  const [changed, setChanged] = useState(restored)
  // An effect rather than `setValue`, because `keeps` may still change on the page itself.
  useEffect(() => {
    if (isStored) for (const name of changed) answers.set(placeOf(about, name), values[name])
  })
  const setValue = <Name extends keyof Values>(name: Name, value: Values[Name]) => {
    setChanged((before) => (before.includes(name) ? before : [...before, name]))
    setValues((current) => ({ ...current, [name]: value }))
  }
  return [values, setValue, restored] as const
}
