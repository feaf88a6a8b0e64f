import { useState } from 'react'
import type { Order } from './defineRequest'
import { type OrderHandlers, useOrder } from './useOrder'

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/**
 * For details that the bank keeps, and that a later step builds on. They are sent whenever they differ from what the bank
 * has, so that a correction always gets there, also one that is taken back, and nothing is sent twice:
 *
 *   const { bringUpToDate, waiting } = useUpToDate(order, taken, { onSuccess: goOn })
 */
export function useUpToDate<Payload, Response>(
  order: Order<Payload, Response>,
  /** What it has from an earlier visit to the step, or from elsewhere. */
  known: Payload | null | undefined,
  { onSuccess, ...telling }: Omit<OrderHandlers<Payload, Response>, 'onSuccess'> & { onSuccess: () => unknown },
) {
  const [held, setHeld] = useState(known)
  const { send, waiting } = useOrder(order, { ...telling, onSuccess })
  const bringUpToDate = async (details: Payload) => {
    if (isSame(details, held)) return void onSuccess()
    // Until it answers, the bank may have either.
    setHeld(undefined)
    if ((await send(details)).ok) setHeld(details)
  }
  return { bringUpToDate, waiting }
}
