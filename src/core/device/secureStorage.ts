import * as SecureStore from 'expo-secure-store'

/** Readable once the phone has been unlocked after its start, and never moved to another device. */
export const access = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

/** Small values that outlive the app's state, in the phone's secure storage. */
export const SecureStorageUtils = {
  setValue: (key: string, value: string): Promise<void> => SecureStore.setItemAsync(key, value, access),
  /** Nothing (null) when the key is not there. */
  getValue: (key: string): Promise<string | null> => SecureStore.getItemAsync(key, access),
  removeKey: (key: string): Promise<void> => SecureStore.deleteItemAsync(key, access),
  keyExist: async (key: string): Promise<boolean> => (await SecureStore.getItemAsync(key, access)) !== null,
}
