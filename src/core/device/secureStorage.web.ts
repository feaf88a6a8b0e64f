const name = (key: string) => `secure:${key}`

/** A browser has no keychain. Only developers run the app there, against the sandbox bank. */
export const SecureStorageUtils = {
  setValue: async (key: string, value: string) => localStorage.setItem(name(key), value),
  getValue: async (key: string) => localStorage.getItem(name(key)),
  removeKey: async (key: string) => localStorage.removeItem(name(key)),
  keyExist: async (key: string) => localStorage.getItem(name(key)) !== null,
}
