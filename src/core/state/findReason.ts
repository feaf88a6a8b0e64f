import type { Dispatch } from 'redux'
import { withTimeout } from '@/core/utils/withTimeout'
import { type Read, sendRequest } from './defineRequest'

/** How long the message about a refusal waits, in milliseconds. */
const TIMEOUT = 5000

/** Sends a read that may tell why an order was refused. Resolves to null if it fails or takes too long. */
export async function findReason<Payload, Response>(
  dispatch: Dispatch,
  read: Read<Payload, Response>,
  payload: Payload,
) {
  const request = sendRequest(dispatch, read, payload, { handleInlineError: true, isQuiet: true })
  const outcome = await withTimeout(TIMEOUT, request).catch(() => undefined)
  return outcome?.ok ? outcome.response : null
}
