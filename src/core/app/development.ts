// A release has no development tools. They are in `development.sandbox.ts`.
import type { Journey } from '@/core/navigation/screens'

export const devJourneys: Journey[] = []
export const loadDevTools = async () => {}
