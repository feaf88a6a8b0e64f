/*
 * Turns a request for `/content` into a call of `runQuery`, and returns undefined for other paths
 * so that the caller can go on.
 */
import type { Incoming, Reply } from '../http/types'
import { runQuery } from './query'

/** The content service: GraphQL by GET or POST. */
export function serveContent({ method, url, bytes }: Incoming): Reply | undefined {
  if (url.pathname !== '/content') return undefined
  try {
    const request = method === 'POST' ? JSON.parse(bytes.toString()) : Object.fromEntries(url.searchParams)
    // In a GET the variables are JSON text from the URL; in a POST they can be an object already.
    const variables = typeof request.variables === 'string' ? JSON.parse(request.variables) : request.variables
    return { status: 200, body: { data: runQuery(String(request.query), variables ?? {}) } }
  } catch (error) {
    const message = (error as Error).message
    console.error(`!! Content: ${message}`)
    return { status: 200, body: { errors: [{ message }] } }
  }
}
