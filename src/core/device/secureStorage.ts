import * as SecureStore from 'expo-secure-store'

/** Readable after the phone's first unlock, and never transferred to another device. */
export const access = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

/** Small values in the phone's secure storage, independent of the store. */
export const SecureStorageUtils = {
  setValue: (key: string, value: string): Promise<void> => SecureStore.setItemAsync(key, value, access),
  /** Null if the key doesn't exist. */
  getValue: (key: string): Promise<string | null> => SecureStore.getItemAsync(key, access),
  removeKey: (key: string): Promise<void> => SecureStore.deleteItemAsync(key, access),
  keyExist: async (key: string): Promise<boolean> => (await SecureStore.getItemAsync(key, access)) !== null,
}
