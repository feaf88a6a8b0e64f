import { isRouteDeclared } from '@/core/navigation/screens'

/** Whether a route, or the screen of an internal link, is there to be opened. */
export function isOffered(link: string) {
  const [path = '', query = ''] = link.split('?')
  return isRouteDeclared((new URLSearchParams(query).get('targetRoute') ?? path).split('/').at(-1))
}
