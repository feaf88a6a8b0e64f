/** Writes a value to the development log; a release writes nothing. */
export function logger(label: string, value?: unknown) {
  if (__DEV__) console.log(label, value)
}
