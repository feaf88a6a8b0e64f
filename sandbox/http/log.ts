/*
 * Keeps a history of requests per bank, in memory only. log turns a request and its reply into one
 * entry, with both bodies passed through masked, and puts it at the front. Once a bank has
 * entries, logOf returns the live array and not a copy, so its reader also sees later requests.
 */
import type { Bank } from '../bank/Bank'
import type { Incoming, Reply } from './types'

type LogEntry = {
  at: number
  method: string
  path: string
  name?: string
  customer?: string
  status: number
  errorCode?: string
  took: number
  request: unknown
  answer: unknown
}

/**
 * Tested against keys, not values. otp and pin count only at the end of a key, so userPin is
 * hidden and pinned is not.
 */
const SECRET = /password|secret|cvv|token|otp$|pin$|cred|cardnumber/i

/** The value without secrets, and short enough to read. */
function masked(value: unknown, depth = 0): unknown {
  if (Buffer.isBuffer(value)) return `${value.length} bytes`
  if (typeof value === 'string') return value.length > 300 ? `${value.slice(0, 300)}…` : value
  if (typeof value !== 'object' || value === null) return value
  // Plain values have returned above, so only nested objects and arrays are cut here; this also
  // ends a cyclic value.
  if (depth > 6) return '…'
  if (Array.isArray(value)) return value.slice(0, 20).map((one) => masked(one, depth + 1))
  return Object.fromEntries(
    Object.entries(value).map(([key, one]) => [key, one && SECRET.test(key) ? '•••' : masked(one, depth + 1)]),
  )
}

const logs = new WeakMap<Bank, LogEntry[]>()

/** The latest requests of a bank, newest first. */
export const logOf = (bank: Bank): readonly LogEntry[] => logs.get(bank) ?? []

export function log(
  bank: Bank,
  { method, url, bytes }: Incoming,
  { name, customer, status, body, ending }: Reply,
  took: number,
) {
  const entries = logs.get(bank) ?? []
  logs.set(bank, entries)
  let request: unknown
  // A multipart form is not JSON, so only its size is logged.
  try {
    request = bytes.length ? JSON.parse(bytes.toString()) : undefined
  } catch {
    request = `${bytes.length} bytes`
  }
  const refusal = body as { errorCode?: string; data?: { errorId?: string } } | undefined
  entries.unshift({
    at: Date.now(),
    method,
    path: url.pathname + url.search,
    name,
    customer: customer?.access.userName,
    status,
    errorCode: ending ?? refusal?.errorCode ?? refusal?.data?.errorId,
    took,
    request: masked(request),
    answer: masked(body),
  })
  // New entries go to the front, so shortening the array drops the oldest.
  entries.length = Math.min(entries.length, 200)
}
