import { isRecord } from '@/core/utils/records'

/**
 * Deeply merges a stored record into the current one. Fields that a later build has added keep their initial value.
 * Stored values of the wrong type, from a damaged copy or an older build, are ignored.
 */
export function restoreOver<State extends object>(current: State, stored: unknown): State {
  if (!isRecord(stored)) return current
  const restored = { ...current } as Record<string, unknown>
  for (const [field, value] of Object.entries(stored)) {
    const existing = restored[field]
    if (isRecord(existing)) restored[field] = restoreOver(existing, value)
    else if (existing === undefined || existing === null || (typeof existing === typeof value && value !== null))
      restored[field] = value
  }
  return restored as State
}
