import { SecureStorageUtils } from './secureStorage'

/** A list that the phone keeps as JSON; empty where there is none, or none that can be read. */
export const readStoredList = <Item>(key: string): Promise<Item[]> =>
  SecureStorageUtils.getValue(key)
    .then((text): Item[] => JSON.parse(text ?? '[]'))
    .catch(() => [])
