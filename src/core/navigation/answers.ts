import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { type ReactNode, useContext, useEffect, useState } from 'react'
import { buildConfig } from '@/core/config/buildConfig'
import { Env } from '@/core/state/appActions'
import { firstStepOf } from './router'

type Answers = Map<string, unknown>

/** What has been answered on each step of the open journeys, by the key of a journey's first screen. */
const journeys = new Map<string, Map<string, Answers>>()

/** Around each screen: a journey's answers go with its first one. */
export function AnswersKept({ children }: { children: ReactNode }) {
  const key = useContext(NavigationRouteContext)?.key
  useEffect(() => () => void journeys.delete(key ?? ''), [key])
  return children
}

/** Whether the journey that begins with this screen keeps anything that the customer has entered. */
export const keepsAnswers = (key: string) =>
  [...(journeys.get(key)?.values() ?? [])].some((answers) => [...answers.values()].some(Boolean))

function answersOn(step: { key: string; name: string } | undefined, routes: readonly { key: string; name: string }[]) {
  const at = routes.findIndex(({ key }) => key === step?.key)
  const first = at < 0 ? undefined : firstStepOf(routes.slice(0, at + 1))
  if (!step || !first) return new Map()
  const steps = journeys.get(first.key) ?? new Map<string, Answers>()
  journeys.set(first.key, steps)
  // A journey may ask the same of several people, one after the other.
  const place = `${step.name} ${routes.slice(0, at).filter(({ name }) => name === step.name).length}`
  const answers: Answers = steps.get(place) ?? new Map()
  steps.set(place, answers)
  return answers
}

/** What was answered on this step when the customer was last here, in this very journey. */
export function useAnswers() {
  const step = useContext(NavigationRouteContext)
  const navigation = useContext(NavigationContext)
  const [answers] = useState(() => answersOn(step, navigation?.getState()?.routes ?? []))
  return answers
}

/**
 * Whom or what an answer is about: the id of a payee, a car, a card. Where it is another one, the step begins anew. Nothing
 * is kept while that isn't known.
 */
export type About = string | number | undefined

/** For what the customer answers about themselves, whomever or whatever they have chosen before. */
export const CUSTOMER = 'the customer'

export const placeOf = (about: About, name: PropertyKey) => `${String(name)} of ${about}`

/** What is kept on the open screens. */
const kept = new Set<string>()

/** Two answers of one step that are kept in one place would each be taken for the other. */
export function useOwnPlaces(places: string[]) {
  const screen = useContext(NavigationRouteContext)?.key
  const all = places.join('\n')
  useEffect(() => {
    if (!all || !screen || buildConfig.ENV_NAME !== Env.DEV) return
    const own = all.split('\n').map((place) => `${screen} ${place}`)
    const double = own.find((place) => kept.has(place))
    if (double) throw new Error(`Two answers are kept as ${double}: give one another name.`)
    for (const place of own) kept.add(place)
    return () => {
      for (const place of own) kept.delete(place)
    }
  }, [screen, all])
}

/**
 * The state of a step that the customer may leave by Back, to correct an earlier answer, and finds again on the way
 * forward. It goes with the journey. Forms do the same with `{ keeps: payee.id }`.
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
