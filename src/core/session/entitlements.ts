type Keys = readonly string[] | null | undefined

/** A record that a list may withhold from the customer. */
export type Restrictable = {
  /** Withheld when the session restricts any of these keys. */
  restrictKeys?: readonly string[]
  /** Withheld unless a product allows at least one of these keys. */
  isAllowedKey?: string | readonly string[]
}

/** Ignores capitals, because the bank hasn't said how it spells most of its keys. */
function holds(list: readonly string[], key: string) {
  const wanted = key.toLowerCase()
  return list.some((one) => one.toLowerCase() === wanted)
}

/** Whether a feature is withheld. Also true if either list is missing. */
export const isRestricted = (keys: Keys, restrictedActions: Keys) =>
  !keys || !restrictedActions || keys.some((key) => holds(restrictedActions, key))

/** The items that the session does not withhold. */
export const filterPermissions = <Item extends object>(
  restrictedActions: readonly string[] = [],
  items: readonly Item[] = [],
): Item[] => items.filter((item) => !isRestricted((item as Restrictable).restrictKeys ?? [], restrictedActions))

export const isAllowed = (allowedKeys: Keys, itemKey: string) => holds(allowedKeys ?? [], itemKey)

/** The items that a product allows, and those without an `isAllowedKey`. */
export const filterAllowed = <Item extends object>(
  items: readonly (Item | null | undefined)[] = [],
  allowedKeys: readonly string[] = [],
): Item[] =>
  items.filter((item): item is Item => {
    if (!item) return false
    const wanted = (item as Restrictable).isAllowedKey
    if (wanted === undefined) return true
    return [wanted].flat().some((key) => isAllowed(allowedKeys, key))
  })
