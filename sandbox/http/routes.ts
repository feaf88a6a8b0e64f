import { Endpoints } from '../../src/core/network/endpoints'
import { bare } from '../../src/core/network/requests'
import type { EndpointName } from '../bank/failures'

type Part = { text: string } | { param: string }
export type Route = { path: Part[]; query: [string, Part][] }

/** Parses an endpoint's path; `words` names the parts that callers replace. */
export function routeOf(endpoint: string, words: readonly string[]): Route {
  const part = (text: string): Part => (words.map(bare).includes(bare(text)) ? { param: bare(text) } : { text })
  const [path = '', query = ''] = endpoint.split('?')
  return {
    path: segments(path).map(part),
    query: [...new URLSearchParams(query)].map(([key, value]) => [key, part(value)]),
  }
}

const segments = (path: string) => path.split('/').filter(Boolean).map(decodeURIComponent)

/** The parameters of a path that matches the route, and the number of parts that match literally. */
export function matchRoute(route: Route, path: string, query: URLSearchParams) {
  const given = segments(path)
  if (given.length !== route.path.length) return undefined
  const params: Record<string, string> = {}
  let fit = 0
  const fits = (part: Part, value: string | null) => {
    if ('param' in part) params[part.param] = value ?? ''
    else if (part.text === value) fit += 1
    else return false
    return true
  }
  const isMatch =
    route.path.every((part, at) => fits(part, given[at]!)) &&
    route.query.every(([key, part]) => fits(part, query.get(key)))
  return isMatch ? { params, fit } : undefined
}

type Path = string | ((...words: string[]) => string)
const endpoints = Object.entries(Endpoints) as [EndpointName, Path][]
const pathOf = (endpoint: Path, words: readonly string[]) =>
  typeof endpoint === 'string' ? endpoint : endpoint(...words)

/** The name of the endpoint that a handler was written for, also if text was appended to its path. */
export function nameOfPath(path: string, words: readonly string[]): EndpointName | undefined {
  const fitting = endpoints
    .map(([name, endpoint]) => ({ name, path: pathOf(endpoint, words) }))
    .filter((one) => path.startsWith(one.path))
  return fitting.sort((one, other) => other.path.length - one.path.length)[0]?.name
}

/** The endpoint whose path is most similar, to name a request that has no handler. */
export function guessName(path: string): EndpointName | undefined {
  const given = segments(path)
  const likeness = (endpoint: Path) => {
    const own = segments(pathOf(endpoint, ['*', '*', '*']).split('?')[0]!)
    return own.length === given.length ? own.filter((text, at) => text === given[at]).length : 0
  }
  const [name, endpoint] = endpoints.reduce((one, other) => (likeness(other[1]) > likeness(one[1]) ? other : one))
  return likeness(endpoint) * 2 > given.length ? name : undefined
}
