/** `Object.entries` with typed keys. Only for tables of our own: a record from outside may have other keys. */
export const entriesOf = Object.entries as <Table extends object>(
  table: Table,
) => { [Key in keyof Table & string]-?: [Key, Table[Key]] }[keyof Table & string][]

export const keysOf = Object.keys as <Table extends object>(table: Table) => (keyof Table & string)[]

/** Whether a value from outside is an object, but not an array or null. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
