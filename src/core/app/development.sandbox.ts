import type * as Release from './development'
import { watchMissingTexts } from './dev/missingTexts'
import { kitRoutes } from './dev/routes'

export const devJourneys: typeof Release.devJourneys = [kitRoutes]

export const loadDevTools: typeof Release.loadDevTools = async () => {
  watchMissingTexts()
  const { installDevTools } = await import('./dev/devTools')
  installDevTools()
}
