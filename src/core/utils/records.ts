/** The entries of a table of our own, whose keys the compiler knows: a record from outside may have others. */
export const entriesOf = Object.entries as <Table extends object>(
  table: Table,
) => { [Key in keyof Table & string]-?: [Key, Table[Key]] }[keyof Table & string][]

export const keysOf = Object.keys as <Table extends object>(table: Table) => (keyof Table & string)[]

/** Whether a value from outside is a record: no list, no text, and not nothing. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
