export const isPlain = (value: unknown): value is object => Object.prototype.toString.call(value) === '[object Object]'

/**
 * The bank writes null for what it doesn't have. Such fields and list entries are left out where answers come in, so
 * that the app knows one kind of missing value: the one that optional types and default values deal with.
 */
export function withoutNulls<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutNulls) as Value
  if (!isPlain(value)) return (value ?? undefined) as Value
  const fields = Object.entries(value).filter(([, field]) => field !== null)
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNulls(field)])) as Value
}
