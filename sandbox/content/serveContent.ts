import type { Incoming, Reply } from '../http/types'
import { runQuery } from './query'

/** The content service: GraphQL by GET or POST. */
export function serveContent({ method, url, bytes }: Incoming): Reply | undefined {
  if (url.pathname !== '/content') return undefined
  try {
    const query = method === 'POST' ? JSON.parse(bytes.toString()) : Object.fromEntries(url.searchParams)
    const variables = typeof query.variables === 'string' ? JSON.parse(query.variables) : query.variables
    return { status: 200, body: { data: runQuery(String(query.query), variables ?? {}) } }
  } catch (error) {
    const message = (error as Error).message
    console.error(`!! Content: ${message}`)
    return { status: 200, body: { errors: [{ message }] } }
  }
}
