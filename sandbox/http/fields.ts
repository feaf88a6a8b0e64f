import { refuse } from '../bank/refusal'

type Values = Record<string, unknown>
const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const isEmpty = (value: unknown) => value === undefined || value === null || value === ''

export type Upload = { name: string; type: string; bytes: Buffer }
const isUpload = (value: unknown): value is Upload => isRecord(value) && Buffer.isBuffer(value.bytes)

/**
 * The body of a request, checked as it is read: a missing field, or one of another type, ends the request with the
 * refusal that the bank would send. A field with a default (second argument) may be missing.
 */
export class Fields {
  readonly all: Values
  /** The records of a body that is a JSON array. */
  readonly items: Fields[]
  constructor(values: unknown) {
    this.all = isRecord(values) ? values : {}
    this.items = Array.isArray(values) ? values.map((one) => new Fields(one)) : []
  }

  /** Refuses a body that lacks one of these fields, or has any other. "note?" may be missing or empty. */
  only(...names: string[]) {
    const wrong = [
      ...names.filter((name) => !name.endsWith('?') && isEmpty(this.all[name])).map((name) => `${name} is missing`),
      ...Object.keys(this.all)
        .filter((name) => !names.includes(name) && !names.includes(`${name}?`))
        .map((name) => `${name} is unknown`),
    ]
    if (!wrong.length) return
    console.error(`\n!! An order was refused: ${wrong.join(', ')}.\n`)
    refuse('INVALID_REQUEST', `In the order, ${wrong.join(', ')}.`)
  }
  /** Like `only`, for an order whose field names the app has had to guess. */
  assumed(...names: string[]) {
    this.only(...names)
  }

  text(name: string, otherwise?: string): string {
    const value = this.all[name]
    if (typeof value === 'string' && value !== '') return value
    if (typeof value === 'number') return String(value)
    return otherwise ?? missing(name)
  }
  number(name: string, otherwise?: number): number {
    const value = this.all[name]
    const number = typeof value === 'string' && value.trim() ? Number(value.replaceAll(',', '')) : value
    return typeof number === 'number' && Number.isFinite(number) ? number : (otherwise ?? missing(name))
  }
  /** True for true, "true", "Y" and "1". */
  flag(name: string): boolean {
    return ['true', 'Y', '1'].includes(String(this.all[name]))
  }
  record(name: string): Fields {
    return isRecord(this.all[name]) ? new Fields(this.all[name]) : missing(name)
  }
  /** A list of records; empty if the field is missing. */
  list(name: string): Fields[] {
    const value = this.all[name]
    return Array.isArray(value) ? value.map((one) => new Fields(one)) : []
  }
  texts(name: string): string[] {
    const value = this.all[name]
    return Array.isArray(value) ? value.map(String) : []
  }
  /** A file of a multipart form. */
  file(name: string): Upload {
    const [value] = [this.all[name]].flat()
    return isUpload(value) ? value : missing(name)
  }
  /** All files of a multipart form, whatever their fields are called. */
  uploads(): Upload[] {
    return Object.values(this.all).flat().filter(isUpload)
  }
}

const missing = (name: string) => refuse('INVALID_REQUEST', `The field ${name} is missing.`)

/** Reads a body: JSON, or a multipart form with its files. */
export async function readBody(bytes: Buffer, type = ''): Promise<Fields> {
  if (!bytes.length) return new Fields({})
  if (type.startsWith('multipart/form-data')) {
    const form = await new Response(new Uint8Array(bytes), { headers: { 'content-type': type } })
      .formData()
      .catch(() => refuse('INVALID_REQUEST', 'The form cannot be read: is its boundary missing?'))
    const values: Values = {}
    for (const [name, part] of form as unknown as Iterable<[string, string | File]>) {
      const value =
        typeof part === 'string'
          ? part
          : { name: part.name, type: part.type, bytes: Buffer.from(await part.arrayBuffer()) }
      // repeated fields make a list
      values[name] = name in values ? [values[name], value].flat() : value
    }
    return new Fields(values)
  }
  return new Fields(JSON.parse(bytes.toString()))
}
