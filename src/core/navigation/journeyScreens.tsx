import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack'
import { createElement, type ReactElement } from 'react'
import { ScreenBoundary } from '@/core/components/errors/boundaries'
import { ScreenLoadError } from '@/core/components/errors/ScreenLoadError'
import { Loader } from '@/core/components/loaders/Loader'
import { lazyComponent } from '@/core/utils/lazyComponent'
import { AnswersKept } from './answers'
import { Entitled } from './Entitled'
import { InputLock } from './inputLock'
import { MountTracker, useOutcome } from './leaving'
import type { RouteName } from './screenProps'
import { type DeclaredRoute, type Journey, routeNamed, type Screen } from './screens'

/** Counts as an outcome, because the screen may be one. That isn't known until its code has loaded. */
function Loading() {
  useOutcome()
  return <Loader />
}

/** Loads the code of a whole journey, and renders the screen of the route. */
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

/** The component that a navigator renders for a route. */
export function componentOf({ journey }: DeclaredRoute) {
  if (!components.has(journey)) components.set(journey, lazyJourney(journey))
  return components.get(journey)!
}

/** Loads the code of a route's journey in advance. If that fails, it is loaded when the route opens. */
export async function preloadRoute(name: RouteName) {
  const route = routeNamed(name)
  if (route)
    await componentOf(route)
      .preload()
      .catch(() => undefined)
}

export const optionsOf = ({ fromBelow }: DeclaredRoute): StackNavigationOptions | undefined =>
  fromBelow ? TransitionPresets.ModalSlideFromBottomIOS : undefined

/** The props of every stack. Screens have their own header, handle Back, and have an error boundary each. */
export const stackProps = {
  screenOptions: {
    headerShown: false,
    gestureEnabled: false,
    // Without `flex` a browser makes a screen as high as its content, and its footer is out of view.
    cardStyle: { flex: 1, backgroundColor: '#FFFFFF' },
  },
  screenLayout: ({ children, route }: { children: ReactElement; route: { key: string; name: string } }) => (
    <MountTracker screen={route.key}>
      <ScreenBoundary>
        <AnswersKept>
          <InputLock>
            <Entitled name={route.name}>{children}</Entitled>
          </InputLock>
        </AnswersKept>
      </ScreenBoundary>
    </MountTracker>
  ),
}
