import { isKnownRoute } from '@/core/navigation/screens'

/** Whether a link from the content system leads to a screen of this app. */
export function leadsToScreen(link: string) {
  const [path = '', query = ''] = link.split('?')
  return isKnownRoute((new URLSearchParams(query).get('targetRoute') ?? path).split('/').at(-1))
}
