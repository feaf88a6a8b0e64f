import { lazyFrameComponent } from '@/core/utils/lazyComponent'

/** The page's header starts with the app, and a browser should not wait for the animation library of sheets with it. */
export const JourneyExitConfirmSheet = lazyFrameComponent(() =>
  import('./JourneyExitConfirmSheet').then((module) => module.JourneyExitConfirmSheet),
)
