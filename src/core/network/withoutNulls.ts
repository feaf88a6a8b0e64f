export const isPlain = (value: unknown): value is object => Object.prototype.toString.call(value) === '[object Object]'

/** Removes null fields and entries from a response, so that a missing value is always undefined. */
export function withoutNulls<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutNulls) as Value
  if (!isPlain(value)) return (value ?? undefined) as Value
  const fields = Object.entries(value).filter(([, field]) => field !== null)
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNulls(field)])) as Value
}
