import { laterInFrame } from '@/core/utils/later'

/** The page's header starts with the app, and a browser should not wait for the animation library of sheets with it. */
export const JourneyExitConfirmSheet = laterInFrame(() =>
  import('./JourneyExitConfirmSheet').then((module) => module.JourneyExitConfirmSheet),
)
