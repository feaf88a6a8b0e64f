import { SecureStorageUtils } from './secureStorage'

/** Reads a list that is stored as JSON. Empty if it is missing or unreadable. */
export const readStoredList = <Item>(key: string): Promise<Item[]> =>
  SecureStorageUtils.getValue(key)
    .then((text): Item[] => JSON.parse(text ?? '[]'))
    .catch(() => [])
