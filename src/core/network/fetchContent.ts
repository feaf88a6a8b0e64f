import { pictureUrl } from '@/core/utils/pictureUrl'

/** Android has no timeout of its own. */
const PATIENCE = 15_000

/** Fetches a document from the content server, without session headers. */
export async function fetchContent(path: string, patience = PATIENCE): Promise<unknown> {
  const stopping = new AbortController()
  const timer = setTimeout(() => stopping.abort(), patience)
  try {
    const answer = await fetch(pictureUrl(path), { signal: stopping.signal })
    if (!answer.ok) throw new Error(`${path} was answered with ${answer.status}.`)
    return JSON.parse((await answer.text()) || '{}')
  } finally {
    clearTimeout(timer)
  }
}
