import { lazyScreen } from '@/core/navigation/screens'
import { whenIdle } from '@/core/utils/whenIdle'

export const PostLoginNavigator = lazyScreen(() => import('./PostLoginNavigator'))

/** Fetches what a sign-in needs and opens, while the customer looks at the first screen. */
export async function fetchAhead() {
  await whenIdle()
  await Promise.all([PostLoginNavigator.preload(), import('@/core/crypto/useKeys')])
  const { preloadHome } = await import('./PostLoginNavigator')
  await preloadHome()
}
