import { lazyFrameComponent } from '@/core/utils/lazyComponent'

/** Lazy: headers import it, and the first screen shouldn't wait for the sheets' animation library. */
export const JourneyExitConfirmSheet = lazyFrameComponent(() =>
  import('./JourneyExitConfirmSheet').then((module) => module.JourneyExitConfirmSheet),
)
