import { ScreenLoadError } from '@/core/components/errors/ScreenLoadError'
import { Loader } from '@/core/components/loaders/Loader'
import { featuresJoined } from '@/core/state/joining'
import { lazyComponent } from '@/core/utils/lazyComponent'
import { whenIdle } from '@/core/utils/whenIdle'

export const Tabs = lazyComponent(async () => (await import('./BottomTabNavigator')).default, Loader, ScreenLoadError)

/** Loads the code for the sign-in and the home while the first screen is shown. */
export async function fetchAhead() {
  await whenIdle()
  const home = import('./BottomTabNavigator').then(({ preloadHome }) => preloadHome())
  const ciphers = [import('@/core/crypto/useKeys'), import('@/core/crypto/encrypt')]
  await Promise.all([featuresJoined(), Tabs.preload(), ...ciphers, home])
}
