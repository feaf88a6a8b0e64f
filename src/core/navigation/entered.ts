import { NavigationRouteContext } from '@react-navigation/native'
import { useContext } from 'react'
import { routeNamed } from './screens'

/** The keys of the screens on which the customer has typed, ticked or chosen something. */
const entered = new Set<string>()

/** For a field: notes that the customer has entered something on its screen. */
export function useNoteEntry() {
  const key = useContext(NavigationRouteContext)?.key
  return () => void (key && entered.add(key))
}

type Tree = { routes?: readonly { key?: string; name?: string; state?: Tree }[] }

/** What is chosen on a hub, such as the period of a list, only changes what it shows. */
const keysIn = ({ routes = [] }: Tree = {}): string[] =>
  routes.flatMap(({ key = '', name = '', state }) => [...(routeNamed(name)?.hub ? [] : [key]), ...keysIn(state)])

/** Whether something would be lost if the open screens were closed. What has been sent lies on none of them. */
export function holdsEntries(open?: Tree) {
  const keys = new Set(keysIn(open))
  for (const key of entered) if (!keys.has(key)) entered.delete(key)
  return entered.size > 0
}
