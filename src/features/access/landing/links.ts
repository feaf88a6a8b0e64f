import { isKnownRoute } from '@/core/navigation/screens'

/** Whether a link of the editors names a screen that the app has. */
export function leadsToScreen(link: string) {
  const [path = '', query = ''] = link.split('?')
  return isKnownRoute((new URLSearchParams(query).get('targetRoute') ?? path).split('/').at(-1))
}
