import { pictureUrl } from '@/core/utils/pictureUrl'

/** Android by itself would wait without end. */
const PATIENCE = 15_000

/** A document of the content server, which is told nothing of the session. */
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
