import type { IncomingHttpHeaders } from 'node:http'
import type { File } from '../answering'
import type { Customer } from '../bank/model'

export type Incoming = { method: string; url: URL; headers: IncomingHttpHeaders; bytes: Buffer }

export type Reply = {
  status: number
  headers?: Record<string, string>
  /** sent as JSON */
  body?: unknown
  file?: File
  /** the connection stays open without a response, or is cut */
  ending?: 'SILENCE' | 'DISCONNECT'
  /** for the log */
  name?: string
  customer?: Customer
}
