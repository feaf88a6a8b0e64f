import { pictureUrl } from '@/core/utils/pictureUrl'
import { withoutNulls } from './withoutNulls'

/** Android has no timeout of its own. */
const TIMEOUT = 15_000

/** Fetches a document from the content server, without session headers. */
export async function fetchContent(path: string, timeout = TIMEOUT): Promise<unknown> {
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), timeout)
  try {
    const response = await fetch(pictureUrl(path), { signal: controller.signal })
    if (!response.ok) throw new Error(`${path} was answered with ${response.status}.`)
    return withoutNulls(JSON.parse((await response.text()) || '{}'))
  } finally {
    clearTimeout(timer)
  }
}
