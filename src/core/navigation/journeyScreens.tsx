import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack'
import { createElement, type ReactElement } from 'react'
import { ScreenBoundary } from '@/core/components/errors/boundaries'
import { ScreenLoadError } from '@/core/components/errors/ScreenLoadError'
import { Loader } from '@/core/components/loaders/Loader'
import { lazyComponent } from '@/core/utils/lazyComponent'
import { AnswersKept } from './answers'
import { Entitled } from './Entitled'
import { InputLock } from './inputLock'
import { Standing, useOutcome } from './leaving'
import type { RouteName } from './screenProps'
import { type DeclaredRoute, type Journey, routeNamed, type Screen } from './screens'

/** Until a screen's code is there, it may be the outcome of an order. */
function Loading() {
  useOutcome()
  return <Loader />
}

/** Draws whichever screen of a journey its route names; the journey's code comes in one piece. */
const lazyJourney = ({ load }: Journey) =>
  lazyComponent(
    async () => {
      const { default: screens } = (await load!()) as { default: Record<string, Screen> }
      return (props: { route: { name: string } }) => createElement(screens[props.route.name]!, props)
    },
    Loading,
    ScreenLoadError,
  )

const components = new Map<Journey, ReturnType<typeof lazyJourney>>()

/** What a navigator shows for a route. */
export function componentOf({ journey }: DeclaredRoute) {
  if (!components.has(journey)) components.set(journey, lazyJourney(journey))
  return components.get(journey)!
}

/** Fetches the code of a route's journey before it is opened. What can't be had now is asked for again then. */
export async function preloadRoute(name: RouteName) {
  const route = routeNamed(name)
  if (route)
    await componentOf(route)
      .preload()
      .catch(() => undefined)
}

export const optionsOf = ({ fromBelow }: DeclaredRoute): StackNavigationOptions | undefined =>
  fromBelow ? TransitionPresets.ModalSlideFromBottomIOS : undefined

/** How a stack shows its screens: they draw their own headers, the way back is theirs, and one that fails fails alone. */
export const stackProps = {
  screenOptions: {
    headerShown: false,
    gestureEnabled: false,
    // Without `flex` a browser makes a screen as high as its content, and what stands at its bottom can't be seen.
    cardStyle: { flex: 1, backgroundColor: '#FFFFFF' },
  },
  screenLayout: ({ children, route }: { children: ReactElement; route: { key: string; name: string } }) => (
    <Standing screen={route.key}>
      <ScreenBoundary>
        <AnswersKept>
          <InputLock>
            <Entitled name={route.name}>{children}</Entitled>
          </InputLock>
        </AnswersKept>
      </ScreenBoundary>
    </Standing>
  ),
}
