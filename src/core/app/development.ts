// A release has nothing for developers; `development.sandbox.ts` has.
import type { Journey } from '@/core/navigation/screens'

export const devJourneys: Journey[] = []
export const loadDevTools = async () => {}
