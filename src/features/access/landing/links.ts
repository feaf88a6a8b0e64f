import { useSyncExternalStore } from 'react'
import { isRouteDeclared, onRoutesDeclared } from '@/core/navigation/screens'

/**
 * Whether a route, or the screen of an internal link, is there to be opened. A journey's own screens are known only once
 * it has been opened, so a link counts by the first screen after the tabs.
 */
function isOffered(link: string) {
  const [path = '', query = ''] = link.split('?')
  const screens = (new URLSearchParams(query).get('targetRoute') ?? path).split('/')
  return isRouteDeclared(screens.find((name) => !['Postlogin', 'Prelogin', 'Dashboard'].includes(name)) ?? '')
}

/** Those of the links that lead somewhere; more come in when the code behind the sign-in has been loaded. */
export function useOfferedLinks(links: string[]): string[] {
  const offered = useSyncExternalStore(onRoutesDeclared, () => links.filter(isOffered).join('\n'))
  return offered.split('\n')
}
