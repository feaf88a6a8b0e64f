type Keys = readonly string[] | null | undefined

/** A record that a list may withhold from the customer. */
export type Restrictable = {
  /** Withheld when the session restricts any of these keys. */
  restrictKeys?: readonly string[]
  /** Kept only when at least one of these keys is among those that a product allows. */
  isAllowedKey?: string | readonly string[]
}

/** Whether a feature is withheld; it is too when either list is missing, as then nobody has said that it is not. */
export const isRestricted = (keys: Keys, restrictedActions: Keys) =>
  !keys || !restrictedActions || keys.some((key) => restrictedActions.includes(key))

/** The items that the session does not withhold. */
export const filterPermissions = <Item extends object>(
  restrictedActions: readonly string[] = [],
  items: readonly Item[] = [],
): Item[] => items.filter((item) => !isRestricted((item as Restrictable).restrictKeys ?? [], restrictedActions))

export const isAllowed = (allowedKeys: Keys, itemKey: string) => allowedKeys?.includes(itemKey) ?? false

/** The items that a product allows; an item that names no allowed key always stays. */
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
