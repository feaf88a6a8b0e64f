/** Logs a value, in development only. */
export function logger(label: string, value?: unknown) {
  if (__DEV__) console.log(label, value)
}
