import { isRecord } from '@/core/utils/records'

/**
 * Lays a stored record over the current one, room by room: fields that a later build added keep their initial value,
 * and a stored value that cannot be what the field holds (the copy was damaged, or an older build wrote it) is left.
 */
export function restoreOver<State extends object>(current: State, stored: unknown): State {
  if (!isRecord(stored)) return current
  const restored = { ...current } as Record<string, unknown>
  for (const [field, value] of Object.entries(stored)) {
    const now = restored[field]
    if (isRecord(now)) restored[field] = restoreOver(now, value)
    else if (now === undefined || now === null || (typeof now === typeof value && value !== null))
      restored[field] = value
  }
  return restored as State
}
