import type { AlertPreferences, Preference } from './state'

export type Threshold = 'creditThreshold' | 'debitThreshold'

/** The customer's unsaved changes. */
export type Edits = { switches: Record<string, boolean> } & Partial<Record<Threshold, string>>

export const localPreferences = ({ preferences }: AlertPreferences, { switches }: Edits) =>
  (preferences ?? []).map((item) => ({ ...item, enabled: switches[item.groupId] ?? item.enabled }))

/** Whole dirhams, or '' if the bank has returned none. */
const whole = (amount: AlertPreferences[Threshold]) => (amount == null ? '' : String(Math.trunc(amount)))

/** An emptied threshold stays as the bank has it while no alert uses it. */
export const localThreshold = (fetched: AlertPreferences, edits: Edits, name: Threshold) =>
  isThresholdMissing(fetched, edits, name) ? '' : edits[name] || whole(fetched[name])

function thresholdToSend(fetched: AlertPreferences, edits: Edits, name: Threshold) {
  const amount = edits[name] || whole(fetched[name])
  return amount ? Number(amount) : undefined
}

/** Both thresholds, but only the switches that were changed. */
export const getDataToBeUpdated = (fetched: AlertPreferences, edits: Edits) => ({
  creditThreshold: thresholdToSend(fetched, edits, 'creditThreshold'),
  debitThreshold: thresholdToSend(fetched, edits, 'debitThreshold'),
  preferences: localPreferences(fetched, edits).filter(
    ({ enabled }, at) => enabled !== fetched.preferences?.[at]?.enabled,
  ),
})

export const isValueNotUpdated = (fetched: AlertPreferences, edits: Edits) =>
  !getDataToBeUpdated(fetched, edits).preferences.length &&
  (['creditThreshold', 'debitThreshold'] as const).every(
    (name) => localThreshold(fetched, edits, name) === whole(fetched[name]),
  )

/** A threshold only applies if alerts for its kind of transaction are switched on for at least one channel. */
export const isLimitInputEnabled = (items: Preference[], name: Threshold) =>
  items.some(
    ({ groupId, enabled }) => enabled && groupId.startsWith(name === 'creditThreshold' ? 'CREDITTXN' : 'DEBITTXN'),
  )

/** An empty threshold is an error. It must not be sent as 0, which would trigger an alert for every transaction. */
export const isThresholdMissing = (fetched: AlertPreferences, edits: Edits, name: Threshold) =>
  edits[name] === '' && isLimitInputEnabled(localPreferences(fetched, edits), name)
