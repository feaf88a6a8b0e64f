import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { type ReactNode, useContext, useEffect, useState } from 'react'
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
 * The state of a step that the customer may leave by Back, to correct an earlier answer, and finds again on the way
 * forward. It goes with the journey. Forms do the same with `{ keeps: true }`. What `name` tells of an earlier answer ties
 * this one to it: `useKept(`value of ${car.id}`, …)`. Without a name it is plain state.
 */
export function useKept<Value>(
  name: string | undefined,
): readonly [Value | undefined, (value: Value | undefined) => void]
export function useKept<Value>(name: string | undefined, initial: Value): readonly [Value, (value: Value) => void]
export function useKept<Value>(name = '', initial?: Value) {
  const answers = useAnswers()
  const [value, setValue] = useState(answers.has(name) ? (answers.get(name) as Value) : initial)
  const keep = (next: Value) => {
    if (name) answers.set(name, next)
    setValue(next)
  }
  return [value, keep] as const
}
