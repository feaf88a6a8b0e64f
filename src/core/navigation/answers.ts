import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { type ReactNode, useContext, useEffect, useState } from 'react'
import { buildConfig } from '@/core/config/buildConfig'
import { Env } from '@/core/state/appActions'
import { firstStepOf } from './router'

type Answers = Map<string, unknown>

/** The customer's answers by step, for each open journey. Its key is that of the journey's first screen. */
const journeys = new Map<string, Map<string, Answers>>()

/** Wraps each screen. When a journey's first screen unmounts, its answers are deleted. */
export function AnswersKept({ children }: { children: ReactNode }) {
  const key = useContext(NavigationRouteContext)?.key
  useEffect(() => () => void journeys.delete(key ?? ''), [key])
  return children
}

/** Whether any input is stored for the journey that starts with this screen. */
export const keepsAnswers = (key: string) =>
  [...(journeys.get(key)?.values() ?? [])].some((answers) => [...answers.values()].some(Boolean))

function answersOn(step: { key: string; name: string } | undefined, routes: readonly { key: string; name: string }[]) {
  const at = routes.findIndex(({ key }) => key === step?.key)
  const first = at < 0 ? undefined : firstStepOf(routes.slice(0, at + 1))
  if (!step || !first) return new Map()
  const steps = journeys.get(first.key) ?? new Map<string, Answers>()
  journeys.set(first.key, steps)
  // A journey may contain the same step several times, once for each person.
  const place = `${step.name} ${routes.slice(0, at).filter(({ name }) => name === step.name).length}`
  const answers: Answers = steps.get(place) ?? new Map()
  steps.set(place, answers)
  return answers
}

/** The answers of this step, which outlive its screen until the journey ends. */
export function useAnswers() {
  const step = useContext(NavigationRouteContext)
  const navigation = useContext(NavigationContext)
  const [answers] = useState(() => answersOn(step, navigation?.getState()?.routes ?? []))
  return answers
}

/**
 * Whom or what an answer is about: the id of a payee, a car, a card. With another id the step starts empty. Without
 * one, nothing is stored.
 */
export type About = string | number | undefined

/** For answers about the customer, which don't depend on an earlier choice. */
export const CUSTOMER = 'the customer'

export const placeOf = (about: About, name: PropertyKey) => `${String(name)} of ${about}`

/** The keys in use on mounted screens. */
const usedKeys = new Set<string>()

/** In a development build, throws if two answers of a step have the same key and would overwrite each other. */
export function useOwnPlaces(places: string[]) {
  const screen = useContext(NavigationRouteContext)?.key
  const all = places.join('\n')
  useEffect(() => {
    if (!all || !screen || buildConfig.ENV_NAME !== Env.DEV) return
    const own = all.split('\n').map((place) => `${screen} ${place}`)
    const double = own.find((place) => usedKeys.has(place))
    if (double) throw new Error(`Two answers are kept as ${double}: give one another name.`)
    for (const place of own) usedKeys.add(place)
    return () => {
      for (const place of own) usedKeys.delete(place)
    }
  }, [screen, all])
}

/**
 * `useState` for a journey's step: the value is restored when the customer goes back to correct an earlier answer and
 * returns. It is deleted when the journey ends. Forms do the same with `{ keeps: payee.id }`.
 *
 *   const [currency, setCurrency] = useKept(payee.id, 'currency', 'AED')
 */
export function useKept<Value>(
  about: About,
  name: string,
): readonly [Value | undefined, (value: Value | undefined) => void]
export function useKept<Value>(about: About, name: string, initial: Value): readonly [Value, (value: Value) => void]
export function useKept<Value>(about: About, name: string, initial?: Value) {
  const answers = useAnswers()
  const place = about === undefined ? '' : placeOf(about, name)
  useOwnPlaces(place ? [place] : [])
  const [value, setValue] = useState(answers.has(place) ? (answers.get(place) as Value) : initial)
  const keep = (next: Value) => {
    if (place) answers.set(place, next)
    setValue(next)
  }
  return [value, keep] as const
}
