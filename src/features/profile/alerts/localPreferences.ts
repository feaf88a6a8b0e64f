import type { AlertPreferences, Preference } from './state'

export type Threshold = 'creditThreshold' | 'debitThreshold'

/** What the customer has switched and typed, over what the bank has. */
export type Edits = { switches: Record<string, boolean> } & Partial<Record<Threshold, string>>

export const localPreferences = ({ preferences = [] }: AlertPreferences, { switches }: Edits) =>
  preferences.map((item) => ({ ...item, enabled: switches[item.groupId] ?? item.enabled }))

/** Whole dirhams. */
export const localThreshold = (fetched: AlertPreferences, edits: Edits, name: Threshold) =>
  edits[name] ?? String(Math.trunc(fetched[name] ?? 0))

/** Both thresholds, and of the switches those that differ from the bank's. */
export const getDataToBeUpdated = (fetched: AlertPreferences, edits: Edits) => ({
  creditThreshold: Number(localThreshold(fetched, edits, 'creditThreshold')),
  debitThreshold: Number(localThreshold(fetched, edits, 'debitThreshold')),
  preferences: localPreferences(fetched, edits).filter(
    ({ enabled }, at) => enabled !== fetched.preferences?.[at]?.enabled,
  ),
})

export const isValueNotUpdated = (fetched: AlertPreferences, edits: Edits) =>
  JSON.stringify(getDataToBeUpdated(fetched, edits)) === JSON.stringify(getDataToBeUpdated(fetched, { switches: {} }))

/** A threshold counts while what it is for is reported on some channel. */
export const isLimitInputEnabled = (items: Preference[], name: Threshold) =>
  items.some(
    ({ groupId, enabled }) => enabled && groupId.startsWith(name === 'creditThreshold' ? 'CREDITTXN' : 'DEBITTXN'),
  )
